export { DeviceSpeedTestStackScreen, GatewaySpeedTestStackScreen } from "./runStacks";
export { SpeedTestLocationModal } from "./SpeedTestLocationModal";
export { SpeedTestStackScreen } from "./SpeedTestStackScreen";
