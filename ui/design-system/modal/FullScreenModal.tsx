import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { CloseIcon } from "./CloseIcon";
import { type ActionButton, ModalActionButtons } from "./ModalActionButtons";
import { ModalWindow } from "./ModalWindow";

export interface FullScreenModalProps {
  visible: boolean;
  onClose?: () => void;
  showCloseIcon?: boolean;
  showActionButtons?: boolean;
  primaryButton?: ActionButton;
  secondaryButton?: ActionButton;
  children?: ReactNode;
}

export function FullScreenModal({
  visible,
  onClose,
  showCloseIcon = false,
  showActionButtons = false,
  children,
  ...buttons
}: FullScreenModalProps) {
  const { uiContainersFullWidth } = useColors();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ModalWindow isVisible={visible} onRequestClose={onClose} animationType="slide">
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
        {showCloseIcon && <CloseIcon onPress={onClose} />}
        <View style={styles.content}>{children}</View>
        {showActionButtons && <ModalActionButtons {...buttons} />}
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: Space.lg },
  content: { flex: 1 },
});
