/*
 * Gives the location card its ribbon, both for the real content and for the shimmering block shown
 * while it loads. Sharing the frame keeps the two alike in padding and position.
 */
import { useRibbonMirror } from "@quarvel/features/activity/state";
import { ActivityDashboardCards } from "@quarvel/frame/pages/card-factory/names";
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

/**
 * The skeleton's block and the maps share this height. The notch in LOCATION_CARD_MASK is measured
 * for it too, so its y has to change along with it.
 */
export const CARD_MAP_HEIGHT = 250;

export function LocationRibbon({ positionIndex, children }: { positionIndex?: number; children: ReactNode }) {
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  const mirror = useRibbonMirror(ActivityDashboardCards.ACTIVITY_FAMILY_LOCATION_CARD, positionIndex);
  return (
    <RibbonContainer type="solid" {...{ backgroundColor, mirror }} style={styles.ribbon}>
      <View style={styles.content}>{children}</View>
    </RibbonContainer>
  );
}

export const LocationCardSkeleton = () => (
  <LocationRibbon>
    <ShimmerEffect>
      <Block height={CARD_MAP_HEIGHT} colorKey="GRAY_300" radius="L" />
    </ShimmerEffect>
  </LocationRibbon>
);

/**
 * The negative margin pulls the ribbon up over the end of what stands before it.
 */
const styles = StyleSheet.create({
  ribbon: { marginTop: -Space._5Xl },
  content: { gap: Space.md, padding: Space.lg },
});
