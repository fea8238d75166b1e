export { ShareWiFiModal, type ShareWiFiModalProps } from "./ShareWiFiModal";
