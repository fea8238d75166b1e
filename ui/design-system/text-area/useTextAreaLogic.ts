import { useUpdater } from "@quarvel/core/utils/hooks";
import { getStylesWithColorsHook } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import type { TextAreaProps } from "./TextArea";

export const TextAreaState = {
  DEFAULT: "default",
  ACTIVE: "active",
  ERROR: "error",
  DISABLED: "disabled",
} as const;

type TextAreaStateName = (typeof TextAreaState)[keyof typeof TextAreaState];

/** What a text area holds: its input's properties, how much is typed, and how it stands. */
export function useTextAreaLogic({
  ref: _ref,
  keyboardType: _keyboardType,
  maxLength: _maxLength,
  disabled,
  readonly: _readonly,
  ...inputProps
}: TextAreaProps) {
  const [value, update] = useUpdater(inputProps);
  const [charCount, setCharCount] = useState(0);
  const [textAreaState, setTextAreaState] = useState<TextAreaStateName>(
    disabled ? TextAreaState.DISABLED : TextAreaState.DEFAULT,
  );
  const styles = useStateStyles();
  return {
    value,
    update,
    charCount,
    setCharCount,
    textAreaState,
    setTextAreaState,
    textStyles: { color: styles[textAreaState].borderColor },
    stateStyles: styles[textAreaState],
  };
}

const useStateStyles = getStylesWithColorsHook((colors) => ({
  default: { borderColor: colors.uiFormsStrokeNeutral },
  active: { borderColor: colors.uiFormsStrokeActive },
  error: { borderColor: colors.uiFormsStrokeUrgent },
  disabled: {
    borderColor: colors.uiFormsStrokeNeutral,
    backgroundColor: colors.uiFormsBackplateDisabled,
  },
}));
