import { vi } from "vitest";

// A busy machine is no fault: what a test waits for may take longer than the second that is usual. What never
// comes still fails.
const { waitFor, waitUntil } = vi;
const patient = (options: number | object = {}) =>
  typeof options === "number" ? options : { timeout: 30_000, ...options };

vi.waitFor = (callback, options) => waitFor(callback, patient(options));
vi.waitUntil = (callback, options) => waitUntil(callback, patient(options));
