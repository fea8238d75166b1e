export { announceChange, withConfirmedChanges } from "./changeSetting";
export { handleSaveSettings } from "./handleSaveSettings";
export { handleTogglesUpdate } from "./handleTogglesUpdate";
export {
  convertToggleAction,
  convertToggleId,
  createRadioButtons,
  determineModalState,
  generateRingmoatSettingsToggle,
  getRedesignToggleLabel,
  isSendToVoiceOptionEnabled,
} from "./options";
export { generateSettingsLinkName, getRiskStatus, getSettingsPageName, getSettingsPageUrl } from "./pages";
export { impressionViewData, sendResponseAnalytics } from "./reports";
export {
  FlagState,
  getFilteredCtnsIds,
  getSuccessFlag,
  getToggleById,
  getToggleState,
  isRingmoatSettingsStatus,
  ModalStates,
  type RingmoatRadioEntry,
  type RingmoatSettingsTexts,
  type RingmoatToggleChange,
  type RingmoatToggleOption,
  StatusCode,
  SuccessFlag,
} from "./ringmoat";
export { ringmoatSettingsUpdate } from "./ringmoatSettingsUpdate";
export { getRingmoatSettings } from "./settingsService";
