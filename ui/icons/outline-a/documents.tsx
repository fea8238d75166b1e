/*
 * Supplies two icons, each as a function from colour to SVG document and as something to render.
 * AutoPay2Icon is called with a style rather than props, and flattens it so that its size can be
 * read even from a style array.
 */
import { getWidthAndHeight, KeyedSvgText } from "@quarvel/ui/icons/frame";
import { glyphDocument, type Length, SvgText } from "@quarvel/ui/icons/picture";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { outlineA as o } from "./outlineA.generated";

export const autopay2 = (color: string) => glyphDocument(o.autoPay, color, { canvas: 31, size: false });

/** Called with the style of the picture. */
export const AutoPay2Icon = (style: StyleProp<ViewStyle> = {}) => (
  <KeyedSvgText
    document={autopay2}
    colorKey="HIGH_EMPHASIS"
    {...getWidthAndHeight(StyleSheet.flatten(style), 31, 31)}
    style={style}
    testID="autopay2_testID"
  />
);

/**
 * A function of the colour, unlike the navigation icons' iconData, which is an object of such
 * functions.
 */
export const iconData = (color: string) =>
  glyphDocument(o.heartDollar, color, { canvas: [22, 24], hasDeclaration: true });

type AppreciationIconProps = { color: string; width?: Length; height?: Length };

export const AppreciationIcon = ({ color, width, height }: AppreciationIconProps) => (
  <SvgText xml={iconData(color)} width={width} height={height} testID="svgAppreciationIcon" />
);
