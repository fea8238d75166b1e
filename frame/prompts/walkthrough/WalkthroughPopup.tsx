import { measureInApp, useWindowSize } from "@quarvel/platform/appearance";
import { Modal } from "@quarvel/platform/modal";
import { Scrim } from "@quarvel/ui/design-system/modal";
import { Space } from "@quarvel/ui/design-system/tokens";
import { type ReactNode, type RefObject, useEffect, useLayoutEffect, useRef, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { PopupBubble } from "./PopupBubble";
import type { PopupAnchor } from "./popups";
import { useIsPageInView } from "./useIsPageInView";
import { type CurrentTooltip, useCurrentTooltip, walkthroughManager } from "./walkthroughManager";

export interface PopupPlacement {
  /** Moves the popup down, in layout points. */
  customTopAdjustment?: number;
  parentWrapperCustomStyle?: StyleProp<ViewStyle>;
}

type WalkthroughPopupProps = PopupAnchor & PopupPlacement & { children?: ReactNode };

/** Something that a step of a walkthrough points at. The popup shows while that step is the current one. */
export function WalkthroughPopup({
  pageName,
  index,
  children,
  customTopAdjustment = 0,
  parentWrapperCustomStyle,
}: WalkthroughPopupProps) {
  const anchor = useRef<View>(null);
  const isInView = useIsPageInView(pageName);
  const current = useCurrentTooltip();
  const isCurrent = isInView && current.pageName === pageName && current.index === index;

  useEffect(
    () => (isInView ? walkthroughManager.addAnchor({ pageName, index }) : undefined),
    [isInView, pageName, index],
  );

  return (
    <View ref={anchor} collapsable={false} style={parentWrapperCustomStyle}>
      {children}
      {isCurrent && <PopupOverlay anchor={anchor} current={current} topAdjustment={customTopAdjustment} />}
    </View>
  );
}

interface PopupOverlayProps {
  anchor: RefObject<View | null>;
  current: CurrentTooltip;
  topAdjustment: number;
}

function PopupOverlay({ anchor, current, topAdjustment }: PopupOverlayProps) {
  const { width, height } = useWindowSize();
  const [box, setBox] = useState<{ x: number; y: number; width: number; height: number }>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a turned device moves what is pointed at
  useLayoutEffect(() => {
    measureInApp(anchor.current, (x, y, boxWidth, boxHeight) =>
      setBox({ x, y, width: boxWidth, height: boxHeight }),
    );
  }, [anchor, width, height]);

  if (!box) return null;
  const isBelow = box.y + box.height / 2 < height / 2;
  // What a step points at may have been scrolled away.
  const place = isBelow
    ? { top: Math.max(box.y + box.height + Space.sm + topAdjustment, Space._2Xl) }
    : { bottom: Math.max(height - box.y + Space.sm - topAdjustment, Space._2Xl) };
  const tipX = Math.min(
    Math.max(box.x + box.width / 2 - Space.md, Space.lg),
    width - 2 * Space.md - Space.lg,
  );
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
