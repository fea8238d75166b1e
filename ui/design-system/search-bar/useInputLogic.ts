/*
 * Tracks whether an input has focus and then passes the event on to the caller's handler. Mind the
 * order of arguments: onBlur comes first.
 */
import { useState } from "react";
import type { BlurEvent, FocusEvent } from "react-native";

export function useInputLogic(onBlur?: (event: BlurEvent) => void, onFocus?: (event: FocusEvent) => void) {
  const [isFocused, setIsFocused] = useState(false);
  return {
    isFocused,
    handleFocus: (event: FocusEvent) => {
      setIsFocused(true);
      onFocus?.(event);
    },
    handleBlur: (event: BlurEvent) => {
      setIsFocused(false);
      onBlur?.(event);
    },
  };
}
