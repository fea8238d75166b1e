import { isDark, useFontScale, useIsDark } from "@quarvel/platform/appearance";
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

const LARGE_TEXT = 1.3;

/** True when texts are so large that what stands side by side has to be stacked. */
export const useIsTextLarge = () => useFontScale() >= LARGE_TEXT;
