import { logger } from "@quarvel/core/logger";
import { getUrlParams } from "@quarvel/core/utils/urls";
import { InternetDashboardScreens } from "@quarvel/features/internet/names";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { pageContextOf } from "./pageContext";

/** The home is named by the card that was pressed, or in the link's query. */
export default function openDashboardLink({ url, pageParams }: Partial<LinkDescriptor>) {
  if (!url) return logger.debug("No URL provided, not redirecting anywhere.");
  logger.info("Navigating to Internet Dashboard");
  rootNavigation.navigate(InternetDashboardScreens.INTERNET_DASHBOARD_STACK, {
    screen: InternetDashboardScreens.INTERNET_DASHBOARD_PAGE,
    params: pageContextOf({ ...getUrlParams(url), ...pageParams }),
  });
}
