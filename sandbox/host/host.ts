import { backend } from "@sandbox/backend/backend";
import { media } from "@sandbox/media/media";
import { embeddedOrderStatus } from "@sandbox/outside/embeddedOrderStatus";
import { outside } from "@sandbox/outside/outside";
import { phone } from "@sandbox/phone/phone";
import { showcase } from "@sandbox/showcase/showcase";
import { createServer } from "@www/server/createServer";
import { files } from "@www/server/files";
import { pages, type Shop, type ShopAt } from "@www/server/pages";
import type { WebBuild } from "@www/server/webBuild";
import type { FastifyInstance } from "fastify";
import { setPort } from "./addresses";
import { allowOtherOrigins } from "./crossOrigin";
import { hostSettingsOf, siteOf } from "./sites";

/** Where the shop's code comes from: from its build, or from its sources while they are edited. */
export interface ShopCode {
  build: WebBuild;
  renderers: Shop["renderers"];
  /** The element that runs the showcase, where that is not built for it. */
  showcaseScript?: string;
}

/** The shop's own server, and behind the same port everything that it meets outside a developer's machine. */
export async function createHost({ build, renderers, showcaseScript }: ShopCode): Promise<FastifyInstance> {
  const shopAt: ShopAt = (hostname) => {
    const site = siteOf(hostname);
    if (!site) return undefined;
    return {
      hostSettings: hostSettingsOf(site),
      renderers: site.setting === "server" ? renderers : undefined,
    };
  };

  const server = await createServer();
  server.server.once("listening", () => {
    const address = server.server.address();
    if (address && typeof address === "object") setPort(address.port);
  });
  server.addHook("onRequest", allowOtherOrigins);

  await server.register(backend, { isVaried: true });
  await server.register(media);
  await server.register(outside);
  await server.register(embeddedOrderStatus);
  await server.register(phone, { build });
  await server.register(showcase, { build, script: showcaseScript });
  // The phone app's files lie beside its one page.
  for (const prefix of ["", "/app"]) await server.register(files, { prefix, folder: build.folder, shopAt });
  await server.register(pages, {
    build,
    shopAt: (hostname) => (siteOf(hostname)?.setting === "phone" ? undefined : shopAt(hostname)),
  });
  return server;
}
