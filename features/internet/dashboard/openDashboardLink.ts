import { logger } from "@quarvel/core/logger";
import { getUrlParams } from "@quarvel/core/utils/urls";
import { InternetDashboardScreens } from "@quarvel/features/internet/names";
import { isWirelessAccount } from "@quarvel/features/support/state";
import { loginModule } from "@quarvel/frame/login/module";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { pageContextOf } from "./pageContext";

/** The home is named by the card that was pressed, in the link's query, or as the account that a letter is about. */
export default function openDashboardLink(link: LinkDescriptor) {
  const { url, pageParams } = link;
  if (!url) return logger.debug("No URL provided, not redirecting anywhere.");
  logger.info("Navigating to Internet Dashboard");
  rootNavigation.navigate(InternetDashboardScreens.INTERNET_DASHBOARD_STACK, {
    screen: InternetDashboardScreens.INTERNET_DASHBOARD_PAGE,
    params: pageContextOf({ accountNumber: homeOfLetter(link), ...getUrlParams(url), ...pageParams }),
  });
}

/** Letters may name a phone's account. In the app's own links it is the one that was looked at. */
function homeOfLetter({ inFocus, isDeepLink }: LinkDescriptor): string | undefined {
  const named = loginModule.accountLike(inFocus?.ban);
  return isDeepLink && named && !isWirelessAccount(named) ? named.ban : undefined;
}
