export type { BottomSheetProps } from "./BottomSheet";
export {
  BottomSheetBackdrop,
  type BottomSheetHandle,
  type BottomSheetInteractiveProps,
  BottomSheetView,
} from "./BottomSheetInteractive";
export { KeyboardAvoider, type StyleAboveKeyboard } from "./KeyboardAvoider";
export { Modal, type ModalProps, ModalVariations } from "./Modal";
export { type ActionButton, ModalActionButtons } from "./ModalActionButtons";
export { ModalGrabber } from "./ModalGrabber";
export { BottomSheetHeader, ModalHeader } from "./ModalHeader";
export { ModalWindow } from "./ModalWindow";
export { CLOSE_ICON_SIZE, SwipeDirection } from "./modalConstants";
export { bottomSheetTestIds, popupModalBarTestIds } from "./modalTestIds";
export { pullToClose } from "./pullToClose";
export { Scrim } from "./Scrim";
export { SHEET_REACH, useSheetMotion } from "./sheetMotion";
export { BottomSheetModalHeight, useBottomSheet } from "./useBottomSheet";
