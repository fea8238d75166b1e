import { measureInApp, useWindowSize } from "@quarvel/platform/appearance";
import { ModalWindow, Scrim } from "@quarvel/ui/design-system/modal";
import { type ReactNode, useEffect, useRef, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { BEAK_HEIGHT, type Box, placeBubble, type TooltipPlacement } from "./placeBubble";

export type TooltipOverlayProps = {
  /** The anchor. */
  children?: ReactNode;
  content?: ReactNode;
  isVisible?: boolean;
  placement?: TooltipPlacement;
  /** Moves the bubble down by so many points. */
  topAdjustment?: number;
  /** Draws the anchor once more, over the layer. */
  showChildInTooltip?: boolean;
  /** Of the layer that covers the screen. */
  backgroundColor?: string;
  tooltipStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  parentWrapperStyle?: StyleProp<ViewStyle>;
  /** The customer touched the screen beside the bubble, or asked to go back. */
  onClose?: () => void;
  accessibilityLabel?: string;
};

type Size = Pick<Box, "width" | "height">;

/** A bubble over the app that points at its anchor. Whoever made it visible hides it. */
export function TooltipOverlay({
  children,
  content,
  isVisible = false,
  placement = "top",
  topAdjustment = 0,
  showChildInTooltip = false,
  backgroundColor = "transparent",
  tooltipStyle,
  contentStyle,
  parentWrapperStyle,
  onClose,
  accessibilityLabel,
}: TooltipOverlayProps) {
  const wrapper = useRef<View>(null);
  // Of the app, which in a wide browser is only a part of the layer.
  const maxWidth = useWindowSize().width * 0.92;
  const [anchor, setAnchor] = useState<Box>();
  const [layer, setLayer] = useState<Size>();
  const [bubble, setBubble] = useState<Size>();
  useEffect(() => {
    if (!isVisible) return;
    measureInApp(wrapper.current, (x, y, width, height) => setAnchor({ x, y, width, height }));
  }, [isVisible]);

  const place = anchor && layer && bubble && placeBubble(anchor, bubble, layer, placement);
  const { backgroundColor: beakColor } = StyleSheet.flatten(contentStyle) ?? {};
  return (
    <View ref={wrapper} collapsable={false} style={parentWrapperStyle}>
      {children}
      <ModalWindow isVisible={isVisible} onRequestClose={onClose} accessibilityLabel={accessibilityLabel}>
        <View style={styles.layer} onLayout={({ nativeEvent }) => setLayer(nativeEvent.layout)}>
          <Scrim onPress={onClose} style={{ backgroundColor }} />
          {showChildInTooltip && anchor && (
            <View
              pointerEvents="none"
              style={[styles.copy, { left: anchor.x, top: anchor.y, width: anchor.width }]}
            >
              {children}
            </View>
          )}
          <View
            onLayout={({ nativeEvent }) => setBubble(nativeEvent.layout)}
            style={[
              styles.bubble,
              { maxWidth },
              tooltipStyle,
              place ? { left: place.left, top: place.top + topAdjustment } : styles.unplaced,
            ]}
          >
            {place && (
              <View
                style={[
                  styles.beak,
                  { left: place.beakLeft - BEAK_HEIGHT, backgroundColor: beakColor },
                  place.side === "top" ? styles.beakBelow : styles.beakAbove,
                ]}
              />
            )}
            <View style={contentStyle}>{content}</View>
          </View>
        </View>
      </ModalWindow>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1 },
  copy: { position: "absolute" },
  bubble: { position: "absolute" },
  unplaced: { opacity: 0 },
  beak: {
    position: "absolute",
    width: BEAK_HEIGHT * 2,
    height: BEAK_HEIGHT * 2,
    borderRadius: 2,
    transform: [{ rotate: "45deg" }, { scale: 0.7 }],
  },
  beakAbove: { top: -BEAK_HEIGHT },
  beakBelow: { bottom: -BEAK_HEIGHT },
});
