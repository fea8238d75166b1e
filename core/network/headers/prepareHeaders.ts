import { appConfig } from "@quarvel/core/config";
import { smartMerge } from "@quarvel/core/utils/pure";
import { isWeb } from "@quarvel/platform/device";
import { client } from "../client";
import { isOwnHost } from "../urls";
import type { HeaderRecord } from "./HeadersManager";

/**
 * Finishes a request's headers. Who the customer is, and what testers set, is told to the carrier's own hosts
 * alone; others get what the caller gives.
 */
export function getPrepareHeadersFn(url: string, extraHeaders: HeaderRecord = {}) {
  return async (initial: Headers): Promise<Headers> => {
    const headers = new Headers(initial);
    const { headersManager } = client;
    const common: HeaderRecord = {};
    if (headersManager && isOwnHost(url)) {
      // Browsers send their cookies themselves and let no script write them.
      if (!appConfig.usingMockEnv && !isWeb) Object.assign(common, await headersManager.getCookieHeader(url));
      Object.assign(common, headersManager.getCommonHeaders());
    }
    for (const [name, value] of Object.entries(smartMerge(common, extraHeaders))) headers.set(name, value);
    return headers;
  };
}
