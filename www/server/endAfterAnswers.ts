import type { ServerResponse } from "node:http";
import type { FastifyInstance } from "fastify";

/**
 * Ends the process at a SIGTERM, but only with the last answer that is under way. Nobody new is let in meanwhile.
 * It has to know the server before its routes.
 */
export function endAfterAnswers(server: FastifyInstance): void {
  const answers = new Set<ServerResponse>();
  let isEnding = false;
  const endWhenDone = () => {
    if (isEnding && answers.size === 0) process.exit();
  };

  server.addHook("onRequest", async (_request, { raw: answer }) => {
    answers.add(answer);
    answer.once("close", () => {
      answers.delete(answer);
      endWhenDone();
    });
  });
  process.once("SIGTERM", () => {
    isEnding = true;
    void server.close();
    // Else a proxy would go on to ask over the connections that it has.
    for (const answer of answers) answer.shouldKeepAlive = false;
    endWhenDone();
  });
}
