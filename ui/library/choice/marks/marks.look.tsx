/*
 * Lays out the marks in fixed states so that their looks can be compared at once. The radio
 * buttons cover plain, selected, error with and without a choice, and disabled. Below them stand
 * both checkbox states and three ticks, drawn regular, bold and by `fill`.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { Checkbox } from "./Checkbox";
import { CheckMark, CheckmarkIcon } from "./checkMarks";
import { RadioButton } from "./RadioButton";

export default function MarksSheet() {
  const { BLUE, FULL_WIDTH_CARD, GREEN } = useColors();
  // `as const` keeps "row" and "center" as literal types; widened to string they would not fit the
  // style prop.
  const row = { flexDirection: "row", alignItems: "center", gap: Spacing.L } as const;
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
      <RadioButton header="Pay in full" label="Nothing more to pay each month" />
      <RadioButton header="Pay monthly" label="36 payments of $27.78" isSelected />
      <RadioButton header="Pay monthly" isSelected isError />
      <RadioButton header="Pay monthly" isError />
      <RadioButton header="Trade in a phone" label="Not for this phone" isDisabled />
      <View style={row}>
        <Checkbox accessibilityLabel="Phone" />
        <Checkbox isSelected accessibilityLabel="Tablet" />
        <CheckMark isVisible color={GREEN} />
        <CheckMark isVisible isBold color={GREEN} width={24} height={24} />
        <CheckmarkIcon fill={BLUE} />
      </View>
    </View>
  );
}
