/*
 * Shows the refresh window for one phone number. useRefreshConnection supplies the texts of the
 * current stage and the handlers, which become the modal's buttons here, and the rest goes to
 * ModalContentView. Progress lives in the store, so the window can be closed and opened again
 * while a refresh runs.
 */
import { useReportedWindow } from "@quarvel/core/analytics";
import { Modal } from "@quarvel/ui/design-system/modal";
import { ModalContentView } from "./ModalContentView";
import type { RefreshData } from "./refreshStages";
import { useRefreshConnection } from "./useRefreshConnection";

interface RefreshModalProps {
  phoneNumber?: string;
  data?: RefreshData;
  visible: boolean;
  onClose: () => void;
}

export function WirelessDashboardRefreshModal({
  phoneNumber = "",
  data,
  visible,
  onClose,
}: RefreshModalProps) {
  const refresh = useRefreshConnection(data?.modals, phoneNumber, onClose, data?.analytics);
  const { icon, title, message, primaryCta, secondaryCta, isWaitingForOtherLine } = refresh;

  // A hook has to run on every render, so the condition is in its argument: a hidden window passes
  // undefined and has no page load to report.
  useReportedWindow(visible ? data?.analytics?.pageLoad : undefined);

  // A button without text is left out, which is how the emptied primaryCta takes away the retry
  // after a second failure. While another line is refreshing only the primary button is disabled;
  // the user can still cancel or close.
  return (
    <Modal
      variation="fullScreen"
      visible={visible}
      accessibilityLabel={title}
      showCloseIcon
      onClose={refresh.handleClose}
      showActionButtons
      primaryButton={
        primaryCta
          ? { text: primaryCta, onPress: refresh.handlePrimaryPress, disabled: isWaitingForOtherLine }
          : undefined
      }
      secondaryButton={
        secondaryCta ? { text: secondaryCta, onPress: refresh.handleSecondaryPress } : undefined
      }
    >
      <ModalContentView
        icon={icon}
        title={title}
        message={message}
        isLoading={refresh.isRefreshing}
        chatWithUs={refresh.chatWithUs}
        onClose={onClose}
      />
    </Modal>
  );
}
