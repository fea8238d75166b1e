import { Ease, Motion } from "@quarvel/ui/design-system/tokens";
import { Easing, type SharedValue, withSpring, withTiming } from "react-native-reanimated";

export const LABEL_TRANSITION_PARAMS = { damping: 24, mass: 0.5, stiffness: 320 };
export const ERROR_PARAMS = { damping: 24, mass: 0.5, stiffness: 320 };
export const COLOR_TRANSITION_PARAMS = {
  duration: Motion.dur200,
  easing: Easing.bezier(...Ease.easeSupportive),
};
export const SUPPLEMENTAL_PARAMS = { duration: Motion.dur100, easing: Easing.bezier(...Ease.easeEfficient) };

type Progress = SharedValue<number>;

/** Raises the label over a field that is focused or filled, and colours it while one is busy with the field. */
export function updateLabelAnimations(
  isFocused: boolean,
  isHighlighted: boolean,
  text: string,
  position: Progress,
  color: Progress,
  size: Progress,
) {
  "worklet";
  const hasText = text.trim() !== "";
  const raised = isFocused || hasText ? 1 : 0;
  position.value = withSpring(raised, LABEL_TRANSITION_PARAMS);
  size.value = withSpring(raised, LABEL_TRANSITION_PARAMS);
  color.value = withTiming(
    isFocused || isHighlighted ? 1 : 0,
    hasText ? SUPPLEMENTAL_PARAMS : COLOR_TRANSITION_PARAMS,
  );
}

export function updateLabelErrorProgress(isError: boolean, progress: Progress) {
  "worklet";
  progress.value = withSpring(isError ? 1 : 0, ERROR_PARAMS);
}

export function updateSupplementalOpacity(isShown: boolean, opacity: Progress) {
  "worklet";
  opacity.value = withTiming(isShown ? 1 : 0, SUPPLEMENTAL_PARAMS);
}
