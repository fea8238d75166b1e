/*
 * Sets an ErrorModal with two buttons inside a ModalWindow. Only the window gets isVisible; the
 * modal keeps showModal on, so the window decides whether both are seen. A request to close the
 * window counts as a refusal: it runs onCancel, which the modal also gets as its second callback.
 */
import { ModalWindow } from "@quarvel/ui/design-system/modal";
import { ErrorModal } from "./ErrorModal";

interface QuestionWindowProps {
  isVisible: boolean;
  title?: string;
  description?: string;
  acceptLabel?: string;
  onAccept: () => void;
  cancelLabel?: string;
  onCancel: () => void;
}

/** A dialog with two answers over the whole screen, wherever its parent stands. */
export function QuestionWindow({ isVisible, ...question }: QuestionWindowProps) {
  return (
    <ModalWindow isVisible={isVisible} onRequestClose={question.onCancel} animationType="fade">
      <ErrorModal
        showModal
        twoBtnModal
        titleText={question.title}
        descriptionText={question.description}
        btnText={question.acceptLabel}
        callback={question.onAccept}
        secondBtnText={question.cancelLabel}
        secondCallback={question.onCancel}
      />
    </ModalWindow>
  );
}
