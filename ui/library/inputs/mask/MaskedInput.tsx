import { FieldInput } from "@quarvel/ui/design-system/text-field";
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import type { TextInput, TextInputChangeEvent, TextInputProps } from "react-native";
import { applyMask, type MaskKind, type MaskOptions, maskValue } from "./applyMask";
import { caretAfterMask } from "./caret";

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
  onChange,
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

  // An input whose text is rewritten throws its caret to the end: it is put back once that text is shown.
  const typedCaret = useRef<number | undefined>(undefined);
  const [caret, setCaret] = useState<{ text: string; start: number; end: number }>();
  const selection = caret?.text === shown ? caret : undefined;
  useEffect(() => {
    if (selection) setCaret((newest) => (newest === selection ? undefined : newest));
  }, [selection]);

  const change = (text: string) => {
    const masked = applyMask(type, text, options);
    // Cut short, an amount would be a different one.
    const isTooLong = !!maxLength && masked.length > maxLength;
    const next = isTooLong ? shown : masked;
    const typedAt = typedCaret.current ?? text.length;
    const place = caretAfterMask(type, text, typedAt, next);
    const isUnmasked = type === "custom" && !options?.mask;
    setCaret(isUnmasked || place === next.length ? undefined : { text: next, start: place, end: place });
    if (isTooLong) return;
    setTyped(masked);
    onChangeText?.(masked);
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
      selection={selection ?? rest.selection}
      onChange={(event) => {
        typedCaret.current = caretOf(event);
        onChange?.(event);
      }}
      onChangeText={change}
    />
  );
}

function hide(text: string, hiddenDigits: readonly boolean[]): string {
  let place = 0;
  return text.replace(/\d/g, (digit) => (hiddenDigits[place++] ? "•" : digit));
}

/** Phones tell it with the change, browsers on the input itself. */
function caretOf({ nativeEvent }: TextInputChangeEvent): number | undefined {
  const { selection, target } = nativeEvent as { selection?: { end: number }; target?: unknown };
  return selection?.end ?? (target as { selectionEnd?: number } | undefined)?.selectionEnd;
}
