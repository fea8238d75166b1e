export { EarlierPayments, useEarlierPayments } from "./EarlierPayments";
export { FormPaid } from "./FormPaid";
export { useBotPayment } from "./useBotPayment";
