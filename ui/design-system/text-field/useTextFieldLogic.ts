import { useRef, useState } from "react";
import type { BlurEvent, FocusEvent, View } from "react-native";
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
  onFocus,
  onBlur,
}: TextFieldProps) {
  const [isFocused, setIsFocused] = useState(false);
  const [isVisited, setIsVisited] = useState(false);
  const suggestionList = useRef<View>(null);

  // The caller knows better what is wrong than we do.
  const own = customValidation?.(value);
  const verdict = own?.valid === false ? own : validateValue(type, value, required);
  const [wasValidAtFirst] = useState(verdict.valid);

  // Nobody is told off before the first try. What turns wrong by itself was judged by the caller's form.
  const isJudged = isVisited || (wasValidAtFirst && !isFocused);
  const isWrong = isError || (isJudged && !verdict.valid);

  return {
    isFocused,
    isError: isWrong,
    errorText: isWrong ? verdict.message : undefined,
    suggestionList,
    showsSuggestions: isFocused && suggestions.length > 0,
    handleFocus: (event: FocusEvent) => {
      setIsFocused(true);
      onFocus?.(event);
    },
    handleBlur: (event: BlurEvent) => {
      // With the keyboard one goes from the input to the suggestions.
      const { relatedTarget } = event.nativeEvent as { relatedTarget?: never };
      if (relatedTarget && suggestionList.current?.contains?.(relatedTarget)) return;
      setIsFocused(false);
      setIsVisited(true);
      onBlur?.(event);
    },
    close: () => setIsFocused(false),
  };
}
