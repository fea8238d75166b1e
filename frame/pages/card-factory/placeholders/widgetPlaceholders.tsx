import { BackgroundShimmerEffect, ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { Block, besidePage, centred, FullWidthCard } from "./shapes";

/** `height` is one of `BackgroundShimmerEffectHeight`. */
export function DefaultWidgetSkeleton({ height }: { height: number }) {
  const backgroundColor = useColors("ALWAYS_TRANSPARENT");
  return (
    <View style={[besidePage, { flex: 1, backgroundColor }]}>
      <BackgroundShimmerEffect height={height} />
    </View>
  );
}

/**
 * The bottom margin is on the outer View, so the gap lies outside the card's coloured ground.
 */
export const SkeletonDeviceShimmeringView = () => (
  <View style={{ marginBottom: Spacing.M }}>
    <FullWidthCard style={{ paddingHorizontal: Spacing["2XL"], paddingTop: Spacing.L }}>
      <ShimmerEffect>
        <View style={centred}>
          <Block height={20} width="50%" />
          <Block height={60} width={60} style={{ marginTop: Spacing.XL }} />
          <Block height={28} width="80%" style={{ marginVertical: Spacing.XL }} />
        </View>
      </ShimmerEffect>
    </FullWidthCard>
  </View>
);
