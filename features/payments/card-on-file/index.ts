export { CardOnFile, type CardOnFileProps } from "./CardOnFile";
export { LegalTermsModalTray } from "./LegalTermsModalTray";
export { useAsksForCardOnFile } from "./useAsksForCardOnFile";
