/*
 * Fills the place of a message while it loads, with bars for the title, two lines of text and the
 * button.
 */
import { BlurCardWrapper } from "@quarvel/features/security/pieces";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";

export function MsdbDetailsMessageSkeleton() {
  const backgroundColor = useColors("GRAY_200");
  // The base of all four bars. Later entries in a style array win, so the first and last can
  // replace its height.
  const bar = { height: 16, borderRadius: BorderRadius.S, backgroundColor };
  return (
    <BlurCardWrapper>
      <ShimmerEffect>
        <View style={{ gap: Spacing.S }}>
          <View style={[bar, { width: "70%", height: 22 }]} />
          <View style={bar} />
          <View style={bar} />
          <View style={[bar, { width: "60%", height: 40 }]} />
        </View>
      </ShimmerEffect>
    </BlurCardWrapper>
  );
}
