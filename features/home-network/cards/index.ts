export { AssociatedPlanCard, type AssociatedPlanCardProps } from "./AssociatedPlanCard";
export { BanSwitcher, type BanSwitcherProps } from "./BanSwitcher";
export { BottomRibbonFooter } from "./BottomRibbonFooter";
export { CommonCardContainer } from "./CommonCardContainer";
export { CommonCardContent, type CommonCardContentProps } from "./CommonCardContent";
export { CommonCardCta, type CommonCardCtaProps } from "./CommonCardCta";
export { ConnectedDevicesItem, deviceStatusLine } from "./ConnectedDevicesItem";
export { type CardAction, runCardAction } from "./cardAction";
export { DataUsageIcon, DEVICE_ICON_SIZE_32 } from "./DataUsageIcon";
export { DataUsageProgressBar, type DataUsageProgressBarProps, UNLIMITED_DATA } from "./DataUsageProgressBar";
export { DataUsageTrend, type DataUsageTrendProps } from "./DataUsageTrend";
export { DeviceCardTouchable } from "./DeviceCardTouchable";
export { DeviceDataUsageCard, type DeviceDataUsageCardProps } from "./DeviceDataUsageCard";
export { DeviceIconPlate } from "./DeviceIconPlate";
export { DeviceNetworkDetails } from "./DeviceNetworkDetails";
export { DevicesIconType, typeToIconNameMap } from "./DevicesIconType";
export { Divider } from "./Divider";
export { type DeviceLabels, useDeviceLabels } from "./deviceLabels";
export { GenericActionHeader } from "./GenericActionHeader";
export { type GenericCard, GenericCardCarousel } from "./GenericCardCarousel";
export { Graphic, type GraphicDescriptor } from "./Graphic";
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
export { type ServerLink, useHandleLinking } from "./useHandleLinking";
export { useLocationPermissionStatus } from "./useLocationPermissionStatus";
export { useTieredSnackbarErrors } from "./useTieredSnackbarErrors";
