/*
 * Collects in memory what the recorder script sends from the shop's pages, and gives it out as a
 * page for people or as JSON. All routes share one array, which lasts as long as the server.
 */
import { escapeHtml } from "@core/markup/escapeHtml";
import { sandboxPage } from "@sandbox/backend/sandboxPage";
import { serveScript } from "@sandbox/host/browserScript";
import type { FastifyPluginAsync } from "fastify";

/** Something that the shop has written into one of the tag gateway's queues. */
export interface TrackingRecord {
  queue: string;
  entry: unknown;
}

/** A tag manager that keeps what it is given: /sandbox/tracking shows it. */
export const tagManager: FastifyPluginAsync = async (server) => {
  const records: TrackingRecord[] = [];

  serveScript(server, "/gtm.js", new URL("./tagRecorder.ts", import.meta.url));
  // The recorder sends plain text, which Fastify hands over as a string, so the list is parsed
  // here.
  server.post<{ Body: string }>("/sandbox/tracking", async ({ body }) => {
    records.push(...JSON.parse(body));
    return {};
  });
  server.get("/sandbox/tracking/records", async () => records);
  // Empties the shared array in place and answers with what was in it.
  server.delete("/sandbox/tracking/records", async () => records.splice(0));
  server.get("/sandbox/tracking", async (_request, reply) =>
    reply.type("text/html").send(recordsPage(records)),
  );
};

function recordsPage(records: TrackingRecord[]): string {
  // Reverses a copy, as the shared array must keep its order of arrival.
  const rows = records.toReversed().map(({ queue, entry }) => {
    const text = escapeHtml(JSON.stringify(entry, null, 1));
    return `<tr><td>${queue}<td><pre>${text}</pre>`;
  });
  return sandboxPage(
    "What the tag gateway was given",
    `<meta http-equiv="refresh" content="3"><p>${records.length} records, newest first.</p><table>${rows.join("")}</table>`,
  );
}
