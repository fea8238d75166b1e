export { CameraView } from "./CameraView";
export type { CameraHandle, CameraViewProps, CapturedMedia, CodeType, ReadCode } from "./types";
