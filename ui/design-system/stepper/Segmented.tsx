/*
 * Draws one bar per segment and lets a single spring fill them all. The shared value counts in
 * segments, and each fill cuts its own part out of it, so the segments need no timing among
 * themselves.
 */
import { useEffect } from "react";
import { View } from "react-native";
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from "react-native-reanimated";
import {
  limitProgress,
  ProgressStepperContainer,
  type ProgressStepperProps,
  useBarStyles,
} from "./ProgressStepperContainer";

/**
 * The damping ratio is about 0.37, 5 against 2 * sqrt(150 * 0.3), so the spring swings noticeably.
 */
const ANIMATION_PARAMS = { damping: 5, mass: 0.3, stiffness: 150, overshootClamping: false, velocity: 0 };

/** A row of segments that fill one after the other. */
export function Segmented(props: ProgressStepperProps) {
  const styles = useBarStyles();
  const target = limitProgress(props.progress, props.total);
  // Starting at the given progress shows it on the first render instead of filling up from zero.
  const filled = useSharedValue(props.progress);

  useEffect(() => {
    filled.value = withSpring(target, ANIMATION_PARAMS);
  }, [target, filled]);

  return (
    <ProgressStepperContainer {...props}>
      <View style={styles.row}>
        {Array.from({ length: Math.max(0, props.total) }, (_, index) => (
          <View key={index} testID={`progress-step-${index}`} style={styles.bar}>
            <SegmentFill index={index} target={target} filled={filled} />
          </View>
        ))}
      </View>
    </ProgressStepperContainer>
  );
}

type SegmentFillProps = { index: number; target: number; filled: SharedValue<number> };

function SegmentFill({ index, target, filled }: SegmentFillProps) {
  const styles = useBarStyles();
  // The spring swings beyond its target; the bar never does.
  const width = useAnimatedStyle(() => {
    // The target is the upper limit, so a step from 3 back to 2 empties segment 2 while the spring
    // is still near 3.
    const shown = Math.min(Math.max(filled.value, 0), target);
    // With 2.5 shown, segment 1 gets 100%, segment 2 gets 50% and segment 3 gets 0%.
    return { width: `${100 * Math.min(Math.max(shown - index, 0), 1)}%` };
  });
  return <Animated.View testID={`progress-step-fill-${index}`} style={[styles.fill, width]} />;
}
