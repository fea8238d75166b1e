import { QuestionWindow } from "@quarvel/ui/library/errors";
import { text } from "../texts";

interface ConfirmationProps {
  visible: boolean;
  onRemove: () => void;
  onCancel: () => void;
}

export const TessalyDeviceRemoveConfirmationModal = ({ visible, onRemove, onCancel }: ConfirmationProps) => (
  <QuestionWindow
    isVisible={visible}
    title={text("tessaly.removeDeviceConfirmationTitle")}
    description={text("tessaly.removeDeviceConfirmationMessage")}
    acceptLabel={text("tessaly.yes")}
    onAccept={onRemove}
    cancelLabel={text("tessaly.back")}
    onCancel={onCancel}
  />
);
