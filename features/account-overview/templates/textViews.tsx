/*
 * Draws the eyebrow, title and content of a template card as styled text. Title and content first
 * put their substitutions into the text, while the eyebrow goes through TaggedText, which can set
 * one piece of the line apart. A caller's style comes after the defaults, so it wins where both
 * set the same property.
 */
import { templateView } from "@quarvel/features/account-overview/links";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook } from "@quarvel/ui/design-system/tokens";
import { type StyleProp, type TextStyle, View } from "react-native";
import { replaceParametersWithText, splitAtSuperscript, type TemplateContent } from "./templateCard";

interface TextViewProps extends TemplateContent {
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/**
 * The eyebrow's text is shown as it comes, without substitutions, and a missing one becomes an
 * empty string. In tagStyle the superscript stands last, so a caller's style can recolour the
 * raised piece but not undo its lift.
 */
export function EyebrowTextView({ card_eyebrow, style, testID }: TextViewProps) {
  const styles = useStyles();
  return (
    <TaggedText
      text={card_eyebrow?.text ?? ""}
      style={[styles.eyebrow, style]}
      tagStyle={[styles.eyebrow, style, styles.superscript]}
      testId={testID ?? templateView.getEyebrowTestId("cardEyebrow")}
    />
  );
}

export function CardTitleTextView({ card_title, style, testID }: TextViewProps) {
  const styles = useStyles();
  return (
    <Text
      styleName="headingSmMedium"
      text={replaceParametersWithText(card_title?.text, card_title?.text_substitution)}
      customStyle={[styles.title, style]}
      testID={testID ?? templateView.getCardTitleTextViewTestId("cardTitle")}
    />
  );
}

/**
 * Sets no colour of its own, unlike the title, so the look comes from the Text style and the
 * caller.
 */
export function CardContentTextView({ card_content, style, testID }: TextViewProps) {
  return (
    <Text
      styleName="bodySmRegular"
      text={replaceParametersWithText(card_content?.text, card_content?.text_substitution)}
      customStyle={style}
      testID={testID ?? templateView.getCardContentTextViewTestId("cardContent")}
    />
  );
}

interface TaggedTextProps {
  text: string;
  style?: StyleProp<TextStyle>;
  tagStyle?: StyleProp<TextStyle>;
  testId?: string;
}

/** A line with one raised piece. No blank stands before it: a trade mark belongs to its word, "Quarvel™ Wi-Fi". */
export function TaggedText({ text, style, tagStyle, testId }: TaggedTextProps) {
  const styles = useStyles();
  // With the pieces "Quarvel", "™" and " Wi-Fi" the row draws "Quarvel", "™ " and "Wi-Fi". The
  // blank moves from the last piece to the raised one, so a last piece that wraps does not start
  // indented. testId serves the unsplit line; a split row takes its id from the full text.
  const pieces = splitAtSuperscript(text);
  if (!pieces) return <Text styleName="bodySmMedium" text={text} customStyle={style} testID={testId} />;
  return (
    <View style={styles.row} testID={templateView.getTaggedTextTestId(text)}>
      <Text styleName="bodySmMedium" text={pieces.before} customStyle={style} />
      <Text styleName="bodyXsMedium" text={`${pieces.tagged} `} customStyle={tagStyle} />
      <Text styleName="bodySmMedium" text={pieces.after.trimStart()} customStyle={style} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  eyebrow: { flexShrink: 1, color: colors.textBodySubtle },
  superscript: { marginTop: -2 },
  title: { color: colors.textHeading },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "flex-start" },
}));
