export {
  BottomModalPopup,
  BottomModalPopupButtonType,
  type BottomModalPopupProps,
  bottomModalPopupCloseBtnTestId,
} from "./BottomModalPopup";
export { BottomSheetModal, type BottomSheetModalProps } from "./BottomSheetModal";
export { CustomBottomPopupModal, type CustomBottomPopupModalProps } from "./CustomBottomPopupModal";
export { GenericPopupModalComponent } from "./GenericPopupModalComponent";
export { GreyXIcon } from "./GreyXIcon";
export { PopupModalProvider, type PopupModalProviderProps } from "./PopupModalProvider";
export { PopupStateProvider } from "./PopupStateProvider";
export { PopupModalContext, type PopupModalState, type PopupParameters } from "./popupState";
