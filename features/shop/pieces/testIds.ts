/*
 * Builds the test ids of the error screen, the bill and the legal popup in one place, so
 * components such as TotalBill refer to a constant instead of a string.
 */
import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";

export const errorScreenContainerTestId = getGeneratedTestID("errorScreenContainer", "commonErrorScreen");
export const errorScreenButtonTestId = getGeneratedTestID("errorScreenButton", "commonErrorScreen");
export const totalBillTestIds = createIdsMap(["containerView", "priceContainerView", "button"], "TotalBill");

/**
 * Fixes the second argument, so the ids below all share it.
 */
const ofLegalModal = (name: string) => getGeneratedTestID(name, "legal_modal");
export const legalModalTestId = {
  container: ofLegalModal("container"),
  legalTextWrapper: ofLegalModal("legal_text_wrapper"),
  modalFooterCta: ofLegalModal("modal_footer_cta"),
  modalHeader: ofLegalModal("modal_header"),
  modalCloseButton: ofLegalModal("modal_close_button"),
};
