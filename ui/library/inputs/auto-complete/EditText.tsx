/*
 * Draws a framed text input that can keep its own text or show the caller's. Typing updates the
 * inner text and then tells the caller; focus changes colour the frame first and are passed on
 * after that. The accessibility label is not the input's name but news about it, announced when it
 * changes.
 */
import { announce } from "@quarvel/platform/accessibility";
import { FieldInput } from "@quarvel/ui/design-system/text-field";
import { BorderRadius, Spacing } from "@quarvel/ui/theme";
import { type Ref, useEffect, useState } from "react";
import {
  type BlurEvent,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  View,
  type ViewProps,
} from "react-native";

export type EditTextProps = Pick<TextInputProps, "textContentType" | "keyboardType" | "maxLength"> &
  Pick<ViewProps, "accessibilityLiveRegion"> & {
    inputWrapperTestID?: string;
    inputTestID?: string;
    colors: {
      blurBorderColor: string;
      focusBorderColor: string;
      mainTextColor: string;
      placeholderTextColor: string;
    };
    /**
     * This is also the input's accessible name, so it is still needed once there is text.
     */
    placeHolderText?: string;
    initialValue?: string;
    /** The text, when the caller keeps it. */
    value?: string;
    onStateChanged?: (text: string) => void;
    getTextInputRef?: Ref<TextInput>;
    /** Told also where the focus went, in a browser. */
    onFocusChange?: (isFocused: boolean, event?: BlurEvent) => void;
    /** News about the input, read out whenever it changes. */
    accessibilityLabel?: string;
  };

/** A line to type in, whose frame shows the focus in the caller's colours. */
export function EditText({
  inputWrapperTestID,
  inputTestID,
  colors,
  placeHolderText,
  initialValue = "",
  value,
  onStateChanged,
  getTextInputRef,
  onFocusChange,
  accessibilityLiveRegion,
  accessibilityLabel = "",
  ...input
}: EditTextProps) {
  // This follows the input alone: when the focus moves on to a suggestion, the frame takes its
  // blurred colour even if the caller keeps a list open.
  const [isFocused, setIsFocused] = useState(false);
  // Updated even when value is given, but value wins then. Only null or undefined hands over to
  // it, so a caller can clear the input with an empty string.
  const [typed, setTyped] = useState(initialValue);
  // A new render with the same label stays silent, and so does an empty label. Going from 4
  // suggestions to 5 changes the label and is read out.
  useEffect(() => {
    if (accessibilityLabel && accessibilityLiveRegion) announce(accessibilityLabel);
  }, [accessibilityLabel, accessibilityLiveRegion]);

  // The event comes with a blur only; on focus it is undefined.
  const changeFocus = (hasFocus: boolean, event?: BlurEvent) => {
    setIsFocused(hasFocus);
    onFocusChange?.(hasFocus, event);
  };
  return (
    <View
      role="group"
      aria-label={accessibilityLabel}
      testID={inputWrapperTestID}
      style={[styles.frame, { borderColor: isFocused ? colors.focusBorderColor : colors.blurBorderColor }]}
    >
      <FieldInput
        {...input}
        ref={getTextInputRef}
        testID={inputTestID}
        accessibilityLabel={placeHolderText}
        placeholder={placeHolderText}
        placeholderTextColor={colors.placeholderTextColor}
        value={value ?? typed}
        onChangeText={(next) => {
          setTyped(next);
          onStateChanged?.(next);
        }}
        onFocus={() => changeFocus(true)}
        onBlur={(event) => changeFocus(false, event)}
        style={[styles.input, { color: colors.mainTextColor }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderWidth: 2, borderRadius: BorderRadius.S },
  input: { minHeight: 52, padding: Spacing.S },
});
