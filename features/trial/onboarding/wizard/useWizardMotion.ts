import { usePrevious } from "@quarvel/core/utils/hooks";
import { useWindowSize } from "@quarvel/platform/appearance";
import { Motion } from "@quarvel/ui/design-system/tokens";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useLayoutEffect } from "react";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

/** Each step comes in from the side that it lies on. Once the wizard is left, its last step goes the same way. */
export function useWizardMotion(currentStep: number) {
  const { width } = useWindowSize();
  const previousStep = usePrevious(currentStep) ?? currentStep;
  const offset = useSharedValue(0);
  const leaving = useSharedValue(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each step, wherever it came from
  useLayoutEffect(() => {
    offset.value = Math.sign(currentStep - previousStep) * width;
    offset.value = withTiming(0, { duration: Motion.dur300 });
  }, [offset, currentStep]);
  useFocusEffect(
    useCallback(() => {
      leaving.value = 0;
    }, [leaving]),
  );

  return {
    leave() {
      leaving.value = withTiming(1, { duration: Motion.dur400 });
    },
    pageStyle: useAnimatedStyle(() => ({
      transform: [{ translateX: offset.value - leaving.value * width }],
    })),
    stepperStyle: useAnimatedStyle(() => ({ transform: [{ scaleX: 1 - leaving.value }] })),
  };
}
