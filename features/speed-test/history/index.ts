export { LatestTestsChart } from "./LatestTestsChart";
export { SpeedTestHistoryScreen } from "./SpeedTestHistoryScreen";
