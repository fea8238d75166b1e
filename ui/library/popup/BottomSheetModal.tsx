import { SheetCloseButton, SheetShell } from "@quarvel/ui/library/modal";
import { Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

interface BottomSheetModalProps {
  isVisible: boolean;
  /** The close button, a press beside the sheet, or the phone's back button. */
  handleModalClose?: () => void;
  /** Sheets always take the height of their content, and rise with the keyboard. */
  isInputFieldPresent?: boolean;
  /** Sheets always ease in; customers who want no motion see them fade. */
  hasEasingAnimation?: boolean;
  customModalContainerStyle?: StyleProp<ViewStyle>;
  closeButtonStyle?: StyleProp<ViewStyle>;
  /** What the sheet is about, for screen readers. */
  accessibilityLabel?: string;
  children?: ReactNode;
}

/** A sheet with a close button over the caller's content. */
export function BottomSheetModal({
  isVisible,
  handleModalClose,
  isInputFieldPresent: _followsContent,
  hasEasingAnimation: _easesIn,
  customModalContainerStyle,
  closeButtonStyle,
  accessibilityLabel,
  children,
}: BottomSheetModalProps) {
  const { WHITE } = useColors();
  return (
    <SheetShell
      isVisible={isVisible}
      accessibilityLabel={accessibilityLabel}
      onBackdropPress={handleModalClose}
      onBackButtonPress={handleModalClose}
      sheetStyle={[{ backgroundColor: WHITE }, customModalContainerStyle]}
    >
      {() => (
        <>
          <SheetCloseButton onPress={handleModalClose} customContainerStyle={closeButtonStyle} />
          <View style={styles.content}>{children}</View>
        </>
      )}
    </SheetShell>
  );
}

const styles = StyleSheet.create({
  content: { flexShrink: 1, paddingBottom: Spacing.M },
});
