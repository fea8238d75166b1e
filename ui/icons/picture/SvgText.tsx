import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { SvgXml } from "react-native-svg";
import { placeOn } from "./Glyph";
import type { Length } from "./Picture";
import { asPair, type Size } from "./Picture";

type DocumentOptions = {
  canvas: Size;
  /** The size that the document declares: by default its canvas, `false` for none. */
  size?: readonly [width: Length, height: Length] | false;
  hasDeclaration?: boolean;
};

/** A whole SVG document as text, with one glyph in the given colour. */
export function glyphDocument(path: string, color: string, options: DocumentOptions): string {
  const { canvas, size, hasDeclaration } = options;
  const [canvasWidth, canvasHeight] = asPair<number>(canvas);
  const [x, y, side] = placeOn(canvas);
  const [width, height] = size || [canvasWidth, canvasHeight];
  const declared = size === false ? "" : ` width="${width}" height="${height}"`;
  const shape = `<path fill-rule="evenodd" transform="translate(${x} ${y}) scale(${side / 256})" fill="${color}" d="${path}"/>`;
  return `${hasDeclaration ? '<?xml version="1.0" encoding="UTF-8"?>' : ""}<svg xmlns="http://www.w3.org/2000/svg"${declared} viewBox="0 0 ${canvasWidth} ${canvasHeight}" fill="none">${shape}</svg>`;
}

type SvgTextProps = {
  xml: string;
  width?: Length;
  height?: Length;
  fill?: ColorValue;
  style?: StyleProp<ViewStyle>;
  id?: string;
  testID?: string;
  accessibilityLabel?: string;
  onPress?: () => void;
};

/** Draws an SVG document; what the caller leaves out, the document decides. */
export function SvgText({ xml, style, ...root }: SvgTextProps) {
  const styled = StyleSheet.flatten(style) ?? {};
  const { width = styled.width, height = styled.height } = root;
  const given = Object.entries({ ...root, width, height }).filter(([, value]) => value !== undefined);
  return <SvgXml xml={xml} override={{ ...Object.fromEntries(given), style: styled }} />;
}
