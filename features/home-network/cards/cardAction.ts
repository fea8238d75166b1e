import type { LinkClick } from "@quarvel/core/analytics";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { reportClick } from "@quarvel/frame/pages/plain-page";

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
  if (screen) rootNavigation.navigate(screenFromServer(screen), params);
  else if (link)
    urlNavigationHandler.handleNavigate({
      ...link,
      pageParams: { ...link.pageParams, ...params },
      inFocus: { ban },
    });
}
