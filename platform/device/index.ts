export {
  appVersion,
  deviceMaker,
  deviceModel,
  deviceName,
  isAndroid,
  isIos,
  isTablet,
  isWeb,
  osVersion,
} from "./device";
export { uniqueId } from "./uniqueId";
