/*
 * Turns drags, presses and single steps on an open ring into calls of onSelect. The parent owns
 * the choice: selected comes in, its place becomes the target of useRingProgress, and the progress
 * that comes back places the coloured arc and the thumb alike. A drag sets that progress directly
 * and reports stations on the way as not final; presses and steps are final at once. A station
 * counts as covered only when progress equals its own exactly, so none is covered while the thumb
 * is between two.
 */
import { type ReactNode, useCallback, useEffect, useMemo, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import {
  fiberPdpRingPickerThumbRadius,
  getStationProgress,
  type Point,
  pointAt,
  progressNear,
  radianOf,
  SVG_SIZE,
  stationNear,
} from "./geometry";
import { type RingLook, SliderRing } from "./SliderRing";
import { type RingStation, StationButtons } from "./StationButtons";
import { useRingProgress } from "./useRingProgress";

interface RingPickerProps {
  stations: RingStation[];
  /** From 1. */
  selected: number;
  /** Told of each station that the thumb comes nearest to, and once more when it stays there. */
  onSelect: (station: number, isFinal: boolean) => void;
  /** What the thumb is for. */
  accessibilityLabel: string;
  look: RingLook;
  stationColor: string;
  /** Stands inside the ring. */
  children: ReactNode;
}

/**
 * The drawn thumb is 2 * 18 = 36 wide, so 44 wins and the touch area reaches a little beyond the
 * circle.
 */
const THUMB_SIZE = Math.max(44, 2 * fiberPdpRingPickerThumbRadius);

/**
 * Arrow keys and accessibility actions share this table; a name that is not in it gives undefined,
 * which step ignores.
 */
const STEPS: Record<string, number | undefined> = {
  ArrowRight: 1,
  ArrowUp: 1,
  increment: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  decrement: -1,
};

/** Chooses one of a few stations on an open ring: by dragging its thumb, by a press on a station or with the arrow keys. */
export function RingPicker(props: RingPickerProps) {
  const { stations, selected, onSelect, accessibilityLabel, look, stationColor, children } = props;
  const count = stations.length;
  const { progress, setProgress, setIsDragged } = useRingProgress(getStationProgress(selected, count));

  // The gesture is made once: made anew with each drawing it would drop the finger.
  const drag = useRef({ progress, selected, begun: selected, from: { x: 0, y: 0 } as Point });
  // The gesture reads the ref, not the props, so a choice made by press, key or parent must be
  // copied here before the next drag starts.
  useEffect(() => {
    drag.current.selected = selected;
  }, [selected]);
  const select = useRef(onSelect);
  useEffect(() => {
    select.current = onSelect;
  }, [onSelect]);

  // Never changes, and so does not make the memoised StationButtons draw again.
  const press = useCallback((station: number) => select.current(station, true), []);

  const gesture = useMemo(() => {
    const state = drag.current;
    return (
      Gesture.Pan()
        // At once, so that the page does not scroll instead.
        .minDistance(0)
        .runOnJS(true)
        .onStart(() => {
          // A drag starts from the chosen station's place. Adding the finger's translation to that
          // point, instead of using the touch itself, keeps the thumb from jumping when it is
          // gripped off its middle.
          state.progress = getStationProgress(state.selected, count);
          state.from = pointAt(radianOf(state.progress));
          state.begun = state.selected;
          setIsDragged(true);
        })
        .onUpdate(({ translationX, translationY }) => {
          const finger = { x: state.from.x + translationX, y: state.from.y + translationY };
          // The last progress goes in as well, so that crossing the gap holds the thumb at its
          // end. With 4 stations, 0.6 gives 2.4 and station 2, while 0.63 gives 2.52 and station
          // 3.
          state.progress = progressNear(finger, state.progress);
          setProgress(state.progress);
          const nearest = stationNear(state.progress, count);
          if (nearest === state.selected) return;
          // Set before the parent answers, or the next movement would report the same station
          // again.
          state.selected = nearest;
          select.current(nearest, false);
        })
        .onEnd(() => {
          // A drag that returns to its first station gets no final call.
          if (state.selected !== state.begun) select.current(state.selected, true);
        })
        .onFinalize(() => setIsDragged(false))
    );
  }, [count, setProgress, setIsDragged]);

  function step(by: number | undefined) {
    // Steps stop at both ends and do not wrap round: from the last station, 1 more is ignored.
    const station = selected + (by ?? 0);
    if (by && station >= 1 && station <= count) onSelect(station, true);
  }

  // The view placed here has no colour; it only takes touches, keys and focus, over the circle
  // that SliderRing draws at the same point.
  const thumb = pointAt(radianOf(progress));
  return (
    <View style={styles.ring}>
      <View style={styles.center}>{children}</View>
      <SliderRing progress={progress} look={look} />
      <StationButtons
        {...{ stations, selected, stationColor }}
        covered={stations.findIndex((_, index) => getStationProgress(index + 1, count) === progress) + 1}
        onStationPressed={press}
      />
      <GestureDetector gesture={gesture} touchAction="none">
        <View
          testID="RingPickerThumb"
          accessible
          tabIndex={0}
          accessibilityRole="adjustable"
          accessibilityLabel={accessibilityLabel}
          aria-valuemin={1}
          aria-valuemax={count}
          aria-valuenow={selected}
          aria-valuetext={stations[selected - 1]?.accessibilityLabel}
          accessibilityActions={[{ name: "increment" }, { name: "decrement" }]}
          onAccessibilityAction={({ nativeEvent }) => step(STEPS[nativeEvent.actionName])}
          {...{
            onKeyDown(event: { key: string; preventDefault: () => void }) {
              // Other keys, such as Tab, keep their usual effect. Arrow keys lose theirs even at
              // an end station, so the page does not scroll there.
              if (!STEPS[event.key]) return;
              event.preventDefault();
              step(STEPS[event.key]);
            },
          }}
          style={[styles.thumb, { left: thumb.x - THUMB_SIZE / 2, top: thumb.y - THUMB_SIZE / 2 }]}
        />
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: SVG_SIZE, height: SVG_SIZE, alignSelf: "center" },
  center: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  thumb: { position: "absolute", width: THUMB_SIZE, height: THUMB_SIZE, borderRadius: THUMB_SIZE / 2 },
});
