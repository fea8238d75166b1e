/*
 * Hands one fixed native URL to the navigation handler.
 */
import { NativeUrl } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";

export const openSupport = () => urlNavigationHandler.navigateToURL(NativeUrl.VOZIDI);
