export { SingleDeviceProgressBar, type SingleDeviceProgressBarProps } from "./SingleDeviceProgressBar";
export {
  type ProgressItem,
  SingleLineProgressBarWithSeparators,
  type SingleLineProgressBarWithSeparatorsProps,
  singleLineProgressBarWithSeparatorsIds,
} from "./SingleLineProgressBarWithSeparators";
export { calculateDataUsedByAllDevices, calculateIndividualUsageBarWidth } from "./usageWidths";
