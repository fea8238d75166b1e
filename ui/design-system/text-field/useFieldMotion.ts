import { useColors } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import { interpolateColor, useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { updateLabelAnimations, updateLabelErrorProgress } from "./fieldMotion";

export type FieldSituation = { isFocused: boolean; isHighlighted?: boolean; isError: boolean; text: string };

/** Where the label of a field stands, and the colour of its frame. */
export function useFieldMotion({ isFocused, isHighlighted = false, isError, text }: FieldSituation) {
  const [neutral, active, urgent] = useColors(
    "uiFormsStrokeNeutral",
    "uiFormsStrokeActive",
    "uiFormsStrokeUrgent",
  );
  const start = text.trim() ? 1 : 0;
  const position = useSharedValue(start);
  const size = useSharedValue(start);
  const color = useSharedValue(0);
  const error = useSharedValue(isError ? 1 : 0);

  useEffect(() => {
    updateLabelAnimations(isFocused, isHighlighted, text, position, color, size);
  }, [isFocused, isHighlighted, text, position, color, size]);
  useEffect(() => updateLabelErrorProgress(isError, error), [isError, error]);

  const frameStyle = useAnimatedStyle(() => ({
    borderColor: interpolateColor(
      error.value,
      [0, 1],
      [interpolateColor(color.value, [0, 1], [neutral, active]), urgent],
    ),
  }));
  return { frameStyle, label: { position, size, color, error } };
}
