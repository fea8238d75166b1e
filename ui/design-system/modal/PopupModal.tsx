/*
 * Shows a box in the middle of the screen, over a scrim and inside a `ModalWindow` that fades. The
 * owner holds the visibility: the close icon, the scrim and the back button only call back, and
 * the popup goes when `visible` turns false. The content scrolls between the icon and the buttons,
 * which stay in view.
 */
import { useFontScale } from "@quarvel/platform/appearance";
import { BorderRadius, BoxShadow, Space, useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { CloseIcon } from "./CloseIcon";
import { KeyboardAvoider } from "./KeyboardAvoider";
import { type ActionButton, ModalActionButtons } from "./ModalActionButtons";
import { ModalWindow } from "./ModalWindow";
import { popupModalBarTestIds } from "./modalTestIds";
import { Scrim } from "./Scrim";

/**
 * Greatest heights at font scale 1, before the screen sets its own limit.
 */
const BASE_HEIGHT = { small: 500, medium: 610, large: 670 } as const;

export interface PopupModalProps {
  visible: boolean;
  size?: keyof typeof BASE_HEIGHT;
  onClose?: () => void;
  onBackdropPress?: () => void;
  showCloseIcon?: boolean;
  /**
   * Without this the two buttons are not drawn, even when they are given.
   */
  showActionButtons?: boolean;
  primaryButton?: ActionButton;
  secondaryButton?: ActionButton;
  /** What the popup is about; browsers say it when the popup opens. */
  accessibilityLabel?: string;
  children?: ReactNode;
}

/** A popup grows with the customer's font size, up to the screen's height. */
export function maxPopupHeight(size: keyof typeof BASE_HEIGHT, scale: number, screenHeight: number): number {
  // The screen's limit leaves the popup's margin free above and below. With a margin of 24 on a
  // screen of 844, medium at scale 1 may be 610 high; at scale 2 it would be 1220 and is held to
  // 796.
  return Math.min(BASE_HEIGHT[size] * scale, screenHeight - 2 * Space.lg);
}

export function PopupModal({
  visible,
  size = "medium",
  onClose,
  onBackdropPress,
  showCloseIcon = false,
  showActionButtons = false,
  accessibilityLabel,
  children,
  ...buttons
}: PopupModalProps) {
  const { uiContainersFullWidth } = useColors();
  const maxHeight = maxPopupHeight(size, useFontScale(), useWindowDimensions().height);
  // Back and Escape do what the close icon does, or what the scrim does when there is no
  // `onClose`.
  return (
    <ModalWindow
      isVisible={visible}
      onRequestClose={onClose ?? onBackdropPress}
      animationType="fade"
      accessibilityLabel={accessibilityLabel}
    >
      <Scrim onPress={onBackdropPress} />
      <KeyboardAvoider style={styles.place}>
        <View
          accessibilityViewIsModal
          style={[styles.popup, BoxShadow.shadowOmni, { maxHeight, backgroundColor: uiContainersFullWidth }]}
        >
          {showCloseIcon && <CloseIcon onPress={onClose} testID={popupModalBarTestIds.CLOSE_ICON} />}
          <ScrollView
            keyboardShouldPersistTaps="handled"
            style={styles.content}
            contentContainerStyle={styles.inset}
          >
            {children}
          </ScrollView>
          {showActionButtons && <ModalActionButtons {...buttons} />}
        </View>
      </KeyboardAvoider>
    </ModalWindow>
  );
}

/**
 * `place` has no padding, since the keyboard's height goes there; the distance to the screen's
 * edge is the popup's own margin, the same `Space.lg` that `maxPopupHeight` subtracts twice. The
 * negative margin of `content` and the padding of `inset` cancel out, so the content still lines
 * up with the buttons.
 */
const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: "center" },
  popup: {
    flexShrink: 1,
    gap: Space.md,
    margin: Space.lg,
    padding: Space.lg,
    borderRadius: BorderRadius._24,
  },
  // Leaves room for the ring around a focused button, which would be cut off.
  content: { flexGrow: 0, flexShrink: 1, margin: -Space._2Xs },
  inset: { padding: Space._2Xs },
});
