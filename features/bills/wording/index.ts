export { BillAndPaymentError, BillAndPaymentPastDueText } from "./blocks";
export { formatCombinedBillServices } from "./formatCombinedBillServices";
export { formatMessage } from "./formatMessage";
export { JustPaid } from "./JustPaid";
export { type BillLabels, billLabels, fill } from "./labels";
export { autopayMethodLabel } from "./paymentMethodLabel";
export { StatusText } from "./StatusText";
export { useAutopayOn, useCurrentServices, useCurrentStatus } from "./savedAutopay";
export { formattedServiceName, productTypesOf, serviceAddressOf } from "./serviceNames";
export {
  bareAmount,
  billedCents,
  currencyOf,
  getBanInFocusServiceName,
  isAmountUnknown,
  isAutoPayAccount,
  isCombinedUnlinked,
  isMainUnifiedCard,
  isServiceHasError,
  mayOwe,
  signedAmount,
} from "./services";
