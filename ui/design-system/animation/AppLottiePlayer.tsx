import { type LottieHandle, LottieView, type LottieViewProps } from "@quarvel/platform/animation";
import { type Ref, useRef } from "react";

export type AppLottiePlayerProps = LottieViewProps & { ref?: Ref<LottieHandle> };

export const useAppLottiePlayerRef = () => useRef<LottieHandle>(null);

/** A Lottie animation; it fills its container unless the caller sizes it. */
export function AppLottiePlayer({ style, ...rest }: AppLottiePlayerProps) {
  return <LottieView {...rest} style={[{ width: "100%", height: "100%" }, style]} />;
}
