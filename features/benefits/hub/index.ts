export type { BenefitsHubData, BenefitsVerificationStatus, TermsAndConditions } from "./hubData";
export { BenefitsHubStackScreenName } from "./names";
export { BenefitsModalTermsAndConditions } from "./parts/BenefitsModalTermsAndConditions";
