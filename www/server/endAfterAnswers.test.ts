/*
 * Holds one answer open over a SIGTERM and checks that the process ends only after it. The exit is
 * mocked, or it would end the test run.
 */
import { expect, it, vi } from "vitest";
import { createServer } from "./createServer";
import { endAfterAnswers } from "./endAfterAnswers";

it("finishes the answers that are under way, lets nobody new in, and ends", async () => {
  const exit = vi.spyOn(process, "exit").mockReturnValue(undefined as never);
  const server = await createServer();
  endAfterAnswers(server);
  const answers: ((text: string) => void)[] = [];
  server.get("/", () => new Promise((resolve) => answers.push(resolve)));
  const origin = await server.listen({ host: "127.0.0.1", port: 0 });

  const page = fetch(origin).then((answer) => answer.text());
  await expect.poll(() => answers).toHaveLength(1);
  process.emit("SIGTERM");
  // No route has this address, so a server that still listens answers 404. Only a failed
  // connection gives "refused".
  await expect.poll(() => fetch(`${origin}/late`).catch(() => "refused")).toBe("refused");
  expect(exit).not.toHaveBeenCalled();

  answers[0]?.("whole");
  expect(await page).toBe("whole");
  await expect.poll(() => exit).toHaveBeenCalledOnce();
});
