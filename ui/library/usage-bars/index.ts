export { SingleDeviceProgressBar } from "./SingleDeviceProgressBar";
export {
  type ProgressItem,
  SingleLineProgressBarWithSeparators,
  singleLineProgressBarWithSeparatorsIds,
} from "./SingleLineProgressBarWithSeparators";
export { calculateDataUsedByAllDevices, calculateIndividualUsageBarWidth } from "./usageWidths";
