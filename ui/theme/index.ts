export {
  colorToken,
  darkModeColors,
  type GradientName,
  gradientColors,
  lightModeColors,
  nonDifferingColors,
  type ThemeColorKey,
  type ThemePalette,
} from "./colors";
export {
  darkModeColorsDeprecated,
  lightModeColorsDeprecated,
  nonDifferingColorsDeprecated,
} from "./deprecatedColors";
export { loadFonts, useFonts } from "./fonts";
export { fetchImage, getImage, getImageUrlByPixelDensity, IMAGES, replaceExtensionSize } from "./images";
export { customEasing, launchTimingAnimation, launchTimingAnimationWithDelay } from "./motion";
export { SCREEN_HEIGHT, SCREEN_WIDTH } from "./screen";
export { type TextStyleKey, textStyles, useDynamicIconTextPadding } from "./textStyles";
export {
  ActionType,
  AnimationSlides,
  BorderRadius,
  ButtonType,
  Delays,
  DeviceSize,
  Durations,
  FontSize,
  FontsFamily,
  FontWeight,
  LetterSpacing,
  LineHeight,
  MAX_FONT_SIZE_MULTIPLIER,
  Opacity,
  Spacing,
  shadow,
  TovaneFonts,
  ZIndex,
} from "./tokens";
export { getTextSizeTovaneMedium } from "./typeface";
export {
  Colors,
  getStylesWithColorsHook,
  isDarkMode,
  useAppearance,
  useColors,
  useDarkModeSelect,
  useDeprecatedColors,
  useGradientColors,
  useIsDarkMode,
  useSingleStyleWithColors,
  useStylesWithColors,
} from "./useColors";
