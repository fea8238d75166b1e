import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";

/** Opens a link of an answer: the app's own screen where it has one, else the page. */
export const openUrl = (url: string): void => urlNavigationHandler.navigateToURL(url);
