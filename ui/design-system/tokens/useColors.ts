import { isDark, useIsDark } from "@quarvel/platform/appearance";
import { DarkColor } from "./darkColor";
import { LightColor } from "./lightColor";
import { createPaletteHooks } from "./paletteHooks";

export const ThemeModes = { DARK: "dark", LIGHT: "light" } as const;

/** True while the device shows the dark scheme; the component draws again when that changes. */
export const useIsDarkMode = useIsDark;

/** The scheme at this moment, for code outside components. */
export const isDarkMode = isDark;

export const { useAppearance, useColors, getStylesWithColorsHook } = createPaletteHooks(
  LightColor,
  DarkColor,
);
