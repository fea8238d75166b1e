export { LottieView } from "./LottieView";
export { RiveView } from "./RiveView";
export { RiveAlignment, RiveFit, type RiveHandle, type RiveViewProps } from "./riveTypes";
export type { LottieHandle, LottieViewProps } from "./types";
