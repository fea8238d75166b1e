import { interpolate } from "react-native-reanimated";
import { DOT_SIZE, DOT_SPACING, DOT_STRETCH } from "./sizes";

const SHIFT = (DOT_STRETCH + DOT_SIZE) / 2;
const STRETCH = 1 + (2 * DOT_SPACING + DOT_SIZE / 2) / DOT_STRETCH;

interface DotShape {
  isActive: boolean;
  width: number;
  transform: [{ translateX: number }, { scaleX: number }] | [];
}

/** A page's dot while the carousel stands at a place between two pages: the active one leans and stretches along. */
export function dotShapeAt(index: number, position: number, slideWindowWidth: number): DotShape {
  "worklet";
  // Half way, the next page's dot takes over.
  if (Math.floor(position + 0.5) !== index) return { isActive: false, width: DOT_SIZE, transform: [] };
  if (position <= 0) return { isActive: true, width: DOT_STRETCH, transform: [] };
  const at = position * slideWindowWidth;
  const places = [index - 1, index, index + 1].map((page) => page * slideWindowWidth);
  return {
    isActive: true,
    width: DOT_STRETCH,
    transform: [
      { translateX: interpolate(at, places, [-SHIFT, 0, SHIFT]) },
      { scaleX: interpolate(at, places, [STRETCH, 1, STRETCH]) },
    ],
  };
}
