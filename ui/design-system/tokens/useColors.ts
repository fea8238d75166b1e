import { isDark, useFontScale, useIsDark } from "@quarvel/platform/appearance";
import { useMemo } from "react";
import { StyleSheet } from "react-native";
import { DarkColor } from "./darkColor";
import { type ColorKey, LightColor, type Palette } from "./lightColor";

export const ThemeModes = { DARK: "dark", LIGHT: "light" } as const;

/** True while the device shows the dark scheme; the component draws again when that changes. */
export const useIsDarkMode = useIsDark;

/** The scheme at this moment, for code outside components. */
export const isDarkMode = isDark;

export type Appearance = { colors: Palette; isDarkMode: boolean };

const LIGHT: Appearance = { colors: LightColor, isDarkMode: false };
const DARK: Appearance = { colors: DarkColor, isDarkMode: true };

export function useAppearance(): Appearance {
  return useIsDarkMode() ? DARK : LIGHT;
}

/** Without a key the whole palette, with one key its colour, with several a list in their order. */
export function useColors(): Palette;
export function useColors(key: ColorKey): string;
export function useColors<const Keys extends readonly [ColorKey, ColorKey, ...ColorKey[]]>(
  ...keys: Keys
): { [Index in keyof Keys]: string };
export function useColors(...keys: ColorKey[]) {
  const { colors } = useAppearance();
  const [first, second] = keys;
  if (!first) return colors;
  return second ? keys.map((key) => colors[key]) : colors[first];
}

/**
 * Turns a style factory into a hook that gives its style sheet for the current scheme and font scale.
 * Call it once, beside the component.
 */
export function getStylesWithColorsHook<
  Styles extends StyleSheet.NamedStyles<Styles> | StyleSheet.NamedStyles<unknown>,
>(createStyles: (colors: Palette, fontScale: number) => Styles & StyleSheet.NamedStyles<unknown>) {
  return function useStyles(): Styles {
    const { colors } = useAppearance();
    const fontScale = useFontScale();
    return useMemo(() => StyleSheet.create<Styles>(createStyles(colors, fontScale)), [colors, fontScale]);
  };
}
