export { TrialPeriodStatus } from "./trialPeriod";
export {
  getTrialActivationData,
  getTrialStatus,
  type TrialActivationData,
  TrialStatus,
} from "./trialStorage";
export { TryQuarvelModule } from "./tryQuarvelModule";
