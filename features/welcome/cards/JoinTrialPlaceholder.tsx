/*
 * Shimmering bars in a card's frame, to fill the place of a trial card while it loads.
 */
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { View } from "react-native";

/**
 * Three bars, 20, 12 and 12 high, for title, subtitle and link. They are centred in a fixed 156,
 * so the height doesn't depend on them.
 */
export const JoinTrialPlaceholder = () => (
  <PageCard>
    <ShimmerEffect>
      <View style={{ height: 156, justifyContent: "center", gap: Space.sm }}>
        <Block width="55%" height={20} colorKey="GRAY_300" radius="S" />
        <Block width="60%" height={12} colorKey="GRAY_300" radius="S" />
        <Block width="35%" height={12} colorKey="GRAY_300" radius="S" />
      </View>
    </ShimmerEffect>
  </PageCard>
);
