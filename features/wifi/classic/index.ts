export { WifiCreateEditModal } from "./WifiCreateEditModal";
