import { http } from "@quarvel/platform/http";

const LONGEST_WAIT_MS = 5000;

/** Whether a site can be reached at all: devices say at times that they are offline when they are not. */
export const answers = (url: string): Promise<boolean> =>
  http({ url, method: "HEAD", headers: { "cache-control": "no-cache" }, timeoutMs: LONGEST_WAIT_MS }).then(
    () => true,
    () => false,
  );
