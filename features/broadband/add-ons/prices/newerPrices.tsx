/*
 * Draws the price blocks of the newer design from the same records as the classic ones, with this
 * design's row, colours and spacing. Monthly discounts come in two layouts over one shared list,
 * and the sum due today stands under a line with its one-time discounts below. Prices are shown as
 * given, with no sums made here.
 */
import { BorderWidth, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { PriceRowFS } from "./PriceRow";
import type { DiscountsSummary, OneTimePriceSummary } from "./records";

const LARGEST_TOTAL = 1.5;

export const BroadbandCartCostSummaryDiscountsViewFS = (summary: DiscountsSummary) => (
  <View style={styles.block}>
    <Discounts {...summary} />
  </View>
);

/**
 * The gap falls between the single rows because the list below returns a fragment, which makes
 * them direct children of this view. Wrapping them in another view would lose it.
 */
export const CostSummaryDiscountsLargeFontScaleFS = (summary: DiscountsSummary) => (
  <View style={styles.spaced}>
    <Discounts {...summary} isWrapped />
  </View>
);

/**
 * Total and parts share their colours and have no indent, so the text style alone tells them
 * apart. The index serves as key because a line has no ID, and two may bear the same title.
 */
function Discounts({
  totalDiscounts,
  recurringDiscounts = [],
  isWrapped,
}: DiscountsSummary & { isWrapped?: boolean }) {
  const { textHeading, textSuccess } = useColors();
  const colors = { titleColor: textHeading, priceColor: textSuccess };
  return (
    <>
      {totalDiscounts && <PriceRowFS {...totalDiscounts} {...colors} styleName="headingXsMedium" />}
      {recurringDiscounts.map((discount, index) => (
        <PriceRowFS key={index} {...discount} {...colors} styleName="bodySmRegular" isWrapped={isWrapped} />
      ))}
    </>
  );
}

/**
 * The amount due today is always drawn, while a missing list of discounts leaves just that row.
 * Its text may grow to 1.5 times its size at most.
 */
export function ExpandedOneTimePriceSummaryViewFS({ dueToday, oneTimeDiscounts = [] }: OneTimePriceSummary) {
  const { textHeading, textSuccess, uiGenericStrokeOpacity } = useColors();
  return (
    <View style={styles.parts}>
      <PriceRowFS
        {...dueToday}
        styleName="headingMdMedium"
        maxFontSizeMultiplier={LARGEST_TOTAL}
        titleColor={textHeading}
        priceColor={textHeading}
        style={[styles.total, { borderTopColor: uiGenericStrokeOpacity }]}
      />
      {oneTimeDiscounts.map((discount, index) => (
        <PriceRowFS
          key={index}
          {...discount}
          styleName="bodySmRegular"
          titleColor={textHeading}
          priceColor={textSuccess}
        />
      ))}
    </View>
  );
}

/**
 * The line's width and the room below it are fixed here, while its colour is added at render time
 * from the theme.
 */
const styles = StyleSheet.create({
  block: { marginBottom: Space.md },
  spaced: { gap: Space.xs },
  parts: { gap: Space.md },
  total: { borderTopWidth: BorderWidth.md, paddingTop: Space.md },
});
