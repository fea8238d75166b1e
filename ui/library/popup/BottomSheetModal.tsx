import { translate } from "@quarvel/core/i18n";
import { SHEET_REACH } from "@quarvel/ui/design-system/modal";
import { QuarvelRNModal } from "@quarvel/ui/library/modal";
import { CloseButton } from "@quarvel/ui/library/nav-buttons";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

export interface BottomSheetModalProps {
  isVisible: boolean;
  /** The close button, a press beside the sheet, or the phone's back button. */
  handleModalClose?: () => void;
  /** Content with an input takes only the height that it needs. */
  isInputFieldPresent?: boolean;
  /** Sheets always ease in; customers who want no motion see them fade. */
  hasEasingAnimation?: boolean;
  customModalContainerStyle?: StyleProp<ViewStyle>;
  closeButtonStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A sheet with a close button over the caller's content. */
export function BottomSheetModal({
  isVisible,
  handleModalClose,
  isInputFieldPresent = false,
  customModalContainerStyle,
  closeButtonStyle,
  children,
}: BottomSheetModalProps) {
  const { WHITE } = useColors();
  const { bottom } = useSafeAreaInsets();
  return (
    <QuarvelRNModal
      isVisible={isVisible}
      onBackdropPress={handleModalClose}
      onBackButtonPress={handleModalClose}
      style={styles.place}
      contentStyle={isInputFieldPresent ? undefined : styles.available}
    >
      <View
        style={[
          styles.sheet,
          { backgroundColor: WHITE, paddingBottom: bottom + Spacing.M + SHEET_REACH },
          customModalContainerStyle,
        ]}
      >
        <CloseButton
          accessibilityLabel={translate("genericTexts.closeText")}
          onPress={handleModalClose}
          customContainerStyle={[styles.close, closeButtonStyle]}
        />
        {children}
      </View>
    </QuarvelRNModal>
  );
}

const styles = StyleSheet.create({
  place: { justifyContent: "flex-end", margin: 0 },
  available: { maxHeight: "100%" },
  sheet: {
    flexShrink: 1,
    marginBottom: -SHEET_REACH,
    justifyContent: "flex-end",
    borderTopLeftRadius: BorderRadius.L,
    borderTopRightRadius: BorderRadius.L,
    boxShadow: "0px 2px 8px #13232D40",
  },
  close: {
    alignSelf: "flex-end",
    width: 44,
    height: 44,
    paddingTop: Spacing["2XS"],
    alignItems: "center",
    justifyContent: "center",
    margin: Spacing["2XS"],
  },
});
