/*
 * Builds the shimmering shapes that show while the More tab and its list pages load. The rows are
 * shared: list pages and the apps page use them bare, and the tab's skeleton sets them in a card
 * under the profile.
 */
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View } from "react-native";

/**
 * The count is fixed, as the real number of rows is not known before the answer.
 */
const MENU_ROWS = 6;

export const DefaultProfileCardSkeleton = () => (
  <ShimmerEffect>
    <View style={styles.profile}>
      <Block height={44} width="40%" radius="S" />
      <Block height={28} width="38%" radius="S" />
    </View>
  </ShimmerEffect>
);

/**
 * The index can serve as the key because the blocks never change order.
 */
export const RowsSkeleton = () => (
  <ShimmerEffect>
    {Array.from({ length: MENU_ROWS }, (_, index) => (
      <Block key={index} height={Space.lg} width="70%" radius="S" style={styles.row} />
    ))}
  </ShimmerEffect>
);

export const DefaultMenuMoreCardSkeleton = () => (
  <PageCard style={styles.menu}>
    <RowsSkeleton />
  </PageCard>
);

export const MoreTabLazySkeleton = () => (
  <>
    <DefaultProfileCardSkeleton />
    <DefaultMenuMoreCardSkeleton />
  </>
);

/**
 * `menu` drops the card's vertical padding, since the rows bring their own margins.
 */
const styles = StyleSheet.create({
  profile: { alignItems: "center", gap: Space.sm, marginVertical: Space.lg },
  menu: { paddingVertical: 0 },
  row: { marginVertical: Space.md },
});
