/*
 * Draws a bottom popup in which the title and the children scroll together and an optional footer
 * sits below them. It keeps no state of its own: the caller holds `isVisible`, and the close
 * button and a press on the backdrop both just call `onClose`. The sheet therefore stays up until
 * the caller changes the flag.
 */
import { HubText } from "@quarvel/features/wireless/hub-parts";
import { BottomModalPopup, BottomModalPopupButtonType } from "@quarvel/ui/library/popup";
import { Spacing } from "@quarvel/ui/theme";
import type { ReactNode, Ref } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { text } from "../texts";

export interface SheetControl {
  isVisible: boolean;
  onClose: () => void;
}

interface PlanSheetProps extends SheetControl {
  /**
   * Serves twice, as the heading inside the sheet and as the popup's accessibility label.
   */
  title?: string;
  titleTestID?: string;
  /**
   * An empty string counts as missing, because the fallback to the app's own word uses `||`.
   */
  closeButtonTitle?: string;
  children: ReactNode;
  /** Stays in sight under what scrolls. */
  footer?: ReactNode;
  scrollViewRef?: Ref<ScrollView>;
}

/** The frame of the plan card's three sheets. */
export function PlanSheet({
  title,
  titleTestID,
  isVisible,
  onClose,
  closeButtonTitle,
  children,
  footer,
  scrollViewRef,
}: PlanSheetProps) {
  return (
    <BottomModalPopup
      isVisible={isVisible}
      accessibilityLabel={title}
      buttonType={BottomModalPopupButtonType.CLOSE}
      closeBtnTitle={closeButtonTitle || text("deviceHub.close")}
      onCloseButtonPress={onClose}
      onBackdropPress={onClose}
    >
      <ScrollView ref={scrollViewRef} tabIndex={0} contentContainerStyle={styles.content}>
        <HubText
          testID={titleTestID}
          text={title}
          styleName="headingXlBold"
          accessibilityRole="header"
          customStyle={styles.title}
        />
        {children}
      </ScrollView>
      {footer && <View style={styles.content}>{footer}</View>}
    </BottomModalPopup>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.L },
  title: { marginTop: Spacing.L, marginBottom: Spacing["2XS"] },
});
