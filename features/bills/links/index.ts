export {
  BILLING_CENTER,
  type CardButton,
  type CtaOptions,
  cardImpression,
  getCTAButton,
  openWebLink,
  sendLinkClick,
} from "./cardButtons";
export { openAutopayOf } from "./openAutopayOf";
export { useParkedLink } from "./parkedLink";
export { useOpener } from "./useOpener";
