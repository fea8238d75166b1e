/*
 * Builds the named text styles from the token scales and works out the top padding that lines an
 * icon up with text set in one of them. The styles are made once, when the module loads, by a
 * helper that merges a face with a size, a line height and a letter spacing, so callers share the
 * same objects. The hook at the end looks a style up by name and passes on only its line height,
 * together with the icon size and the font scale limit.
 */
import { useIconPaddingTop } from "@quarvel/core/utils/hooks";
import { FontSize, FontsFamily, FontWeight, LetterSpacing, LineHeight } from "./tokens";

/**
 * A face carries family and weight together, so a style picks both with one argument and the two
 * cannot drift apart.
 */
const regular = { fontFamily: FontsFamily.SANS_REGULAR, fontWeight: FontWeight.REGULAR };
const medium = { fontFamily: FontsFamily.SANS_MEDIUM, fontWeight: FontWeight.MEDIUM };
const bold = { fontFamily: FontsFamily.SANS_BOLD, fontWeight: FontWeight.BOLD };

type Face = typeof regular | typeof medium | typeof bold;

/**
 * Letter spacing falls back to 0, the 2XL step, which is why only the headings pass one. For
 * example, headingXlBold comes out as the bold face at size 28, line height 36 and spacing -0.5.
 */
const style = (
  face: Face,
  fontSize: number,
  lineHeight: number,
  letterSpacing: number = LetterSpacing["2XL"],
) => ({ ...face, fontSize, lineHeight, letterSpacing });

/** The text styles of the older component kit. */
export const textStyles = {
  bodyXxsRegular: style(regular, FontSize.XXS, LineHeight.XXS),
  bodyXxsMedium: style(medium, FontSize.XXS, LineHeight.XXS),
  bodyXsRegular: style(regular, FontSize.XS, LineHeight.S),
  bodyXsMedium: style(medium, FontSize.XS, LineHeight.S),
  bodySmRegular: style(regular, FontSize.S, LineHeight.S),
  bodySmMedium: style(medium, FontSize.S, LineHeight.S),
  bodyRegular: style(regular, FontSize.M, LineHeight.M),
  bodyMedium: style(medium, FontSize.M, LineHeight.M),
  bodyLgRegular: style(regular, FontSize.L, LineHeight.L),
  bodyLgMedium: style(medium, FontSize.L, LineHeight.L),
  headingSmMedium: style(medium, FontSize.L, LineHeight.M, LetterSpacing.L),
  headingSmBold: style(bold, FontSize.L, LineHeight.M, LetterSpacing.L),
  headingMedium: style(medium, FontSize.XL, LineHeight.L, LetterSpacing.M),
  headingBold: style(bold, FontSize.XL, LineHeight.L, LetterSpacing.M),
  headingMdBold: style(bold, FontSize.XL, LineHeight.L, LetterSpacing.M),
  headingLgMedium: style(medium, FontSize["2XL"], LineHeight.L, LetterSpacing.S),
  headingLgBold: style(bold, FontSize["2XL"], LineHeight.L, LetterSpacing.S),
  headingXlMedium: style(medium, FontSize["3XL"], LineHeight.XL, LetterSpacing.XS),
  headingXlBold: style(bold, FontSize["3XL"], LineHeight.XL, LetterSpacing.XS),
  heading2XlBold: style(bold, FontSize["4XL"], LineHeight["2XL"], LetterSpacing.XXS),
  heading3XlMedium: style(medium, FontSize["4XL"], LineHeight["2XL"], LetterSpacing.XXS),
  heading3XlMediumDeprecated: style(medium, FontSize["4XL"], LineHeight["2XL"], LetterSpacing.XXS),
  heading3XlBoldDeprecated: style(bold, FontSize["4XL"], LineHeight["2XL"], LetterSpacing.XXS),
  subtitleSmMedium: style(medium, FontSize.S, LineHeight.S),
  subtitleSmBold: style(bold, FontSize.S, LineHeight.S),
  subtitleMedium: style(medium, FontSize.M, LineHeight.M),
  subtitleBold: style(bold, FontSize.M, LineHeight.M),
  legalRegular: style(regular, FontSize.XXS, LineHeight.XXS),
  legalMedium: style(medium, FontSize.XXS, LineHeight.XXS),
  eyebrowRegular: style(regular, FontSize.XS, LineHeight.S),
  eyebrowMedium: style(medium, FontSize.XS, LineHeight.S),
};

/**
 * Derived from the object's keys, so adding, renaming or removing an entry changes which names the
 * hook below accepts.
 */
export type TextStyleKey = keyof typeof textStyles;

/** The space above an icon that centres it on the first line of the text beside it. */
export function useDynamicIconTextPadding(textStyleName: TextStyleKey, iconSize: number, maxFontScale = 2) {
  const { lineHeight } = textStyles[textStyleName];
  // This calls another hook, so it has to run unconditionally on each render. The line height goes
  // in unscaled: bodyRegular passes 24.
  return { textStyleName, iconSize, iconPaddingTop: useIconPaddingTop(lineHeight, iconSize, maxFontScale) };
}
