/*
 * Shows the security overview as a skeleton page whose cards come from the server's layout, and
 * reports the graph's visibility to the route. Two flags shape it: one sets a white background,
 * the other makes room for the graph. The page and its placeholder read the graph flag separately
 * and have to agree, or the layout would jump once loading ends.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import {
  MOBILE_SECURITY_OVERVIEW_SKELETON_ID,
  MOBILE_SECURITY_PAGE_NAME,
  MobileSecurityDashboardCardName,
} from "@quarvel/features/security/names";
import { NoPhones } from "@quarvel/features/security/pieces";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { usePageColor } from "@quarvel/frame/pages/plain-page";
import type { ViewableItemsChanged } from "@quarvel/frame/pages/skeleton-page/list";
import { SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useColors } from "@quarvel/ui/theme";
import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";
import { MsdbOverviewGraphSkeleton } from "./graph/MsdbOverviewGraphSkeleton";
import { Logo } from "./Logo";
import { MsdbOverviewSkeleton } from "./MsdbOverviewSkeleton";

/** How well the customer's phones are protected, and the way to each of them. */
export function MobileSecurityOverview() {
  const { WHITE } = useColors();
  const isNewer = useFeatureFlagEnabled("SVC_MSDB_DEVICE_CARD_POST_MVP");
  // Decides the page colour, the bouncing and the logo together: with the graph, the list does not
  // bounce and has no logo above it.
  const hasGraph = useFeatureFlagEnabled("SVC_MSDB_OVERVIEW_GRAPH_CARD");
  // The graph's band begins behind the header's curve.
  usePageColor(hasGraph ? "fixedSurfaceInverseInfo" : "uiRibbonBackgroundGray");
  return (
    <View style={[{ flex: 1 }, isNewer && { backgroundColor: WHITE }]}>
      <SkeletonPage
        pageName={MOBILE_SECURITY_PAGE_NAME}
        skeletonId={MOBILE_SECURITY_OVERVIEW_SKELETON_ID}
        shouldUseGetSkeletonV2
        shouldUseGetCardsV2
        redirectToMainPage={() => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE)}
        bounces={!hasGraph}
        onViewableItemsChanged={useGraphInView()}
        ListHeaderComponent={hasGraph ? undefined : Head}
        CustomSkeletonPage={Placeholder}
        emptyPage={<NoPhones />}
      />
    </View>
  );
}

/** Tells on the screen's own route whether the graph is in view. */
function useGraphInView(): ViewableItemsChanged {
  // Taken here because hooks may not run inside the returned callback, which the list calls
  // outside of rendering.
  const navigation = useNavigation();
  return function handleMsdbOverviewGraphCard({ changed }) {
    // Only items whose visibility changed are looked through. If the graph is not among them,
    // nothing is set and the route keeps its last value.
    const graph = changed.find(
      ({ item }) => "name" in item && item.name === MobileSecurityDashboardCardName.MSDB_OVERVIEW_GRAPH_CARD,
    );
    // Parameters are set on the screen in front.
    if (graph && navigation.isFocused())
      rootNavigation.setParams({ isMsdbOverviewGraphCardViewable: graph.isViewable });
  };
}

const Head = () => (
  <View style={{ alignItems: "center", paddingTop: Space.lg }}>
    <Logo width={239} height={46} />
  </View>
);

/**
 * Handed to the page as a component and not as an element, so it reads the flag itself instead of
 * closing over the page's value.
 */
function Placeholder() {
  const hasGraph = useFeatureFlagEnabled("SVC_MSDB_OVERVIEW_GRAPH_CARD");
  return (
    <>
      {hasGraph && <MsdbOverviewGraphSkeleton />}
      <MsdbOverviewSkeleton />
      <MsdbOverviewSkeleton />
    </>
  );
}
