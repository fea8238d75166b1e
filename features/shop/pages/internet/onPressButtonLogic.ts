/*
 * Carries out the press of a button that is described by a type and a value: it dials a number,
 * shows a sheet or follows a link. A type it does not know is logged and has no other effect.
 */
import { settings } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { openPhone } from "@quarvel/core/utils/urls";
import { ADDRESS_EDIT_SECTION_ACTION_SHEET } from "@quarvel/features/shop/address";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { RedirectionType } from "@quarvel/frame/web/types";
import { SheetManager } from "@quarvel/ui/library/sheet";

export const ButtonLogicLinkType = {
  PHONE_CALL: "phoneCall",
  SHEET_MANAGER: "sheetManager",
  URL_LINK: "urlLink",
} as const;

const QUELLON_FIBER_NAV_URL = settings.partnerFiberShopUrl;

export function onPressButtonLogic(type: string, value?: string | null): void {
  switch (type) {
    case ButtonLogicLinkType.PHONE_CALL:
      if (value) openPhone(value);
      break;
    case ButtonLogicLinkType.SHEET_MANAGER:
      // The default sheet stands in for null and undefined only; an empty string is passed on as
      // it is. The phone and link cases do nothing on an empty value.
      SheetManager.show(value ?? ADDRESS_EDIT_SECTION_ACTION_SHEET);
      break;
    case ButtonLogicLinkType.URL_LINK:
      if (value) follow(value);
      break;
    default:
      logger.error(`lottieButtonLogic got an unfamiliar type: '${type}'`);
  }
}

function follow(url: string) {
  // Compares the whole address without regard to capitals, so the same page with a query added
  // counts as an ordinary link.
  if (url.toLowerCase() !== QUELLON_FIBER_NAV_URL.toLowerCase())
    return urlNavigationHandler.navigateToURL(url);
  // Read at each press, so a changed flag takes effect on the next one. With the flag off no
  // handoff type is given.
  const isMicroFrontEnd = featureFlagsManager.getFeatureFlag("SVC_USE_MFE_FIBER_QUELLON");
  urlNavigationHandler.navigateToURL({
    urlToNavTo: url,
    handoffType: isMicroFrontEnd ? RedirectionType.MFE : undefined,
  });
}
