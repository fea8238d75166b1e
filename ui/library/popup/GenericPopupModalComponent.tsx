/*
 * Draws the one popup described by PopupModalContext: the context supplies its visibility, words
 * and callbacks, and a button press closes it before running its callback.
 */
import { ModalPopUp, type ModalPopUpProps } from "@quarvel/ui/library/modal";
import { useContext } from "react";
import { PopupModalContext } from "./popupState";

/**
 * These are spread last, so a prop given here replaces what the context supplies, onClose and the
 * buttons included.
 */
export type GenericPopupModalProps = Partial<ModalPopUpProps>;

/** The popup that a whole flow shares. */
export function GenericPopupModalComponent(props: GenericPopupModalProps) {
  const { isPopupModalVisible, modalParameters, closePopupModal } = useContext(PopupModalContext);
  // twoBtnModal alone decides on the second button; without it, secondBtnText and its callback are
  // ignored.
  const { twoBtnModal, titleText, descriptionText, btnText, secondBtnText } = modalParameters;

  // The callback may show the next popup, so this one goes first.
  const closingFirst = (callback?: () => void) => () => {
    closePopupModal();
    callback?.();
  };
  return (
    <ModalPopUp
      isVisible={isPopupModalVisible}
      onClose={closePopupModal}
      title={titleText}
      message={descriptionText}
      primaryButton={{ text: btnText, onPress: closingFirst(modalParameters.onBtnPress) }}
      secondaryButton={
        twoBtnModal
          ? { text: secondBtnText, onPress: closingFirst(modalParameters.onSecondBtnPress) }
          : undefined
      }
      {...props}
    />
  );
}
