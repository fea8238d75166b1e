import { isWeb } from "@quarvel/platform/device";
import { hiddenFromReplay } from "@quarvel/platform/replay";
import { useIsHeld } from "@quarvel/ui/design-system/press";
import { scaleTextStyle, textStyles, useTextScale } from "@quarvel/ui/design-system/text";
import { MAX_FONT_SIZE_MULTIPLIER, useColors } from "@quarvel/ui/design-system/tokens";
import type { Ref } from "react";
import { TextInput, type TextInputProps, type TextStyle } from "react-native";
import { useCaret } from "./caret";

export type FieldInputProps = TextInputProps & { ref?: Ref<TextInput> };

// The frame around the input shows the focus. Only browsers draw a ring, and phones refuse this value.
const NO_RING = isWeb && ({ outlineStyle: "none" } as unknown as TextStyle);

/**
 * What is typed, in the design's letters; the frame is drawn by the field. Recorded sessions never show it: it may be a
 * password, a device's number or a card's, and no form has to remember which of its fields is secret.
 */
export function FieldInput({ style, selection, maxLength, onChange, onBlur, ...rest }: FieldInputProps) {
  const [color, placeholderColor, cursor] = useColors(
    "textHeading",
    "uiFormsLabelText",
    "uiFormsStrokeActive",
  );
  const caret = useCaret(rest.value);
  const isHeld = useIsHeld();
  const scale = useTextScale({ maxFontSizeMultiplier: MAX_FONT_SIZE_MULTIPLIER, ...rest });
  return (
    <TextInput
      maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
      placeholderTextColor={placeholderColor}
      selectionColor={cursor}
      {...rest}
      {...hiddenFromReplay}
      // Forms from the server may send it as a text, over which Android would close the app.
      maxLength={Number(maxLength) || undefined}
      editable={rest.editable !== false && !isHeld}
      selection={caret.selection ?? selection}
      onChange={(event) => {
        caret.noteChange(event);
        onChange?.(event);
      }}
      onBlur={(event) => {
        caret.forget();
        onBlur?.(event);
      }}
      style={[scaleTextStyle([textStyles.bodyBaseRegular, { color }, style], scale), NO_RING]}
    />
  );
}
