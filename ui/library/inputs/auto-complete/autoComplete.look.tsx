/*
 * Shows the input plain, invalid and successful, and an open list on its own, so that their
 * colours can be compared without typing.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { AutoCompleteInput } from "./AutoCompleteInput";
import { DropDown } from "./DropDown";

/**
 * Four addresses are one more than the three rows shown by default, so the list has something to
 * scroll.
 */
const ADDRESSES = [
  "2100 Harbor View Dr",
  "2104 Harbor View Dr",
  "2110 Harbor View Dr",
  "2120 Harbor View Dr",
];

export default function AutoCompleteSheet() {
  const { BLACK, BLUE, FLOATING_CARD, FULL_WIDTH_CARD, GRAY_500, GRAY_600, GREEN, RED } = useColors();
  const colors = {
    defaultBorderColor: GRAY_500,
    focusBorderColor: BLUE,
    invalidBorderColor: RED,
    successBorderColor: GREEN,
    mainTextColor: BLACK,
    placeholderTextColor: GRAY_600,
    dropDownBackgroundColor: FLOATING_CARD,
  };
  // Empty data keeps the suggestions closed even when an input on the sheet is focused.
  const input = { colors, data: [], placeholderText: "Street address", getTextInputRef: () => {} };
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.M, backgroundColor: FULL_WIDTH_CARD }}>
      <AutoCompleteInput {...input} />
      <AutoCompleteInput {...input} status="invalid" initialValue="21" />
      <AutoCompleteInput {...input} status="success" initialValue="2100 Harbor View Dr" />
      <DropDown
        textList={ADDRESSES}
        colors={{ textColor: BLACK, borderColor: BLUE, backgroundColor: FLOATING_CARD }}
      />
    </View>
  );
}
