export { ProgressBar, type ProgressBarProps } from "./ProgressBar";
export { ProgressBarNative } from "./ProgressBarNative";
export { ProgressTracker, ProgressTrackerVariant } from "./ProgressTracker";
export { TopProgressBar } from "./TopProgressBar";
