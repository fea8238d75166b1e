/*
 * Draws one text whose marked parts are links, in the colours of the theme. The link takes the
 * same text style as its surroundings, so only colour and underline set it apart.
 */
import { FormattedText, type TextStyleName } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook } from "@quarvel/ui/design-system/tokens";

interface LinkedTextProps {
  /** "[[…]]" marks its link, "**…**" bold words. */
  text?: string;
  styleName?: TextStyleName;
  /**
   * One handler serves the whole text and is not told which link was pressed.
   */
  onLinkPress?: () => void;
}

export function LinkedText({ text, styleName = "bodySmRegular", onLinkPress }: LinkedTextProps) {
  const styles = useStyles();
  return (
    <FormattedText
      text={text}
      textStyleKey={styleName}
      textCustomStyle={styles.text}
      parsedTextLinkStyleKey={styleName}
      parsedTextLinkCustomStyle={styles.link}
      onLinkClick={onLinkPress}
    />
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  text: { color: colors.textBody },
  link: { color: colors.textLink, textDecorationLine: "underline" },
}));
