import { BorderRadius, BoxShadow, useColors } from "@quarvel/ui/design-system/tokens";
import {
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
  type ViewStyle,
} from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { ModalGrabber } from "./ModalGrabber";
import { Scrim } from "./Scrim";
import { translate } from "./texts";

export interface BottomSheetHandle {
  snapToIndex: (index: number) => void;
  expand: () => void;
  collapse: () => void;
  close: () => void;
}

export interface BottomSheetInteractiveProps {
  ref?: Ref<BottomSheetHandle>;
  /** The stop to start at; -1 is closed. */
  index?: number;
  /** Heights to stop at, lowest first: points, or a share of the window such as "50%". */
  snapPoints?: readonly (number | `${number}%`)[];
  /** Adds the content's own height as a stop. */
  enableDynamicSizing?: boolean;
  onChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  backgroundStyle?: StyleProp<ViewStyle>;
  handleStyle?: StyleProp<ViewStyle>;
  handleIndicatorStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const SPRING = { damping: 40, stiffness: 350, mass: 1, overshootClamping: true };
/** How far a flick carries the sheet on, in seconds of its speed. */
const FLICK_SECONDS = 0.15;

const CLICK_AFTER_PULL_MS = 100;

/** The stop that a sheet let go at this height comes to rest at. */
export function nearestStop(stops: readonly number[], height: number): number {
  return stops.reduce(
    (nearest, stop, index) =>
      Math.abs(stop - height) < Math.abs((stops[nearest] ?? 0) - height) ? index : nearest,
    0,
  );
}

/** A sheet that stays on the page and is pulled from one height to the next. */
export function BottomSheetInteractive({
  ref,
  index = 0,
  snapPoints = [],
  enableDynamicSizing = false,
  onChange,
  style,
  backgroundStyle,
  handleStyle,
  handleIndicatorStyle,
  children,
}: BottomSheetInteractiveProps) {
  const { uiContainersFullWidth } = useColors();
  const stops = useStops(snapPoints, enableDynamicSizing);
  const height = useSharedValue(index < 0 ? 0 : (stops.heights[index] ?? 0));
  const start = useSharedValue(0);
  const current = useRef(index);
  const [isClosed, setIsClosed] = useState(index < 0);

  const goTo = useCallback(
    (next: number) => {
      if (next >= 0) setIsClosed(false);
      height.value = withSpring(
        next < 0 ? 0 : (stops.heights[next] ?? height.value),
        SPRING,
        (isFinished) => {
          if (isFinished && next < 0) scheduleOnRN(setIsClosed, true);
        },
      );
      if (next !== current.current) onChange?.(next);
      current.current = next;
    },
    [height, stops.heights, onChange],
  );

  useImperativeHandle(
    ref,
    () => ({
      snapToIndex: goTo,
      expand: () => goTo(stops.heights.length - 1),
      collapse: () => goTo(0),
      close: () => goTo(-1),
    }),
    [goTo, stops.heights.length],
  );

  // The window turned, or the content has told its height: the sheet stays at its stop.
  useEffect(() => {
    if (current.current >= 0) height.value = withSpring(stops.heights[current.current] ?? 0, SPRING);
  }, [height, stops.heights]);

  const pulledAt = useRef(0);
  function rest(released: number) {
    pulledAt.current = Date.now();
    goTo(nearestStop(stops.heights, released));
  }
  function goOn() {
    // A mouse that lets go of the handle has also clicked on it.
    if (Date.now() - pulledAt.current < CLICK_AFTER_PULL_MS) return;
    goTo((current.current + 1) % Math.max(stops.heights.length, 1));
  }
  const highest = stops.heights.at(-1) ?? 0;
  const pull = Gesture.Pan()
    .onStart(() => {
      start.value = height.value;
    })
    .onUpdate(({ translationY }) => {
      height.value = Math.min(highest, Math.max(0, start.value - translationY));
    })
    .onEnd(({ velocityY }) => {
      scheduleOnRN(rest, height.value - velocityY * FLICK_SECONDS);
    });

  const size = useAnimatedStyle(() => ({ height: height.value }));
  return (
    <View style={styles.place} pointerEvents="box-none">
      <Animated.View
        style={[
          styles.sheet,
          BoxShadow.shadowOmni,
          { backgroundColor: uiContainersFullWidth },
          backgroundStyle,
          style,
          size,
          // Nobody shall find what is in it with a keyboard or a screen reader.
          isClosed && styles.closed,
        ]}
      >
        <GestureDetector gesture={pull}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={translate("modal.resize")}
            onPress={goOn}
            style={[styles.handle, handleStyle]}
          >
            <ModalGrabber customGrabberStyle={handleIndicatorStyle} />
          </Pressable>
        </GestureDetector>
        <View style={enableDynamicSizing ? styles.content : styles.fitted} onLayout={stops.onContentLayout}>
          {children}
        </View>
      </Animated.View>
    </View>
  );
}

/** For the sheet's content. */
export function BottomSheetView(props: ViewProps) {
  return <View {...props} />;
}

/** For a sheet that closes when the page beside it is pressed. */
export const BottomSheetBackdrop = Scrim;

const HANDLE_HEIGHT = 25;

function useStops(snapPoints: BottomSheetInteractiveProps["snapPoints"], enableDynamicSizing: boolean) {
  const { height: windowHeight } = useWindowDimensions();
  const [contentHeight, setContentHeight] = useState(0);
  const heights = (snapPoints ?? []).map((point) =>
    typeof point === "number" ? point : (Number.parseFloat(point) / 100) * windowHeight,
  );
  if (enableDynamicSizing && contentHeight > 0) {
    heights.push(Math.min(contentHeight + HANDLE_HEIGHT, windowHeight));
  }
  heights.sort((a, b) => a - b);

  // The same heights keep the same list, so that nothing moves while nothing has changed.
  const latest = useRef(heights);
  if (latest.current.join() !== heights.join()) latest.current = heights;
  return {
    heights: latest.current,
    onContentLayout: enableDynamicSizing
      ? ({ nativeEvent }: { nativeEvent: { layout: { height: number } } }) =>
          setContentHeight(nativeEvent.layout.height)
      : undefined,
  };
}

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, justifyContent: "flex-end" },
  sheet: {
    overflow: "hidden",
    borderTopLeftRadius: BorderRadius._24,
    borderTopRightRadius: BorderRadius._24,
  },
  handle: { height: HANDLE_HEIGHT, justifyContent: "center" },
  content: { flexGrow: 1 },
  // As high as the sheet, so that a list in it scrolls.
  fitted: { flex: 1 },
  closed: { display: "none" },
});
