/*
 * Sets a currency sign, an amount and a period side by side in three sizes, and presents them to
 * assistive technology as one element. The parts come ready as strings; nothing is calculated or
 * formatted here. Each part takes its own style from the caller, applied after the defaults.
 */
import {
  currencyPricePerMonthTestId,
  perMonthPricePerMonthTestId,
  pricePerMonthTestId,
} from "@quarvel/ui/library/test-ids";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";

type PricePerMonthLabelProps = {
  currency?: string;
  price?: string;
  perMonth?: string;
  customStyleContainer?: StyleProp<ViewStyle>;
  customStyleCurrency?: StyleProp<TextStyle>;
  customStylePrice?: StyleProp<TextStyle>;
  customStylePerMonth?: StyleProp<TextStyle>;
};

/** A monthly price: a small sign, a large amount, a small period. */
export function PricePerMonthLabel({
  currency = "",
  price = "",
  perMonth = "",
  customStyleContainer,
  customStyleCurrency,
  customStylePrice,
  customStylePerMonth,
}: PricePerMonthLabelProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  // The label puts the amount before the sign, so "$", "25" and "/mo" are read as "25 $ /mo"
  // though the sign is drawn first. The empty defaults keep the word "undefined" out of it when a
  // part is missing.
  return (
    <View
      accessible
      role="img"
      accessibilityLabel={`${price} ${currency} ${perMonth}`}
      style={[styles.row, customStyleContainer]}
    >
      <TextWithStyle
        testID={currencyPricePerMonthTestId}
        styleName="bodyLgRegular"
        text={currency}
        customStyle={[{ color: HIGH_EMPHASIS }, styles.currency, customStyleCurrency]}
      />
      <TextWithStyle
        testID={pricePerMonthTestId}
        styleName="headingXlBold"
        text={price}
        customStyle={[{ color: HIGH_EMPHASIS }, customStylePrice]}
      />
      <TextWithStyle
        testID={perMonthPricePerMonthTestId}
        styleName="bodyLgRegular"
        text={perMonth}
        customStyle={[{ color: MEDIUM_EMPHASIS }, styles.perMonth, customStylePerMonth]}
      />
    </View>
  );
}

/**
 * The small texts hang at opposite ends of the large one: the sign near the top, the period at the
 * bottom.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  currency: { marginTop: Spacing["3XS"] },
  perMonth: { alignSelf: "flex-end" },
});
