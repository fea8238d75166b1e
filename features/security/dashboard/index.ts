export type {
  DayOfCalls,
  DeviceData,
  EntrypointDetails,
  LockOverviewData,
  OverviewGraphData,
  SpamAlertData,
} from "./cardData";
