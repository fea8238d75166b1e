// The words and records of the speed tests. This room imports only types, so that every room and the sandbox can.
export type {
  ActionStep,
  CardAndHistory,
  CardAndHistoryAnswer,
  DeviceTestRecord,
  Histories,
  HistoryAnalytics,
  HistoryTab,
  HomeHistoryEntry,
  InternetCardAndHistory,
  LocationAndNetworkStatus,
  ShownSpeed,
  SpeedTestEntryCardData,
  SpeedTestMetaData,
  SpeedTestResultParams,
  SpeedUseCase,
  TestedDevice,
  WirelessCardAndHistory,
  WirelessHistoryEntry,
  WirelessSpeedTestCardData,
} from "./records";
export {
  DeviceSpeedTestStackScreenName,
  GatewaySpeedTestStackScreenName,
  type GatewayTestParams,
  type SpeedTestParams,
  SpeedTestStackScreenName,
  type TestedLine,
  WIRELESS_DASHBOARD_DEVICE_SPEED_TEST_CARD,
} from "./screens";
export {
  CommonSpeedTestStatus,
  GatewaySpeedTestState,
  getCommonStatus,
  MetricType,
  RelayType,
  SpeedTestAnimStatus,
  SpeedTestQualityResult,
  SpeedTestRunTypes,
  SpeedTestState,
} from "./statuses";
export { NO_FIGURE, PUBLIC_QUARVEL_WIFI, toKbps, toMbps } from "./units";
