import { spawn } from "node:child_process";
import { createInterface } from "node:readline";

/** Test processes are ended without notice; the sandbox sees it by its closed channel. */
const endWithParent = 'data:text/javascript,process.on("disconnect", process.exit)';

/** Opens a sandbox for as long as this process lives, and tells its port. */
export async function openSandbox(): Promise<string> {
  const sandbox = spawn(
    process.execPath,
    ["--import", "tsx", "--import", endWithParent, "sandbox/start.ts"],
    {
      env: { ...process.env, PORT: "0", RENDERERS: "lazy" },
      stdio: ["ignore", "pipe", "inherit", "ipc"],
    },
  );
  if (sandbox.stdout) {
    for await (const line of createInterface({ input: sandbox.stdout })) {
      const port = line.match(/localhost:(\d+)/)?.[1];
      if (port) return port;
    }
  }
  throw new Error("The sandbox did not open");
}
