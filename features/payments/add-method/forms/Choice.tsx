/*
 * Shows a check box and its words, either of which can be pressed. The caller holds the state: the
 * tick changes only when a new isOn comes in.
 */
import { CheckBox } from "@quarvel/ui/design-system/check-box";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Pressable, StyleSheet, View } from "react-native";

interface ChoiceProps {
  label: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  disabled: boolean;
}

/** A box to tick, with its words. */
export function Choice({ label, isOn, onChange, disabled }: ChoiceProps) {
  // Shared by the box and the words. The words are kept from screen readers and the tab order,
  // because the box already carries the label and the choice would be met twice.
  const toggle = () => onChange(!isOn);
  return (
    <View style={styles.row}>
      <CheckBox accessibilityLabel={label} disabled={disabled} onPress={toggle} selected={isOn} />
      <Pressable aria-hidden disabled={disabled} onPress={toggle} style={styles.words} tabIndex={-1}>
        <Text styleName="bodyBaseRegular" text={label} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: Space.sm },
  words: { flex: 1, paddingVertical: Space.xs },
});
