/*
 * Holds the table of text styles and the lookup by name. Each entry joins a face with a size, a
 * line height and a letter spacing, all unscaled; enlarging happens later, in fontScaling.ts. The
 * type of the names is derived from the table, while the lookup also takes any other string and
 * answers with the default style.
 */
import { FontFamily, FontWeight } from "@quarvel/ui/design-system/tokens";

/**
 * Family and weight are kept as a pair, so that a style cannot ask for one face's letters with
 * another's weight.
 */
const regular = { fontFamily: FontFamily.sansRegular, fontWeight: FontWeight.regular };
const medium = { fontFamily: FontFamily.sansMedium, fontWeight: FontWeight.medium };
const bold = { fontFamily: FontFamily.sansBold, fontWeight: FontWeight.bold };

type Face = typeof regular | typeof medium | typeof bold;

/**
 * All three lengths must grow together: at scale 1.6 a style of 40, 48 and -1 becomes 64, 76.8 and
 * -1.6.
 */
const style = (face: Face, fontSize: number, lineHeight: number, letterSpacing = 0) => ({
  ...face,
  fontSize,
  lineHeight,
  letterSpacing,
});

/**
 * The cap on enlargement is found through the name: a new big heading or number must match the
 * pattern in fontScaling.ts to get a cap from its own size.
 */
export const textStyles = {
  bodyLgMedium: style(medium, 18, 27),
  bodyLgRegular: style(regular, 18, 27),
  bodyBaseMedium: style(medium, 16, 24),
  bodyBaseRegular: style(regular, 16, 24),
  bodySmMedium: style(medium, 14, 21),
  bodySmRegular: style(regular, 14, 21),
  bodyXsMedium: style(medium, 13, 20),
  bodyXsRegular: style(regular, 13, 20),
  bodyXxsMedium: style(medium, 12, 18),
  bodyXxsRegular: style(regular, 12, 18),
  heading3XlBold: style(bold, 40, 48, -1),
  heading2XlBold: style(bold, 32, 38, -0.8),
  heading2XlMedium: style(medium, 32, 38, -0.8),
  headingXlBold: style(bold, 28, 34, -0.6),
  headingLgBold: style(bold, 24, 29, -0.4),
  headingLgMedium: style(medium, 24, 29, -0.4),
  headingMdBold: style(bold, 20, 24, -0.3),
  headingMdMedium: style(medium, 20, 24, -0.3),
  headingSmBold: style(bold, 18, 22, -0.2),
  headingSmMedium: style(medium, 18, 22, -0.2),
  headingXsBold: style(bold, 16, 20, -0.1),
  headingXsMedium: style(medium, 16, 20, -0.1),
  subtitleMedium: style(medium, 16, 24),
  subtitleSmBold: style(bold, 14, 20),
  subtitleSmMedium: style(medium, 14, 20),
  eyebrowMedium: style(medium, 13, 18, 0.2),
  legalMedium: style(medium, 12, 18),
  legalRegular: style(regular, 12, 18),
  numbersXlMedium: style(medium, 32, 38, -0.8),
  numbers4XlMedium: style(medium, 48, 58, -1.4),
  uiHeadingPage: style(bold, 28, 34, -0.6),
  uiHeadingSection: style(bold, 20, 24, -0.3),
  uiHeadingModalLg: style(bold, 24, 29, -0.4),
  uiHeadingModalSm: style(bold, 20, 24, -0.3),
  uiHeadingCardSm: style(bold, 16, 20, -0.1),
};

export type TextStyleName = keyof typeof textStyles;

/**
 * "satisfies" makes the compiler reject a default that is not in the table.
 */
const DEFAULT_TEXT_STYLE = "bodyBaseMedium" satisfies TextStyleName;

/** The named style; a name that is missing or unknown, as server content may bring it, gives the default. */
export function getTextStyle(name: string | undefined) {
  // Only the table's own keys count, so a name such as "toString" gives the default and not a
  // function inherited by every object.
  return textStyles[name && Object.hasOwn(textStyles, name) ? (name as TextStyleName) : DEFAULT_TEXT_STYLE];
}
