/*
 * Shows the ways to pay in two looks, both fed by useInstallments and headed by the same label.
 * The options write the choice to the page state themselves, so the cards hold no state and pass
 * no handlers.
 */
import { Space } from "@quarvel/ui/design-system/tokens";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import type { InstallmentsCardData } from "../devicePage";
import { ClassicOptionRows, OptionRows } from "./OptionRows";
import { paymentLabels, useInstallments } from "./useInstallments";

interface InstallmentsCardProps {
  data: InstallmentsCardData;
}

export function AgnosticPdpInstallmentsFSCard({ data }: InstallmentsCardProps) {
  const options = useInstallments(data);
  // A way to pay without a price is left out of the options, so before prices are there the list
  // can be empty. Returning null then avoids a heading with nothing under it.
  if (options.length === 0) return null;
  return (
    <View style={styles.card}>
      <Words isTitle styleName="uiHeadingSection" text={paymentLabels(data.labels)("title")} />
      <OptionRows options={options} />
    </View>
  );
}

/** The same in the older kit. */
export function AgnosticPdpInstallmentsCard({ data }: InstallmentsCardProps) {
  const options = useInstallments(data);
  if (options.length === 0) return null;
  return (
    <View style={styles.card}>
      <TextWithStyle
        accessibilityRole="header"
        styleName="headingMdBold"
        text={paymentLabels(data.labels)("title")}
      />
      <ClassicOptionRows options={options} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: Space.sm, paddingHorizontal: Space.lg, paddingVertical: Space.md },
});
