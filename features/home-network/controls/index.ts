export { formResponseStatus } from "@quarvel/features/home-network/analytics";
export { changeInHome, isPauseMade, profileIn } from "./changeInHome";
export {
  associateMobilityDevice,
  blockedDevice,
  blockMobilityDevice,
  type DeviceChange,
  type DeviceVpn,
  type PriorityAnswer,
  postDeviceVPN,
  prioritizeDevice,
  setPriority,
  updateDeviceNameAndType,
} from "./deviceService";
export {
  getHeaderandBody,
  handleToastResponse,
  priorityWords,
  sendBlockFormResponse,
  sendPauseFormresponse,
  showBlockToast,
  showInfoToast,
  showLimitToast,
  showOutcomeToast,
} from "./feedback";
export { isStored } from "./isStored";
export { ASK_AGAIN } from "./keepChanged";
export { ALLOWED_SPECIAL_CHARS, hasOnlyNameCharacters, refusedCharactersText } from "./nameCharacters";
export {
  type PauseChoice,
  PauseDurationModal,
  type PauseDurationModalProps,
  useShowUntilIResume,
} from "./PauseDurationModal";
export { PauseModal, PauseModalContent } from "./PauseModal";
export {
  advancedPauseProfile,
  forgetPausesOf,
  type PauseDuration,
  pauseCellularDevice,
  pauseDevice,
  standingAfter,
} from "./pauseService";
export { useDeliveredPause } from "./useDeliveredPause";
export { type PauseOptions, usePause } from "./usePause";
export { useTieredErrors } from "./useTieredErrors";
