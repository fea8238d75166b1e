/*
 * Draws the lines of a bill, each with a label on one side and its amount on the other. Ordinary
 * lines, single discounts and the total differ in style, but all hand their amount to Amount, so
 * figures look and behave alike. When space runs short the label gives way, never the amount.
 */
import { RUDU_FONT_SCALE_THRESHOLD } from "@quarvel/features/wbb/names";
import { useFontScale } from "@quarvel/platform/appearance";
import { Text, type TextStyleName } from "@quarvel/ui/design-system/text";
import { type ColorKey, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";

interface BillingDetailLineProps {
  text: string;
  value: string;
  valueColor?: ColorKey;
  styleName?: TextStyleName;
}

/** A label with its amount. */
export function BillingDetailLine(props: BillingDetailLineProps) {
  const { text, value, valueColor = "textBody", styleName = "bodyBaseRegular" } = props;
  // Marking the whole row as accessible makes a screen reader read label and amount as one element
  // instead of two unrelated ones.
  return (
    <View accessible style={styles.line}>
      <View style={styles.label}>
        <Words styleName={styleName} color="textBodySubtle" text={text} />
      </View>
      <Amount styleName={styleName} color={valueColor} text={value} />
    </View>
  );
}

/** One discount of those that the line above sums up. */
export const SubBillingDetailLine = ({ title, amount }: { title: string; amount: string }) => (
  <View accessible style={[styles.line, styles.indented]}>
    <View style={styles.label}>
      <Words styleName="bodySmRegular" color="textBodySubtle" text={title} />
    </View>
    <Amount styleName="bodySmRegular" color="textSuccess" text={amount} />
  </View>
);

/**
 * The name serves as the key, so it has to be unique within the list. An empty list draws nothing.
 */
export const MultiDiscountDetailLines = ({ discounts }: { discounts: { name: string; price: string }[] }) =>
  discounts.map(({ name, price }) => <SubBillingDetailLine key={name} title={name} amount={price} />);

interface TotalBillingProps {
  title: string;
  price: string;
  /** "/mo.", and how it is said aloud. */
  perMonth: string;
  perMonthVoice: string;
}

export function TotalBilling({ title, price, perMonth, perMonthVoice }: TotalBillingProps) {
  // From the threshold upwards the row style is dropped, and title and price stand below each
  // other, because large type would not fit side by side. React Native ignores the false that
  // takes the style's place.
  const isStacked = useFontScale() >= RUDU_FONT_SCALE_THRESHOLD;
  // The label replaces what the price group shows: a screen reader says the price followed by
  // perMonthVoice, not the written abbreviation.
  return (
    <View style={styles.total}>
      <View style={!isStacked && styles.line}>
        <Words styleName="headingSmBold" text={title} />
        <View accessible accessibilityLabel={`${price} ${perMonthVoice}`} style={styles.price}>
          <Amount styleName="headingSmBold" color="textHeading" text={price} />
          <Words styleName="bodySmRegular" color="textBodySubtle" text={perMonth} />
        </View>
      </View>
    </View>
  );
}

/**
 * A component and not a plain helper, because useColors is a hook. The colour is resolved here, so
 * callers pass only its key.
 */
function Amount({ styleName, color, text }: { styleName: TextStyleName; color: ColorKey; text: string }) {
  return (
    <Text styleName={styleName} text={text} customStyle={{ color: useColors(color), ...styles.amount }} />
  );
}

/**
 * Label and amount work as a pair: the label may shrink and wrap while the amount keeps its width.
 * Tabular figures are equally wide, which lines up the digits of amounts below each other.
 */
const styles = StyleSheet.create({
  line: { flexDirection: "row", justifyContent: "space-between", alignItems: "baseline", gap: Space.md },
  label: { flexShrink: 1 },
  indented: { paddingLeft: Space.md },
  total: { gap: Space._2Xs },
  price: { flexDirection: "row", alignItems: "baseline" },
  // Its sign stays with it.
  amount: { flexShrink: 0, fontVariant: ["tabular-nums"] },
});
