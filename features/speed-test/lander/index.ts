export { SpeedTestLander } from "./SpeedTestLander";
