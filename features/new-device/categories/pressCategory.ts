import type { ServiceResult } from "@quarvel/core/utils/pure";
import { BuyANewDeviceStackScreenName } from "@quarvel/features/buying/names";
import { cartWarningOf, checkCartStatus, createToastContext } from "@quarvel/features/buying/to-cart";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { openOnSite } from "@quarvel/frame/web/browser";
import { showToast } from "@quarvel/ui/library/toast";
import type { NewDeviceVisit } from "../names";
import { type DeviceCategory, shouldNavigateNative } from "./category";

/** Opens a category: its phones here, or its page on the site. Fails when the cart can't be asked. */
export async function onPress(category: DeviceCategory, visit: NewDeviceVisit): Promise<ServiceResult<true>> {
  reportClick(category.analytics?.linkClick);
  if (shouldNavigateNative(category)) return validateCart(() => openNative(category, visit));
  handleUrlHandoff(category);
  return [undefined, true];
}

/** A cart that takes no further line says so before the customer chooses one. */
export async function validateCart(goOn: () => void): Promise<ServiceResult<true>> {
  const [error, status] = await checkCartStatus();
  if (error) return [error, undefined];
  const warning = cartWarningOf(status);
  if (warning) showToast(createToastContext(warning));
  else goOn();
  return [undefined, true];
}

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
  if (agnostic?.url && agnostic.isEligibleForAgnosticNativeFlow)
    urlNavigationHandler.navigateToURL({ urlToNavTo: agnostic.url, pageParams: agnostic.contextParams });
  else void openOnSite(agnostic?.url || handoffUrl);
}
