import { AppLottiePlayer, type AppLottiePlayerProps, useAppLottiePlayerRef } from "./AppLottiePlayer";

export type AppAnimationPlayerProps = { type?: "lottie" } & AppLottiePlayerProps;

const variationsMap = { lottie: AppLottiePlayer };

export const useAppAnimationPlayerRef = useAppLottiePlayerRef;

/** Plays an animation; content of a kind that we cannot play is left out. */
export function AppAnimationPlayer({ type, ...rest }: AppAnimationPlayerProps) {
  const Player = type && variationsMap[type];
  return Player ? <Player {...rest} /> : null;
}
