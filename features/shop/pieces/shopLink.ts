import type { LinkClick } from "@quarvel/core/analytics";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { reportClick } from "@quarvel/frame/pages/plain-page";

/** Where a tile or a button of the shop leads: to one of the shop's pages, or into a flow or the site. */
export interface ShopLink {
  screenName?: string;
  nativeFlowId?: string;
  url?: string;
  linkClick?: LinkClick;
}

/** Nobody has to sign in to look around. */
export function openShopLink({ screenName, nativeFlowId, url, linkClick }: ShopLink = {}): void {
  reportClick(linkClick);
  if (screenName) rootNavigation.navigate(screenFromServer(screenName));
  else
    nativeFlowNavigationHandler.navigate({ nativeFlowId, url, linkDestinationUrl: url, requiresAuth: false });
}
