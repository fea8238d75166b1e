import { http } from "@quarvel/platform/http";
import type { AnimationItem } from "lottie-web";
import { type Ref, useEffect, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import type { LottieHandle, LottieViewProps } from "./types";

const ASPECTS = { contain: "xMidYMid meet", cover: "xMidYMid slice", center: "xMidYMid meet" };

async function documentOf(source: string | object): Promise<object> {
  // The player writes into what it is given.
  if (typeof source === "object") return structuredClone(source);
  const { status, text } = await http({ url: source });
  if (status >= 400) throw new Error(`The animation was answered with ${status}`);
  return JSON.parse(text);
}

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
    Promise.all([import("lottie-web/build/player/lottie_light"), documentOf(document)])
      .then(([{ default: lottie }, animationData]) => {
        if (isGone) return;
        const animation = lottie.loadAnimation({
          container: host.current as unknown as HTMLElement,
          renderer: "svg",
          loop,
          autoplay: autoPlay,
          animationData,
          rendererSettings: { preserveAspectRatio: ASPECTS[resizeMode] },
        });
        player.current = animation;
        animation.setSpeed(speed);
        animation.addEventListener("complete", () => latest.current.onAnimationFinish?.(false));
        latest.current.onAnimationLoaded?.();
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
