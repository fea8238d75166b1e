export {
  DeviceAssociationAction,
  FlowType,
  InternetStackScreenName,
  SupportStackScreenName,
  WirelessDevicePlanDetailsScreens,
  WirelessStackScreenName,
} from "./featureScreenNames";
export { NavigationTabs, ZidaruduTabScreenName } from "./mainPageTabs";
export {
  AccountOverviewRoute,
  MainStackScreenName,
  SharedTabsScreensStackScreenName,
} from "./mainScreenNames";
