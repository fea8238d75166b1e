import { FieldInput } from "@quarvel/ui/design-system/text-field";
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import type { TextInput, TextInputProps } from "react-native";
import { applyMask, type MaskKind, type MaskOptions, maskValue } from "./applyMask";

export type MaskedInputHandle = { getElement: () => TextInput | null };

export type MaskedInputProps = Omit<TextInputProps, "defaultValue"> & {
  type?: MaskKind | (string & {});
  options?: MaskOptions;
  /** For each digit, whether a dot stands in its place while nobody types here. */
  hiddenDigits?: readonly boolean[];
  /** Gives the input under the mask, to be focused. */
  ref?: Ref<MaskedInputHandle>;
};

/** An input that writes what is typed in the form of a mask, and reports it in that form. */
export function MaskedInput({
  type = "custom",
  options,
  hiddenDigits,
  value,
  onFocus,
  onBlur,
  onChangeText,
  maxLength,
  ref,
  ...rest
}: MaskedInputProps) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => ({ getElement: () => input.current }), []);
  const [typed, setTyped] = useState("");
  const [isFocused, setIsFocused] = useState(false);
  const shown = maskValue(type, value ?? typed, options);

  const change = (text: string) => {
    const masked = applyMask(type, text, options);
    const isTooLong = maxLength !== undefined && masked.length > maxLength;
    // Cut short, an amount would be a different one.
    if (isTooLong && type === "money") return;
    const kept = isTooLong ? masked.slice(0, maxLength) : masked;
    setTyped(kept);
    onChangeText?.(kept);
  };

  return (
    <FieldInput
      {...rest}
      ref={input}
      value={hiddenDigits && !isFocused ? hide(shown, hiddenDigits) : shown}
      onFocus={(event) => {
        setIsFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setIsFocused(false);
        onBlur?.(event);
      }}
      onChangeText={change}
    />
  );
}

function hide(text: string, hiddenDigits: readonly boolean[]): string {
  let place = 0;
  return text.replace(/\d/g, (digit) => (hiddenDigits[place++] ? "•" : digit));
}
