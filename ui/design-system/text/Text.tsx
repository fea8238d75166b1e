/*
 * Draws words in a named style, enlarged where the surface does not do so itself. The cap on
 * enlargement comes from the caller or else from the style, and one set of properties carries it
 * to the scale, the surface and the drawn element alike. The element also reports itself to the
 * step around it, if there is one.
 */
import { useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode, Ref } from "react";
import {
  Text as NativeText,
  type TextProps as NativeTextProps,
  type StyleProp,
  type TextStyle,
} from "react-native";
import Animated from "react-native-reanimated";
import { getMaxFontSizeMultiplier, scaleTextStyle } from "./fontScaling";
import { useFirstWords } from "./StepGuide";
import { surfaceProps, useTextScale } from "./surface";
import { getTextStyle, type TextStyleName } from "./textStyles";

export type TextProps = Omit<NativeTextProps, "style"> & {
  text?: ReactNode;
  styleName?: TextStyleName;
  /** Laid over the named style and its colour. */
  customStyle?: StyleProp<TextStyle>;
  /** Lets animated styles drive the text. */
  animated?: boolean;
  ref?: Ref<NativeText>;
};

/** Words in one of the design's text styles. */
export function Text({
  text,
  children,
  styleName,
  customStyle,
  numberOfLines = 0,
  animated = false,
  maxFontSizeMultiplier = getMaxFontSizeMultiplier(styleName),
  ...rest
}: TextProps) {
  // The hooks stand before the early return because React needs them in the same order on every
  // render, with words or without.
  const color = useColors("textBody");
  const props = { maxFontSizeMultiplier, ...rest };
  const scale = useTextScale(props);
  const firstWords = useFirstWords();
  if (!text && !children) return null;

  const TextElement = animated ? Animated.Text : NativeText;
  // Later entries win: the caller's properties over those of the surface, and the custom style
  // over colour and named style. Both styles are scaled, so a custom size of 20 at scale 2 is
  // drawn at 40.
  return (
    <TextElement
      ref={firstWords}
      {...surfaceProps(props)}
      {...props}
      numberOfLines={numberOfLines}
      style={[scaleTextStyle(getTextStyle(styleName), scale), { color }, scaleTextStyle(customStyle, scale)]}
    >
      {text}
      {children}
    </TextElement>
  );
}
