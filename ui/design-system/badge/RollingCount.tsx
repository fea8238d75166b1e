/*
 * Shows a count in a small window over a column of five numbers. A change first moves the column,
 * without animation, to where the old number stands, then springs it to the middle, where the new
 * one is. The column is positioned absolutely and adds no size, so an invisible copy of the text
 * sets the width of the pill. The offsets and the cell height come from the same constant and must
 * stay in step.
 */
import { IS_ANDROID } from "@quarvel/core/utils/pure";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { useEffect, useRef } from "react";
import { View } from "react-native";
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from "react-native-reanimated";
import { BADGE_NUMBER_HEIGHT, displayCount, ROLL_END, rollStart, rollWindow } from "./roll";

const NUMBER_BADGE_PADDING_VERTICAL = 1;
const ANDROID_BASELINE_TWEAK = 1;
const BOUNCE_ANIMATION_DURATION_MS = 70;
const BADGE_SCALE_START = 1;
const BADGE_SCALE_END = 0.85;

/**
 * Both springs are damped well below the critical value, here 2·√(110·0.4) ≈ 13.3 against 6, so
 * they overshoot. The numbers beyond the middle of the column fill the window meanwhile.
 */
const NUMBER_ROLL_ANIMATION_PARAMS = { damping: 6, mass: 0.4, stiffness: 110, velocity: 300 };
const BADGE_ANIMATION_PARAMS = { damping: 5, mass: 0.3, stiffness: 150, velocity: 0 };

/** A count that rolls to its new value while its pill bounces. */
export function RollingCount({ count }: { count: number }) {
  const styles = useStyles();
  // The count that was last rolled to. A ref, because writing it must not cause another render.
  const shown = useRef(count);
  // Starts at rest, so the first count appears without rolling.
  const roll = useSharedValue(ROLL_END);
  const scale = useSharedValue(BADGE_SCALE_START);

  useEffect(() => {
    // Skips the first run after mounting, when there is no older count to roll from.
    if (shown.current === count) return;
    // The cells already hold the new window here. From 3 to 4 this puts the column one cell up, on
    // the 3, and the spring on the next line carries it two cells up, to the 4.
    roll.value = rollStart(shown.current, count);
    roll.value = withSpring(ROLL_END, NUMBER_ROLL_ANIMATION_PARAMS);
    scale.value = withSequence(
      withTiming(BADGE_SCALE_END, { duration: BOUNCE_ANIMATION_DURATION_MS }),
      withSpring(BADGE_SCALE_START, BADGE_ANIMATION_PARAMS),
    );
    // Comes after the start has been worked out, which still needs the old count.
    shown.current = count;
  }, [count, roll, scale]);

  const rollStyle = useAnimatedStyle(() => ({ transform: [{ translateY: roll.value }] }));
  const bounceStyle = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));

  return (
    <Animated.View style={[styles.pill, bounceStyle]}>
      <View style={styles.window}>
        {/* Gives the pill its width and the screen reader its text. */}
        <Text text={displayCount(count)} {...number} customStyle={[styles.number, styles.measure]} />
        <Animated.View
          aria-hidden
          importantForAccessibility="no-hide-descendants"
          style={[styles.roll, rollStyle]}
        >
          {rollWindow(count).map((text, index) => (
            <View key={index} style={styles.cell}>
              <Text text={text} {...number} customStyle={styles.number} />
            </View>
          ))}
        </Animated.View>
      </View>
    </Animated.View>
  );
}

/**
 * Shared by the measuring copy and the cells, so that their widths agree. Font scaling is off
 * because the cells have a fixed height.
 */
const number = { styleName: "bodyXxsMedium", numberOfLines: 1, allowFontScaling: false } as const;

/**
 * The minimum width equals the full height, number plus padding on both sides, so a single digit
 * sits in a circle, not in a narrow oval.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  pill: {
    minWidth: BADGE_NUMBER_HEIGHT + 2 * NUMBER_BADGE_PADDING_VERTICAL,
    alignItems: "center",
    paddingVertical: NUMBER_BADGE_PADDING_VERTICAL,
    paddingHorizontal: Space._2Xs,
    borderRadius: BorderRadius.full,
    backgroundColor: colors.surfaceActive,
  },
  window: { height: BADGE_NUMBER_HEIGHT, overflow: "hidden" },
  roll: { position: "absolute", top: 0, left: 0, right: 0 },
  cell: { height: BADGE_NUMBER_HEIGHT, alignItems: "center" },
  number: {
    color: colors.textInverseBody,
    lineHeight: BADGE_NUMBER_HEIGHT,
    paddingTop: IS_ANDROID ? ANDROID_BASELINE_TWEAK : 0,
  },
  measure: { opacity: 0 },
}));
