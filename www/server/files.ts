import { access } from "node:fs/promises";
import { fileURLToPath } from "node:url";
import fastifyStatic from "@fastify/static";
import type { FastifyPluginAsync } from "fastify";
import type { ShopAt } from "./pages";

type Rest = { Params: { "*": string } };

/** The files of the web build that a page asks for. */
export const files: FastifyPluginAsync<{ folder: URL; shopAt: ShopAt }> = async (
  server,
  { folder, shopAt },
) => {
  await server.register(fastifyStatic, { root: fileURLToPath(folder), serve: false, preCompressed: true });

  server.get<Rest>("/assets/*", ({ params }, reply) =>
    reply.sendFile(`assets/${params["*"]}`, { maxAge: "365d", immutable: true }),
  );
  server.get<Rest>("/resources/*", async ({ params, hostname }, reply) => {
    const brand = shopAt(hostname.toLowerCase())?.hostSettings.settings?.rail;
    const path = `resources/${params["*"]}`;
    return reply.sendFile(brand ? await brandFile(folder, path, brand) : path, { maxAge: "1d" });
  });
  for (const file of ["version.json", "tracking_v4.html"]) {
    server.get(`/${file}`, (_request, reply) => reply.sendFile(file));
  }
};

/** A brand's own picture where it has one. The server writes the brand into the address, the browser does not. */
async function brandFile(folder: URL, path: string, brand: string): Promise<string> {
  const common = path.replace(`images/${brand}/`, "images/");
  const own = common.replace("images/", `images/${brand}/`);
  return access(new URL(own, folder)).then(
    () => own,
    () => common,
  );
}
