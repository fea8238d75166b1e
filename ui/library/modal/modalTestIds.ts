/*
 * Makes the test ids that the modal components put on their elements and that tests look them up
 * by. Most maps share one list of element names and differ in the prefix, so a map may offer names
 * that its component doesn't use.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

const ELEMENTS = [
  "modal",
  "header",
  "action",
  "title",
  "spinner",
  "iconContainer",
  "headerContainer",
  "headerContent",
  "modalContainer",
  "scrollContainer",
  "stepProgressTracker",
  "barProgressTracker",
  "actionHeader",
  "transparentHeader",
  "transparentHeaderOverContent",
] as const;

export const ModalActionHeaderTestIds = createIdsMap(ELEMENTS, "ModalActionHeader");
export const ModalTrayTestIds = createIdsMap(ELEMENTS, "ModalTray");
export const ModalFullTestIds = createIdsMap(ELEMENTS, "ModalFull");
export const ModalProgressHeaderTestIds = createIdsMap(ELEMENTS, "ModalProgressHeader");
export const ModalHeaderTestIds = createIdsMap(ELEMENTS, "ModalHeader");
export const ModalTransparentHeaderTestIds = createIdsMap(ELEMENTS, "ModalTransparentHeader");
export const ModalTransparentHeaderOverContentTestIds = createIdsMap(
  ELEMENTS,
  "ModalTransparentHeaderOverContent",
);
export const ModalPopUpTestIds = createIdsMap(
  ["title", "message", "primaryButton", "secondaryButton"],
  "ModalPopUp",
);
/**
 * Differs from `ModalHeaderTestIds` in the first letter's case alone, but holds a single id under
 * another prefix.
 */
export const modalHeaderTestIds = createIdsMap(["LegalCloseButton"], "ShopPromoCarousel");
