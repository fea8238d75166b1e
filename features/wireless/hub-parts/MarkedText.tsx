/*
 * Draws a text in which the parts between double square brackets get a style of their own and, if
 * a handler is given, act as links.
 */
import { PlainText, textStyles } from "@quarvel/ui/library/text";
import { useColors } from "@quarvel/ui/theme";
import type { StyleProp, TextStyle } from "react-native";

/**
 * The one capture group makes split keep the marked words: "Pay [[now]] or later" gives "Pay ",
 * "now" and " or later", so the odd positions are the marked ones. A second group would upset that
 * count.
 */
const MARKED = /\[\[(.*?)\]\]/;

interface MarkedTextProps {
  /** With parts between "[[" and "]]". */
  text?: string;
  style?: StyleProp<TextStyle>;
  markedStyle: StyleProp<TextStyle>;
  /** Makes links of the marked parts. */
  onPressMarked?: () => void;
}

/** Small print in which some words stand out. */
export function MarkedText({ text, style, markedStyle, onPressMarked }: MarkedTextProps) {
  const color = useColors("MEDIUM_EMPHASIS");
  if (!text) return null;
  const link = onPressMarked && ({ accessibilityRole: "link", onPress: onPressMarked } as const);
  return (
    <PlainText style={[textStyles.bodyXsRegular, { color }, style]}>
      {text.split(MARKED).map((piece, position) =>
        position % 2 === 0 ? (
          piece
        ) : (
          <PlainText key={position} style={markedStyle} {...link}>
            {piece}
          </PlainText>
        ),
      )}
    </PlainText>
  );
}
