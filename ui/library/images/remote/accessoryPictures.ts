/*
 * Makes ready SVG texts for three kinds of accessories, each in a light and a dark form. The
 * drawings hold the words TONE and LINE where their paint belongs, and picture swaps these for
 * attributes in the colours of the palette it is given. This happens once, when the module loads.
 */
import { darkModeColors, lightModeColors, type ThemePalette } from "@quarvel/ui/theme";

/**
 * TONE becomes a fill and LINE a rounded stroke 2 units wide. That round end is why the path with
 * h0, which has no length, still shows as a dot.
 */
const CASES =
  '<path TONE d="M24 14h18a5 5 0 0 1 5 5v26a5 5 0 0 1-5 5H24Z"/><rect LINE x="19" y="12" width="26" height="40" rx="6"/><rect LINE x="23" y="16" width="11" height="11" rx="4"/><path LINE d="M28.5 21.5h0M49 22v8"/>';
const CHARGERS =
  '<path TONE d="M20 22h24v10a12 12 0 0 1-24 0Z"/><path LINE d="M26 12v9M38 12v9M18 21h28M21 21v10a11 11 0 0 0 22 0V21M32 42v4a6 6 0 0 0 6 6h8M33 25l-4 6h6l-4 6"/>';
const SCREEN_PROTECTORS =
  '<path TONE d="M29 18h18v32a4 4 0 0 1-4 4H29Z"/><rect LINE x="17" y="10" width="23" height="38" rx="5"/><path LINE d="M45 16a4 4 0 0 1 4 4v30a5 5 0 0 1-5 5H28a4 4 0 0 1-4-3M22 24l7-7M22 32l13-13"/>';

/** A soft area under thin lines, on a tinted tile. */
const picture = (drawing: string, { UTILITY_BLUE, ALWAYS_QUARVEL_BLUE_200, GRAY_800 }: ThemePalette) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="64" height="64" viewBox="0 0 64 64" fill="none"><rect width="64" height="64" rx="12" fill="${UTILITY_BLUE}"/>${drawing
    .replaceAll("TONE", `fill="${ALWAYS_QUARVEL_BLUE_200}"`)
    .replaceAll(
      "LINE",
      `stroke="${GRAY_800}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"`,
    )}</svg>`;

/**
 * The colours are fixed in the text, so it does not follow a change of theme; whoever draws it
 * picks this one or its dark twin.
 */
export const svgCases = picture(CASES, lightModeColors);
export const svgCasesDark = picture(CASES, darkModeColors);
export const svgCharges = picture(CHARGERS, lightModeColors);
export const svgChargesDark = picture(CHARGERS, darkModeColors);
export const svgScreenProtectors = picture(SCREEN_PROTECTORS, lightModeColors);
export const svgScreenProtectorsDark = picture(SCREEN_PROTECTORS, darkModeColors);
