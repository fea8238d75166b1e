export { WifiCreateEditModal, type WifiCreateEditModalProps } from "./WifiCreateEditModal";
