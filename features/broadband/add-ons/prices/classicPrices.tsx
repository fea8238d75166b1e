/*
 * Draws the classic price blocks: monthly discounts in two layouts, and the sum due today with its
 * one-time discounts. All of them hand their lines to the shared price row, which shows the text
 * as it comes, so nothing is added up here and a total has to agree with its parts already.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { PriceRow } from "./PriceRow";
import type { DiscountsSummary, OneTimePriceSummary } from "./records";

/**
 * The heading is large to begin with, so its growth is capped: at 20 points it would reach 30 and
 * no more.
 */
const LARGEST_TOTAL = 1.5;

/** What is taken off each month: the total, and what it is made of. */
export const BroadbandCartCostSummaryDiscountsView = (summary: DiscountsSummary) => (
  <View style={styles.block}>
    <Discounts {...summary} />
  </View>
);

/**
 * Unlike the view above it has no margin below, so the caller sets the distance to what follows.
 */
export const CostSummaryDiscountsLargeFontScale = (summary: DiscountsSummary) => (
  <View>
    <Discounts {...summary} isWrapped />
  </View>
);

/**
 * The total is left out when there is none, and a missing list counts as empty. Wrapping is passed
 * to the single discounts but not to the total, which keeps the plain layout at any text size.
 */
function Discounts({
  totalDiscounts,
  recurringDiscounts = [],
  isWrapped,
}: DiscountsSummary & { isWrapped?: boolean }) {
  const { GREEN, MEDIUM_EMPHASIS } = useColors();
  const colors = { titleColor: MEDIUM_EMPHASIS, priceColor: GREEN };
  return (
    <>
      {totalDiscounts && <PriceRow {...totalDiscounts} {...colors} styleName="bodyRegular" />}
      {recurringDiscounts.map((discount, index) => (
        <PriceRow
          key={index}
          {...discount}
          {...colors}
          styleName="bodyXsRegular"
          isWrapped={isWrapped}
          style={styles.part}
        />
      ))}
    </>
  );
}

/** What is paid today, under a line. */
export function ExpandedOneTimePriceSummaryView({ dueToday, oneTimeDiscounts = [] }: OneTimePriceSummary) {
  // GRAY_200 is for the line above the total. It comes from the theme at render time, so it is
  // merged in there and cannot stand in the static styles below.
  const { GRAY_200, GREEN, HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  return (
    <View style={styles.parts}>
      <PriceRow
        {...dueToday}
        styleName="headingBold"
        maxFontSizeMultiplier={LARGEST_TOTAL}
        titleColor={HIGH_EMPHASIS}
        priceColor={HIGH_EMPHASIS}
        style={[styles.total, { borderTopColor: GRAY_200 }]}
      />
      {oneTimeDiscounts.map((discount, index) => (
        <PriceRow
          key={index}
          {...discount}
          styleName="bodyXsRegular"
          titleColor={MEDIUM_EMPHASIS}
          priceColor={GREEN}
          style={styles.part}
        />
      ))}
    </View>
  );
}

/**
 * The indent sets the single discounts apart from the total they belong to.
 */
const styles = StyleSheet.create({
  block: { marginBottom: Spacing.L },
  part: { paddingLeft: Spacing.M },
  parts: { gap: Spacing.L },
  total: { borderTopWidth: 1, paddingTop: Spacing.M },
});
