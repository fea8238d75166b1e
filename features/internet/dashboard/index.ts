export type {
  BackupCardData,
  ConnectedDevicesData,
  DashboardHeaderData,
  DeviceInfoData,
  HardwareData,
  PlanData,
  UnitHeaderData,
  UsageSpeedData,
} from "./cardData";
