// Serves the built shop: node dist/server/main.mjs shop.json
import { createServer } from "./createServer";
import { endAfterAnswers } from "./endAfterAnswers";
import { files } from "./files";
import { pages, type ShopAt } from "./pages";
import { createRenderers } from "./renderers";
import { readServerSettings } from "./serverSettings";
import { readWebBuild } from "./webBuild";

const here = import.meta.url;

serve(process.argv[2]).catch(({ message }: Error) => {
  console.error(message);
  process.exit(1);
});

async function serve(settingsFile?: string) {
  const { address, port, hosts, renderers: count, renderSeconds } = await readServerSettings(settingsFile);
  const build = readWebBuild(new URL("../web/", here));
  // Reads the build once before anything starts, so that a missing folder ends the process with
  // this sentence and not with a failure at the first visitor.
  await Promise.all([build.page("index.html"), build.filesOf([])]).catch(() => {
    throw new Error('The folder "web" of the build, with its ".vite", must lie beside the folder "server".');
  });

  const script = new URL("renderer.mjs", here);
  // With a count of 0 no thread is made, and shopAt hands on undefined for the renderers. The
  // limit goes over in milliseconds: 5 seconds become 5000.
  const renderers = count ? createRenderers({ script, count, timeLimit: renderSeconds * 1000 }) : undefined;
  await renderers?.start();
  // The name must match a key of the hosts exactly, so callers pass it in lower case. An unknown
  // name gives undefined.
  const shopAt: ShopAt = (hostname) => {
    const hostSettings = hosts.get(hostname);
    return hostSettings && { hostSettings, renderers };
  };

  const server = await createServer();
  // Its hook reaches only routes that are added later, so it has to stand before files and pages.
  endAfterAnswers(server);
  await server.register(files, { folder: build.folder, shopAt });
  await server.register(pages, { build, shopAt });
  const listening = await server.listen({ host: address, port }).catch(({ code }) => {
    throw new Error(`The shop can't listen at ${address}, port ${port} (${code}).`);
  });
  console.log(`Serving ${[...hosts.keys()].join(", ")} at ${listening}`);
}
