import type { AnimationItem } from "lottie-web";
import { type Ref, useEffect, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import type { LottieHandle, LottieViewProps } from "./types";

const ASPECTS = { contain: "xMidYMid meet", cover: "xMidYMid slice", center: "xMidYMid meet" };

export function LottieView({
  source,
  autoPlay = false,
  loop = true,
  speed = 1,
  resizeMode = "contain",
  style,
  testID,
  accessibilityLabel,
  ref,
  ...events
}: LottieViewProps & { ref?: Ref<LottieHandle> }) {
  const host = useRef<View>(null);
  const player = useRef<AnimationItem>(undefined);
  const latest = useRef(events);
  latest.current = events;
  // A caller may write `source={{ uri }}` anew at each draw.
  const address = "uri" in source ? (source.uri as string) : undefined;
  const document = address ?? source;

  useImperativeHandle(ref, () => ({
    play: () => player.current?.play(),
    pause: () => player.current?.pause(),
    reset: () => player.current?.goToAndStop(0),
  }));

  useEffect(() => {
    let isGone = false;
    // This build of the player runs no code out of the documents.
    import("lottie-web/build/player/lottie_light")
      .then(({ default: lottie }) => {
        if (isGone) return;
        const animation = lottie.loadAnimation({
          container: host.current as unknown as HTMLElement,
          renderer: "svg",
          loop,
          autoplay: autoPlay,
          ...(typeof document === "string"
            ? { path: document }
            : // The player writes into what it is given.
              { animationData: structuredClone(document) }),
          rendererSettings: { preserveAspectRatio: ASPECTS[resizeMode] },
        });
        player.current = animation;
        animation.setSpeed(speed);
        animation.addEventListener("complete", () => latest.current.onAnimationFinish?.(false));
        animation.addEventListener("DOMLoaded", () => latest.current.onAnimationLoaded?.());
        animation.addEventListener("data_failed", () =>
          latest.current.onAnimationFailure?.("The animation did not load"),
        );
      })
      .catch((error) => latest.current.onAnimationFailure?.(String(error)));
    return () => {
      isGone = true;
      player.current?.destroy();
      player.current = undefined;
    };
  }, [document, loop, autoPlay, speed, resizeMode]);

  return (
    <View
      ref={host}
      style={style}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      role={accessibilityLabel ? "img" : undefined}
    />
  );
}
