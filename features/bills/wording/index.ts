export { useCurrentServices, useCurrentStatus, useTurnedOff } from "./autopayTurnedOff";
export { BillAndPaymentError, BillAndPaymentPastDueText } from "./blocks";
export { formatCombinedBillServices } from "./formatCombinedBillServices";
export { formatMessage } from "./formatMessage";
export { JustPaid } from "./JustPaid";
export { type BillLabels, billLabels, fill } from "./labels";
export { autopayMethodLabel } from "./paymentMethodLabel";
export { StatusText } from "./StatusText";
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
