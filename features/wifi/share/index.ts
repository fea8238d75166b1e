export { ShareWiFiModal } from "./ShareWiFiModal";
