/*
 * Chooses the Lottie or the Rive player by the type prop and hands all props on to it.
 */
import type { LottieHandle, RiveHandle } from "@quarvel/platform/animation";
import { useRef } from "react";
import { AppLottiePlayer, type AppLottiePlayerProps } from "./AppLottiePlayer";
import { AppRivePlayer, type AppRivePlayerProps } from "./AppRivePlayer";

export type AppAnimationPlayerProps =
  ({ type: "lottie" } & AppLottiePlayerProps) | ({ type: "rive" } & AppRivePlayerProps);

/**
 * Typed as both handles at once, so one ref fits either kind of player.
 */
export const useAppAnimationPlayerRef = () => useRef<LottieHandle & RiveHandle>(null);

/** Plays an animation; content of a kind that we cannot play is left out. */
export function AppAnimationPlayer(props: AppAnimationPlayerProps) {
  switch (props.type) {
    case "lottie":
      return <AppLottiePlayer {...props} />;
    case "rive":
      return <AppRivePlayer {...props} />;
    // The types rule this out, but data that arrives at run time may still carry another type.
    default:
      return null;
  }
}
