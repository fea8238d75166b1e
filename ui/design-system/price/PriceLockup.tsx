import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { getPriceParts, getPriceResult, getStyleName, type PriceLockupSize, STYLES_PRICE } from "./price";

export type PriceLockupProps = {
  variation?: "default";
  price: number | string;
  size?: PriceLockupSize;
  /** Puts "as low as" before the amount. */
  prefix?: boolean;
  /** Names the billing period after the amount. */
  suffix?: boolean;
  /** The billing period's unit: "month". */
  priceType?: string;
  stacked?: boolean;
  decimalPlaces?: number;
  allowFontScaling?: boolean;
};

export const PRICE_LOCKUP_TEST_IDS = {
  container: "priceLockup-container",
  stackedContainer: "priceLockup-stacked-container",
  prefix: "priceLockup-prefix",
  price: "priceLockup-price",
  suffix: "priceLockup-suffix",
  inlineSuffix: "priceLockup-inline-suffix",
};

// Beside a big amount the currency sign steps back.
const SYMBOL_STYLE = { PROMO: "headingLgMedium", LG: "bodyLgRegular", MD: undefined, SM: undefined } as const;

/** A price with what it is paid for: "as low as $65/mo." */
export function PriceLockup({
  price,
  size = "MD",
  prefix = false,
  suffix = false,
  priceType = "",
  stacked = false,
  decimalPlaces,
  allowFontScaling = true,
}: PriceLockupProps) {
  const styles = useStyles();
  const { prefixValue, suffixValue } = getPriceResult(stacked, prefix, suffix, priceType, size);
  const { prefixStyleName, suffixStyleName } = getStyleName(size, stacked, prefix);
  const symbolStyle = SYMBOL_STYLE[size];
  const [symbol, amountText] = getPriceParts(price, decimalPlaces);

  const prefixText = (
    <Text
      testID={PRICE_LOCKUP_TEST_IDS.prefix}
      text={prefixValue}
      styleName={prefixStyleName}
      allowFontScaling={allowFontScaling}
      customStyle={!stacked && styles.inlinePrefix}
    />
  );
  const amount = (
    <Text
      testID={PRICE_LOCKUP_TEST_IDS.price}
      styleName={STYLES_PRICE[size]}
      allowFontScaling={allowFontScaling}
      customStyle={styles.price}
    >
      {symbolStyle ? (
        <Text
          text={symbol}
          styleName={symbolStyle}
          allowFontScaling={allowFontScaling}
          customStyle={styles.price}
        />
      ) : (
        symbol
      )}
      {amountText}
    </Text>
  );
  const suffixText = (
    <Text
      testID={stacked ? PRICE_LOCKUP_TEST_IDS.suffix : PRICE_LOCKUP_TEST_IDS.inlineSuffix}
      text={suffixValue}
      styleName={suffixStyleName}
      allowFontScaling={allowFontScaling}
    />
  );

  if (!stacked) {
    return (
      <View testID={PRICE_LOCKUP_TEST_IDS.container} style={styles.line}>
        {prefixText}
        {amount}
        {suffixText}
      </View>
    );
  }
  const isSuffixShort = suffixValue?.startsWith("/");
  return (
    <View testID={PRICE_LOCKUP_TEST_IDS.stackedContainer} style={styles.stack}>
      {prefixText}
      <View style={styles.line}>
        {amount}
        {isSuffixShort && suffixText}
      </View>
      {!isSuffixShort && suffixText}
    </View>
  );
}

type PriceLockupRightProps = Omit<PriceLockupProps, "variation" | "allowFontScaling">;

/** The price at the end of a card or a list row; it passes on the price and nothing else of the row. */
export function PriceLockupRight({
  price,
  size,
  prefix,
  suffix,
  stacked,
  priceType,
  decimalPlaces,
}: PriceLockupRightProps) {
  return <PriceLockup {...{ price, size, prefix, suffix, stacked, priceType, decimalPlaces }} />;
}

const useStyles = getStylesWithColorsHook((colors) => ({
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline", columnGap: Space._3Xs },
  inlinePrefix: { marginRight: Space._3Xs },
  stack: { alignItems: "flex-end" },
  price: { color: colors.textHeading },
}));
