import { ModalWindow } from "@quarvel/ui/design-system/modal";
import { ErrorModal } from "@quarvel/ui/library/errors";
import { text } from "../texts";

interface ConfirmationProps {
  visible: boolean;
  onRemove: () => void;
  onCancel: () => void;
}

/** In a window of its own: the dialog covers only its parent, and that would be one card. */
export function TessalyDeviceRemoveConfirmationModal({ visible, onRemove, onCancel }: ConfirmationProps) {
  return (
    <ModalWindow isVisible={visible} onRequestClose={onCancel} animationType="fade">
      <ErrorModal
        showModal
        twoBtnModal
        titleText={text("tessaly.removeDeviceConfirmationTitle")}
        descriptionText={text("tessaly.removeDeviceConfirmationMessage")}
        btnText={text("tessaly.yes")}
        callback={onRemove}
        secondBtnText={text("tessaly.back")}
        secondCallback={onCancel}
      />
    </ModalWindow>
  );
}
