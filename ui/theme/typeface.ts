import regular from "@expo-google-fonts/geist/400Regular/Geist_400Regular.ttf";
import medium from "@expo-google-fonts/geist/500Medium/Geist_500Medium.ttf";
import bold from "@expo-google-fonts/geist/700Bold/Geist_700Bold.ttf";
import { FontsFamily } from "./tokens";

/** The font file behind each face of the brand typeface. */
export const TYPEFACE = {
  [FontsFamily.SANS_REGULAR]: regular,
  [FontsFamily.SANS_MEDIUM]: medium,
  [FontsFamily.SANS_BOLD]: bold,
};

// Ascent and descent of the typeface, as a share of the font size.
const NATURAL_LINE_HEIGHT = 1.3;

/** The height of a line in the medium face when its style sets no line height. */
export function getTextSizeTovaneMedium(fontSize: number): number {
  return fontSize * NATURAL_LINE_HEIGHT;
}
