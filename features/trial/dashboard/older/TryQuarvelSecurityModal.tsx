/*
 * Shows the security details in a full-screen tray and reports the window while it is open.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { useReportedWindow } from "@quarvel/core/analytics";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { IconTypes, ModalTray } from "@quarvel/ui/library/modal";
import type { SecurityModalProps } from "../useSecurityModal";
import { BasicImageTitle } from "./BasicImageTitle";

export function TryQuarvelSecurityModal(modal: SecurityModalProps) {
  const { data, isVisible, closeModal, onLinkPress } = modal;
  useReportedWindow(isVisible ? modal.analyticsPageLoad : undefined);
  // Builds a handler for each way of closing, so the close icon and the tray's own request report
  // different clicks but end in the same closeModal.
  const closing = (click: LinkClick | undefined) => () => {
    reportClick(click);
    closeModal();
  };
  return (
    <ModalTray
      isVisible={isVisible}
      fullScreen
      leftAction={{ iconType: IconTypes.CLOSE, onPress: closing(modal.closeXAnalyticsLinkClick) }}
      modalCloseRequest={closing(modal.closeDrawerAnalyticsLinkClick)}
    >
      <BasicImageTitle {...data} onLinkPress={onLinkPress} />
    </ModalTray>
  );
}
