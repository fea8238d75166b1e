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
  const { url, pageParams, inFocus, isDeepLink } = link;
  if (!url) return logger.debug("No URL provided, not redirecting anywhere.");
  logger.info("Navigating to Internet Dashboard");
  const ofLetter = isDeepLink && inFocus?.ban ? { accountNumber: homeLike(inFocus.ban) } : undefined;
  rootNavigation.navigate(InternetDashboardScreens.INTERNET_DASHBOARD_STACK, {
    screen: InternetDashboardScreens.INTERNET_DASHBOARD_PAGE,
    params: pageContextOf({ ...getUrlParams(url), ...pageParams, ...ofLetter }),
  });
}

/** Letters may mask the account, or name a phone's. A home that isn't the customer's must not become their first one. */
function homeLike(named: string): string | undefined {
  const account = loginModule.accountLike(named);
  if (!account) return named;
  return isWirelessAccount(account) ? undefined : account.ban;
}
