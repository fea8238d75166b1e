export { captureView } from "./capture";
export type { CaptureOptions } from "./types";
