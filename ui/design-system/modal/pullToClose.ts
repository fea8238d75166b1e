import { Gesture } from "react-native-gesture-handler";
import { type SharedValue, withDelay, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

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
      const isClosing = translationY > CLOSING_PULL && onClose;
      if (isClosing) scheduleOnRN(onClose);
      // An owner who keeps the sheet open gets it back in its place.
      const back = withTiming(0, { duration: BACK_MS });
      translateY.value = isClosing ? withDelay(BACK_MS, back) : back;
    });
}
