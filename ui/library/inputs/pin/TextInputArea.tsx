import { FieldInput } from "@quarvel/ui/design-system/text-field";
import { TextWithStyle, type TextWithStyleProps } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing, textStyles } from "@quarvel/ui/theme";
import { useState } from "react";
import { type StyleProp, type TextStyle, View } from "react-native";

export type TextInputAreaProps = {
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
  return (
    <View testID={testID} style={styles.container}>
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
        style={textInputStyle ?? styles.input}
      />
      <TextWithStyle
        text={`${length} / ${charactersLimit}`}
        styleName={footerTextStyleName}
        customStyle={footerCustomStyle ?? styles.footer}
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  container: { padding: Spacing.M, borderRadius: BorderRadius.XL, backgroundColor: colors.GRAY_200 },
  header: { color: colors.GRAY_800, backgroundColor: colors.GRAY_200 },
  input: {
    ...textStyles.bodyRegular,
    height: 133,
    textAlignVertical: "top",
    color: colors.BLACK,
    backgroundColor: colors.GRAY_200,
  },
  footer: { textAlign: "right", color: colors.GRAY_800, backgroundColor: colors.GRAY_200 },
}));
