/*
 * Starts a server whose routes and hooks are already registered, and ends the process with a hint
 * when its port is taken.
 */
import type { FastifyInstance } from "fastify";
import { originOf } from "./addresses";
import { shopHosts } from "./sites";

/** Lets the sandbox listen, and tells where. */
export async function openHost(server: FastifyInstance): Promise<void> {
  const port = Number(process.env.PORT ?? 4200);
  await server.listen({ port, host: "localhost" }).catch((reason) => {
    // Any other failure goes on to the caller.
    if (reason.code !== "EADDRINUSE") throw reason;
    console.error(
      `Port ${port} is taken. PORT=${port + 100} in front of the command opens the shop on another.`,
    );
    process.exit(1);
  });
  // Printed only after listening, since originOf knows the real port only from then on.
  console.log(`
The shop is open. Stop it with Ctrl+C.

  Phone app             ${originOf("m.localhost")}/
  In the browser        ${originOf("localhost")}/
  Rendered on a server  ${originOf("ssr.de.dornvale.localhost")}/

Every country and brand has an address of its own; "m." in front is its phone app, "ssr." its server:
  ${shopHosts().join("  ")}
`);
}
