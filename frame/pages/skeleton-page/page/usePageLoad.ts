import { AnalyticsManager, type PageLoad, useReportPageOnFocus } from "@quarvel/core/analytics";
import type { PageSkeleton } from "@quarvel/core/types";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { pageLoadOf } from "@quarvel/frame/pages/page-load";
import { useAoReportingObject } from "@quarvel/frame/pages/skeleton-page/list";

const NOTHING_OF_THE_SERVER: PageLoad = {};

/** Reports the page each time the customer comes to it, in the server's words and those of the screen. */
export function usePageLoad(
  skeleton: PageSkeleton | undefined,
  override: PageLoad | undefined,
  originator: LinkDescriptor | undefined,
): () => void {
  const isNamedByScreen = !!override?.friendlyPageName && !!override.locationUrl;
  const ownPageLoad = skeleton && isNamedByScreen ? NOTHING_OF_THE_SERVER : undefined;
  const pageLoad = useAoReportingObject<PageLoad>(skeleton?.analytics?.pageLoad ?? ownPageLoad);
  const sendPageLoad = () => {
    if (!pageLoad) return;
    const { impr_events, ...page } = pageLoad;
    const optionalData = { ...page.optionalData, ...impr_events };
    AnalyticsManager.sendRNPageLoad(pageLoadOf({ ...page, optionalData }, override, originator));
  };
  // Cards that report at once belong to this page, not to the one before.
  const isAtOnce = true;
  useReportPageOnFocus(sendPageLoad, [pageLoad], isAtOnce);
  return sendPageLoad;
}
