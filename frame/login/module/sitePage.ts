import { rootNavigation } from "@quarvel/frame/navigation/root";
import { webService } from "@quarvel/frame/web/service";
import { WEB_VIEW_SCREEN_NAME } from "@quarvel/frame/web/web-navigation";

/**
 * A web page may also lie beneath a half-filled form, or in another tab, and one that is still to come belongs to the next
 * session.
 */
export const isSitePageInFront = (): boolean =>
  webService.isWebViewOpen() &&
  !webService.isPageDue &&
  rootNavigation.getCurrentRouteName() === WEB_VIEW_SCREEN_NAME;
