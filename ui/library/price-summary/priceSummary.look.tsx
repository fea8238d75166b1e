/*
 * Sample sheet that shows the price card, the template and the scroll view with lines under one
 * another, on the theme's background. The words and amounts are literals, so the price does not
 * pass through `formatPrice`. The list sits in a frame of fixed height, which gives its content
 * something to overflow.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { PriceSummaryCard, PriceSummaryTemplate } from "./PriceSummary";
import { ScrollWithBordersLines } from "./ScrollWithBordersLines";

/**
 * The template requires a handler, and the sheet has nothing to do on a press.
 */
const noop = () => {};

export default function PriceSummarySheet() {
  const { BACKGROUND } = useColors();
  return (
    <View style={{ padding: Spacing.L, backgroundColor: BACKGROUND }}>
      <PriceSummaryCard
        label="Due today"
        price="$109.38"
        taxesLabel="Includes $8.38 in taxes"
        buttonLabel="Place order"
        onPress={noop}
      />
      <PriceSummaryTemplate continueLabel="Continue" onContinue={noop}>
        <TextWithStyle styleName="bodyRegular" text="Phone case, clear" />
      </PriceSummaryTemplate>
      <View style={{ height: 120 }}>
        <ScrollWithBordersLines>
          {["Charger", "Case", "Screen protector", "Cable", "Headphones", "Car mount"].map((name) => (
            <TextWithStyle key={name} styleName="bodyLgRegular" text={name} />
          ))}
        </ScrollWithBordersLines>
      </View>
    </View>
  );
}
