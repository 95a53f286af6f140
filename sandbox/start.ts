import { builtShop } from "./host/builtShop";
import { createHost } from "./host/host";
import { openHost } from "./host/openHost";

// Most journeys meet no page from the server: with "lazy", the first such page starts the one renderer.
const isLazy = process.env.RENDERERS === "lazy";
const shop = builtShop(isLazy ? 1 : 2);
const [server] = await Promise.all([createHost(shop), isLazy || shop.renderers.start()]);
await openHost(server);
