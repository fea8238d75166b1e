import type { LinkClick } from "@quarvel/core/analytics";
import { type LinkDescriptor, NATIVE_SCHEME } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { setCurrentDeviceInFocusIfNeeded } from "@quarvel/frame/web/in-focus";

/** Where a press on a home-network card leads, as the server says it: to a screen, else along a link. */
export interface CardAction {
  screen?: string;
  link?: LinkDescriptor;
  analytics?: { linkClick?: LinkClick };
}

export function runCardAction({ screen, link, analytics }: CardAction, ban?: string, navParams?: object) {
  reportClick(analytics?.linkClick);
  // Some screens read the home as `ban`, pages of cards as `accountNumber`.
  const params = { ban, accountNumber: ban, ...navParams };
  if (screen) return rootNavigation.navigate(screenFromServer(screen), params);
  if (!link) return;
  // The site's pages are about the account in focus.
  if (!link.url?.startsWith(NATIVE_SCHEME)) void setCurrentDeviceInFocusIfNeeded(ban);
  urlNavigationHandler.handleNavigate({ ...link, pageParams: { ...link.pageParams, ...params } });
}
