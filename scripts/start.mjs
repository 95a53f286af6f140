// Opens the shop on this machine: installs what is missing, builds, and starts the sandbox.
await import("./build.mjs");
const { register } = await import("tsx/esm/api");
register();
await import("../sandbox/start.ts");
