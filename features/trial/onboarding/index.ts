export { EsimActivationLoader } from "./EsimActivationLoader";
export { TryQuarvelEligibility } from "./eligibility/TryQuarvelEligibility";
export { StartTrial } from "./StartTrial";
export { SuccessPage } from "./SuccessPage";
export { TryQuarvelEsimActivationError } from "./TryQuarvelEsimActivationError";
export { TryQuarvelFooter } from "./TryQuarvelFooter";
export { ActivationSteps } from "./wizard/ActivationSteps";
