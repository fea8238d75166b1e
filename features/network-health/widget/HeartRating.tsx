/*
 * Draws the heart of the rating in one of three looks: filled while loading, filled with a score
 * that counts up, or an outline with a short text. HeartRating picks the look from isLoading and
 * scoreText, useHeartbeat scales the heart, and useCounting drives the figure and its word with
 * two shared values. Those animate without rendering the whole heart again; CountedScore alone
 * follows the running figure. To a screen reader the frame is one image, whose label gives the
 * final score at once.
 */
import { Arriving, startAnimation, useAnimatedValueListener } from "@quarvel/features/speed-test/motion";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { Delays, Durations } from "@quarvel/ui/theme";
import { memo, useEffect, useId, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import Svg, { Defs, LinearGradient, Path, Stop } from "react-native-svg";
import { extractNumber } from "../rating";
import { text } from "../texts";

const WIDTH = 220;
const HEIGHT = 200;
/**
 * Drawn for a canvas of 220 by 200, spanning x from 14 to 206. The Svg has no viewBox, so a change
 * of WIDTH or HEIGHT does not scale this path; it has to be drawn anew to match.
 */
const HEART = "M110 186C96 176 14 128 14 70a52 52 0 0 1 96-27a52 52 0 0 1 96 27c0 58-82 106-96 116z";
const LABEL_RISE = 8;
const COUNTING_GROWTH = 0.1;
const BEAT_SCALE = 1.05;

interface HeartRatingProps {
  isLoading: boolean;
  /** Not while nobody has scrolled to it: an endless animation keeps the phone awake. */
  isBeating: boolean;
  /** Without it the heart is empty. */
  scoreText?: string;
  label?: string;
}

/** Beats while the rating loads; then the score counts up inside it, and its word slides in. */
export function HeartRating({ isLoading, isBeating, scoreText, label = "" }: HeartRatingProps) {
  const styles = useStyles();
  // A score of 0 is still a score, which is why the tests below compare with undefined instead of
  // testing for truth. A text of "92%" gives 92 here.
  const score = scoreText === undefined ? undefined : extractNumber(scoreText);
  const beat = useHeartbeat(isBeating);
  const { counted, scoreStyle, labelStyle } = useCounting(score);
  const noScore = text(isLoading ? "networkHealth.checking" : "networkHealth.noScore");

  return (
    <View
      accessible
      role="img"
      aria-label={score === undefined ? noScore : text("networkHealth.score", { score, label })}
      style={styles.frame}
    >
      <Animated.View style={[StyleSheet.absoluteFill, beat]}>
        <Heart isFilled={score !== undefined || isLoading} />
      </Animated.View>
      {score !== undefined && (
        <>
          <Arriving style={styles.greeting}>
            <Text
              styleName="bodySmMedium"
              maxFontSizeMultiplier={1}
              text={text("networkHealth.greeting")}
              customStyle={styles.onHeart}
            />
          </Arriving>
          <Animated.View style={scoreStyle}>
            <CountedScore counted={counted} />
          </Animated.View>
          <Animated.View style={labelStyle}>
            <Text
              styleName="bodyBaseMedium"
              maxFontSizeMultiplier={1}
              text={label}
              customStyle={styles.onHeart}
            />
          </Animated.View>
        </>
      )}
      {score === undefined && !isLoading && (
        <Text
          styleName="bodyBaseMedium"
          maxFontSizeMultiplier={1}
          text={noScore}
          customStyle={styles.empty}
        />
      )}
    </View>
  );
}

function useHeartbeat(isBeating: boolean) {
  const isStill = useReducedMotion();
  const scale = useSharedValue(1);
  useEffect(() => {
    // Eases back to 1 from wherever the beat was cut off, as cancelAnimation leaves the value
    // where it stands.
    const rest = withTiming(1, { duration: Durations.XL });
    const beat = withSequence(
      withTiming(BEAT_SCALE, { duration: Durations.M }),
      withTiming(1, { duration: Durations.XL }),
    );
    // A count of -1 repeats without end, so the cleanup has to cancel it. With reduced motion the
    // heart stays at rest even while loading.
    scale.value = isBeating && !isStill ? withRepeat(beat, -1) : rest;
    return () => cancelAnimation(scale);
  }, [scale, isBeating, isStill]);
  return useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
}

function useCounting(score: number | undefined) {
  const counted = useSharedValue(0);
  // Drives both styles on its way from 0 to 1. At 0 the figure is 1.1 times its size and 8 points
  // low, and its word is invisible; at 0.5 the figure is 1.05 times its size and 4 points low,
  // with the word half visible; at 1 both are in place.
  const labelIn = useSharedValue(0);
  useEffect(() => {
    // Without a score both values start over, so that the next score counts from 0 and its word
    // slides in again.
    if (score === undefined) {
      counted.value = 0;
      labelIn.value = 0;
      return;
    }
    const healthLabelInAnimation = () =>
      labelIn.set(
        withDelay(Delays.XS, withTiming(1, { duration: Durations.S, easing: Easing.bezier(1, 0, 0.8, 1) })),
      );
    // A newer score counts on from the one before.
    const timer = setTimeout(
      () => startAnimation(counted, score, healthLabelInAnimation, Durations["4XL"], counted.get()),
      Durations.XL,
    );
    // A score that changes within the delay, or an unmounting, drops the count that has not begun
    // yet, so two counts do not start one after the other.
    return () => clearTimeout(timer);
  }, [counted, labelIn, score]);
  // The figure counts in the heart's middle, then makes room for its word.
  const scoreStyle = useAnimatedStyle(() => ({
    transform: [
      { translateY: (1 - labelIn.value) * LABEL_RISE },
      { scale: 1 + (1 - labelIn.value) * COUNTING_GROWTH },
    ],
  }));
  const labelStyle = useAnimatedStyle(() => ({
    opacity: labelIn.value,
    transform: [{ translateY: (1 - labelIn.value) * LABEL_RISE }],
  }));
  return { counted, scoreStyle, labelStyle };
}

/** All that is drawn anew while the score counts. */
function CountedScore({ counted }: { counted: SharedValue<number> }) {
  const styles = useStyles();
  const [shown, setShown] = useState(0);
  useAnimatedValueListener(counted, setShown);
  return (
    <Text
      styleName="numbers4XlMedium"
      maxFontSizeMultiplier={1}
      text={String(shown)}
      customStyle={styles.onHeart}
    />
  );
}

const Heart = memo(({ isFilled }: { isFilled: boolean }) => {
  // React's ids may hold characters such as colons, which can break a url reference to the
  // gradient; ":r1:" becomes "r1". An id per heart keeps two hearts on one page from sharing a
  // gradient.
  const gradient = useId().replace(/\W/g, "");
  const [from, to, outline] = useColors("fixedSurfaceActive", "fixedBrandCobalt", "iconNeutralDisabled");
  return (
    <Svg width={WIDTH} height={HEIGHT}>
      <Defs>
        <LinearGradient id={gradient} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor={from} />
          <Stop offset="1" stopColor={to} />
        </LinearGradient>
      </Defs>
      <Path
        d={HEART}
        fill={isFilled ? `url(#${gradient})` : "none"}
        stroke={isFilled ? `url(#${gradient})` : outline}
        strokeWidth={3}
        strokeLinejoin="round"
      />
    </Svg>
  );
});

const useStyles = getStylesWithColorsHook((colors) => ({
  frame: {
    width: WIDTH,
    height: HEIGHT,
    paddingBottom: 16,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
  },
  // A speech bubble, whose square corner points to the heart.
  greeting: {
    position: "absolute",
    top: 0,
    left: WIDTH - 8,
    paddingVertical: Space._2Xs,
    paddingHorizontal: Space.xs,
    borderRadius: BorderRadius._12,
    borderBottomLeftRadius: 0,
    backgroundColor: colors.fixedSurfaceActive,
  },
  onHeart: { color: colors.fixedTextInverseHeading, fontVariant: ["tabular-nums"] },
  empty: { color: colors.textLink },
}));
