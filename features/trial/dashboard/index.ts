export {
  type LongLegalModalProps,
  TryQuarvelConfirmLongLegalModal,
  TryQuarvelConfirmLongLegalModalV2,
} from "./legal/longLegalModals";
export { TrialNumber as OlderTrialNumber } from "./older/TrialNumber";
export { TrialNumber, type TrialNumberProps } from "./TrialNumber";
export { TryQuarvelDashboard } from "./TryQuarvelDashboard";
