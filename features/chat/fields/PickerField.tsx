/*
 * Shows the chosen option in a pressable box and, once that is pressed, a scrolling list of radio
 * choices under it. The choice belongs to the caller: value comes in, changeHandler reports a new
 * one, and the box changes only when value does. The component itself remembers just whether the
 * list is open, which also serves as the focus state for the box style and picks the chevron.
 */
import { useThemeContext } from "@quarvel/features/chat/theme";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { Keyboard, Pressable, ScrollView, StyleSheet } from "react-native";
import { Field, useBoxStyle } from "./Field";
import { text } from "./texts";

export interface PickerOption {
  label: string;
  value: string;
}

interface PickerFieldProps {
  title?: string;
  value?: string;
  options: readonly PickerOption[];
  changeHandler: (value: string) => void;
  errorText?: string;
  placeholder?: string;
  disabled?: boolean;
}

/** Its list unfolds in place: it also stands in sheets, over which phones show no second window. */
export function PickerField({
  title,
  value,
  options,
  changeHandler,
  errorText,
  placeholder,
  disabled,
}: PickerFieldProps) {
  const { colors } = useThemeContext();
  const { uiListBackplateActive } = useColors();
  const [isOpen, setIsOpen] = useState(false);
  const box = useBoxStyle(isOpen, errorText);
  // With value "b" and an option { label: " Blue ", value: "b" } this is "Blue". A value that no
  // option has gives undefined, so the box falls back to the placeholder as if nothing were
  // chosen.
  const chosen = options.find((option) => option.value === value)?.label.trim();
  // The fallbacks use || so that an empty label or placeholder is passed over too, and the box is
  // not left blank.
  const shown = chosen || placeholder || text("chatFields.choose");
  const Chevron = isOpen ? MyQuarvelIcons.ChevronUp : MyQuarvelIcons.ChevronDown;

  return (
    <Field title={title} errorText={errorText}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={[title, shown].filter(Boolean).join(", ")}
        aria-expanded={isOpen}
        disabled={disabled}
        style={box}
        onPress={() => {
          // The press may come while another field has the focus; its keyboard would take the room
          // the list unfolds into.
          Keyboard.dismiss();
          setIsOpen(!isOpen);
        }}
      >
        <Text
          text={shown}
          styleName="bodyBaseRegular"
          customStyle={[styles.chosen, { color: chosen ? colors.textColor : colors.textcolor }]}
        />
        <Chevron size={20} color={colors.linkTextColor} />
      </Pressable>
      {isOpen && (
        <ScrollView
          role="radiogroup"
          accessibilityLabel={title}
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          style={[styles.list, { borderColor: colors.borderColor }]}
        >
          {options.map((option) => (
            <ChoicePressable
              key={option.value}
              kind="radio"
              isOn={option.value === value}
              style={[styles.option, option.value === value && { backgroundColor: uiListBackplateActive }]}
              onPress={() => {
                // The list closes on each choice, also when the option already chosen is pressed
                // again, and changeHandler is called in that case too.
                setIsOpen(false);
                changeHandler(option.value);
              }}
            >
              <Text text={option.label.trim()} styleName="bodyBaseRegular" />
            </ChoicePressable>
          ))}
        </ScrollView>
      )}
    </Field>
  );
}

const styles = StyleSheet.create({
  chosen: { flex: 1, paddingVertical: Space.xs },
  list: { maxHeight: 200, borderWidth: 1, borderRadius: BorderRadius._12 },
  option: { minHeight: 44, justifyContent: "center", paddingHorizontal: Space.sm, paddingVertical: Space.xs },
});
