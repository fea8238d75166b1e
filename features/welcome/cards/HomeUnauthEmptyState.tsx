/*
 * Shows a trial invitation that works without the server: whatever text is missing comes from the
 * app, and a press opens the shop tab. It reports itself to analytics when seen and when pressed,
 * with fixed values that don't follow the texts shown.
 */
import { AnalyticsManager, ContentSystem, LinkPosition, useReportOnFocus } from "@quarvel/core/analytics";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { NavigationTabs } from "@quarvel/frame/navigation/screen-names";
import { text } from "../texts";
import { TrialCard } from "./TrialCard";
import { JOIN_CARD } from "./trialCardShapes";

const impressionView = {
  slotOrder: 1,
  contentSystem: ContentSystem.FOLGRANE,
  componentOrder: 1,
  componentName: "TryQuarvel Wireless Trial",
  contentFriendlyName: "Bring your world together",
};

/**
 * The click repeats the fields of the view, so that both are counted for the same slot and
 * component.
 */
const homeUnauthEmptyStateAnalytics = {
  impressionView,
  linkClick: {
    ...impressionView,
    linkDestinationUrl: "/myquarvelapp/virtual/shop/lander",
    linkName: "Bring your world together",
    linkPosition: LinkPosition.BODY,
  },
};

function openShop() {
  // linkDestinationUrl is only reported; the way to the shop is the navigation below it.
  AnalyticsManager.sendRNImpressionClick(homeUnauthEmptyStateAnalytics.linkClick);
  rootNavigation.navigate(NavigationTabs.SHOP_MAKEOVER);
}

type Words = Partial<Record<"title" | "subtitle" | "linkText", string>>;

/** The invitation to the trial for when the server sends no card, or not all of it. */
export default function HomeUnauthEmptyState({ title, subtitle, linkText }: Words) {
  useReportOnFocus(() => AnalyticsManager.sendRNImpression(homeUnauthEmptyStateAnalytics.impressionView), []);
  // An empty string is replaced as well as a missing one, so a card sent with title "" still has a
  // heading.
  return (
    <TrialCard
      shape={JOIN_CARD}
      title={title || text("welcome.join.title")}
      subtitle={subtitle || text("welcome.join.subtitle")}
      linkText={linkText || text("welcome.join.link")}
      onPress={openShop}
    />
  );
}
