/*
 * Draws the track and moves the knob on it. One shared progress value, 0 for off and 1 for on,
 * drives the track's colour, the knob's position and the fading of both signs, so they cannot
 * drift apart. A change of isOn only starts the timing towards the new end, and the animated
 * styles follow.
 */
import { BorderRadius, Ease, Motion, useColors } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { Knob } from "./Knob";
import { isOnBlue, type ToggleVariation } from "./toggleVariations";

const TRACK_WIDTH = 52;
const KNOB_SIDE = 28;
const TRACK_INSET = 2;
/**
 * The way left for the knob: 52 - 28 - 2 × 2 = 20. Change a measure above and the knob still stops
 * at the inset.
 */
const TRAVEL = TRACK_WIDTH - KNOB_SIDE - 2 * TRACK_INSET;

const MOVE = { duration: Motion.dur200, easing: Easing.bezier(...Ease.easeSupportive) };

type TrackProps = {
  isOn: boolean;
  disabled?: boolean;
  variation?: ToggleVariation;
  /** In place of the design's own colours. */
  onColor?: string;
  /**
   * Given as plain colours, not as keys of the palette.
   */
  offColor?: string;
  knobColor?: string;
};

/** The switch itself: a knob that slides on its track. */
export function Track({ isOn, disabled = false, variation, knobColor, ...custom }: TrackProps) {
  // The order of the pair matters: trackColorKeys gives the colour for off first.
  const [designOff, designOn] = useColors(...trackColorKeys(disabled, variation));
  const { onColor = designOn, offColor = designOff } = custom;
  const iconColor = useColors(disabled ? "fixedGrays600" : "fixedSurfaceActive");
  // Starts at the end that fits the state, so a switch that is on when it appears does not slide
  // there.
  const progress = useSharedValue(isOn ? 1 : 0);
  // A flip in mid-move starts from where the knob is, because the timing runs from the current
  // value.
  useEffect(() => {
    progress.value = withTiming(isOn ? 1 : 0, MOVE);
  }, [isOn, progress]);

  const trackStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.value, [0, 1], [offColor, onColor]),
  }));
  // At progress 0.25 the knob has moved 5 of its 20, the minus sign has opacity 0.75 and the check
  // mark 0.25.
  const knobStyle = useAnimatedStyle(() => ({ transform: [{ translateX: progress.value * TRAVEL }] }));
  const minusStyle = useAnimatedStyle(() => ({ opacity: 1 - progress.value }));
  const checkStyle = useAnimatedStyle(() => ({ opacity: progress.value }));

  return (
    <Animated.View style={[styles.track, trackStyle]}>
      <Animated.View style={[styles.knob, knobStyle]}>
        <Knob
          isOn={isOn}
          disabled={disabled}
          variation={variation}
          backgroundColor={knobColor}
          iconColor={iconColor}
          minusIconAnimatedStyle={minusStyle}
          selectedIconAnimatedStyle={checkStyle}
        />
      </Animated.View>
    </Animated.View>
  );
}

/** The colours of a track while off and while on. */
function trackColorKeys(disabled: boolean, variation: ToggleVariation | undefined) {
  // On blue the track looks the same when disabled; the knob and the label show that state
  // instead.
  if (isOnBlue(variation)) return ["fixedGraysBlack40", "fixedBrandCobalt"] as const;
  return disabled
    ? (["grays400", "iconActiveDisabled"] as const)
    : (["grays500", "fixedSurfaceActive"] as const);
}

/**
 * No height is set: the knob's 28 and the inset above and below make it 32.
 */
const styles = StyleSheet.create({
  track: { width: TRACK_WIDTH, padding: TRACK_INSET, borderRadius: BorderRadius.full },
  knob: { width: KNOB_SIDE, height: KNOB_SIDE },
});
