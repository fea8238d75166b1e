export { SpeedTestHistoryScreen } from "./SpeedTestHistoryScreen";
