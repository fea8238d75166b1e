import { BlurCardWrapper } from "@quarvel/features/security/pieces";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import type { DimensionValue } from "react-native";
import { View } from "react-native";

/** Title, subtitle, two settings, a short line and a button. */
const BARS: [width: DimensionValue, height: number][] = [
  ["50%", 22],
  ["80%", 16],
  ["100%", 44],
  ["100%", 44],
  ["40%", 16],
  ["60%", 40],
];

/**
 * The index can serve as key because BARS never changes its order or length.
 */
export function MsdbDetailsCallProtectionSettingsSkeleton() {
  const backgroundColor = useColors("GRAY_200");
  return (
    <BlurCardWrapper>
      <ShimmerEffect>
        <View style={{ gap: Spacing.S }}>
          {BARS.map(([width, height], index) => (
            <View key={index} style={{ width, height, borderRadius: BorderRadius.S, backgroundColor }} />
          ))}
        </View>
      </ShimmerEffect>
    </BlurCardWrapper>
  );
}
