/*
 * Keeps the state of one popup and hands out the functions that open and close it, in the shape
 * that the context carries. Both openers fill in missing button words and pass their fields to one
 * helper, which stores them and then makes the popup visible. The handlers are stored for whoever
 * draws the popup; nothing here calls them. Closing changes visibility alone, so the last words
 * stay in state until the next opening replaces them.
 */
import { onSessionEnd } from "@quarvel/core/session";
import { createContext, useEffect, useState } from "react";
import { translate } from "./texts";

interface PopupParameters {
  twoBtnModal: boolean;
  titleText?: string;
  descriptionText?: string;
  btnText: string;
  secondBtnText: string;
  onBtnPress?: () => void;
  onSecondBtnPress?: () => void;
}

type ErrorPopup = Partial<Pick<PopupParameters, "titleText" | "descriptionText" | "btnText" | "onBtnPress">>;
type WarningPopup = Partial<Omit<PopupParameters, "twoBtnModal">>;

export interface PopupModalState {
  isPopupModalVisible: boolean;
  modalParameters: PopupParameters;
  /** Shows one button; without words it says that something failed. */
  toggleErrorModal(popup?: ErrorPopup): void;
  /** Shows two buttons; by default it asks whether to leave for the support page. */
  toggleWarningModal(popup?: WarningPopup): void;
  closePopupModal(): void;
}

const nothingYet: PopupParameters = {
  twoBtnModal: false,
  titleText: "",
  descriptionText: "",
  btnText: "",
  secondBtnText: "",
};

const nothing = () => ({});

/** Outside a provider nothing can pop up. */
export const PopupModalContext = createContext<PopupModalState>({
  isPopupModalVisible: false,
  modalParameters: nothingYet,
  toggleErrorModal: nothing,
  toggleWarningModal: nothing,
  closePopupModal: nothing,
});

/**
 * State belongs to the component that calls this hook, so two callers hold two separate popups. To
 * share one, call it once and pass the result through `PopupModalContext`.
 */
export function usePopupModalState(): PopupModalState {
  const [isPopupModalVisible, setIsVisible] = useState(false);
  const [modalParameters, setParameters] = useState(nothingYet);

  // Its words and buttons are those of the customer who leaves.
  useEffect(() => onSessionEnd(() => setIsVisible(false)), []);

  const show = (parameters: Partial<PopupParameters>) => {
    // A key that is present but undefined still overwrites, so an error without a description
    // clears the one before it. Keys that are left out survive: after a warning, an error keeps
    // the second button's words in state, and `twoBtnModal: false` marks them as unused.
    setParameters((previous) => ({ ...previous, ...parameters }));
    setIsVisible(true);
  };
  return {
    isPopupModalVisible,
    modalParameters,
    // An empty title or button text counts as missing, because `||` falls back on it as well.
    toggleErrorModal: ({ titleText, descriptionText, btnText, onBtnPress } = {}) =>
      show({
        twoBtnModal: false,
        titleText: titleText || translate("popup.errorTitle"),
        descriptionText,
        btnText: btnText || translate("popup.errorButton"),
        onBtnPress,
      }),
    toggleWarningModal: (popup = {}) =>
      show({
        twoBtnModal: true,
        titleText: popup.titleText,
        descriptionText: popup.descriptionText,
        btnText: popup.btnText || translate("popup.stayOut"),
        secondBtnText: popup.secondBtnText || translate("popup.goToSupport"),
        onBtnPress: popup.onBtnPress,
        onSecondBtnPress: popup.onSecondBtnPress,
      }),
    closePopupModal: () => setIsVisible(false),
  };
}
