/*
 * Draws the home page as a skeleton page on a gray ground, with a placeholder, an error page and
 * list spacing of its own. It shares the page name with HomeTab but asks for a different skeleton
 * id.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Pages } from "@quarvel/frame/pages/card-factory/names";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { BillSummaryPlaceholder } from "../cards/BillSummaryPlaceholder";
import { PAGE_END } from "../cards/UsageBand";
import { HomeErrorHandler } from "./HomeErrorHandler";
import { MAIN_PAGE, ZIDARUDU_HOME_SKELETON_ID } from "./screenNames";

export function ZidaruduHome() {
  const { uiRibbonBackgroundGray } = useColors();
  return (
    <View style={[styles.page, { backgroundColor: uiRibbonBackgroundGray }]}>
      <SkeletonPage
        pageName={Pages.HOME}
        skeletonId={ZIDARUDU_HOME_SKELETON_ID}
        shouldUseGetSkeletonV2
        redirectToMainPage={() => rootNavigation.navigate(MAIN_PAGE)}
        CustomSkeletonPage={HomePlaceholder}
        errorPage={<HomeErrorHandler />}
        sectionListProps={{ style: styles.list, contentContainerStyle: styles.content }}
      />
    </View>
  );
}

/**
 * Built from the same placeholders that the home module registers for the slim cards and the bill
 * summary, so both show the same shapes.
 */
function HomePlaceholder() {
  return (
    <View>
      <SlimCardSkeleton />
      <BillSummaryPlaceholder />
    </View>
  );
}

/**
 * The bottom padding belongs to the scrolled content, so the last card can be scrolled clear of
 * the page's end.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingTop: Space.md },
  content: { paddingBottom: PAGE_END },
});
