export {
  PrivacyStatus,
  privacyStatusManager,
  privacyStatusStorage,
  usePrivacyStatus,
} from "./privacyStatus";
