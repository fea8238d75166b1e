import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";

/** The plans' rows before they are there. */
export const PlanCardPlaceholder = () => (
  <View style={{ padding: Spacing.L }}>
    <ShimmerEffect>
      <View style={{ gap: Spacing.M }}>
        <Block height={28} width="60%" radius="S" />
        <Block height={84} radius="L" />
        <Block height={84} radius="L" />
        <Block height={84} radius="L" />
      </View>
    </ShimmerEffect>
  </View>
);
