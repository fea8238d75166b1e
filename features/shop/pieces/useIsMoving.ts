import { useIsFocused } from "@react-navigation/native";
import { useReducedMotion } from "react-native-reanimated";

/** Tabs stay mounted: what repeats itself rests behind another page, and for those who asked for less motion. */
export function useIsMoving(): boolean {
  const isInFront = useIsFocused();
  return !useReducedMotion() && isInFront;
}
