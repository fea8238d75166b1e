export { LeftArrowSVG, RightArrowSVG } from "./ArrowsSVG";
export { type HeaderAction, IconTypes } from "./iconTypes";
export { ModalAction } from "./ModalAction";
export { ModalActionHeader } from "./ModalActionHeader";
export { ModalFull } from "./ModalFull";
export { ModalPopUp, type ModalPopUpProps } from "./ModalPopUp";
export { ModalProgressHeader } from "./ModalProgressHeader";
export type { ModalShellProps } from "./ModalShell";
export {
  ModalTransparentHeaderOverContent,
  type ModalTransparentHeaderOverContentProps,
} from "./ModalTransparentHeaderOverContent";
export { ModalTray } from "./ModalTray";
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
export { QuarvelRNModal } from "./QuarvelRNModal";
export { SheetCloseButton } from "./SheetCloseButton";
export { SheetShell } from "./SheetShell";
