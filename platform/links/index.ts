export { canOpen, initialUrl, onUrl, open, openAppSettings, sendIntent } from "./links";
