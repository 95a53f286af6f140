// Opens the shop on this machine: installs what is missing, builds, and starts the sandbox.
import { spawn } from "node:child_process";

await import("./build.mjs");

const sandbox = spawn(process.execPath, ["--import", "tsx", "sandbox/start.ts"], { stdio: "inherit" });
for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => sandbox.kill(signal));
sandbox.on("exit", (code) => process.exit(code ?? 0));
