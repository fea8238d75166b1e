export { AssociatedPlanCard, type AssociatedPlanCardProps } from "./AssociatedPlanCard";
export { BanSwitcher } from "./BanSwitcher";
export { BottomRibbonFooter } from "./BottomRibbonFooter";
export { CommonCardContainer } from "./CommonCardContainer";
export { CommonCardContent, type CommonCardContentProps } from "./CommonCardContent";
export { CommonCardCta, type CommonCardCtaProps } from "./CommonCardCta";
export { ConnectedDevicesItem, deviceStatusLine } from "./ConnectedDevicesItem";
export { type CardAction, runCardAction } from "./cardAction";
export { DataUsageIcon } from "./DataUsageIcon";
export { DataUsageProgressBar, UNLIMITED_DATA } from "./DataUsageProgressBar";
export { DataUsageTrend } from "./DataUsageTrend";
export { DeviceCardTouchable } from "./DeviceCardTouchable";
export { DeviceDataUsageCard } from "./DeviceDataUsageCard";
export { DeviceIconPlate } from "./DeviceIconPlate";
export { DeviceNetworkDetails } from "./DeviceNetworkDetails";
export { DevicesIconType } from "./DevicesIconType";
export { Divider } from "./Divider";
export { type DeviceLabels, useDeviceLabels } from "./deviceLabels";
export { GenericActionHeader } from "./GenericActionHeader";
export { type GenericCard, GenericCardCarousel } from "./GenericCardCarousel";
export { Graphic } from "./Graphic";
export { MyDevicesWrapper } from "./MyDevicesWrapper";
export { Promo } from "./Promo";
export { formatPauseUntilLabel } from "./pauseUntilLabel";
export { filterRecentDevices } from "./recentDevices";
export { DevicesStatusIcon, getWifiSpeedLabel, WifiIconByStrength, WifiSignal } from "./signalIcons";
export { isSupportFeatureSupported } from "./supportFeatures";
export {
  CommonCardContainerTestIds,
  CommonCardCtaTestIds,
  HorizontalCardTestIds,
  PauseModalTestIds,
  profileDetailsHeaderTestIds,
} from "./testIds";
export { useHandleLinking } from "./useHandleLinking";
export { useLocationPermissionStatus } from "./useLocationPermissionStatus";
export { useTieredSnackbarErrors } from "./useTieredSnackbarErrors";
