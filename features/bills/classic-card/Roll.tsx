/*
 * Animates the change from one line of pieces to another. One shared value runs from 0 to 1, and
 * each piece derives its opacity and offset from its own stretch of that run. The hook starts the
 * run on mount and reports its end; Roll lays the two lines over each other.
 */
import { customEasing, Delays, Durations } from "@quarvel/ui/theme";
import { type ReactNode, useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

/**
 * Vertical travel of a piece: incoming ones go from -22 to 0, leaving ones from 0 to 22.
 */
const DISTANCE = 22;

/** The last piece of a line sets off when this much of the time has passed. */
const STAGGER = 0.4;

/** Runs from 0 to 1, once. */
export function useRoll(onEnd: () => void): SharedValue<number> {
  const progress = useSharedValue(0);
  // Lets the end call the latest onEnd without making it a dependency, which would restart the run
  // whenever the caller passes a new function.
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    const finish = () => end();
    const timing = { duration: Durations.L, easing: customEasing.supportiveInOutApp };
    // This callback runs on the UI runtime, so the end is handed over to the React Native one. A
    // cancelled animation arrives with isFinished false and reports no end.
    const roll = withTiming(1, timing, (isFinished) => {
      if (isFinished) scheduleOnRN(finish);
    });
    progress.value = withDelay(Delays.M, roll);
  }, [progress]);
  return progress;
}

interface RollProps {
  progress: SharedValue<number>;
  previous: ReactNode[];
  next: ReactNode[];
  testID?: string;
}

/** A line whose pieces come in from above, one after the other, while those before them leave downwards. */
export function Roll({ progress, previous, next, testID }: RollProps) {
  // Starts are spread by position: five pieces set off at 0, 0.08, 0.16, 0.24 and 0.32. Each line
  // is spread by its own length, so lines of different lengths still fit into the same run.
  const line = (pieces: ReactNode[], isLeaving: boolean) =>
    pieces.map((piece, index) => (
      <Piece key={index} progress={progress} start={(STAGGER * index) / pieces.length} isLeaving={isLeaving}>
        {piece}
      </Piece>
    ));
  // The incoming line is in the normal flow and gives the window its size; the leaving one lies on
  // top without affecting it. Moving pieces are clipped at the edges and hidden from screen
  // readers.
  return (
    <View testID={testID} aria-hidden style={styles.window}>
      {line(next, false)}
      <View style={styles.leaving}>{line(previous, true)}</View>
    </View>
  );
}

interface PieceProps {
  progress: SharedValue<number>;
  start: number;
  isLeaving: boolean;
  children: ReactNode;
}

function Piece({ progress, start, isLeaving, children }: PieceProps) {
  const style = useAnimatedStyle(() => {
    // Every piece takes 0.6 of the run: one with start 0.2 moves from 0.2 to 0.8. Clamping holds
    // it at 0 before and at 1 after, so it neither overshoots nor moves early.
    const done = interpolate(progress.value, [start, start + 1 - STAGGER], [0, 1], "clamp");
    return {
      opacity: isLeaving ? 1 - done : done,
      transform: [{ translateY: (isLeaving ? done : done - 1) * DISTANCE }],
    };
  });
  return <Animated.View style={[styles.piece, style]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  window: { flexGrow: 1, flexShrink: 1, flexDirection: "row", overflow: "hidden" },
  leaving: { ...StyleSheet.absoluteFill, flexDirection: "row" },
  piece: { flexShrink: 1 },
});
