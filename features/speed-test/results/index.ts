export { Measurements } from "./Measurements";
export { canOpenNetworkSettings, openNetworkSettings } from "./openNetworkSettings";
export { ResultsContainer } from "./ResultsContainer";
export { SpeedTestResultScreen } from "./SpeedTestResultScreen";
export { DeviceVerdict, GatewayVerdict } from "./verdicts";
