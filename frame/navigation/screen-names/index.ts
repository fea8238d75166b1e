export {
  DeviceAssociationAction,
  FlowType,
  InternetStackScreenName,
  SupportStackScreenName,
  WirelessDevicePlanDetailsScreens,
  WirelessStackScreenName,
} from "./featureScreenNames";
export {
  AccountOverviewRoute,
  MainStackScreenName,
  SharedTabsScreensStackScreenName,
} from "./mainScreenNames";
