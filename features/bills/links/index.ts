export {
  BILLING_CENTER,
  BILLING_SUPPORT,
  type CardButton,
  type CtaOptions,
  cardImpression,
  getCTAButton,
  namesTheWay,
  openWebLink,
  sendLinkClick,
} from "./cardButtons";
export { openAutopayOf } from "./openAutopayOf";
export { useParkedLink } from "./parkedLink";
export { autoPayCtaOf, viewBillCtaOf } from "./serviceCtas";
export { useOpener } from "./useOpener";
