/*
 * Lays out the home page on a gray ground that fills the screen. SkeletonPage gets the page by its
 * name, shows HomePlaceholder for the first load and EmptyHome in place of a page without content.
 */
import { EmptyHome } from "@quarvel/features/home/empty-home";
import { SkeletonPage } from "@quarvel/frame/pages/page-builder/page";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { HomePlaceholder } from "./HomePlaceholder";
import { ZIDARUDU_HOME_PAGE } from "./names";
import { usePlayWalkthrough } from "./walkthrough";

export function ZidaruduHome() {
  const { uiRibbonBackgroundGray: backgroundColor } = useColors();
  // Called in the screen itself, so the hook lives as long as home is mounted.
  usePlayWalkthrough();
  return (
    <View style={[styles.page, { backgroundColor }]}>
      <SkeletonPage
        pageName={ZIDARUDU_HOME_PAGE}
        firstPageLoader={HomePlaceholder}
        emptyPage={<EmptyHome />}
      />
    </View>
  );
}

// With a card's own margin, the page's inset.
const styles = StyleSheet.create({ page: { flex: 1, paddingTop: Space.lg - Space.sm / 2 } });
