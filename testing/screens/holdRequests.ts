import { vi } from "vitest";

/**
 * Requests to a path wait until the answer is called: time to look at what is under way, however busy the machine is.
 */
export function holdRequests(path: string): () => void {
  const { fetch } = globalThis;
  const isReleased = Promise.withResolvers<void>();
  const hold = vi.spyOn(globalThis, "fetch").mockImplementation(async (url, init) => {
    if (String(url).includes(path)) await isReleased.promise;
    return fetch(url, init);
  });
  return () => {
    hold.mockRestore();
    isReleased.resolve();
  };
}
