/*
 * Carries out a press on a category. The press is reported, then shouldNavigateNative splits the
 * way: native categories pass the cart check before their page opens, the others leave at once by
 * handleUrlHandoff. validateCart is also used alone, for a phone pressed on the categories page.
 */
import { BuyANewDeviceStackScreenName } from "@quarvel/features/buying/names";
import { cartWarningOf, checkCartStatus, createToastContext } from "@quarvel/features/buying/to-cart";
import { openWhenLoaded } from "@quarvel/frame/navigation/open-when-loaded";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { openOnSite } from "@quarvel/frame/web/browser";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import type { NewDeviceVisit } from "../names";
import { text } from "../texts";
import { type DeviceCategory, ERROR_TOAST_AUTO_DISMISS_TIMEOUT_SEC, shouldNavigateNative } from "./category";

/** Opens a category: its phones here, or its page on the site. */
export async function onPress(category: DeviceCategory, visit: NewDeviceVisit): Promise<void> {
  // Reported before anything is decided, so the press counts even if the cart then stops it.
  reportClick(category.analytics?.linkClick);
  if (shouldNavigateNative(category)) await validateCart(() => openNative(category, visit));
  else handleUrlHandoff(category);
}

/** A cart that takes no further line says so before the customer chooses one. */
export const validateCart = (goOn: () => void) =>
  openWhenLoaded({
    load: () => checkCartStatus(),
    open(status) {
      // A warning takes the place of going on; goOn runs only when there is none.
      const warning = cartWarningOf(status);
      if (warning) showToast(createToastContext(warning));
      else goOn();
    },
    onFailed: () =>
      showToast({
        title: text("newDevice.cartNotAsked"),
        text: text("newDevice.tryAgain"),
        iconType: ToastIconType.ERROR_ALERT_ICON,
        toastCustomTimeout: ERROR_TOAST_AUTO_DISMISS_TIMEOUT_SEC,
      }),
  });

/**
 * Without an agnostic url the whole visit goes to the device selection. With one, only the two
 * deep link values are taken from it, and contextParams, spread last, wins over them.
 */
function openNative({ agnostic }: DeviceCategory, visit: NewDeviceVisit) {
  if (!agnostic?.url) return rootNavigation.navigate(BuyANewDeviceStackScreenName.DEVICE_SELECTION, visit);
  const { deepLinkAction, deepLinkPpoParam } = visit;
  urlNavigationHandler.navigateToURL({
    urlToNavTo: agnostic.url,
    pageParams: { deepLinkAction, deepLinkPpoParam, ...agnostic.contextParams },
  });
}

/** The site's own pages stay on the site, or they would lead back here. */
function handleUrlHandoff({ agnostic, handoffUrl = "" }: DeviceCategory) {
  // A url that is not eligible still comes before handoffUrl, but opens on the site. An empty url
  // counts as missing.
  if (agnostic?.url && agnostic.isEligibleForAgnosticNativeFlow)
    urlNavigationHandler.navigateToURL({ urlToNavTo: agnostic.url, pageParams: agnostic.contextParams });
  else void openOnSite(agnostic?.url || handoffUrl);
}
