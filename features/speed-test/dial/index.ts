export { Dial, LiveDial } from "./Dial";
export { DIAL_SIZE, Gauge } from "./Gauge";
export { type Leg, measuringStep, type Step, useStep } from "./phases";
export { PoweredByOokla, SpeedTestPowered } from "./providerMark";
export { RunFailure } from "./RunFailure";
export { RunningTitle, type TitleLines } from "./RunningTitle";
export { SpeedTestDialPlate } from "./SpeedTestDialPlate";
export { SpeedTestPage } from "./SpeedTestPage";
export { connectionKind, homePath, phonePath, SpeedTestPill } from "./SpeedTestPill";
export {
  DIRECTION,
  DirectionTitle,
  GettingReady,
  useWirelessRun,
  WlsSpeedTestRunningDial,
} from "./WlsSpeedTestRunningDial";
