export type { DownloadResult, ExtenderStatusAnswer, RouterStatusAnswer, UploadResult } from "./answers";
export {
  enableGuestWifi,
  getRouterDownloadSpeed,
  getRouterUploadSpeed,
  initExtenderReboot,
  initRestartNetworkService,
  initRouterReboot,
  saveDeviceSpeedTest,
  updateNetworkPassphrase,
  updateNetworkSSID,
} from "./gatewayService";
export { isGatewayDown, orGoneDown } from "./orGoneDown";
export {
  initExtenderRebootPersistence,
  initRouterRebootPersistence,
  STILL_POLLING,
} from "./reboot";
export { refreshUserServiceInfoAndAccountStatuses } from "./refreshAccountStatuses";
export {
  enableSecuredGuestWifi,
  getPassphraseUpdate,
  getSecuredExtenderStatus,
  getSecuredRouterDownloadSpeed,
  getSecuredRouterStatus,
  getSecuredRouterUploadSpeed,
  getSSIDUpdate,
} from "./secured";
export { type CheckupFinding, getDOMIVOServiceCheckup, type ServiceCheckup } from "./serviceCheckup";
export {
  extenderRecord,
  gatewayRecord,
  loadExtenderStatus,
  loadGatewayStatus,
  readingOfGateway,
  readingOfHomeTitle,
  recordExtender,
  recordGateway,
} from "./statusRecords";
export { transformNetworks } from "./transformNetworks";
export { extenderUnit, gatewayUnit, type Unit } from "./units";
export {
  DELAY_TIMEOUT_MS,
  getRebootProcessTimeoutMS,
  waitForExtender,
  waitForGateway,
} from "./waitUntilOnline";
