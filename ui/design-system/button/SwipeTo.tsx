/*
 * Draws a track with a knob that confirms an action once it is dragged at least 80% of the way.
 * The measured width of the track sets how far the knob can go; the pan gesture writes a shared
 * offset, and two animated styles read it to move the knob and fade the text. Letting go either
 * completes the swipe or slides the knob back. Screen readers and keyboards reach the same
 * completion without a drag. Once complete, the control stays locked with its spinner until the
 * parent calls the reset handle.
 */
import { haptic } from "@quarvel/platform/haptics";
import { LoadingIndicator, spinner } from "@quarvel/ui/design-system/animation";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  IconSize,
  Motion,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { type Ref, useImperativeHandle, useMemo, useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { assistiveActivation } from "./activation";
import { swipeToTestIds } from "./buttonTestIds";

export type SwipeToHandle = {
  /** Puts the knob back to the start, ready for another swipe. */
  resetButton: () => void;
};

export type SwipeToProps = {
  /** What the swipe does: "Swipe to pay $109.38". */
  text: string;
  /**
   * Runs once for a completed swipe, and not again until resetButton has been called.
   */
  onSwipeComplete?: () => void;
  disabled?: boolean;
  /** Called when a disabled control is touched, so that the screen can say why. */
  onDisabledTouch?: () => void;
  ref?: Ref<SwipeToHandle>;
};

/**
 * Also sets the height of the track, the left margin of the text and the distance the knob can go,
 * so these follow when it changes.
 */
export const KNOB_SIZE = 80;

/** How much of the way completes the swipe. */
const COMPLETE_AT = 0.8;

/** Confirms an action when its knob is dragged across; then it shows that the action is under way. */
export function SwipeTo({ text, onSwipeComplete, disabled = false, onDisabledTouch, ref }: SwipeToProps) {
  const styles = useStyles();
  const [isComplete, setIsComplete] = useState(false);
  // Two activations can come before the next drawing.
  const hasFired = useRef(false);
  // The width of the track less the knob: a track 380 wide gives 300. It is 0 until the first
  // layout, and both the end of a drag and the fading of the text check for that.
  const [travel, setTravel] = useState(0);
  // A shared value, so the knob follows the finger without a React render for each move.
  const offset = useSharedValue(0);
  const spinnerColor = useColors("iconInverseNeutral");
  const knobSpinner = useMemo(() => spinner(spinnerColor), [spinnerColor]);

  const moveTo = (target: number) => {
    offset.value = withTiming(target, { duration: Motion.dur300 });
  };
  // Both the drag and the assistive activation end here. The ref locks at once, while the state
  // changes only with the next render. The callback comes last, so that a parent which resets the
  // button inside it starts the move to 0 after the move to the end, and the later one wins.
  const complete = () => {
    if (disabled || hasFired.current) return;
    hasFired.current = true;
    setIsComplete(true);
    // It only underlines what the screen shows.
    haptic("notificationSuccess").catch(() => {});
    moveTo(travel);
    onSwipeComplete?.();
  };
  // Undoes the lock, the spinner and the position together. If the ref stayed set, the next full
  // drag would leave the knob where it was dropped and call nothing.
  const resetButton = () => {
    hasFired.current = false;
    setIsComplete(false);
    moveTo(0);
  };
  useImperativeHandle(ref, () => ({ resetButton }));

  // The pan starts after 5 points to the right and gives up if the finger first strays 15 points
  // up or down, which leaves vertical scrolling to the screen.
  const drag = Gesture.Pan()
    .enabled(!disabled && !isComplete)
    .activeOffsetX(5)
    .failOffsetY([-15, 15])
    .onUpdate(({ translationX }) => {
      // Keeps the knob on the track: with a travel of 300, a drag of 340 stops at 300 and one of
      // -20 stays at 0.
      offset.value = Math.min(Math.max(translationX, 0), travel);
    })
    .onEnd(() => {
      // With a travel of 300, letting go at 250 completes and at 200 slides back. Before the first
      // layout both sides would be 0 and the comparison would hold, hence the check of travel.
      // This callback runs on the UI thread, so complete has to be scheduled on the React Native
      // one.
      if (travel > 0 && offset.value >= travel * COMPLETE_AT) scheduleOnRN(complete);
      else offset.value = withTiming(0, { duration: Motion.dur300 });
    });

  const knobStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
  // The text is gone by the middle of the way: with a travel of 300, an offset of 75 gives an
  // opacity of 0.5, and from 150 on it is 0.
  const textStyle = useAnimatedStyle(() => ({
    opacity: travel > 0 ? interpolate(offset.value, [0, travel / 2], [1, 0], "clamp") : 1,
  }));

  // The text is hidden from screen readers because the knob already carries it as its label. The
  // cover comes last so that it lies over the knob and catches touches on the whole disabled
  // track.
  return (
    <View
      testID={swipeToTestIds.container}
      onLayout={({ nativeEvent }) => setTravel(Math.max(nativeEvent.layout.width - KNOB_SIZE, 0))}
      style={styles.container}
    >
      <View testID={swipeToTestIds.backplate} style={styles.backplate} />
      <Animated.View style={[styles.text, textStyle]} aria-hidden>
        <Text
          testID={swipeToTestIds.text}
          text={text}
          customStyle={[styles.label, disabled && styles.disabledLabel]}
        />
      </Animated.View>
      <GestureDetector gesture={drag}>
        <Animated.View
          testID={swipeToTestIds.knob}
          {...assistiveActivation(disabled ? () => onDisabledTouch?.() : complete)}
          accessibilityRole="button"
          accessibilityLabel={text}
          aria-disabled={disabled}
          aria-busy={isComplete}
          style={[styles.knob, disabled && styles.disabledKnob, knobStyle]}
        >
          {isComplete ? (
            <LoadingIndicator
              source={knobSpinner}
              size={IconSize._LG}
              testID={swipeToTestIds.knobIconLoading}
            />
          ) : (
            <MyQuarvelIconByName
              name="ArrowRight"
              size={IconSize._LG}
              colorKey="iconInverseNeutral"
              testID={swipeToTestIds.knobIcon}
            />
          )}
        </Animated.View>
      </GestureDetector>
      {disabled && <Pressable aria-hidden tabIndex={-1} onPress={onDisabledTouch} style={styles.cover} />}
    </View>
  );
}

/**
 * The text starts where the resting knob ends. The knob's border has the color of the track, so
 * its fill looks 68 across: 80 less 6 on either side.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  container: { minHeight: KNOB_SIZE, justifyContent: "center" },
  backplate: {
    ...StyleSheet.absoluteFill,
    borderRadius: BorderRadius.full,
    backgroundColor: colors.uiBadgesSecondaryBgActive,
  },
  text: { marginLeft: KNOB_SIZE, marginRight: Space.lg, paddingVertical: Space.md },
  label: { textAlign: "center", color: colors.uiButtonsPrimaryBg },
  disabledLabel: { color: colors.textBodySubtle },
  knob: {
    position: "absolute",
    left: 0,
    width: KNOB_SIZE,
    height: KNOB_SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: KNOB_SIZE / 2,
    borderWidth: 6,
    borderColor: colors.uiBadgesSecondaryBgActive,
    backgroundColor: colors.uiButtonsPrimaryBg,
  },
  disabledKnob: { backgroundColor: colors.grays600 },
  cover: StyleSheet.absoluteFill,
}));
