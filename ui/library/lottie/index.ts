export { AppLottieView } from "./AppLottieView";
export { DynamicLottieView } from "./DynamicLottieView";
export { SkinAnimation } from "./SkinAnimation";
