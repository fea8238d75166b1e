export { BaseColor } from "./baseColor";
export { BoxShadow, type ShadowBox, ShadowBoxes } from "./boxShadow";
export { DarkColor } from "./darkColor";
export { Gradient, type GradientPreset } from "./gradient";
export { type ColorKey, LightColor, type Palette } from "./lightColor";
export { Ease, Motion, SCROLL_EVENT_THROTTLE } from "./motion";
export { createPaletteHooks } from "./paletteHooks";
export { BorderRadius, BorderWidth, IconSize, Opacity, Space } from "./scales";
export { SCREEN_HEIGHT, SCREEN_WIDTH, WINDOW_HEIGHT, WINDOW_WIDTH } from "./screen";
export {
  FontFamily,
  FontSize,
  FontWeight,
  LetterSpacing,
  LineHeight,
  MAX_FONT_SIZE_MULTIPLIER,
  MAX_SCALED_FONT_SIZE,
} from "./type";
export {
  getStylesWithColorsHook,
  isDarkMode,
  ThemeModes,
  useAppearance,
  useColors,
  useIsDarkMode,
  useIsTextLarge,
} from "./useColors";
