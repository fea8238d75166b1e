/*
 * Placeholders for the cards of a purchase page, each made of plain blocks inside a FullWidthCard,
 * with ShimmerEffect around the blocks. Heights and gaps come mainly from the theme's Spacing
 * scale, and shared helpers supply the repeated margins and paddings. None of them takes props or
 * waits for data, so a page can draw them before anything has loaded.
 */
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { View, type ViewStyle } from "react-native";
import { Block, centred, FullWidthCard, spreadRow } from "./shapes";

/** Blocks for a line, an option and a small card. */
const LoaderElHeight = { SMALL: 24, MEDIUM: 64, BIG: 160 } as const;

const between = { marginVertical: Spacing.XS };
/**
 * For example, inset("M", "XL") pads the sides and the top by Spacing.M and the bottom by
 * Spacing.XL.
 */
const inset = (top: keyof typeof Spacing, bottom: keyof typeof Spacing): ViewStyle => ({
  paddingHorizontal: Spacing.M,
  paddingTop: Spacing[top],
  paddingBottom: Spacing[bottom],
});

export const AalDevicedetailsCardSkeleton = () => (
  <FullWidthCard style={inset("M", "XL")}>
    <ShimmerEffect>
      <Block height={Spacing["6XL"]} radius="S" />
    </ShimmerEffect>
  </FullWidthCard>
);

/**
 * The left group takes 60% of the row and the right block 30%, which leaves a tenth free between
 * them. Widths inside the group are shares of the group: 35% there is 21% of the row.
 */
export function AalCtaSummaryCardSkeleton() {
  const backgroundColor = useColors("NESTED_CARD_STROKE");
  const spaced = { marginRight: Spacing.M };
  return (
    <FullWidthCard style={{ paddingHorizontal: Spacing.M, paddingBottom: Spacing["2XL"] }}>
      <ShimmerEffect>
        <View style={[spreadRow, centred, between, { padding: Spacing.S, borderRadius: BorderRadius.M }]}>
          <View style={{ flexDirection: "row", width: "60%" }}>
            <Block height={Spacing["2XL"]} width="35%" radius="S" style={spaced} />
            <View style={[{ width: 1, height: Spacing["2XL"], backgroundColor }, spaced]} />
            <Block height={Spacing["2XL"]} width="35%" radius="S" />
          </View>
          <Block height={Spacing["3XL"]} width="30%" radius="S" />
        </View>
      </ShimmerEffect>
    </FullWidthCard>
  );
}

/**
 * The second style overrides the side padding from inset, so the sides get 3XL. The block has no
 * height of its own: aspectRatio derives it from the width, so a width of 300 gives a height of
 * 200.
 */
export const AalImageCarouselCardSkeleton = () => (
  <FullWidthCard style={[inset("L", "XL"), { paddingHorizontal: Spacing["3XL"] }]}>
    <ShimmerEffect>
      <Block radius="2XL" style={{ aspectRatio: 1.5 }} />
    </ShimmerEffect>
  </FullWidthCard>
);

export const AalCardWithPromoCarouselSkeleton = () => (
  <FullWidthCard style={inset("L", "XL")}>
    <ShimmerEffect>
      <Block height={50} radius="S" />
    </ShimmerEffect>
  </FullWidthCard>
);

/**
 * This card has no padding, so the block brings its own left margin.
 */
export const AalAddonsPdpDeviceCardSkeleton = () => (
  <FullWidthCard>
    <ShimmerEffect>
      <Block
        height={Spacing["2XL"]}
        width="50%"
        colorKey="GRAY_300"
        radius="S"
        style={[between, { marginLeft: Spacing.M }]}
      />
    </ShimmerEffect>
  </FullWidthCard>
);

/**
 * A given style replaces the usual vertical margins instead of adding to them, so a caller that
 * passes one must set every margin it needs.
 */
const AddOn = (props: { height: number; radius: "S" | "M"; style?: ViewStyle }) => (
  <Block width="90%" colorKey="GRAY_300" {...props} style={props.style ?? between} />
);

export const AalAddonsPdpInsuranceCardSkeleton = () => (
  <FullWidthCard>
    <ShimmerEffect>
      <View style={centred}>
        <AddOn height={Spacing.L} radius="S" />
        <AddOn height={LoaderElHeight.MEDIUM} radius="M" />
        <AddOn height={LoaderElHeight.SMALL} radius="M" />
        <AddOn height={LoaderElHeight.BIG} radius="M" />
        <AddOn height={Spacing["6XL"]} radius="S" />
      </View>
    </ShimmerEffect>
  </FullWidthCard>
);

export function AalAddonsPdpAccessoriesCardSkeleton() {
  // One element may stand at several places in a tree, since React mounts each place separately.
  const accessory = <AddOn height={LoaderElHeight.MEDIUM} radius="M" />;
  return (
    <FullWidthCard>
      <ShimmerEffect>
        <View style={centred}>
          <AddOn height={Spacing.L} radius="M" />
          <AddOn
            height={Spacing["3XL"]}
            radius="S"
            style={{ marginTop: Spacing.XS, marginBottom: Spacing["5XL"] }}
          />
          {accessory}
          {accessory}
          {accessory}
          {accessory}
        </View>
      </ShimmerEffect>
    </FullWidthCard>
  );
}

/**
 * The height is a minimum, so the block may grow but not shrink below 2XL.
 */
export const AalLegalDetailsCardSkeleton = () => (
  <FullWidthCard style={{ paddingHorizontal: Spacing.M }}>
    <ShimmerEffect>
      <Block radius="S" style={{ minHeight: Spacing["2XL"], marginVertical: Spacing.L }} />
    </ShimmerEffect>
  </FullWidthCard>
);

export function DefaultAalPdpCardSkeleton() {
  const borderColor = useColors("GRAY_300");
  // The more specific paddingVertical wins over padding, which leaves S at the sides and L above
  // and below.
  const option: ViewStyle = {
    borderColor,
    borderWidth: 2,
    borderRadius: BorderRadius.M,
    padding: Spacing.S,
    paddingVertical: Spacing.L,
  };
  // The two blocks take 74% and 22%, so 4% of the row stays free between them.
  const optionRow = (
    <FullWidthCard style={[between, option]}>
      <ShimmerEffect>
        <View style={[spreadRow, centred]}>
          <Block height={Spacing.L} width="74%" radius="S" />
          <Block height={Spacing["2XL"]} width="22%" radius="S" />
        </View>
      </ShimmerEffect>
    </FullWidthCard>
  );
  // The option rows stand outside this ShimmerEffect because each already carries its own.
  return (
    <FullWidthCard style={inset("L", "XL")}>
      <ShimmerEffect>
        <Block height={Spacing.L} radius="S" style={{ marginBottom: Spacing.L }} />
      </ShimmerEffect>
      {optionRow}
      {optionRow}
    </FullWidthCard>
  );
}
