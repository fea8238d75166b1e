export { SpeedTestModule } from "./SpeedTestModule";
