import { FormattedText as MarkedText } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/theme";
import type { StyleProp, TextProps, TextStyle } from "react-native";

export type FormattedTextProps = {
  /** "**" stands on both sides of bold words, "[[" and "]]" around a link. */
  text?: string;
  /** Told the link's words and its position among the links of the text. */
  onLinkClick?: (link: string, index: number) => void;
  defaultTextCustomStyle?: StyleProp<TextStyle>;
  parsedTextBoldCustomStyle?: StyleProp<TextStyle>;
  parsedTextLinkCustomStyle?: StyleProp<TextStyle>;
  additionalTextProps?: Omit<TextProps, "style">;
};

/** A text with bold words and links in it. */
export function FormattedText({ text, defaultTextCustomStyle, ...rest }: FormattedTextProps) {
  const { BLACK } = useColors();
  return <MarkedText {...rest} text={text} textCustomStyle={[{ color: BLACK }, defaultTextCustomStyle]} />;
}
