export type { BankLinkRequest } from "./bank-link/trustlyHtml";
