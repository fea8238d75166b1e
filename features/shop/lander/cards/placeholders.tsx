/*
 * Draws the grey shimmering shapes that hold a card's place. The first two are plain boxes of a
 * fixed height, while the carousel's has a title bar and two offers on a ground of its own. The
 * heights are written out here, so they have to be kept in step with the cards by hand.
 */
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { View } from "react-native";

function Box({ height }: { height: number }) {
  const styles = useStyles();
  return (
    <ShimmerEffect>
      <View style={[styles.grey, { height }]} />
    </ShimmerEffect>
  );
}

/** As high as the card's two lines and the room around them. */
export const FindThePhoneCardSkeleton = () => <Box height={192} />;
export const CombinedServicesSkeleton = () => <Box height={500} />;

/**
 * Two offers of 75% are wider than the row, so the second is cut off at the edge, as the next
 * offer is in the carousel.
 */
export function WaysToSaveCardSkeleton() {
  const styles = useStyles();
  return (
    <View style={styles.ground}>
      <ShimmerEffect>
        <View style={[styles.grey, styles.title]} />
        <View style={styles.offers}>
          <View style={[styles.grey, styles.offer]} />
          <View style={[styles.grey, styles.offer]} />
        </View>
      </ShimmerEffect>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  ground: { paddingVertical: Space._2Xl, overflow: "hidden", backgroundColor: colors.uiContainersFullWidth },
  grey: { backgroundColor: colors.grays300 },
  title: { width: "50%", height: 24, marginLeft: Space.lg, borderRadius: BorderRadius._4 },
  offers: { height: 412, flexDirection: "row", gap: Space.md, marginLeft: Space.lg },
  offer: { width: "75%", marginTop: Space.md, borderRadius: BorderRadius._16 },
}));
