/*
 * Shows the monthly price under its recurrence label and, behind a feature flag, the regular price
 * struck through beside it. Both amounts come through usePriceText, which looks at the booster
 * choice in the store, so a change of that choice renews them together. The labels are read from
 * the cached feed.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import {
  getWbbPriceText,
  selectIsBoosterSelected,
  useCachedWbbFeed,
  useWbbPrice,
} from "@quarvel/features/wbb/feed";
import { PriceKind } from "@quarvel/features/wbb/names";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { productTestIds } from "../testIds";

/**
 * The booster choice picks between the total and the offering alone whatever the kind, so the
 * final and the regular price cover the same things and can be compared.
 */
function usePriceText(kind?: PriceKind): string {
  const { offeringMonthlyPrice, monthlyTotalPrice } = useWbbPrice(kind);
  const isBoosterSelected = useAppSelector(selectIsBoosterSelected);
  return getWbbPriceText(isBoosterSelected ? monthlyTotalPrice : offeringMonthlyPrice);
}

const usePageLabels = () => useCachedWbbFeed(({ labels }) => labels?.productDetailsPage ?? {});

/** What the offer costs each month, with the booster once it is chosen. */
export function PriceSummary() {
  // Drawn in a polite live region, so that a new price after a change of the booster can be spoken
  // without cutting off other speech.
  const price = usePriceText();
  const isRegularShown = useFeatureFlagEnabled("SVC_VELORA_SHOW_REG_PRICE");
  return (
    <View testID={productTestIds.pdpFooterPriceSummaryTestId} style={styles.summary}>
      <Words
        styleName="legalRegular"
        color="textBodySubtle"
        text={usePageLabels().pdpFooterBillingRecurrenceLabel}
      />
      <View aria-live="polite" style={styles.prices}>
        <Words styleName="headingMdBold" text={price} />
        {isRegularShown && <RegPrice finalPrice={price} />}
      </View>
    </View>
  );
}

/** The list price, struck through where it was lowered. */
function RegPrice({ finalPrice }: { finalPrice: string }) {
  const color = useColors("textBodySubtle");
  const price = usePriceText(PriceKind.REGULAR);
  // The line through the price is only visual, so the spoken text puts the label before it.
  // Without a label, trim removes the space that would be left in front.
  const { pdpFooterBillingRegularAccessibilityLabel: label = "" } = usePageLabels();
  // The formatted texts are compared, not the amounts: two prices that read the same count as
  // equal, and nothing is struck through.
  if (price === finalPrice) return null;
  return (
    <Text
      styleName="bodyXxsRegular"
      text={price}
      accessibilityLabel={`${label} ${price}`.trim()}
      customStyle={[styles.former, { color }]}
    />
  );
}

/**
 * The summary may shrink to leave room for what stands beside it, and the former price wraps below
 * the current one where the width runs out.
 */
const styles = StyleSheet.create({
  summary: { flexShrink: 1 },
  prices: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline", columnGap: Space.xs },
  former: { textDecorationLine: "line-through", fontVariant: ["tabular-nums"] },
});
