export { LeftArrowSVG, RightArrowSVG } from "./ArrowsSVG";
export { type HeaderAction, IconTypes } from "./iconTypes";
export { ModalAction, type ModalActionProps } from "./ModalAction";
export { ModalActionHeader, type ModalActionHeaderProps } from "./ModalActionHeader";
export { ModalFull, type ModalFullProps } from "./ModalFull";
export { ModalPopUp, type ModalPopUpProps } from "./ModalPopUp";
export { ModalProgressHeader, type ModalProgressHeaderProps } from "./ModalProgressHeader";
export type { ModalShellProps } from "./ModalShell";
export {
  ModalTransparentHeaderOverContent,
  type ModalTransparentHeaderOverContentProps,
} from "./ModalTransparentHeaderOverContent";
export { ModalTray, type ModalTrayProps } from "./ModalTray";
export {
  ModalActionHeaderTestIds,
  ModalFullTestIds,
  ModalHeaderTestIds,
  ModalPopUpTestIds,
  ModalProgressHeaderTestIds,
  ModalTransparentHeaderOverContentTestIds,
  ModalTransparentHeaderTestIds,
  ModalTrayTestIds,
  modalHeaderTestIds,
} from "./modalTestIds";
export { QuarvelModal, type QuarvelModalProps } from "./QuarvelModal";
export { QuarvelRNModal, type QuarvelRNModalProps } from "./QuarvelRNModal";
export { SheetCloseButton } from "./SheetCloseButton";
export { SheetShell, type SheetShellProps } from "./SheetShell";
