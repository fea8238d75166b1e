export {
  AppAnimationPlayer,
  type AppAnimationPlayerProps,
  useAppAnimationPlayerRef,
} from "./AppAnimationPlayer";
export { AppAnimationPlayerConsts } from "./AppAnimationPlayerConsts";
export { AppLottiePlayer, type AppLottiePlayerProps, useAppLottiePlayerRef } from "./AppLottiePlayer";
export { AppRivePlayer, type AppRivePlayerProps, useRivePlayerRef } from "./AppRivePlayer";
export {
  LOADING_INDICATOR_VARIANTS,
  LoadingIndicator,
  LoadingIndicatorVariations,
  VariationPropsEnum,
} from "./LoadingIndicator";
export { circle, fill, group, lastPictureOf, line, lottieDocument, stroke, trim } from "./lottieDocument";
export { lotties, spinner } from "./lotties";
export { ProgressIndicator } from "./ProgressIndicator";
