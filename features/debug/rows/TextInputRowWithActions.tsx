/*
 * Lays a multiline field beside two buttons, one to submit and one to cancel. Text and permission
 * to submit both come from the caller, which judges the text on each change and passes
 * `isSubmitEnabled` back. Neither button changes the text by itself; the callers' handlers do
 * that.
 */
import { Touchable } from "@quarvel/ui/library/touchable";
import { Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { useConfigScreenStylesWithColors } from "./configScreenStyles";
import { ToolInput } from "./ToolInput";

interface TextInputRowWithActionsProps {
  inputText?: string;
  placeholder?: string;
  submitText: string;
  cancelText: string;
  /**
   * Governs the submit button alone: it blocks the press and picks the style. Cancelling stays
   * possible whatever the text.
   */
  isSubmitEnabled: boolean;
  onChangeText: (text: string) => void;
  onSubmit: () => void;
  onCancel: () => void;
  textInputStyle?: StyleProp<TextStyle>;
  /**
   * Worn by the cancel button at all times, and by the submit button while it is enabled.
   */
  activeButtonStyle?: StyleProp<ViewStyle>;
  /**
   * Replaces the default dimming rather than adding to it, so a style given here must itself show
   * that the button is off.
   */
  disabledButtonStyle?: StyleProp<ViewStyle>;
}

/** A text of several lines, with what can be done with it beside it. */
export function TextInputRowWithActions({
  inputText = "",
  placeholder = "",
  submitText,
  cancelText,
  isSubmitEnabled,
  onChangeText,
  onSubmit,
  onCancel,
  textInputStyle,
  activeButtonStyle,
  disabledButtonStyle = styles.disabled,
}: TextInputRowWithActionsProps) {
  const shared = useConfigScreenStylesWithColors();
  const { BLUE } = useColors();
  return (
    <View style={styles.row}>
      <ToolInput
        multiline
        accessibilityLabel={placeholder}
        value={inputText}
        placeholder={placeholder}
        onChangeText={onChangeText}
        style={[shared.textArea, styles.field, textInputStyle]}
      />
      <View style={styles.actions}>
        <Touchable
          disabled={!isSubmitEnabled}
          onPress={onSubmit}
          style={[styles.button, isSubmitEnabled ? activeButtonStyle : disabledButtonStyle]}
        >
          <Text style={{ color: BLUE }}>{submitText}</Text>
        </Touchable>
        <Touchable onPress={onCancel} style={[styles.button, activeButtonStyle]}>
          <Text style={{ color: BLUE }}>{cancelText}</Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * `field` follows the shared `textArea` in the style array, so its automatic height overrides the
 * fixed 100 there and the field can grow from 90 upwards.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: Spacing.S },
  field: { flex: 1, height: "auto", minHeight: 90 },
  actions: { justifyContent: "space-between" },
  button: { minHeight: 44, justifyContent: "center" },
  disabled: { opacity: Opacity.M },
});
