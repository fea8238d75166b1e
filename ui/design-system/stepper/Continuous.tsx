/*
 * Draws progress as a single bar whose width follows a timed animation. The progress is limited
 * and divided by the total, an effect sends the shared value towards that share, and the animated
 * style turns it into a percentage.
 */
import { Ease } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import { View } from "react-native";
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import {
  limitProgress,
  ProgressStepperContainer,
  type ProgressStepperProps,
  useBarStyles,
} from "./ProgressStepperContainer";

const PROGRESS_TRACKER_DURATION = 200;
const INITAIL_ANIMATION_VALUE = 0.01;
const supportiveInOutApp = Easing.bezier(...Ease.easeSupportive);

/** One bar, filled by the share that is done. */
export function Continuous(props: ProgressStepperProps) {
  const styles = useBarStyles();
  // 30 of 100 gives 0.3 and so a width of 30%. A total of 0 or less counts as nothing done, which
  // avoids dividing by zero.
  const share = props.total > 0 ? limitProgress(props.progress, props.total) / props.total : 0;
  // The bar starts at 1% and grows to its share after mounting.
  const filled = useSharedValue(INITAIL_ANIMATION_VALUE);

  useEffect(() => {
    filled.value = withTiming(share, { duration: PROGRESS_TRACKER_DURATION, easing: supportiveInOutApp });
  }, [share, filled]);

  const width = useAnimatedStyle(() => ({ width: `${100 * filled.value}%` }));
  return (
    <ProgressStepperContainer {...props}>
      <View style={styles.row}>
        <View style={styles.bar}>
          <Animated.View style={[styles.fill, width]} />
        </View>
      </View>
    </ProgressStepperContainer>
  );
}
