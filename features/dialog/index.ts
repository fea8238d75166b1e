export { type ApplePayOffer, applePayOffer } from "./applePayOffer";
export { DateTimeandNumberFormater } from "./appointmentValue";
export { reportBillNotDownloaded, saveBillPdf } from "./billPdf";
export { fieldHint, fieldLabel, optionLabel } from "./fieldWords";
export {
  billOfLink,
  type CardHeaderRecord,
  casesOf,
  DISABLED_USECASES,
  DisabledState,
  type FooterLink,
  getValueMapping,
  type ListCardRecord,
  type ListRow,
  type Mappings,
  type SectionHeaderRecord,
  type TotalRecord,
  withDollar,
} from "./listRecords";
export { createMessageIds } from "./messageIds";
export { BOT_ANSWER_TIMEOUT_MS, createLossWatch, isConversationLost } from "./patience";
export {
  type CardBrand,
  expiryMonth,
  handleCardIdentifier,
  ValidateAmount,
  withDecimalPoint,
} from "./paymentFields";
export { announceReply, type DialogPayment, sendReply, tellsOfPayment } from "./sendReply";
export { mayBeForWords, reasonGiven, returnWords } from "./typedWords";
