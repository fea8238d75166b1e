/*
 * Draws a back button that works out its click data when pressed, sends it if there is any, and
 * then goes back in either case.
 */
import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { HeaderBackButton } from "@quarvel/frame/navigation/headers/app-header";
import { headerPart } from "@quarvel/frame/navigation/headers/registry";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { params } from "./common";

export const NetworkUsageBackHeader = () => (
  <HeaderBackButton labelVisible={false} onPress={goBackFromUsage} />
);

function goBackFromUsage() {
  const linkClickData = backLinkClick();
  if (linkClickData) AnalyticsManager.sendRNLinkClick(linkClickData);
  // Goes without click data, which was sent above.
  rootNavigation.goBack();
}

function backLinkClick() {
  const { macId, sourceName } = params();
  const pageUrl = headerPart("getHomeNetworkPageUrl");
  if (macId) {
    return {
      linkDestinationUrl: pageUrl?.(InternetStackScreenName.DEVICE_DETAILS),
      linkName: "Back_Arrow",
      linkPosition: LinkPosition.BODY,
    };
  }
  // The source's page replaces the lander's url, unless it is missing or empty. Without a lander
  // click the result is undefined and nothing is sent, even if a url was found.
  const backClick = headerPart("getInternetLanderBackClick")?.();
  const linkDestinationUrl = pageUrl?.(sourceName) || backClick?.linkDestinationUrl;
  return backClick && { ...backClick, linkDestinationUrl };
}
