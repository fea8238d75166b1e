import { Gesture } from "react-native-gesture-handler";
import { runOnJS, type SharedValue, withTiming } from "react-native-reanimated";

const CLOSING_PULL = 80;
const BACK_MS = 200;

/** Lets a sheet be pulled down: far enough it asks to be closed, else it goes back to its place. */
export function pullToClose(translateY: SharedValue<number>, onClose: (() => void) | undefined) {
  return Gesture.Pan()
    .activeOffsetY(10)
    .onUpdate(({ translationY }) => {
      translateY.value = Math.max(0, translationY);
    })
    .onEnd(({ translationY }) => {
      if (translationY > CLOSING_PULL && onClose) runOnJS(onClose)();
      else translateY.value = withTiming(0, { duration: BACK_MS });
    });
}
