export {
  appVersion,
  buildNumber,
  deviceMaker,
  deviceModel,
  deviceName,
  isAndroid,
  isIos,
  isTablet,
  isWeb,
  osVersion,
  uniqueId,
} from "./device";
