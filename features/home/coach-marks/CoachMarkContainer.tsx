/*
 * Plays a tour of tips over the app, one step at a time. The steps are filtered once on mount;
 * useSpot then measures the app's frame and the target of the current step. Only when both are
 * known does the modal open, with Spotlight darkening all but the target and CoachMark pointing at
 * it. Moving on changes the index, which starts a new measurement. Going past the last step, or
 * pressing the Spotlight, calls onClose.
 */
import { getHeaderButtonRefByKey } from "@quarvel/frame/navigation/headers/registry";
import { useAppBottomTabBarHeight } from "@quarvel/frame/navigation/tab-bar";
import { measureInApp, useWindowSize } from "@quarvel/platform/appearance";
import { CoachMark, type CoachMarkProgress, Directions } from "@quarvel/ui/design-system/coach-mark";
import { ModalWindow } from "@quarvel/ui/design-system/modal";
import { Space } from "@quarvel/ui/design-system/tokens";
import { type ReactElement, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { CoachMarkStep } from "./coachMarkStep";
import { type Spot, Spotlight } from "./Spotlight";

interface CoachMarkContainerProps {
  data: CoachMarkStep[];
  /**
   * Matched to data by index before the filter runs, so a step that is passed over does not shift
   * the icons of those after it.
   */
  iconsArray: ReactElement[];
  onClose: () => void;
}

interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

const TAB_SPOT_RADIUS = 40;
const BUTTON_SPOT_RADIUS = 26;

const viewOf = ({ target }: CoachMarkStep) =>
  "headerButton" in target ? getHeaderButtonRefByKey(target.headerButton)?.current : undefined;

/** Plays a tour: darkens the app but for what the step tells about, and points at that. */
export default function CoachMarkContainer({ data, iconsArray, onClose }: CoachMarkContainerProps) {
  // A step about a button that this customer's header lacks is passed over.
  const [steps] = useState(() =>
    data
      .map((step, index) => ({ ...step, icon: iconsArray[index] }))
      .filter((step) => "tab" in step.target || viewOf(step)),
  );
  const [index, setIndex] = useState(0);
  // The step objects live in state and keep their identity, so the effect in useSpot, which
  // depends on step, does not run again on every render.
  const step = steps[index];
  const { page, frame, spot } = useSpot(step);

  function handleProgress(progress: CoachMarkProgress) {
    const next = index + (progress === "next" ? 1 : -1);
    if (next < steps.length) setIndex(next);
    else onClose();
  }

  // This view is rendered even while there is nothing to show, because useSpot measures the app by
  // it. Setting collapsable to false keeps Android from dropping it from the native tree.
  return (
    <View ref={page} collapsable={false} style={styles.page}>
      {step && frame && spot && (
        <ModalWindow isVisible animationType="fade" accessibilityLabel={step.title} onRequestClose={onClose}>
          <Spotlight spot={spot} onPress={onClose} />
          <View style={[styles.column, { left: frame.x, width: frame.width }]}>
            <CoachMark
              title={step.title}
              description={step.description}
              icon={step.icon}
              direction={"tab" in step.target ? Directions.BottomMiddle : Directions.TopRight}
              beakAt={(spot.x - frame.x - Space.md) / (frame.width - 2 * Space.md)}
              target={{ y: spot.y - spot.radius, height: 2 * spot.radius }}
              currentStep={index + 1}
              totalSteps={steps.length}
              handleProgress={handleProgress}
            />
          </View>
        </ModalWindow>
      )}
    </View>
  );
}

/** Where the app stands in the window, which in a wide browser it does not fill, and where the step's target. */
function useSpot(step: CoachMarkStep | undefined) {
  const page = useRef<View>(null);
  const [place, setPlace] = useState<{ frame: Frame; spot: Spot }>();
  const window = useWindowSize();
  // A bar of 50 with a bottom inset of 34 puts the spot's centre (50 + 34) / 2 = 42 above the
  // bottom edge.
  const tabsAboveBottom = (useAppBottomTabBarHeight() + useSafeAreaInsets().bottom) / 2;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a turned device moves what is pointed at
  useEffect(() => {
    if (!step) return;
    const { target } = step;
    measureInApp(page.current, (x, y, width, height) => {
      const frame = { x, y, width, height };
      if ("tab" in target) {
        // The tabs are taken to share the width evenly, and 0.5 leads to the middle of one: tab 1
        // of 4 in a frame 400 wide at x 0 gives 1.5 * 400 / 4 = 150.
        const middle = x + ((target.tab + 0.5) * width) / target.tabCount;
        return setPlace({
          frame,
          spot: { x: middle, y: y + height - tabsAboveBottom, radius: TAB_SPOT_RADIUS },
        });
      }
      // Measured inside the first callback, so that frame and spot are set together and belong to
      // the same step.
      measureInApp(viewOf(step), (left, top, across, down) =>
        setPlace({ frame, spot: { x: left + across / 2, y: top + down / 2, radius: BUTTON_SPOT_RADIUS } }),
      );
    });
  }, [step, tabsAboveBottom, window.width, window.height]);

  return { page, ...place };
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  column: { position: "absolute", top: 0, bottom: 0, pointerEvents: "box-none" },
});
