import { useFontScale } from "@quarvel/platform/appearance";
import { Text } from "@quarvel/ui/design-system/text";
import { MAX_FONT_SIZE_MULTIPLIER, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import Animated, {
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from "react-native-reanimated";

type FloatingLabelProps = {
  text: string;
  /** From resting in the field, 0, to standing on its frame, 1. */
  position: SharedValue<number>;
  /** From the size of the input's letters to the label's own. */
  size: SharedValue<number>;
  /** From neutral to active. */
  color: SharedValue<number>;
  error: SharedValue<number>;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  testID?: string;
};

const LINE_HEIGHT = 24;
const RAISED_SCALE = 13 / 16;

/** Names a field: first in the input's place, then on the upper line of the frame. */
export function FloatingLabel({
  text,
  position,
  size,
  color,
  error,
  labelStyle,
  style,
  disabled = false,
  testID,
}: FloatingLabelProps) {
  const [neutral, active, urgent, ground] = useColors(
    "uiFormsLabelText",
    "textActive",
    "uiFormsStrokeUrgent",
    disabled ? "uiFormsBackplateDisabled" : "uiFormsBackplate",
  );
  const rise = Space.md + (LINE_HEIGHT * Math.min(useFontScale(), MAX_FONT_SIZE_MULTIPLIER)) / 2;

  const placeStyle = useAnimatedStyle(() => ({
    transform: [
      { translateY: -rise * position.value },
      { scale: interpolate(size.value, [0, 1], [1, RAISED_SCALE]) },
    ],
  }));
  const colorStyle = useAnimatedStyle(() => ({
    color: interpolateColor(
      error.value,
      [0, 1],
      [interpolateColor(color.value, [0, 1], [neutral, active]), urgent],
    ),
  }));

  return (
    <Animated.View style={[styles.place, placeStyle, style]}>
      <View style={[styles.gap, { backgroundColor: ground }]} />
      <Text
        // The input says the label itself.
        aria-hidden
        importantForAccessibility="no"
        animated
        text={text}
        testID={testID}
        styleName="bodyBaseRegular"
        numberOfLines={1}
        customStyle={[colorStyle as StyleProp<TextStyle>, labelStyle]}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: "absolute",
    top: Space.md,
    left: Space.sm,
    maxWidth: "100%",
    paddingHorizontal: Space._2Xs,
    transformOrigin: "left center",
    pointerEvents: "none",
  },
  // Hides the frame's line behind the raised label, and nothing of the page above it.
  gap: { position: "absolute", left: 0, right: 0, top: "50%", height: 4, marginTop: -2 },
});
