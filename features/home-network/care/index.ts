export { GroupDeviceCard } from "./GroupDeviceCard";
export { OneButtonImageView } from "./OneButtonImageView";
export { SupportInternetNavigator } from "./priority/SupportInternetNavigator";
