/*
 * Plays a Lottie animation with the phone's native player and gives callers a small handle instead
 * of the player itself. Calls on the handle do nothing while no player is mounted.
 */
import NativeLottieView, { type AnimationObject } from "lottie-react-native";
import { type Ref, useImperativeHandle, useRef } from "react";
import type { LottieHandle, LottieViewProps } from "./types";

export function LottieView({ source, ref, ...others }: LottieViewProps & { ref?: Ref<LottieHandle> }) {
  const player = useRef<NativeLottieView>(null);
  useImperativeHandle(ref, () => ({
    play: (startFrame, endFrame) => player.current?.play(startFrame, endFrame),
    pause: () => player.current?.pause(),
    reset: () => player.current?.reset(),
  }));
  return <NativeLottieView {...others} source={source as AnimationObject} ref={player} />;
}
