import { type LottieHandle, LottieView, type LottieViewProps } from "@quarvel/platform/animation";
import type { Ref } from "react";

type AppLottieViewProps = LottieViewProps & {
  /** Where phones find the pictures that the animation names. */
  imageAssetsFolder?: string;
  hardwareAccelerationAndroid?: boolean;
  ref?: Ref<LottieHandle>;
};

/** A Lottie animation, shipped with the app or from an address. */
export const AppLottieView = (props: AppLottieViewProps) => <LottieView {...props} />;
