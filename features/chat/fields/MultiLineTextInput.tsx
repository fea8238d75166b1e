/*
 * Draws a titled text box of several lines inside Field and reports each edit through
 * changeHandler. The text itself stays with the caller, who passes it back as value. Focus is the
 * one thing kept here: together with errorText it decides the look of the box through useBoxStyle.
 */
import { FieldInput } from "@quarvel/ui/design-system/text-field";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { StyleSheet, type TextInputProps } from "react-native";
import { Field, useBoxStyle } from "./Field";

interface MultiLineTextInputProps
  extends Pick<
    TextInputProps,
    | "placeholder"
    | "value"
    | "onBlur"
    | "numberOfLines"
    | "secureTextEntry"
    | "keyboardType"
    | "accessibilityLabel"
    | "maxLength"
    | "editable"
  > {
  title?: string;
  changeHandler: (text: string) => void;
  errorText?: string;
}

export function MultiLineTextInput({
  title,
  changeHandler,
  errorText,
  onBlur,
  ...input
}: MultiLineTextInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  const box = useBoxStyle(isFocused, errorText);
  return (
    <Field title={title} errorText={errorText}>
      <FieldInput
        accessibilityLabel={title}
        aria-invalid={!!errorText}
        {...input}
        multiline
        style={[box, styles.input]}
        onChangeText={changeHandler}
        onFocus={() => setIsFocused(true)}
        onBlur={(event) => {
          // The box needs blur for itself, so the caller's onBlur is taken out of the spread props
          // and called here; left among them, it would be overridden by this handler and never
          // run.
          setIsFocused(false);
          onBlur?.(event);
        }}
      />
    </Field>
  );
}

const styles = StyleSheet.create({
  input: { minHeight: 100, paddingVertical: Space.sm, textAlignVertical: "top" },
});
