export { CardCvvModal } from "./CardCvvModal";
export { CommonBillAndPaymentAlertStatus } from "./CommonBillAndPaymentAlertStatus";
export { formatExpiry, genericFormValidationError, inputFieldsData } from "./cardForm";
export { PaymentDetails } from "./details/PaymentDetails";
export {
  accountLanderPaymentDetailsModalTestIdPrefix,
  PaymentDetailsModal,
  paymentHistoryPaymentDetailsModalTestIdPrefix,
} from "./details/PaymentDetailsModal";
export type { PaymentDetailsRow } from "./details/PaymentDetailsRow";
export { HelpLine } from "./HelpLine";
export {
  BillAndPayActionImage,
  BillAndPaymentImages,
  displayErrorIcon,
  orangeWarningIcon,
} from "./icons/BillAndPaymentImages";
export { ManagePaymentMethodIconMapper, PaymentMethodImages } from "./icons/methodIcons";
export { LegalAgreement } from "./legal/LegalAgreement";
export { TermsModal } from "./legal/TermsModal";
export { METHOD_CARD_HEIGHT, PaymentMethodCardTemplate } from "./PaymentMethodCardTemplate";
export { mayBePaidWords, paymentNoticeWords } from "./paymentNoticeWords";
export { SwipeToFooter } from "./SwipeToFooter";
export { showSentPaymentToast } from "./showSentPaymentToast";
export {
  accountLanderManagePaymentMethodsTestIds,
  oneClickPaymentTestIds,
  saveCardOnFileTestID,
} from "./testIds";
export {
  showGeneralErrorToast,
  showNetworkErrorToast,
  showOfflineToast,
  showPaymentToast,
} from "./toasts";
