/*
 * Builds the test ids of the footer, the legal sentence and the payment pages through one shared
 * helper. Most are made once, when the module loads; the two content entries are functions that
 * make theirs on each call. Components and tests that take them from here can't drift apart in
 * spelling.
 */
import { getGeneratedTestID as id } from "@quarvel/core/utils/pure";

export const swipeToFooterTestId = {
  container: id("container", "swipe_to_footer"),
  swipeContainer: id("swipe_container", "swipe_to_footer"),
};

export const legalAgreementTestId = {
  container: id("container", "legal_agreement"),
  icon: id("icon", "legal_agreement"),
  legalTextWrapper: id("legal_text_wrapper", "legal_agreement"),
  modalFooterCta: id("modal_footer_cta", "legal_agreement"),
  modalHeader: id("modal_header", "legal_agreement"),
  modalCloseButton: id("modal_close_button", "legal_agreement"),
  formattedTextLink: id("formatted_text_link", "legal_agreement"),
};

export const saveCardOnFileTestID = id("save_card_on_file");

export const oneClickPaymentTestIds = {
  // This and content differ only in the name they assume: called with the same name, both give the
  // same id. Without one, this passes "accountLabel" and the other "accountContent".
  contentLabel: (name = "accountLabel") => id(name, "OneClickPayment", "Content"),
  content: (name = "accountContent") => id(name, "OneClickPayment", "Content"),
  billAndPaymentOneClickMainPage: id("billAndPaymentOneClickMainPage", "OneClickPayment"),
  oneClickModal: id("Modal", "OneClickPayment"),
  oneClickTextTitle: id("Title", "OneClickPayment"),
  oneClickTextBody: id("Body", "OneClickPayment"),
  oneClickPrimaryBtn: id("PrimaryBtn", "OneClickPayment"),
  oneClickLinkBtn: id("LinkBtn", "OneClickPayment"),
};

/**
 * The page part shared by the ids below.
 */
const METHODS = "account_lander_manage_payment_methods";

export const accountLanderManagePaymentMethodsTestIds = {
  cardCvvModal: id("card_cvv_modal", METHODS),
  cardCvvModalHeader: id("card_cvv_modal_header", METHODS),
  cardCvvModalCloseButton: id("card_cvv_modal_close_button", METHODS),
  skeletonContainer: id("skeleton_container", METHODS),
  loadersContainer: id("loaders_container", METHODS),
};
