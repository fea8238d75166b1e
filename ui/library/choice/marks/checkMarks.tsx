/*
 * Offers the tick in three forms: as SVG text, as an element drawn from that text, and as a vector
 * component. `CheckMark` adds visibility and a theme colour on top of `checkmarkIcon`, which
 * chooses the regular or the bold text.
 */
import { outlines } from "@quarvel/ui/icons/outlines";
import { glyphDocument, matrixOf, placeOn, SvgText } from "@quarvel/ui/icons/picture";
import { useColors } from "@quarvel/ui/theme";
import type { ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { Path, Svg, type SvgProps } from "react-native-svg";

/**
 * Width and height of the regular tick's canvas, the same 16 by 12 that `checkmarkIcon` uses as
 * its default size.
 */
const CANVAS = [16, 12] as const;

export const checkmark = (color: string): string =>
  glyphDocument(outlines.check, color, { canvas: CANVAS, hasDeclaration: true });

export const boldCheckmark = (color: string): string =>
  glyphDocument(outlines.checkBold, color, { canvas: 24 });

/**
 * `isBold` swaps the drawing but not the size: unless given, width and height remain 16 and 12.
 */
export const checkmarkIcon = (
  color: string,
  style: StyleProp<ViewStyle> = {},
  width = 16,
  height = 12,
  isBold = false,
  testID?: string,
): ReactElement => (
  <SvgText
    id="checkmarkIcon"
    xml={isBold ? boldCheckmark(color) : checkmark(color)}
    width={width}
    height={height}
    style={style}
    testID={testID}
  />
);

export type CheckMarkProps = {
  isVisible?: boolean;
  color?: string;
  customStyle?: StyleProp<ViewStyle>;
  width?: number;
  height?: number;
  isBold?: boolean;
  testID?: string;
};

/** Blue unless it is given another colour. */
export function CheckMark({ isVisible = false, color, customStyle, ...mark }: CheckMarkProps) {
  const { BLUE } = useColors();
  if (!isVisible) return null;
  // Sizes left undefined fall back to the defaults of `checkmarkIcon`, as default parameters apply
  // to undefined arguments.
  return checkmarkIcon(color ?? BLUE, customStyle, mark.width, mark.height, mark.isBold, mark.testID);
}

/** Painted by the `fill` it is given. */
export const CheckmarkIcon = (props: SvgProps) => (
  <Svg width={CANVAS[0]} height={CANVAS[1]} viewBox={`0 0 ${CANVAS.join(" ")}`} {...props}>
    <Path d={outlines.check} transform={matrixOf(placeOn(CANVAS))} />
  </Svg>
);
