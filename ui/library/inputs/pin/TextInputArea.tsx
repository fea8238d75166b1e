import { FieldFrame, FieldInput } from "@quarvel/ui/design-system/text-field";
import { TextWithStyle, type TextWithStyleProps } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing, textStyles } from "@quarvel/ui/theme";
import { useState } from "react";
import type { StyleProp, TextStyle } from "react-native";

type TextInputAreaProps = {
  headerText?: string;
  headerTextStyleName?: TextWithStyleProps["styleName"];
  headerCustomStyle?: StyleProp<TextStyle>;
  charactersLimit: number;
  onTextChangeCallback?: (text: string) => void;
  textInputAutoFocus?: boolean;
  /** Stands in place of the box's whole style. */
  textInputStyle?: StyleProp<TextStyle>;
  footerTextStyleName?: TextWithStyleProps["styleName"];
  footerCustomStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/** Room for some sentences, with a count of the characters. */
export function TextInputArea({
  headerText,
  headerTextStyleName = "bodySmRegular",
  headerCustomStyle,
  charactersLimit,
  onTextChangeCallback,
  textInputAutoFocus,
  textInputStyle,
  footerTextStyleName = "bodySmRegular",
  footerCustomStyle,
  testID,
}: TextInputAreaProps) {
  const styles = useStyles();
  const [length, setLength] = useState(0);
  const [isFocused, setIsFocused] = useState(false);
  return (
    <FieldFrame testID={testID} isFocused={isFocused} isError={false} text="" style={styles.frame}>
      <TextWithStyle
        text={headerText}
        styleName={headerTextStyleName}
        customStyle={headerCustomStyle ?? styles.header}
      />
      <FieldInput
        multiline
        accessibilityLabel={headerText}
        testID="textInputAreaTextInputTestID"
        autoFocus={textInputAutoFocus}
        maxLength={charactersLimit}
        onChangeText={(text) => {
          setLength(text.length);
          onTextChangeCallback?.(text);
        }}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={textInputStyle ?? styles.input}
      />
      <TextWithStyle
        text={`${length} / ${charactersLimit}`}
        styleName={footerTextStyleName}
        customStyle={footerCustomStyle ?? styles.footer}
      />
    </FieldFrame>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  frame: { flexDirection: "column", alignItems: "stretch", gap: 0, padding: Spacing.M },
  header: { color: colors.GRAY_800 },
  input: {
    ...textStyles.bodyRegular,
    height: 133,
    textAlignVertical: "top",
    color: colors.BLACK,
  },
  footer: { textAlign: "right", color: colors.GRAY_800 },
}));
