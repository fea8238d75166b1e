import { rootNavigation } from "@quarvel/frame/navigation/root";
import { webService } from "@quarvel/frame/web/service";
import { WEB_VIEW_SCREEN_NAME } from "@quarvel/frame/web/web-navigation";

/**
 * Something may be typed there, which a renewal would take away. A web page may also lie beneath a half-filled form, or in
 * another tab; one that is still to come, or that has failed, belongs to the next session.
 */
export const isSitePageInFront = (): boolean =>
  webService.isWebViewOpen() &&
  !webService.isPageDue &&
  rootNavigation.getCurrentRouteName() === WEB_VIEW_SCREEN_NAME;
