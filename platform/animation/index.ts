export { LottieView } from "./LottieView";
export type { LottieHandle, LottieViewProps } from "./types";
