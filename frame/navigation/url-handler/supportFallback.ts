import { appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { extractDomainFromUrl } from "@quarvel/core/utils/urls";
import { type LinkDescriptor, LinkType, NATIVE_DISMISS, NativeUrl } from "@quarvel/frame/navigation/links";
import {
  AccountOverviewRoute,
  MainStackScreenName,
  ZidaruduTabScreenName,
} from "@quarvel/frame/navigation/screen-names";
import { WEB_VIEW_SCREEN_NAME, webNavigation } from "@quarvel/frame/web/web-navigation";

// No tap is dead: one that leads to a feature which this build lacks opens the site's support page.

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    /** A tab that no set has: whoever asks for it gets that page. */
    Support: undefined;
  }
}

export const openSupportPage = () =>
  webNavigation.navigateToWebView({ link: { type: LinkType.URL, url: "/support" } });

/** For a native link without a consumer. Only from outside a name that the app has never heard of opens nothing. */
export async function onUnservedLink({ url = "", isDeepLink }: LinkDescriptor): Promise<void> {
  const name = extractDomainFromUrl(url);
  const isKnown = Object.values(NativeUrl).some((own) => extractDomainFromUrl(own) === name);
  if (isKnown || (!isDeepLink && name !== extractDomainFromUrl(NATIVE_DISMISS))) await openSupportPage();
}

/** Every build has these. The app goes to them by itself too, also at moments when they are not drawn. */
const FRAME_SCREENS: string[] = [
  ...Object.values(MainStackScreenName),
  ...Object.values(ZidaruduTabScreenName),
  AccountOverviewRoute.MainFeed,
  WEB_VIEW_SCREEN_NAME,
];

/** For the navigation container: an action that none of its navigators took. */
export function onUnhandledNavigation({
  type,
  payload,
}: {
  type: string;
  payload?: { name?: string };
}): void {
  const name = payload?.name;
  if (!name) return;
  logger.warn(`${type}: no navigator holds the screen ${name}`);
  if (appConfig.mainScreenPresentedAfterLaunch && !FRAME_SCREENS.includes(name)) void openSupportPage();
}
