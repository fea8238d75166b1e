/*
 * Turns the icon type of a button into a drawing. A mapped type leads to a function that picture
 * has already bound to a glyph and a canvas, and getButtonIcon calls it with the colour, style and
 * test id. A type without an entry gets the plus mark.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { outlines } from "@quarvel/ui/icons/outlines";
import { type Glyph, GlyphShapes, Picture, placeOn } from "@quarvel/ui/icons/picture";
import type { ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/**
 * VIEW_DETAILS and ADD_ON have no entry in ICONS, so they too are drawn as the plus mark.
 */
export const ButtonIconType = {
  UPGRADE: "upgrade",
  /** The device-upgrade programme. */
  TREVANT: "trevant",
  VIEW_DETAILS: "viewDetails",
  WIRELESS_NETWORK: "wirelessNetwork",
  ADD_ON: "addOn",
} as const;

export type ButtonIconType = (typeof ButtonIconType)[keyof typeof ButtonIconType];

/**
 * Height comes before width here; both are 24 when left out.
 */
type ButtonPicture = (
  fill?: string,
  style?: StyleProp<ViewStyle>,
  testID?: string,
  height?: number,
  width?: number,
) => ReactElement;

/** `shift` moves the drawing on its canvas. */
const picture =
  (glyph: Glyph, canvas: [width: number, height: number], shift = 0): ButtonPicture =>
  (fill, style, testID, height = 24, width = 24) => (
    <Picture canvas={canvas} width={width} height={height} style={style} testID={testID}>
      <GlyphShapes glyph={glyph} place={[0, shift, 24]} color={fill} />
    </Picture>
  );

/** Four bars, each higher than the one before. */
const SIGNAL = "M32 160H56V208H32ZM88 120H112V208H88ZM144 80H168V208H144ZM200 40H224V208H200Z";

/**
 * The canvas is one unit higher than it is wide, and the shift of 0.5 is half of that.
 */
export const wirelessNetworkIcon = picture(SIGNAL, [24, 25], 0.5);
export const upgradeIcon = picture(outlines.phoneDollar, [24, 24]);
export const trevantIcon = picture(outlines.arrowsClockwise, [24, 24]);

export function WirelessNetworkIconSB({ color = "grey", size = 120 }: { color?: string; size?: number }) {
  return (
    <Picture canvas={[24, 25]} width={size} height={size}>
      <GlyphShapes glyph={SIGNAL} place={[0, 0.5, 24]} color={color} />
    </Picture>
  );
}

/**
 * Takes neither style nor test id, so getButtonIcon drops both when it falls back to this.
 */
export const GenericAddOnIcon = (color?: string): ReactElement => (
  <Picture canvas={24}>
    <GlyphShapes glyph={outlines.plusCircle} place={placeOn(24)} color={color} />
  </Picture>
);

/**
 * A Map answers only for its own keys: "constructor" gives undefined here, where a plain object
 * would hand back an inherited function.
 */
const ICONS = new Map<string | undefined, ButtonPicture>([
  [ButtonIconType.WIRELESS_NETWORK, wirelessNetworkIcon],
  [ButtonIconType.UPGRADE, upgradeIcon],
  [ButtonIconType.TREVANT, trevantIcon],
]);

/** What the server calls an icon that we do not know gets the add-on's mark. */
export function getButtonIcon(
  type: ButtonIconType | (string & {}) | undefined,
  color?: string,
  style?: StyleProp<ViewStyle>,
): ReactElement {
  const icon = ICONS.get(type);
  return icon ? icon(color, style, getGeneratedTestID(type)) : GenericAddOnIcon(color);
}
