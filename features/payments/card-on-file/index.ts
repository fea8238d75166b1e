export { CardOnFile } from "./CardOnFile";
export { LegalTermsModalTray } from "./LegalTermsModalTray";
export { useAsksForCardOnFile } from "./useAsksForCardOnFile";
