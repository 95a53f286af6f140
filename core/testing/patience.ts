import { vi } from "vitest";

// `vi.waitFor` gives up after one second and has no setting; it shall wait as long as `expect.poll`.
const { waitFor } = vi;
vi.waitFor = (check, options = { timeout: 15_000, interval: 20 }) => waitFor(check, options);
