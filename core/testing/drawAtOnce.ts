import { vi } from "vitest";

// React draws in a task of its own, so on a busy machine a test that polls could look between a change of the
// store and its drawing. React's scheduler keeps the function that it finds while it loads.
const { setImmediate } = globalThis;
vi.stubGlobal("setImmediate", queueMicrotask);
await import("react-dom/client");
vi.stubGlobal("setImmediate", setImmediate);
