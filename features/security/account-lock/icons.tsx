/*
 * Draws the lock's pictures from SVG strings with theme colours written into them, and works out
 * how icon sizes follow the text size. The info icon exists in two ready versions chosen by dark
 * mode, while the shield takes its colours from the theme at each render.
 */
import { SvgText } from "@quarvel/ui/icons/picture";
import {
  darkModeColorsDeprecated,
  lightModeColorsDeprecated,
  useColors,
  useDarkModeSelect,
} from "@quarvel/ui/theme";
import type { StyleProp, ViewStyle } from "react-native";

type Length = string | number;

/**
 * The colour goes into the fill attribute as it is, so it must be one that SVG understands.
 */
export const getInfoIconXml = (color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path fill="${color}" fill-rule="evenodd" d="M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20Zm-1.2 4.6h2.4V9h-2.4V6.6Zm0 3.9h2.4v7h-2.4v-7Z"/></svg>`;

/**
 * Both versions are made once, when the module loads. That works because these palettes are plain
 * objects and need no hook.
 */
export const infoIconLightMode = getInfoIconXml(lightModeColorsDeprecated.FUNCTIONAL_BLUE);
export const infoIconDarkMode = getInfoIconXml(darkModeColorsDeprecated.ALWAYS_LIGHT_BLUE);

export function InfoIcon({ width = "16", height = "16" }: { width?: Length; height?: Length }) {
  return (
    <SvgText xml={useDarkModeSelect(infoIconLightMode, infoIconDarkMode)} width={width} height={height} />
  );
}

export function ShieldPicture({ size }: { size: number }) {
  const { ALWAYS_QUARVEL_BLUE_200, HIGH_EMPHASIS } = useColors();
  return (
    <SvgText
      xml={`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path fill="${ALWAYS_QUARVEL_BLUE_200}" stroke="${HIGH_EMPHASIS}" stroke-linejoin="round" d="M3.5 4.5h17V12c0 4.8-3.6 8.2-8.5 10-4.9-1.8-8.5-5.2-8.5-10Z"/></svg>`}
      width={size}
      height={size}
    />
  );
}

/** An exclamation mark that stands over the shield. */
export const shieldAccentIcon = (
  style?: StyleProp<ViewStyle>,
  fill: string = lightModeColorsDeprecated.QUARVEL_BLUE,
) => (
  <SvgText
    xml={`<svg xmlns="http://www.w3.org/2000/svg" width="3" height="28" viewBox="0 0 3 28"><path fill="${fill}" d="M0 0h3v22H0zM0 25h3v3H0z"/></svg>`}
    style={style}
  />
);

/** Of the explained items. Each grows with the text, up to the last. */
export const icon = {
  iconHeight: 24,
  circleWidth: 24,
  badgeWidth: 18,
  tapWidth: 17,
  maxIcon: 30,
} as const;

/**
 * A height of 24 at a font scale of 1.5 would be 36 and is held at 30; at 1.25 it just reaches the
 * limit. There is no lower limit, so a scale below 1 shrinks the icon.
 */
export const iconAdjustHeight = (height: number, fontScale: number) =>
  Math.min(height * fontScale, icon.maxIcon);
/**
 * Width follows the same rule and limit, so a square icon stays square at any scale.
 */
export const iconAdjustWidth = iconAdjustHeight;
