import { useFontScale } from "@quarvel/platform/appearance";

/** The calls' texts do not grow with the system's text size: beyond this scale they take larger styles. */
export const useLargeText = (threshold = 1.5): boolean => useFontScale() > threshold;
