import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { BorderRadius, Ease, Motion, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useEffect, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { Knob } from "./Knob";
import { Lockup } from "./Lockup";
import { StateLabel } from "./StateLabel";
import { isOnBlue, type ToggleVariation } from "./toggleVariations";

export type ToggleBaseProps = {
  variation?: ToggleVariation;
  title?: string;
  subtitle?: string;
  /** Given, the owner holds the state and changes it in `onValueChange`. */
  value?: boolean;
  defaultValue?: boolean;
  onValueChange?: (value: boolean) => void;
  /** Says on or off in words too. */
  hasLabel?: boolean;
  disabled?: boolean;
  testID?: string;
  containerCustomStyle?: StyleProp<ViewStyle>;
  /** Names a switch that has no title of its own. */
  accessibilityLabel?: string;
};

const TRACK_WIDTH = 52;
const KNOB_SIDE = 28;
const TRACK_INSET = 2;
const TRAVEL = TRACK_WIDTH - KNOB_SIDE - 2 * TRACK_INSET;

const MOVE = { duration: Motion.dur200, easing: Easing.bezier(...Ease.easeSupportive) };

export function ToggleBase({
  variation,
  title,
  subtitle,
  value,
  defaultValue = false,
  onValueChange,
  hasLabel = true,
  disabled = false,
  testID,
  containerCustomStyle,
  accessibilityLabel,
}: ToggleBaseProps) {
  const [ownValue, setOwnValue] = useState(defaultValue);
  const isOn = value ?? ownValue;

  const flip = () => {
    setOwnValue(!isOn);
    onValueChange?.(!isOn);
  };

  return (
    <ChoicePressable
      kind="switch"
      isOn={isOn}
      disabled={disabled}
      onPress={flip}
      testID={testID}
      accessibilityLabel={accessibilityLabel ?? ([title, subtitle].filter(Boolean).join(", ") || undefined)}
      hitSlop={Space.xs}
      style={[styles.container, containerCustomStyle]}
    >
      <Lockup title={title} subtitle={subtitle} variation={variation} />
      <View style={styles.switch}>
        {hasLabel && <StateLabel isOn={isOn} variation={variation} disabled={disabled} />}
        <Track isOn={isOn} disabled={disabled} variation={variation} />
      </View>
    </ChoicePressable>
  );
}

type TrackProps = { isOn: boolean; disabled: boolean; variation?: ToggleVariation };

function Track({ isOn, disabled, variation }: TrackProps) {
  const [offColor, onColor] = useColors(...trackColorKeys(disabled, variation));
  const iconColor = useColors(disabled ? "fixedGrays600" : "fixedSurfaceActive");
  const progress = useSharedValue(isOn ? 1 : 0);
  useEffect(() => {
    progress.value = withTiming(isOn ? 1 : 0, MOVE);
  }, [isOn, progress]);

  const trackStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.value, [0, 1], [offColor, onColor]),
  }));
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
  if (isOnBlue(variation)) return ["fixedGraysBlack40", "fixedBrandCobalt"] as const;
  return disabled
    ? (["grays400", "iconActiveDisabled"] as const)
    : (["grays500", "fixedSurfaceActive"] as const);
}

const styles = StyleSheet.create({
  container: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: Space.md },
  switch: { flexDirection: "row", alignItems: "center", flexShrink: 0, gap: Space.xs },
  track: { width: TRACK_WIDTH, padding: TRACK_INSET, borderRadius: BorderRadius.full },
  knob: { width: KNOB_SIDE, height: KNOB_SIDE },
});
