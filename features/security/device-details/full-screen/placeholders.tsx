/*
 * Placeholders for the full-screen cards: a bordered block of fixed height that shimmers on a
 * rounded band. The band lies outside the shimmer and stays still.
 */
import {
  BorderRadius,
  BorderWidth,
  BoxShadow,
  getStylesWithColorsHook,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { View } from "react-native";

export function MsdbDetailsScoreFsSkeleton() {
  const styles = useStyles();
  return (
    <View style={styles.band}>
      <ShimmerEffect>
        <View style={styles.block} />
      </ShimmerEffect>
    </View>
  );
}

/**
 * The same component under a second name, so a change to the score's placeholder changes this one
 * too.
 */
export const MsdbDetailsBlockedCallsFsSkeleton = MsdbDetailsScoreFsSkeleton;

const useStyles = getStylesWithColorsHook((colors) => ({
  band: {
    marginHorizontal: Space.lg,
    marginVertical: Space.sm / 2,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.uiContainersNested,
  },
  block: {
    ...BoxShadow.shadowSm,
    height: 150,
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.grays100,
  },
}));
