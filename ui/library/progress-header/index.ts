export { ProgressBarHeader, progressBarHeaderTestIds, progressBarTestIds } from "./ProgressBarHeader";
