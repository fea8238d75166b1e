/*
 * Draws a titled group of radio buttons. The caller holds the selection, and a press only reports
 * its value through onSelect.
 */
import { RadioButton } from "@quarvel/ui/design-system/radio-button";
import { Text } from "@quarvel/ui/design-system/text";
import { View } from "react-native";
import { text } from "../texts";

interface RadioButtonGroupProps<Value> {
  title: string;
  /**
   * The label is also the React key, so no two buttons of a group may share one.
   */
  radioButtons: { value: Value; label: string }[];
  /**
   * Compared by ===, so an object must be the same instance as in radioButtons to show as
   * selected.
   */
  selected: Value;
  onSelect: (value: Value) => void;
  disabled?: boolean;
}

export function RadioButtonGroup<Value>({
  title,
  radioButtons,
  selected,
  onSelect,
  disabled,
}: RadioButtonGroupProps<Value>) {
  return (
    <View accessibilityLabel={title} accessibilityRole="radiogroup">
      <Text styleName="headingXsMedium" text={title} />
      {radioButtons.map(({ value, label }, index) => (
        <RadioButton
          key={label}
          accessibilityLabel={text("addMethod.option", {
            position: index + 1,
            count: radioButtons.length,
            label,
          })}
          disabled={disabled}
          label={label}
          onPress={() => onSelect(value)}
          state={value === selected ? "selected" : "default"}
        />
      ))}
    </View>
  );
}
