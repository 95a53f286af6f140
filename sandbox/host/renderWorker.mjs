// One thread that draws pages; plain JavaScript, since threads load no TypeScript.
import dns from "node:dns";

// Browsers find every name under "localhost" on this machine; Node would ask the network for them.
const { lookup } = dns;
dns.lookup = (name, ...rest) => lookup(name.endsWith(".localhost") ? "localhost" : name, ...rest);

const { render } = await import(new URL("../../dist/server/server.js", import.meta.url).href);

export default render;
