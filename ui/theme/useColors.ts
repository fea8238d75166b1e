import { isDark, useIsDark } from "@quarvel/platform/appearance";
import { createPaletteHooks } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import type { TextStyle, ViewStyle } from "react-native";
import { darkModeColors, type GradientName, gradientColors, lightModeColors } from "./colors";
import { darkModeColorsDeprecated, lightModeColorsDeprecated } from "./deprecatedColors";

export const useIsDarkMode = useIsDark;
export const isDarkMode = isDark;

export const { useAppearance, useColors, useStylesWithColors, getStylesWithColorsHook } = createPaletteHooks(
  lightModeColors,
  darkModeColors,
);

export function useDarkModeSelect<Light, Dark>(light: Light, dark: Dark): Light | Dark {
  return useIsDarkMode() ? dark : light;
}

/** The older palette. */
export function useDeprecatedColors() {
  return useIsDarkMode() ? darkModeColorsDeprecated : lightModeColorsDeprecated;
}

/** The older palette at this moment, for code outside components. */
export function Colors() {
  return isDarkMode() ? darkModeColorsDeprecated : lightModeColorsDeprecated;
}

/** The colour stops of a named gradient; every one of them keeps its colours in the dark scheme. */
export function useGradientColors(name: GradientName): readonly string[] {
  return gradientColors[name];
}

type StyleRecord = Readonly<Record<string, ViewStyle | TextStyle | undefined>>;

/** Styles from the server may name a colour of the palette ("BLUE") where a colour value stands. */
export function useSingleStyleWithColors<Styles extends StyleRecord>(styles: Styles): Styles {
  const colors = useColors();
  return useMemo(() => {
    const colorOf = (value: unknown) =>
      typeof value === "string" && Object.hasOwn(colors, value)
        ? colors[value as keyof typeof colors]
        : value;
    const resolve = (style: object) =>
      Object.fromEntries(Object.entries(style).map(([name, value]) => [name, colorOf(value)]));
    return Object.fromEntries(
      Object.entries(styles).map(([name, style]) => [name, style && resolve(style)]),
    ) as Styles;
  }, [styles, colors]);
}
