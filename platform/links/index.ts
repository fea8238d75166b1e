export { canOpen, forgetHistory, initialUrl, onUrl, open, openAppSettings, sendIntent } from "./links";
