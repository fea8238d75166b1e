export { type AddonsData, AddonsSection } from "./addons/AddonsSection";
export { DeviceInfoCard, type DeviceInfoData } from "./device/DeviceInfoCard";
export { DeviceProtectionCard, type ProtectionData } from "./device/DeviceProtectionCard";
export {
  DeviceState,
  EquipmentCategory,
  getDeviceState,
  mapEquipmentCategoryToMyQuarvelIconName,
} from "./device/device";
export { WarrantyCard, type WarrantyData } from "./device/WarrantyCard";
export { type DeviceDetailsData, WirelessTabsContainerCard } from "./device/WirelessTabsContainerCard";
export type { InstallmentsData } from "./installments/installments";
export { WirelessDashboardInstallmentsCard } from "./installments/WirelessDashboardInstallmentsCard";
export { type RefreshCardData, RefreshConnectionCard } from "./RefreshConnectionCard";
export { WirelessDashboardPage } from "./WirelessDashboardPage";
export { type PlanCardData, WirelessPlanCard } from "./WirelessPlanCard";
