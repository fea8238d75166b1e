import type { ReactNode } from "react";
import { type ColorValue, StyleSheet, type ViewStyle } from "react-native";
import { Svg, type SvgProps } from "react-native-svg";

/** Width and height; one number for a square. */
export type Size = number | readonly [width: number, height: number];

export type Length = number | string;

/** What every icon takes; `ColorKey` are the keys of its palette. */
export type IconProps<ColorKey extends string = string> = Omit<
  SvgProps,
  "width" | "height" | "color" | "fill" | "viewBox" | "children"
> & {
  /** Width and height at once; given on their own, they win. */
  size?: Length;
  width?: Length;
  height?: Length;
  color?: ColorValue;
  colorKey?: ColorKey;
  fill?: ColorValue;
};

type PictureProps = IconProps & {
  name?: string;
  canvas: Size;
  /** The drawn size when the caller gives none; without it the canvas. */
  defaultSize?: Size | readonly [width: Length, height: Length];
  children: ReactNode;
};

export const asPair = <Side,>(size: Side | readonly [Side, Side]): readonly [Side, Side] =>
  Array.isArray(size) ? (size as unknown as readonly [Side, Side]) : [size as Side, size as Side];

/**
 * The root of a drawing; each shape in it brings its own paint. Phones and browsers disagree on whether a
 * style or a property sizes a picture, and on its size when there is neither, so that is settled here.
 */
export function Picture({
  canvas,
  defaultSize = canvas,
  size: _size,
  name: _name,
  color: _color,
  colorKey: _colorKey,
  fill: _fill,
  width,
  height,
  style,
  children,
  ...root
}: PictureProps) {
  const styled: ViewStyle = StyleSheet.flatten(style) ?? {};
  const [canvasWidth, canvasHeight] = asPair<number>(canvas);
  const [defaultWidth, defaultHeight] = asPair<Length>(defaultSize);
  const drawn = {
    width: width ?? (styled.width as Length | undefined) ?? defaultWidth,
    height: height ?? (styled.height as Length | undefined) ?? defaultHeight,
  };

  return (
    <Svg
      viewBox={`0 0 ${canvasWidth} ${canvasHeight}`}
      fill="none"
      accessibilityRole={root.accessibilityLabel ? "image" : undefined}
      {...root}
      {...drawn}
      // In browsers long words beside it would press it flat.
      style={[{ flexShrink: 0 }, styled, drawn as ViewStyle]}
    >
      {children}
    </Svg>
  );
}
