export {
  getTrialActivationData,
  getTrialStatus,
  type TrialActivationData,
  TrialStatus,
} from "./trialStorage";
