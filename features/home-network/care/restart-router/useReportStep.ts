/*
 * Reports a restart step's page load through the focus hook, with the friendly name and page
 * address looked up by screen name.
 */
import { analyticsHandler, supportModel, useReportPageOnFocus } from "@quarvel/core/analytics";
import { getDomivoFriendlyName, getDomivoPageUrl } from "@quarvel/features/home-network/analytics";

export function useReportStep(screen: string) {
  useReportPageOnFocus(() => {
    const pageName = getDomivoFriendlyName(screen);
    const url = getDomivoPageUrl(screen);
    analyticsHandler.pageLoad({}, pageName, url, undefined, supportModel({ pageName, url }));
  });
}
