import { scaleTextStyle, surfaceProps, useFirstWords, useTextScale } from "@quarvel/ui/design-system/text";
import { MAX_FONT_SIZE_MULTIPLIER, type TextStyleKey, textStyles, useColors } from "@quarvel/ui/theme";
import type { ReactNode, Ref } from "react";
import { type StyleProp, Text, type TextProps, type TextStyle } from "react-native";

export type TextWithStyleProps = Omit<TextProps, "style"> & {
  text?: string | number | null | false;
  styleName?: TextStyleKey | null;
  /** Laid over the colour and the named style. */
  customStyle?: StyleProp<TextStyle>;
  /** Drawn after the text, in its style. */
  children?: ReactNode;
  ref?: Ref<Text>;
};

/** The largest headings do not follow the system's font scale. */
const FIXED_STYLE = /[3-6]Xl/;

const styleNamed = (name: string) =>
  Object.hasOwn(textStyles, name) ? textStyles[name as TextStyleKey] : undefined;

/** A text in one of the older kit's styles; nothing without words. */
export function TextWithStyle({ text, styleName, customStyle, children, ...rest }: TextWithStyleProps) {
  const { BLACK } = useColors();
  const name = String(styleName);
  const props = {
    maxFontSizeMultiplier: FIXED_STYLE.test(name) ? 1 : MAX_FONT_SIZE_MULTIPLIER,
    numberOfLines: 0,
    ...rest,
  };
  const scale = useTextScale(props);
  const firstWords = useFirstWords();
  if (!text || typeof text === "object") return null;

  return (
    <Text
      ref={firstWords}
      {...surfaceProps(props)}
      {...props}
      style={[{ color: BLACK }, scaleTextStyle([styleNamed(name), asStyle(customStyle)], scale)]}
    >
      {text}
      {children}
    </Text>
  );
}

// The server may send anything for a style; only a record or a list is one.
const asStyle = (style: StyleProp<TextStyle>) => (typeof style === "object" ? style : undefined);
