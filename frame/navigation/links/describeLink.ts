import { withoutQuery } from "@quarvel/frame/web/address";
import type { LinkDescriptor } from "./linkDescriptor";

/**
 * A link as a log line may hold it. Addresses lose their queries, where tokens travel; loaders and callbacks,
 * which JSON cannot write, and the destination's parameters stay out.
 */
export function describeLink(link: LinkDescriptor): string {
  const { type, url, action, redirectionType, requiresAuth, isDeepLink, forceWeb, nativeFlowId } = link;
  return JSON.stringify({
    type,
    url: url === undefined ? undefined : withoutQuery(url),
    action,
    redirectionType,
    requiresAuth,
    isDeepLink,
    forceWeb,
    nativeFlowId,
  });
}
