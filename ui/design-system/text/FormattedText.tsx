import {
  FontFamily,
  FontWeight,
  MAX_FONT_SIZE_MULTIPLIER,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import {
  Text as NativeText,
  type TextProps as NativeTextProps,
  type StyleProp,
  type TextStyle,
} from "react-native";
import { scaleTextStyle } from "./fontScaling";
import { parseFormattedText } from "./segments";
import { surfaceProps, useTextScale } from "./surface";
import { Text, type TextProps } from "./Text";
import { getTextStyle } from "./textStyles";

type StyleName = TextProps["styleName"];

export type FormattedTextProps = {
  /** "[[…]]" marks a link, "**…**" bold words. */
  text?: string;
  textStyleKey?: StyleName;
  textCustomStyle?: StyleProp<TextStyle>;
  parsedTextLinkStyleKey?: StyleName;
  parsedTextLinkCustomStyle?: StyleProp<TextStyle>;
  parsedTextBoldStyleKey?: StyleName;
  parsedTextBoldCustomStyle?: StyleProp<TextStyle>;
  /** Told the link's words and its position among the links of the text. */
  onLinkClick?: (link: string, index: number) => void;
  additionalTextProps?: TextProps;
  addAdditionalProps?: TextProps;
};

// Colour alone does not tell a link from the words around it.
const LINK = { fontFamily: FontFamily.sansMedium, fontWeight: FontWeight.medium };
const BOLD = { fontFamily: FontFamily.sansBold, fontWeight: FontWeight.bold };

/** A text in which some words are links and some are bold. */
export function FormattedText({
  text = "",
  textStyleKey = "bodyBaseRegular",
  textCustomStyle,
  parsedTextLinkStyleKey,
  parsedTextLinkCustomStyle,
  parsedTextBoldStyleKey,
  parsedTextBoldCustomStyle,
  onLinkClick,
  additionalTextProps,
  addAdditionalProps,
}: FormattedTextProps) {
  const linkColor = useColors("textLink");
  const textProps = { ...additionalTextProps, ...addAdditionalProps };
  const segments = parseFormattedText(text);
  if (segments.length === 0) return null;

  const boldStyle = [styleOf(parsedTextBoldStyleKey) ?? BOLD, parsedTextBoldCustomStyle];
  const linkStyle = [
    styleOf(parsedTextLinkStyleKey) ?? LINK,
    { color: linkColor },
    parsedTextLinkCustomStyle,
  ];

  return (
    <Text styleName={textStyleKey} customStyle={textCustomStyle} {...textProps}>
      {segments.map((segment, position) => {
        if (segment.kind === "plain") return segment.text;
        const isLink = segment.kind === "link";
        return (
          <Passage
            key={position}
            scaling={textProps}
            style={isLink ? linkStyle : boldStyle}
            accessibilityRole={isLink ? "link" : undefined}
            onPress={isLink ? () => onLinkClick?.(segment.text, segment.index) : undefined}
          >
            {segment.text}
          </Passage>
        );
      })}
    </Text>
  );
}

const styleOf = (name: StyleName) => (name ? getTextStyle(name) : undefined);

function Passage({ scaling, style, ...props }: NativeTextProps & { scaling: TextProps }) {
  const scale = useTextScale({ maxFontSizeMultiplier: MAX_FONT_SIZE_MULTIPLIER, ...scaling });
  return <NativeText {...surfaceProps(props)} {...props} style={scaleTextStyle(style, scale)} />;
}
