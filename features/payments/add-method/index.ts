export type { BankLinkRequest } from "./bank-link/trustlyHtml";
export { AddPaymentMethodFooter } from "./forms/AddPaymentMethodFooter";
