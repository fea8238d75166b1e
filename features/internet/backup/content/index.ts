export {
  getIBActivationConfirmation,
  getIBDeviceSettingsV2,
  getIBOfferDetails,
  getIBUsage,
  getInternetBackupAgreement,
  sendAcceptTermsAndConditions,
  toggleHybridAccess,
} from "./backupService";
export type {
  ActivationConfirmation,
  ActivationContent,
  ActivationCta,
  BackupAgreement,
  BackupDevice,
  BackupOffer,
  BackupSettings,
  BackupUsage,
  FaqContent,
  FaqItem,
  MarketingCard,
  Titled,
  UpNextItem,
} from "./content";
export { IBFaqButton, IBFaqModal, IBTNCModal } from "./sheets";
export { text } from "./texts";
