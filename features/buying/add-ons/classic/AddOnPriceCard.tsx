/*
 * Shows at the lower edge what the phone and its extras cost, beside the button that goes on.
 * `useContinueWithAddOns` supplies the amounts as well as the button's state and its press. The
 * price helpers turn the amounts into texts, and `getAllLabels` arranges them as a first price and
 * an optional second one.
 */
import { wordsOver } from "@quarvel/core/i18n";
import { AtLowerEdge } from "@quarvel/features/buying/pieces";
import {
  getAllLabels,
  getMonthlyPriceText,
  getTodayPrice,
  isFreeWithAddOns,
} from "@quarvel/features/buying/price";
import { Button } from "@quarvel/ui/design-system/button";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import type { AddOnsPriceCardAnalytics, AddOnsPriceCardData } from "../addOns";
import { text } from "../texts";
import { useContinueWithAddOns } from "../useContinueWithAddOns";

interface PriceCardProps {
  data?: AddOnsPriceCardData;
  analytics?: AddOnsPriceCardAnalytics;
}

/** What is paid each month and today, side by side. */
export function AddOnPriceCard({ data, analytics }: PriceCardProps) {
  const styles = useStyles();
  const addOns = useContinueWithAddOns(data, analytics);
  const { deviceMonthly, deviceToday, protection, accessoriesPrice } = addOns;
  // Put together before the amounts, because the helpers below take their words from the same set.
  const labels = wordsOver(ownLabels(), data?.labels);
  const { firstHeader, firstText, secondHeader, secondText, subText } = getAllLabels(
    isFreeWithAddOns(deviceMonthly, protection),
    getMonthlyPriceText(deviceMonthly, protection, undefined, labels),
    getTodayPrice(deviceToday, { totalAccessoriesPrice: accessoriesPrice }),
    labels,
  );
  // The second price is left out when `secondText` is empty, and `subText` goes with it, as it is
  // only drawn as that price's note. The live region lets a screen reader announce new amounts
  // when the choice of extras changes them.
  return (
    <AtLowerEdge>
      <View style={styles.bar}>
        <View aria-live="polite" style={styles.prices}>
          <Price header={firstHeader} amount={firstText} />
          {!!secondText && <Price header={secondHeader} amount={secondText} note={subText} />}
        </View>
        <Button
          label={labels.continueLabel}
          showSpinner={addOns.isSending}
          isIncomplete={addOns.isIncomplete}
          onPress={addOns.onPress}
        />
      </View>
    </AtLowerEdge>
  );
}

/**
 * A function and not a constant: the texts are looked up on each render, where a constant would
 * keep those from the moment the module was loaded.
 */
const ownLabels = () => ({
  continueLabel: text("buyingAddOns.continue"),
  free: text("buyingAddOns.prices.free"),
  monthly: text("buyingAddOns.prices.monthly"),
  onetime: text("buyingAddOns.prices.onetime"),
  plusTaxes: text("buyingAddOns.prices.plusTaxes"),
});

interface PriceProps {
  header?: string;
  amount?: string;
  note?: string;
}

/**
 * `accessible` joins header, amount and note into one element for screen readers, so an amount is
 * not read without its header. The header is drawn in any case, the other two only when they have
 * text.
 */
function Price({ header, amount, note }: PriceProps) {
  const styles = useStyles();
  return (
    <View accessible>
      <TextWithStyle styleName="bodySmRegular" text={header} customStyle={styles.text} />
      {!!amount && <TextWithStyle styleName="headingMdBold" text={amount} customStyle={styles.title} />}
      {!!note && <TextWithStyle styleName="legalRegular" text={note} customStyle={styles.text} />}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  bar: { gap: Spacing.S, padding: Spacing.M },
  prices: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", gap: Spacing.M },
  title: { color: colors.HIGH_EMPHASIS },
  text: { color: colors.MEDIUM_EMPHASIS },
}));
