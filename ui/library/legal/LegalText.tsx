/*
 * Draws a legal text with an optional link nested in the same text element, so that the link flows
 * on in the last line and wraps with it. The legal text goes through `plainText` first; the link's
 * text is drawn as it comes.
 */
import { plainText } from "@quarvel/core/utils/pure";
import { PlainText, textStyles } from "@quarvel/ui/library/text";
import { useColors } from "@quarvel/ui/theme";
import type { StyleProp, TextStyle } from "react-native";

type LegalTextProps = {
  legalText?: string;
  /** Follows the text as a link. */
  linkText?: string;
  /** Read out in its place. */
  linkAccessibilityLabel?: string;
  /**
   * Without a handler the link is still drawn as one, and a press does nothing.
   */
  onPressLink?: () => void;
  linkCustomStyle?: StyleProp<TextStyle>;
  testID?: string;
  linkTestID?: string;
};

/** Small print, and a way to read on. */
export function LegalText({
  legalText = "",
  linkText,
  linkAccessibilityLabel,
  onPressLink,
  linkCustomStyle,
  testID,
  linkTestID,
}: LegalTextProps) {
  const { MEDIUM_EMPHASIS, BLUE } = useColors();
  // One of the two is enough: a link alone is drawn without the space that otherwise parts it from
  // the text.
  if (!legalText && !linkText) return null;
  return (
    <PlainText testID={testID} style={[textStyles.legalRegular, { color: MEDIUM_EMPHASIS }]}>
      {plainText(legalText)}
      {linkText && (
        <>
          {legalText && " "}
          <PlainText
            testID={linkTestID}
            accessibilityRole="link"
            accessibilityLabel={linkAccessibilityLabel || undefined}
            onPress={onPressLink ?? (() => {})}
            style={[textStyles.legalMedium, { color: BLUE }, linkCustomStyle]}
          >
            {linkText}
          </PlainText>
        </>
      )}
    </PlainText>
  );
}
