import { createHost } from "./host/host";
import { shopHosts } from "./host/sites";

const port = Number(process.env.PORT ?? 4200);
const server = await createHost();
const address = await server.listen({ port, host: "localhost" }).catch((reason) => {
  if (reason.code !== "EADDRINUSE") throw reason;
  console.error(`Port ${port} is taken. PORT=${port + 100} npm start opens the shop on another.`);
  process.exit(1);
});
const at = (host: string) => `http://${host}:${new URL(address).port}/`;
console.log(`
The shop is open. Stop it with Ctrl+C.

  Phone app             ${at("m.localhost")}
  In the browser        ${at("localhost")}
  Rendered on a server  ${at("ssr.de.dornvale.localhost")}

Every country and brand has an address of its own; "m." in front is its phone app, "ssr." its server:
  ${shopHosts().join("  ")}
`);
