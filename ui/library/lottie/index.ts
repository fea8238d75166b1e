export { AppLottieView, type AppLottieViewProps } from "./AppLottieView";
export { DynamicLottieView, type DynamicLottieViewProps } from "./DynamicLottieView";
export { SkinAnimation } from "./SkinAnimation";
