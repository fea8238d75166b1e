/*
 * Shows two shimmering blocks on a card while a service is awaited. The blocks share the width two
 * to one, so 300 points beside the gap become 200 and 100.
 */
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";

export const ServicePlaceholder = () => (
  <PageCard>
    <ShimmerEffect>
      <View style={{ flexDirection: "row", gap: Spacing.M }}>
        <Block height={Spacing["5XL"]} colorKey="GRAY_300" radius="S" style={{ flex: 2 }} />
        <Block height={Spacing.XL} colorKey="GRAY_300" radius="S" style={{ flex: 1 }} />
      </View>
    </ShimmerEffect>
  </PageCard>
);
