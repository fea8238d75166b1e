/*
 * Offers information icons and a circled numeral, either as components or as functions that return
 * an element. The components read the theme through useColors or hand KeyedSvgText a colour key,
 * while the functions that take isDark pick a palette themselves. Drawing goes through Picture and
 * GlyphShapes for shapes, and through SvgText or KeyedSvgText for documents from the neighbouring
 * module.
 */
import { infoFillIconSvgTestID, infoNoFillIconSvgTestID, KeyedSvgText } from "@quarvel/ui/icons/frame";
import { GlyphShapes, type Length, Picture, placeOn, SvgText } from "@quarvel/ui/icons/picture";
import { darkModeColors, lightModeColors, useColors } from "@quarvel/ui/theme";
import type { ReactElement } from "react";
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import {
  circlednumberoneDefault,
  circleInfoIconXml,
  infoIconRoundXml,
  smallCircledNumberOne,
} from "./documents";
import { info as i } from "./info.generated";

type InfoIconSvgProps = { customStyle?: StyleProp<ViewStyle>; testID?: string };

export function InfoFillIconSvg({ customStyle, testID = infoFillIconSvgTestID }: InfoIconSvgProps) {
  const blue = useColors("BLUE");
  return (
    <Picture canvas={24} style={customStyle} testID={testID}>
      <GlyphShapes glyph={i.infoFill} place={placeOn(24)} color={blue} />
    </Picture>
  );
}

/** Takes everything in one property. */
export function InfoNoFillIconSvg({ props = {} }: { props?: InfoIconSvgProps }) {
  const blue = useColors("BLUE");
  return (
    <Picture canvas={24} style={props.customStyle} testID={props.testID ?? infoNoFillIconSvgTestID}>
      <GlyphShapes glyph={i.info} place={placeOn(24)} color={blue} />
    </Picture>
  );
}

type CircledNumberOneProps = { size?: number; width?: Length; height?: Length; color?: string };

/**
 * The choice of document depends on size, not on width or height. Size 38 selects the small
 * numeral, which ignores color; a width of 38 alone leaves size at 64 and draws the large numeral,
 * 38 wide and 64 high.
 */
export function CircledNumberOne({ size = 64, width = size, height = size, color }: CircledNumberOneProps) {
  if (size === 38) {
    return (
      <SvgText xml={smallCircledNumberOne} width={width} height={height} testID="CircledNumberOne38TestId" />
    );
  }
  return (
    <KeyedSvgText
      document={circlednumberoneDefault}
      color={color}
      colorKey="BLACK"
      width={width}
      height={height}
      testID="CircledNumberOneTestId"
    />
  );
}

// The functions below are called, with the scheme that their caller already knows.

const infoIcon = (color: string, width: Length, height: Length): ReactElement => (
  <SvgText xml={circleInfoIconXml(color)} width={width} height={height} />
);

/**
 * Reads the palettes directly, without a hook, so the functions below also work outside a
 * component's render. An element they return keeps its colour until the caller calls again with
 * another scheme.
 */
const paletteOf = (isDark: boolean) => (isDark ? darkModeColors : lightModeColors);

export const roundInfoBlueIcon = (isDark: boolean, width: Length, height: Length) =>
  infoIcon(paletteOf(isDark).BLUE, width, height);

export const circleInfoIcon = (isDark: boolean, width: Length, height: Length) =>
  infoIcon(paletteOf(isDark).HIGH_EMPHASIS, width, height);

export const darkRoundInfoIcon = (width: Length, height: Length) => circleInfoIcon(true, width, height);
export const lightRoundInfoIcon = (width: Length, height: Length) => circleInfoIcon(false, width, height);

/** The style may size the icon, and colour it when no colour is given. */
export function infoIconRound(color?: string, style?: StyleProp<TextStyle>): ReactElement {
  // Flattening an absent style gives undefined, hence the empty object. A style of { color: "red",
  // width: 20 } splits into the fallback colour "red" and a box of { width: 20 }; an explicit
  // color argument wins over "red", but an empty one does not.
  const { color: styleColor, ...box } = StyleSheet.flatten(style) ?? {};
  return (
    <KeyedSvgText
      document={(fill) => infoIconRoundXml(fill, 24, 24)}
      color={color || (styleColor as string | undefined)}
      colorKey="BLUE"
      style={box as ViewStyle}
    />
  );
}
