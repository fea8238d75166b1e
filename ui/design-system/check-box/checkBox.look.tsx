/*
 * Lays out the checkbox looks in rows, with a selected and an unselected box for each state: 4
 * looks, 4 states and 2 boxes make 32. Three radio buttons follow. Nothing passes `onPress`, so
 * the boxes keep their state.
 */
import { RadioButton } from "@quarvel/ui/design-system/radio-button";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { CheckBox } from "./CheckBox";

/**
 * Spread over the checkbox props, the empty object being the plain state. `as const` keeps "error"
 * a literal; as a plain string it would not fit `CheckBoxStatus`.
 */
const STATES = [{}, { disabled: true }, { status: "error" }, { status: "error", disabled: true }] as const;

export default function CheckBoxSheet() {
  const background = useColors("uiContainersFullWidth");
  return (
    <View style={{ padding: Space.lg, gap: Space.md, backgroundColor: background }}>
      {["checkmark", "square", "rounded", "list"].map((variant) => (
        <View key={variant} style={{ flexDirection: "row", gap: Space.md }}>
          {STATES.map((state, index) => (
            <View key={index} style={{ flexDirection: "row", gap: Space.xs }}>
              <CheckBox accessibilityLabel={variant} variant={variant} selected {...state} />
              <CheckBox accessibilityLabel={variant} variant={variant} {...state} />
            </View>
          ))}
        </View>
      ))}
      <RadioButton label="Visa 4821" state="selected" />
      <RadioButton label="A bank account that is taken out of your statement" />
      <RadioButton label="Gift card" disabled />
    </View>
  );
}
