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

  return (
    <Text styleName={textStyleKey} customStyle={textCustomStyle} {...textProps}>
      {segments.map((segment, position) => {
        if (segment.kind === "plain") return segment.text;
        if (segment.kind === "bold")
          return (
            <Passage
              key={position}
              text={segment.text}
              scaling={textProps}
              style={[styleOf(parsedTextBoldStyleKey) ?? BOLD, parsedTextBoldCustomStyle]}
            />
          );
        return (
          <Passage
            key={position}
            text={segment.text}
            scaling={textProps}
            accessibilityRole="link"
            onPress={() => onLinkClick?.(segment.text, segment.index)}
            style={[styleOf(parsedTextLinkStyleKey), { color: linkColor }, parsedTextLinkCustomStyle]}
          />
        );
      })}
    </Text>
  );
}

const styleOf = (name: StyleName) => (name ? getTextStyle(name) : undefined);

type PassageProps = NativeTextProps & { text: string; scaling: TextProps };

// What its own style leaves open, a passage takes from the text around it.
function Passage({ text, scaling, style, ...props }: PassageProps) {
  const scale = useTextScale({ maxFontSizeMultiplier: MAX_FONT_SIZE_MULTIPLIER, ...scaling });
  return (
    <NativeText {...surfaceProps(props)} {...props} style={scaleTextStyle(style, scale)}>
      {text}
    </NativeText>
  );
}
