export type {
  ActionCardData,
  ActionOfCard,
  BlockedCallsData,
  CallSetting,
  CallSettingsData,
  CountOfCalls,
  DetailsOverviewData,
  DeviceSecurityData,
  MessageData,
  OverviewTabsData,
  ScoreData,
  ScorePart,
} from "./cardData";
export { MobileSecurityDeviceDetails } from "./MobileSecurityDeviceDetails";
export { MsdbSecuritySectionPage } from "./MsdbSecuritySectionPage";
