import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { MobileConfigurationKey } from "@quarvel/core/types";
import { FiberIncludedServicesStackScreenName, FiberStackScreenName } from "@quarvel/features/fiber/names";
import { leaveFlow } from "@quarvel/frame/navigation/headers/builders";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { openOnSite } from "@quarvel/frame/web/browser";

const SCREENS: string[] = Object.values({ ...FiberStackScreenName, ...FiberIncludedServicesStackScreenName });

const isInFlow = () => SCREENS.includes(rootNavigation.getCurrentRouteName() ?? "");

/** Leads on. The flow does not stay beneath: whoever closes the next page is back where the flow was entered. */
export function leaveFiberFor(openNext: () => void): void {
  if (isInFlow()) leaveFlow();
  openNext();
}

/** The site's plans page, for one address if it is known. */
export function buildFiberPlansUrlWithAddressQueryParam(url: string, addressId?: string): string {
  if (!addressId) return url;
  const [address = "", fragment] = url.split(/#(.*)/s, 2);
  const query = `${address.includes("?") ? "&" : "?"}addressId=${encodeURIComponent(addressId)}`;
  return address + query + (fragment === undefined ? "" : `#${fragment}`);
}

/** Cards that fail together ask for it together, and the first is heard. */
export function leaveForPlansOnSite(addressId?: string): void {
  if (!isInFlow()) return;
  const url = mobileConfigManager.getConfigValue<string>(MobileConfigurationKey.FIBER_PLANS_URL) ?? "";
  leaveFiberFor(() => void openOnSite(buildFiberPlansUrlWithAddressQueryParam(url, addressId)));
}
