/*
 * Two modals, one for each UI kit, show the same legal page and share one hook for reporting and
 * closing. The hook reports the page load while the modal is visible and hands back two close
 * handlers, so that each way of closing sends its own click. Visibility stays with the owner, who
 * must change it in closeModal.
 */
import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Modal } from "@quarvel/ui/design-system/modal";
import { IconTypes, ModalTray } from "@quarvel/ui/library/modal";
import { LongLegalPage } from "./LongLegalPage";
import { useModalPageLoad } from "./useModalPageLoad";

export interface LongLegalModalProps {
  /** Of the page to show. */
  url: string;
  isVisible: boolean;
  /** The customer asks to close it; the owner does. */
  closeModal: () => void;
  /**
   * Left out, no page load is reported.
   */
  analyticsPageLoad?: PageLoad;
  closeXAnalyticsLinkClick?: LinkClick;
  closeDrawerAnalyticsLinkClick?: LinkClick;
}

function useClosing(modal: LongLegalModalProps) {
  useModalPageLoad(modal.analyticsPageLoad, modal.isVisible);
  // Returns a handler instead of running at once; the click is reported before the owner closes
  // the modal.
  const closing = (click: LinkClick | undefined) => () => {
    reportClick(click);
    modal.closeModal();
  };
  return {
    closeByX: closing(modal.closeXAnalyticsLinkClick),
    closeDrawer: closing(modal.closeDrawerAnalyticsLinkClick),
  };
}

export function TryQuarvelConfirmLongLegalModalV2(modal: LongLegalModalProps) {
  const { closeByX, closeDrawer } = useClosing(modal);
  // With an empty url the sheet may open, but no page is mounted in it.
  return (
    <Modal
      variation="bottomSheet"
      isVisible={modal.isVisible}
      disableScroll
      onCloseModal={closeByX}
      onSwipeClose={closeDrawer}
    >
      {!!modal.url && <LongLegalPage url={modal.url} />}
    </Modal>
  );
}

/** The same, in the older kit. */
export function TryQuarvelConfirmLongLegalModal(modal: LongLegalModalProps) {
  const { closeByX, closeDrawer } = useClosing(modal);
  return (
    <ModalTray
      isVisible={modal.isVisible}
      fullScreen
      leftAction={{ iconType: IconTypes.CLOSE, onPress: closeByX }}
      modalCloseRequest={closeDrawer}
    >
      {!!modal.url && <LongLegalPage url={modal.url} />}
    </ModalTray>
  );
}
