import { useImperativeHandle, useRef, useState } from "react";
import type { BlurEvent, FocusEvent, TextInput, View } from "react-native";
import type { TextFieldProps } from "./TextField";
import { validateValue } from "./validateValue";

/** Whether one is busy with the field, and what is wrong with its text. */
export function useTextFieldLogic({
  type,
  value = "",
  required,
  customValidation,
  isError = false,
  suggestions = [],
  onChangeText,
  onFocus,
  onBlur,
  ref,
}: TextFieldProps) {
  const [isFocused, setIsFocused] = useState(false);
  const [hasPicked, setHasPicked] = useState(false);
  const [isVisited, setIsVisited] = useState(false);
  const input = useRef<TextInput>(null);
  const suggestionList = useRef<View>(null);
  useImperativeHandle(ref, () => input.current as TextInput, []);

  // The caller knows better what is wrong than we do.
  const own = customValidation?.(value);
  const verdict = own?.valid === false ? own : validateValue(type, value, required);
  const [wasValidAtFirst] = useState(verdict.valid);

  // Nobody is told off before the first try. What turns wrong by itself was judged by the caller's form.
  const isJudged = isVisited || (wasValidAtFirst && !isFocused);
  const isWrong = isError || (isJudged && !verdict.valid);

  // With the keyboard one goes from the input to the suggestions, and back.
  const isStaying = ({ nativeEvent }: BlurEvent) => {
    const { relatedTarget } = nativeEvent as { relatedTarget?: never };
    if (!relatedTarget) return false;
    return relatedTarget === input.current || suggestionList.current?.contains?.(relatedTarget);
  };

  return {
    input,
    suggestionList,
    isFocused,
    isError: isWrong,
    errorText: isWrong ? verdict.message : undefined,
    showsSuggestions: isFocused && !hasPicked && suggestions.length > 0,
    handleChangeText: (text: string) => {
      setHasPicked(false);
      onChangeText?.(text);
    },
    handleFocus: (event: FocusEvent) => {
      setIsFocused(true);
      setHasPicked(false);
      onFocus?.(event);
    },
    handleBlur: (event: BlurEvent) => {
      if (isStaying(event)) return;
      setIsFocused(false);
      setIsVisited(true);
      onBlur?.(event);
    },
    /** The suggestions go until the customer types on; who picked one with the keyboard is back in the input. */
    handlePick: () => {
      input.current?.focus();
      setHasPicked(true);
    },
  };
}
