export {
  BottomModalPopup,
  BottomModalPopupButtonType,
  bottomModalPopupCloseBtnTestId,
} from "./BottomModalPopup";
export { BottomSheetModal } from "./BottomSheetModal";
export { CustomBottomPopupModal } from "./CustomBottomPopupModal";
export { GenericPopupModalComponent } from "./GenericPopupModalComponent";
export { GreyXIcon } from "./GreyXIcon";
export { PopupModalProvider } from "./PopupModalProvider";
export { PopupStateProvider } from "./PopupStateProvider";
export { PopupModalContext, type PopupModalState } from "./popupState";
