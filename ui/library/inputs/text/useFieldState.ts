import { useCallback, useEffect, useRef, useState } from "react";
import type { BlurEvent, FocusEvent, TextInput } from "react-native";
import { useInputChain } from "./inputChain";
import type { TextInputViewProps } from "./TextInputView";

type ChainedInput = Parameters<ReturnType<typeof useInputChain>["register"]>[0];

const inputUnder = (input: ChainedInput): TextInput | null =>
  input && "getElement" in input ? input.getElement() : input;

/** What a field remembers: its text unless the caller keeps it, its focus, and whether one is editing. */
export function useFieldState({
  inputValue,
  onChangeText,
  onFocus,
  onBlur,
  field,
  error,
  errorOnFocus = false,
  blurOnError = false,
  isFocus,
  ellipsizeMode,
  autoFocus = false,
  maskOptions,
  ...chained
}: TextInputViewProps) {
  const { register, ...returnKey } = useInputChain(chained);
  const [typed, setTyped] = useState("");
  const [hasFocus, setHasFocus] = useState(false);
  const [isEditing, setIsEditing] = useState(false);
  const [wasPressed, setWasPressed] = useState(false);
  const element = useRef<ChainedInput>(null);

  const text = inputValue ?? field?.value ?? typed;
  const isFocused = isFocus ?? hasFocus;

  useEffect(() => {
    if (error && blurOnError) inputUnder(element.current)?.blur();
  }, [error, blurOnError]);

  return {
    text,
    isFocused,
    isError: !!error && (!isFocused || errorOnFocus),
    /** A long value is cut to one line until somebody wants to change it. */
    isCut: !!ellipsizeMode && !isEditing && text !== "",
    edit: () => {
      setWasPressed(true);
      setIsEditing(true);
    },
    focus: () => inputUnder(element.current)?.focus(),
    input: {
      ...returnKey,
      value: text,
      autoFocus: autoFocus || wasPressed || (!!ellipsizeMode && !!maskOptions),
      ref: useStable((input: ChainedInput) => {
        element.current = input;
        register(input);
      }),
      onChangeText: (next: string) => {
        setTyped(next);
        field?.onChange?.(next);
        onChangeText?.(next);
      },
      onFocus: (event: FocusEvent) => {
        setHasFocus(true);
        // Else the first letter would already count as a finished value.
        setIsEditing(true);
        onFocus?.(event);
      },
      onBlur: (event: BlurEvent) => {
        setHasFocus(false);
        setIsEditing(false);
        setWasPressed(false);
        field?.onBlur?.();
        onBlur?.(event);
        ellipsizeMode?.blurEventHandler?.();
      },
    },
  };
}

/** React calls a ref anew whenever it is another function. */
function useStable<Value>(act: (value: Value) => void) {
  const newest = useRef(act);
  newest.current = act;
  return useCallback((value: Value) => newest.current(value), []);
}
