/*
 * Lays out the switches and the picker field on one card in their on, off, disabled, empty and
 * filled states. The props are fixed and no handlers are passed, so pressing a sample changes
 * nothing on the sheet.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { NonEditableFieldWithIcon, NonEditableIcon } from "./NonEditableFieldWithIcon";
import { Toggle } from "./Toggle";
import { ToggleWithLabel } from "./ToggleWithLabel";

export default function ToggleSheet() {
  const { FULL_WIDTH_CARD } = useColors();
  // Shared by the three picker fields, so they differ only in having a value or being disabled.
  const calendar = { icon: NonEditableIcon.CALENDAR, fieldTitle: "Starts on" };
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.M, backgroundColor: FULL_WIDTH_CARD }}>
      <View style={{ flexDirection: "row", flexWrap: "wrap", gap: Spacing.M }}>
        <Toggle />
        <Toggle isSwitchOn />
        <Toggle isSwitchOn disabled />
      </View>
      <ToggleWithLabel
        labelText="Guest network"
        subtitleText="Friends get online without your password"
        isSwitchOn
      />
      <ToggleWithLabel labelText="Pause at night" disabled />
      <NonEditableFieldWithIcon {...calendar} />
      <NonEditableFieldWithIcon {...calendar} fieldValue="March 10, 2027" />
      <NonEditableFieldWithIcon {...calendar} enabled={false} />
    </View>
  );
}
