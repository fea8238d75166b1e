/*
 * Shows the security details in a sheet and reports the window and the close click.
 */
import { useReportedWindow } from "@quarvel/core/analytics";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Sheet } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import type { SecurityModalProps } from "../useSecurityModal";
import { BasicImageTitleV2 } from "./BasicImageTitleV2";

export function TryQuarvelSecurityModalV2(modal: SecurityModalProps) {
  const { data, isVisible, closeModal, onModalDismissed, onLinkPress } = modal;
  // The hook is called on every render and gets undefined while the sheet is closed, so the
  // condition sits in its argument.
  useReportedWindow(isVisible ? modal.analyticsPageLoad : undefined);
  // Asking to close and having gone are two events: onModalDismissed is tied to the sheet's
  // hiding, not to the press.
  return (
    <Sheet
      isVisible={isVisible}
      startingOpacity={1}
      accessibilityCloseButtonRole="button"
      onCloseModal={() => {
        reportClick(modal.closeXAnalyticsLinkClick);
        closeModal();
      }}
      onModalHide={onModalDismissed}
    >
      <View testID="test">
        <BasicImageTitleV2 {...data} iconColor="textHeading" onLinkPress={onLinkPress} isLast />
      </View>
    </Sheet>
  );
}
