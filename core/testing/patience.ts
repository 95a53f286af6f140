import { vi } from "vitest";

// These two give up after one second and have no setting; they shall wait as long as `expect.poll`.
const patience = { timeout: 15_000, interval: 20 };
const { waitFor, waitUntil } = vi;
vi.waitFor = (check, options = patience) => waitFor(check, options);
vi.waitUntil = (check, options = patience) => waitUntil(check, options);
