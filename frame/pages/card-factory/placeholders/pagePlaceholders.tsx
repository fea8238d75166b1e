/*
 * Draws two pages made of grey blocks, to stand where a page's content will come. Both lay their
 * blocks on a FullWidthCard with one ShimmerEffect around them, take no props and keep no state.
 * Heights are fixed numbers or steps of the theme, so the blocks keep them whatever the screen,
 * while widths given in percent follow it.
 */
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { LineHeight, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { Block, centred, FullWidthCard } from "./shapes";

/** A page of a purchase: its progress, a title, a line and one large form. */
export const CheckoutSkeleton = () => (
  <FullWidthCard style={{ paddingBottom: 138 }}>
    <ShimmerEffect>
      <Block height={Spacing["3XL"]} />
      <View style={[centred, { marginVertical: Spacing["3XL"] }]}>
        <Block height={44} width="60%" />
        <Block height={28} width="58%" style={{ marginTop: Spacing.S }} />
        <Block height={390} style={{ marginTop: Spacing["3XL"], paddingBottom: Spacing["7XL"] }} />
      </View>
    </ShimmerEffect>
  </FullWidthCard>
);

/**
 * The ground fills the height that its parent leaves, and flex-end puts the blocks at its lower
 * edge.
 */
export function ForceUpgradeSkeletonLoader() {
  // One element drawn twice: React mounts a separate view for each place, so both can share it.
  const button = <Block height={LineHeight["4XL"]} radius="2XL" style={{ marginBottom: Spacing.M }} />;
  return (
    <FullWidthCard style={{ flex: 1, justifyContent: "flex-end", paddingHorizontal: Spacing.M }}>
      <ShimmerEffect>
        <View style={[centred, { marginVertical: Spacing["2XL"] }]}>
          <Block height={57} width="50%" radius="S" />
          <Block height={2 * LineHeight.L} radius="S" style={{ marginTop: Spacing["2XL"] }} />
        </View>
        <View style={[centred, { marginTop: 147 }]}>
          {button}
          {button}
          <Block
            height={LineHeight.L}
            width="80%"
            radius="S"
            style={{ marginTop: Spacing.M, marginBottom: Spacing["3XL"] }}
          />
        </View>
      </ShimmerEffect>
    </FullWidthCard>
  );
}
