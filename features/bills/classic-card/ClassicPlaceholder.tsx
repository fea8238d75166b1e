/*
 * Draws a shimmering card of grey blocks that mimics the lines and the button of a bill card.
 */
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";

/**
 * The gap is the one used between the parts of a service in BillAndPaymentManager. The last block
 * has no width of its own, unlike the four above it.
 */
export const ClassicPlaceholder = () => (
  <PageCard>
    <ShimmerEffect>
      <View style={{ gap: Spacing.M }}>
        <Block width="45%" height={16} colorKey="GRAY_300" radius="S" />
        <Block width="35%" height={24} colorKey="GRAY_300" radius="S" />
        <Block width="40%" height={40} colorKey="GRAY_300" radius="S" />
        <Block width="70%" height={12} colorKey="GRAY_300" radius="S" />
        <Block height={56} colorKey="GRAY_300" radius="2XL" />
      </View>
    </ShimmerEffect>
  </PageCard>
);
