export {
  CommonShortLegalCard,
  type CommonShortLegalCardProps,
  commonShortLegalCardTestIds,
} from "./CommonShortLegalCard";
export { EulaWebView } from "./EulaWebView";
export { HeaderLegalInModal } from "./HeaderLegalInModal";
export { LegalLoader } from "./LegalLoader";
export { LegalText } from "./LegalText";
export { LongLegalModal, type LongLegalModalProps } from "./LongLegalModal";
export { LongLegalText } from "./LongLegalText";
export {
  fetchGeneralLongLegal,
  fetchOfferDetailsLongLegal,
  getLicenseAgreement,
  LEGAL_PATH_KEY,
} from "./legalService";
export { formatShortLegal, isHtmlStructured, nonBreakText, PayloadType } from "./legalTexts";
export { PageLogoAndText } from "./PageLogoAndText";
export { RenderLongLegalMessage } from "./RenderLongLegalMessage";
