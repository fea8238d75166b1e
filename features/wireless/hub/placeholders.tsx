import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { View } from "react-native";

function FullWidth({ children }: { children: ReactNode }) {
  const backgroundColor = useColors("FULL_WIDTH_CARD");
  return (
    <View style={{ backgroundColor, marginVertical: Spacing.XS, padding: Spacing.L }}>
      <ShimmerEffect>
        <Block height={28} width="48%" radius="S" style={{ marginBottom: Spacing.XS }} />
        {children}
      </ShimmerEffect>
    </View>
  );
}

/**
 * The two tiles take 48% each, so space-between leaves the remaining 4% of the row as the gap
 * between them.
 */
export const DeviceProtectionSkeleton = () => (
  <FullWidth>
    <Block height={84} radius="S" />
    <View style={{ flexDirection: "row", justifyContent: "space-between", marginTop: Spacing.L }}>
      <Block height={104} width="48%" radius="L" />
      <Block height={104} width="48%" radius="L" />
    </View>
  </FullWidth>
);

export const WarrantySkeleton = () => (
  <FullWidth>
    <Block height={20} radius="S" />
  </FullWidth>
);
