/*
 * Splits a text around the words to stress and nests them as a Text of their own, so that the
 * whole still wraps as one paragraph.
 */
import { Text, type TextProps } from "@quarvel/ui/design-system/text";

interface TextWithHighlightProps {
  text?: string;
  highlight?: string;
  styleName: TextProps["styleName"];
  highlightStyleName?: TextProps["styleName"];
  customStyle?: TextProps["customStyle"];
  /**
   * Without this style the text is drawn plain, even if the highlight occurs in it.
   */
  highlightCustomStyle?: TextProps["customStyle"];
}

/** A text in which the first occurrence of some words stands out. */
export function TextWithHighlight(props: TextWithHighlightProps) {
  const {
    text,
    highlight,
    styleName,
    highlightStyleName = styleName,
    customStyle,
    highlightCustomStyle,
  } = props;
  if (!text) return null;
  if (!highlight || !highlightCustomStyle || !text.includes(highlight))
    return <Text styleName={styleName} customStyle={customStyle} text={text} />;
  // For "Pay $5 of $5" and "$5" the start is 4, which gives "Pay ", "$5" and " of $5".
  const start = text.indexOf(highlight);
  return (
    <Text styleName={styleName} customStyle={customStyle}>
      {text.slice(0, start)}
      <Text styleName={highlightStyleName} customStyle={highlightCustomStyle} text={highlight} />
      {text.slice(start + highlight.length)}
    </Text>
  );
}
