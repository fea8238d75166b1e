import { AgnosticStatusGroup, getAgnosticExperimentStatusGroup } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { getErrorCode } from "@quarvel/core/network";
import { until } from "@quarvel/core/utils/pure";
import type { AgnosticDeepLinkHandler } from "@quarvel/features/shop/entry";
import { NATIVE_SCHEME } from "@quarvel/frame/navigation/links";
import { openWhenLoaded } from "@quarvel/frame/navigation/open-when-loaded";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { FullScreenLoaderService } from "@quarvel/ui/library/full-screen-loader";
import { askEligibility } from "./handleAction";

/** Takes a link into a purchase over where the back end knows the page that it should open. */
export const openDeepLink: AgnosticDeepLinkHandler = async (url, options) => {
  if (getAgnosticExperimentStatusGroup() !== AgnosticStatusGroup.GROUP_A_AGNOSTIC) return false;
  const { intent, subscriberNumber = "", newDeviceSkuId = "", ...earlyOrder } = options;
  // So it stays for whoever has followed a notification meanwhile: no other page opens for this link, either.
  let isTaken = true;
  await openWhenLoaded({
    isFromAnywhere: true,
    load: () =>
      until(
        FullScreenLoaderService.handleLoaderWhilePerformingAction(() =>
          askEligibility({ url, agnosticIntent: intent, subscriberNumber, newDeviceSkuId }),
        ),
      ),
    open(answer) {
      // A page of the site would lead straight back here.
      isTaken = answer.isHandled !== false && !!answer.url?.startsWith(NATIVE_SCHEME);
      if (!isTaken) return;
      urlNavigationHandler.navigateToURI({
        url: answer.url,
        pageParams: { ...answer.contextParams, ...earlyOrder },
      });
    },
    onFailed(error) {
      logger.error("The purchase's deep link was not looked up", getErrorCode(error, "AGNOSTIC"));
      isTaken = false;
    },
  });
  return isTaken;
};
