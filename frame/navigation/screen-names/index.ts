export {
  FlowType,
  InternetStackScreenName,
  SupportStackScreenName,
  WirelessDevicePlanDetailsScreens,
} from "./featureScreenNames";
export { NavigationTabs, ZidaruduTabScreenName } from "./mainPageTabs";
export {
  AccountOverviewRoute,
  MainStackScreenName,
  SharedTabsScreensStackScreenName,
} from "./mainScreenNames";
