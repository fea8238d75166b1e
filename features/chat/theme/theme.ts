/*
 * Maps the design system's palettes to the chat's own colour names. Both themes are built by the
 * same function, so they have the same names, and the hook picks one by the device's scheme. The
 * constant colours and the font names stand apart from that choice.
 */
import {
  DarkColor,
  FontFamily,
  LightColor,
  type Palette,
  useIsDarkMode,
} from "@quarvel/ui/design-system/tokens";

/**
 * `textColor` and `textcolor` are two entries that differ by one capital: the first is the heading
 * colour, the second the subtle one. Mixing them up still compiles.
 */
const colorsOf = (palette: Palette) => ({
  textColor: palette.textHeading,
  /** Second lines and small print. */
  textcolor: palette.textBodySubtle,
  /** Of cards and dialogs. */
  background: palette.uiContainersNested,
  /** Of the page. */
  backgroundColor: palette.uiRibbonBackgroundWhite,
  borderColor: palette.uiGenericStrokeOpaque,
  incomingColor: palette.textBody,
  incomingBackgroundColor: palette.uiBadgesSecondaryBgNeutral,
  outgoingColor: palette.uiButtonsPrimaryText,
  outgoingBackgroundColor: palette.uiButtonsPrimaryBg,
  messageTimeStamp: palette.textLegalSubtle,
  logoMessageColor: palette.textHeading,
  linkTextColor: palette.textLink,
  buttonTextColor: palette.textLink,
  buttonBorderColor: palette.uiBorderActive,
  errorColor: palette.textUrgent,
});

export interface ChatTheme {
  isTheme: "light" | "dark";
  /**
   * Derived from the function, so a colour added there is in the type at once.
   */
  colors: ReturnType<typeof colorsOf>;
}

/**
 * Built once when the module loads; the hook hands out the same object at every render until the
 * scheme changes.
 */
export const lightTheme: ChatTheme = { isTheme: "light", colors: colorsOf(LightColor) };
export const darkTheme: ChatTheme = { isTheme: "dark", colors: colorsOf(DarkColor) };

/** Follows the device at once, as the design system's pieces between the chat's own do. */
export const useThemeContext = (): ChatTheme => (useIsDarkMode() ? darkTheme : lightTheme);

/** The same in both schemes. */
export const chatColors = {
  white: LightColor.colorWhite,
  blue: LightColor.surfaceActive,
  lightBlue: LightColor.surfaceInverseInfo,
  darkBlue: LightColor.colorBrandCobalt,
  lightGray: LightColor.grays300,
  silver: LightColor.grays400,
  textBlack: LightColor.colorBlack,
  placeholderTextGray: LightColor.grays500,
  screenBackground: LightColor.grays100,
};

export const fonts = {
  QUARVELTovaneSansRegular: FontFamily.sansRegular,
  QUARVELTovaneSansMedium: FontFamily.sansMedium,
  QUARVELTovaneSansBold: FontFamily.sansBold,
};
