export { LottieView } from "./LottieView";
export { RiveView } from "./RiveView";
export type { LottieHandle, LottieViewProps, RiveHandle, RiveViewProps } from "./types";
