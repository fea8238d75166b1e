export { ProgressBar, type ProgressBarProps } from "./ProgressBar";
export { ProgressBarNative, type ProgressBarNativeProps } from "./ProgressBarNative";
export { ProgressTracker, type ProgressTrackerProps, ProgressTrackerVariant } from "./ProgressTracker";
export { TopProgressBar, type TopProgressBarProps } from "./TopProgressBar";
