/*
 * Draws the send button and moves it in and out. isShown drives one shared value between 0 and 1,
 * from which width, opacity and offset follow together. canSend is separate: it dims and disables
 * a button that may well be in view.
 */
import { commonTestIds } from "@quarvel/features/assistant/bubbles";
import { BorderRadius, Motion, Opacity, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useEffect } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { text } from "../texts";

const TOUCH_SIZE = 44;
const SLIDE = 10;

interface SendButtonProps {
  /**
   * When false the button stays mounted, but is hidden from assistive technology and takes no
   * touches.
   */
  isShown: boolean;
  canSend: boolean;
  onPress: () => void;
}

/** Slides in from the right once there is something to send. */
export function SendButton({ isShown, canSend, onPress }: SendButtonProps) {
  const colors = useColors();
  // Starts at 0, so a button that is shown from the first draw slides in as well.
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.value = withTiming(isShown ? 1 : 0, { duration: Motion.dur200 });
  }, [isShown, shown]);
  // Halfway, at 0.5, the wrapper is 22 wide, half opaque and 5 to the right. At 0 it takes no
  // width, which leaves the room to the text field.
  const appearance = useAnimatedStyle(() => ({
    width: shown.value * TOUCH_SIZE,
    opacity: shown.value,
    transform: [{ translateX: (1 - shown.value) * SLIDE }],
  }));

  return (
    <Animated.View
      testID={commonTestIds.SendButtonWrapper}
      aria-hidden={!isShown}
      pointerEvents={isShown ? "auto" : "none"}
      style={appearance}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={text("assistantScreens.input.send")}
        disabled={!canSend}
        onPress={onPress}
        style={[styles.button, !canSend && styles.waiting]}
      >
        <View style={[styles.circle, { backgroundColor: colors.fixedBrandBlue }]}>
          <MyQuarvelIcons.ArrowUp
            testID={commonTestIds.SendButtonArrow}
            size={20}
            color={colors.fixedGraysWhite}
          />
        </View>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  button: { width: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: "center", justifyContent: "center" },
  waiting: { opacity: Opacity._60 },
  circle: {
    width: 36,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius._24,
  },
});
