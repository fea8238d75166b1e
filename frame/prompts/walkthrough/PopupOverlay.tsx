/*
 * Measures the anchor within the app and places a modal bubble above or below it. Nothing is drawn
 * until the measurement has arrived. Moving on and ending are both left to walkthroughManager.
 */
import { measureInApp, useWindowSize } from "@quarvel/platform/appearance";
import { Modal } from "@quarvel/platform/modal";
import { Scrim } from "@quarvel/ui/design-system/modal";
import { Space } from "@quarvel/ui/design-system/tokens";
import { type RefObject, useLayoutEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { PopupBubble } from "./PopupBubble";
import { type CurrentTooltip, walkthroughManager } from "./walkthroughManager";

interface PopupOverlayProps {
  anchor: RefObject<View | null>;
  current: CurrentTooltip;
  /**
   * A positive value moves the bubble down on either side: it is added to top but subtracted from
   * bottom.
   */
  topAdjustment: number;
}

/** The current step, over the page it belongs to. */
export default function PopupOverlay({ anchor, current, topAdjustment }: PopupOverlayProps) {
  const { width, height } = useWindowSize();
  const [box, setBox] = useState<{ x: number; y: number; width: number; height: number }>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a turned device moves what is pointed at
  useLayoutEffect(() => {
    measureInApp(anchor.current, (x, y, boxWidth, boxHeight) =>
      setBox({ x, y, width: boxWidth, height: boxHeight }),
    );
  }, [anchor, width, height]);

  if (!box) return null;
  // Compares the anchor's centre with the middle of the window. In a window 800 high, an anchor at
  // y 100 and 40 high has its centre at 120, below 400, so the bubble hangs beneath it.
  const isBelow = box.y + box.height / 2 < height / 2;
  // What a step points at may have been scrolled away.
  const place = isBelow
    ? { top: Math.max(box.y + box.height + Space.sm + topAdjustment, Space._2Xl) }
    : { bottom: Math.max(height - box.y + Space.sm - topAdjustment, Space._2Xl) };
  // Subtracting Space.md turns the window coordinate into one inside the bubble, which starts that
  // far from the left. The clamp keeps the tip Space.lg away from both ends, clear of the rounded
  // corners.
  const tipX = Math.min(
    Math.max(box.x + box.width / 2 - Space.md, Space.lg),
    width - 2 * Space.md - Space.lg,
  );
  // Shared by the scrim, the skip button and the modal's close request.
  const end = () => walkthroughManager.endJourney();

  return (
    <Modal aria-label={current.tooltip?.title} transparent animationType="fade" onRequestClose={end}>
      <Scrim onPress={end} />
      <View style={[styles.popup, place]}>
        <PopupBubble
          {...current}
          tipX={tipX}
          isBelow={isBelow}
          onNext={() => walkthroughManager.showNext()}
          onSkip={end}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  popup: { position: "absolute", left: Space.md, right: Space.md },
});
