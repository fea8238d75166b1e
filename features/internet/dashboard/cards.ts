export {
  InternetDashboardConnectedDevicesCardAdapterV2,
  InternetDashboardConnectedDevicesCardAdapterV3,
} from "./connected-devices/ConnectedDevicesCard";
export { DashboardHeaderCardLoader } from "./header/DashboardHeaderCardLoader";
export { InternetDashboardHeaderCard } from "./header/InternetDashboardHeaderCard";
export { IBCardHolder } from "./sections/IBCardHolder";
export { InternetDashboardHardwareCard } from "./sections/InternetDashboardHardwareCard";
export { InternetDashboardUsageSpeedCard } from "./sections/InternetDashboardUsageSpeedCard";
export { InternetPlanSection } from "./sections/InternetPlanSection";
export { RgExtenderDetailsHeaderCard } from "./unit/RgExtenderDetailsHeaderCard";
export { RgExtenderDeviceInfoCard } from "./unit/RgExtenderDeviceInfoCard";
