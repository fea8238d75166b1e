import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { BottomModalPopup } from "./BottomModalPopup";

interface CustomBottomPopupModalProps {
  isVisible: boolean;
  /** By the cross, the backdrop or the phone's back button. */
  onClose: () => void;
  titleText: string;
  children?: ReactNode;
}

/** A popup from below for what the shared one cannot say with a sentence and two buttons. */
export function CustomBottomPopupModal({
  isVisible,
  onClose,
  titleText,
  children,
}: CustomBottomPopupModalProps) {
  return (
    <BottomModalPopup
      isVisible={isVisible}
      accessibilityLabel={titleText}
      onCloseButtonPress={onClose}
      onBackdropPress={onClose}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <TextWithStyle styleName="headingBold" accessibilityRole="header" text={titleText} />
        {children}
      </ScrollView>
    </BottomModalPopup>
  );
}

const styles = StyleSheet.create({ content: { gap: Spacing.S, paddingHorizontal: Spacing.L } });
