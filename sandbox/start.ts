import { createHost } from "./host/host";
import { shopHosts } from "./host/sites";

const server = await createHost();
const address = await server.listen({ port: Number(process.env.PORT ?? 4200), host: "localhost" });
const at = (host: string) => `http://${host}:${new URL(address).port}/`;
console.log(`
The shop is open. Stop it with Ctrl+C.

  Phone app             ${at("m.localhost")}
  In the browser        ${at("localhost")}
  Rendered on a server  ${at("ssr.de.dornvale.localhost")}

Every country and brand has an address of its own; "m." in front is its phone app, "ssr." its server:
  ${shopHosts().join("  ")}
`);
