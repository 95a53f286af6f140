// Opens the shop from its sources: an edit shows at once, and the sandbox keeps its carts and logins.
import { ensurePackages } from "./packages.mjs";

ensurePackages();
const { register } = await import("tsx/esm/api");
register();
await import("../sandbox/dev.ts");
