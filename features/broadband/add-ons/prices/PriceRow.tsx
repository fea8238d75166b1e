/*
 * Lays out a title and a price on one line for both designs. Each exported row builds its two
 * texts with the text component of its own design, then hands them to one shared layout, so
 * spacing and wrapping are the same in both.
 */
import { Text, type TextStyleName } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { TextWithStyle } from "@quarvel/ui/library/text";
import type { TextStyleKey } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { PriceLine } from "./records";

/**
 * Title and price are optional here although a PriceLine requires them, so a row can be drawn
 * before either is known.
 */
interface RowProps extends Partial<PriceLine> {
  titleColor: string;
  priceColor: string;
  /** With large text the title wraps in its three fifths of the row. */
  isWrapped?: boolean;
  maxFontSizeMultiplier?: number;
  style?: StyleProp<ViewStyle>;
}

/** Each text has a cap of its own unless the row sets one. */
const capOf = ({ maxFontSizeMultiplier }: RowProps) => maxFontSizeMultiplier && { maxFontSizeMultiplier };

/** In the classic design. */
export function PriceRow({ styleName, ...row }: RowProps & { styleName: TextStyleKey }) {
  // Without a multiplier the spread adds no key at all. Passing it on as undefined could override
  // the text's own cap.
  const text = { styleName, ...capOf(row) };
  return (
    <Row
      {...row}
      titleText={<TextWithStyle {...text} text={row.title} customStyle={{ color: row.titleColor }} />}
      priceText={
        <TextWithStyle {...text} text={row.price} customStyle={[styles.amount, { color: row.priceColor }]} />
      }
    />
  );
}

/** In the newer design. */
export function PriceRowFS({ styleName, ...row }: RowProps & { styleName: TextStyleName }) {
  const text = { styleName, ...capOf(row) };
  return (
    <Row
      {...row}
      titleText={<Text {...text} text={row.title} customStyle={{ color: row.titleColor }} />}
      priceText={<Text {...text} text={row.price} customStyle={[styles.amount, { color: row.priceColor }]} />}
    />
  );
}

type Texts = Pick<RowProps, "isWrapped" | "style"> & { titleText: ReactNode; priceText: ReactNode };

/**
 * The whole row is one accessible element, so the title is read together with its price. The style
 * that is passed in comes last and can override the row's own.
 */
const Row = ({ isWrapped, style, titleText, priceText }: Texts) => (
  <View accessible style={[styles.row, style]}>
    <View style={isWrapped ? styles.wideTitle : styles.title}>{titleText}</View>
    <View style={isWrapped && styles.narrowPrice}>{priceText}</View>
  </View>
);

/**
 * Normally the title alone shrinks and the price keeps its width. When wrapped, the two share what
 * the gap leaves by 3 to 2: of 300 points the title gets 180 and the price 120.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-between", columnGap: Space.sm, width: "100%" },
  title: { flexShrink: 1 },
  wideTitle: { flex: 3 },
  narrowPrice: { flex: 2 },
  amount: { textAlign: "right", fontVariant: ["tabular-nums"] },
});
