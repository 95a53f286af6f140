import { access } from "node:fs/promises";
import { fileURLToPath } from "node:url";
import fastifyStatic from "@fastify/static";
import type { FastifyInstance } from "fastify";
import { siteOf } from "./sites";
import { webBuild } from "./webBuild";

/** The built shop's files: at the root for the web, beside its page for the phone app. */
export async function serveFiles(server: FastifyInstance): Promise<void> {
  await server.register(fastifyStatic, {
    root: fileURLToPath(webBuild),
    serve: false,
    preCompressed: true,
  });

  for (const folder of ["/", "/app/"]) {
    server.get<{ Params: { "*": string } }>(`${folder}assets/*`, (request, reply) =>
      reply.sendFile(`assets/${request.params["*"]}`, { maxAge: "365d", immutable: true }),
    );
    server.get<{ Params: { "*": string } }>(`${folder}resources/*`, async (request, reply) =>
      reply.sendFile(await brandFile(request.params["*"], siteOf(request.host).brand), { maxAge: "1d" }),
    );
    server.get(`${folder}version.json`, (_request, reply) => reply.sendFile("version.json"));
  }
  server.get("/phone.js", (_request, reply) => reply.sendFile("phone.js"));
  server.get("/tracking_v4.html", (_request, reply) => reply.sendFile("tracking_v4.html"));
}

/** A brand's own picture where it has one. The server writes the brand into the address, the browser does not. */
async function brandFile(path: string, brand: string): Promise<string> {
  const common = path.replace(`images/${brand}/`, "images/");
  const own = common.replace("images/", `images/${brand}/`);
  const hasOwn = await access(new URL(`resources/${own}`, webBuild)).then(
    () => true,
    () => false,
  );
  return `resources/${hasOwn ? own : common}`;
}
