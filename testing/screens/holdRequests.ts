import { vi } from "vitest";

/**
 * Requests to a path, or only the first ones, wait until the answer is called: time to look at what is under way,
 * however busy the machine is.
 */
export function holdRequests(path: string, times = Number.POSITIVE_INFINITY): () => void {
  const { fetch } = globalThis;
  const isReleased = Promise.withResolvers<void>();
  let held = 0;
  const hold = vi.spyOn(globalThis, "fetch").mockImplementation(async (url, init) => {
    if (String(url).includes(path) && held++ < times) await isReleased.promise;
    return fetch(url, init);
  });
  return () => {
    hold.mockRestore();
    isReleased.resolve();
  };
}
