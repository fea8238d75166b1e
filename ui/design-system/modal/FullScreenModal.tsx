/*
 * Fills a ModalWindow with a page that slides in: an optional close icon on top, the content, and
 * optional action buttons below. The owner holds `visible`; this component only reports wishes to
 * close through `onClose`. Content and buttons share one KeyboardAvoider, while the close icon
 * stays outside it.
 */
import { StatusBarSigns } from "@quarvel/ui/design-system/status-bar";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { CloseIcon } from "./CloseIcon";
import { KeyboardAvoider } from "./KeyboardAvoider";
import { type ActionButton, ModalActionButtons } from "./ModalActionButtons";
import { ModalWindow } from "./ModalWindow";

export interface FullScreenModalProps {
  visible: boolean;
  /**
   * Serves both the close icon and the window's own close request, so it matters even when
   * `showCloseIcon` is false.
   */
  onClose?: () => void;
  onShow?: () => void;
  showCloseIcon?: boolean;
  /**
   * The two buttons below are drawn only when this is true; passing them isn't enough.
   */
  showActionButtons?: boolean;
  primaryButton?: ActionButton;
  secondaryButton?: ActionButton;
  /** What the page is about; browsers say it when the page opens. */
  accessibilityLabel?: string;
  children?: ReactNode;
}

/**
 * What remains in `buttons` is `primaryButton` and `secondaryButton`, spread into
 * ModalActionButtons.
 */
export function FullScreenModal({
  visible,
  onClose,
  onShow,
  showCloseIcon = false,
  showActionButtons = false,
  accessibilityLabel,
  children,
  ...buttons
}: FullScreenModalProps) {
  const { uiContainersFullWidth } = useColors();
  // Added to the page's own spacing, so a top inset of 47 gives a padding of 47 + Space.md and the
  // content keeps clear of the screen's edges.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ModalWindow
      isVisible={visible}
      onRequestClose={onClose}
      onShow={onShow}
      animationType="slide"
      accessibilityLabel={accessibilityLabel}
    >
      <View
        accessibilityViewIsModal
        style={[
          styles.page,
          {
            backgroundColor: uiContainersFullWidth,
            paddingTop: top + Space.md,
            paddingBottom: bottom + Space.lg,
          },
        ]}
      >
        <StatusBarSigns />
        {showCloseIcon && <CloseIcon onPress={onClose} />}
        <KeyboardAvoider style={styles.content}>
          <View style={styles.content}>{children}</View>
          {showActionButtons && <ModalActionButtons {...buttons} />}
        </KeyboardAvoider>
      </View>
    </ModalWindow>
  );
}

/**
 * `content` is used twice, for the KeyboardAvoider and the view in it. Both must grow, or the
 * action buttons would not be pushed to the bottom of the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: Space.lg },
  content: { flex: 1 },
});
