export { activateEsim, type EsimActivationResult } from "./installation";
export type { SentFeed, TutorialPage } from "./overBuiltIn";
export type { TrialActivationRequest } from "./records";
export { activateTrial, hasRegistered, typedDetails } from "./registration";
export { resetDeviceCheckData } from "./resetDeviceCheckData";
export { useTrialPage } from "./state";
