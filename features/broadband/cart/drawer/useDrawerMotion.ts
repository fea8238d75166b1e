/*
 * Moves a bottom sheet between a collapsed and an expanded height, by drag, tap or call. React
 * state holds the mode, while a shared value holds the height that follows the finger. Each
 * release ends in settle, which animates to one of the two heights and reports a change of mode.
 * The look of the drawer is then derived from the height, so drags and animations go through the
 * same sums.
 */
import { Motion } from "@quarvel/ui/design-system/tokens";
import { customEasing } from "@quarvel/ui/theme";
import { useEffect, useRef, useState } from "react";
import { Gesture } from "react-native-gesture-handler";
import { type DerivedValue, useDerivedValue, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import {
  calculateAnimationValuesOnDrag,
  calculateFadeInValue,
  calculateModalHeight,
  type DrawerValues,
  BroadbandCartCostSummaryCardMode as Mode,
  shouldCardCollapse,
} from "./geometry";

interface DrawerSize {
  collapsedHeight: number;
  expandedHeight: number;
  halfWidth: number;
  collapsedWidth: number;
}

const TIMING = { duration: Motion.dur300, easing: customEasing.supportiveInOutApp };

/** Follows the finger from one mode to the other. All that moves depends on the sheet's height alone. */
export function useDrawerMotion(size: DrawerSize, onModeChange: (mode: Mode) => void) {
  const { collapsedHeight, expandedHeight, halfWidth, collapsedWidth } = size;
  const [mode, setMode] = useState<Mode>(Mode.COLLAPSED);
  const isCollapsed = mode === Mode.COLLAPSED;
  const height = useSharedValue(0);
  const start = useSharedValue(0);
  const wasDragged = useRef(false);

  // Changes with the mode as well as with the measured heights, so the effect below also runs
  // after settle has switched modes, towards the same height.
  const rest = isCollapsed ? collapsedHeight : expandedHeight;
  // The parts have told their heights, or the window has turned.
  useEffect(() => {
    // A height of 0 means nothing was measured yet: the first real height is taken at once, so the
    // drawer doesn't grow into view. Later changes are animated.
    height.value = height.value === 0 ? rest : withTiming(rest, TIMING);
  }, [height, rest]);

  function settle(shouldCollapse: boolean) {
    // Comes before the early return because a short drag can leave the sheet between its ends
    // without changing the mode, and then the effect won't run to bring it back.
    height.value = withTiming(shouldCollapse ? collapsedHeight : expandedHeight, TIMING);
    if (shouldCollapse === isCollapsed) return;
    const next = shouldCollapse ? Mode.COLLAPSED : Mode.EXPANDED;
    setMode(next);
    onModeChange(next);
  }

  function letGo(dy: number) {
    wasDragged.current = true;
    settle(shouldCardCollapse({ dy }, isCollapsed));
  }

  const drag = Gesture.Pan()
    .activeOffsetY([-5, 5])
    .onStart(() => {
      // translationY counts from the start of the gesture, so it has to be added to the height of
      // that moment, not to the height that it has already moved.
      start.value = height.value;
    })
    .onUpdate(({ translationY }) => {
      height.value = calculateModalHeight(start.value, translationY, collapsedHeight, expandedHeight);
    })
    .onEnd(({ translationY }) => {
      // Gesture callbacks run on the UI thread; letGo sets a ref and React state, which belong to
      // the JS thread.
      scheduleOnRN(letGo, translationY);
    });

  const values: DerivedValue<DrawerValues> = useDerivedValue(() => {
    const openness = calculateFadeInValue(height.value, collapsedHeight, expandedHeight);
    const ends = [true, false].map((isAtCollapsedEnd) =>
      calculateAnimationValuesOnDrag(
        isAtCollapsedEnd,
        halfWidth,
        collapsedHeight,
        expandedHeight,
        collapsedWidth,
      ),
    ) as [DrawerValues, DrawerValues];
    // Each value lies on a straight line between its two ends: from 100 collapsed to 200 expanded,
    // an openness of 0.25 gives 100 + 0.25 × 100 = 125.
    const between = { ...ends[0] };
    for (const name of Object.keys(between) as (keyof DrawerValues)[])
      between[name] = ends[0][name] + openness * (ends[1][name] - ends[0][name]);
    return between;
  });

  return {
    isCollapsed,
    height,
    values,
    drag,
    collapse: () => settle(true),
    touch() {
      wasDragged.current = false;
    },
    tap() {
      // A mouse that lets go of the drawer has also clicked on it.
      if (!wasDragged.current) settle(shouldCardCollapse({ dy: 0 }, isCollapsed));
    },
  };
}
