/*
 * Draws a Lottie animation in the browser as SVG inside a plain view. An effect loads the player
 * and the document side by side, builds the animation and keeps it in a ref that the handle's
 * commands use. A command that comes too early waits there for the animation. A new document,
 * start mode or fit destroys the animation and builds another.
 */
import { http } from "@quarvel/platform/http";
import type { AnimationItem } from "lottie-web";
import { type Ref, useEffect, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import type { LottieHandle, LottieViewProps } from "./types";

type Wish = (animation: AnimationItem) => void;

/**
 * In a 300 by 100 view, a 100 by 100 animation keeps scale 1 with "meet"; "slice" scales it by 3
 * and crops the height.
 */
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
  // Read through a ref, so that new callbacks do not load the animation again.
  const latest = useRef({ ...events, loop, speed });
  latest.current = { ...events, loop, speed };
  /** What was asked for last. The player comes late, and then takes it up. */
  const wish = useRef<Wish>(undefined);
  // A caller may write `source={{ uri }}` anew at each draw.
  const address = "uri" in source ? (source.uri as string) : undefined;
  // An address is compared by its text, a document by identity: a new object loads anew.
  const document = address ?? source;

  useImperativeHandle(ref, () => ({
    play: (startFrame, endFrame) =>
      ask((animation) => {
        // Frame 0 counts as given: play(0, 60) plays a segment, play(0) the animation as it
        // stands.
        if (startFrame === undefined || endFrame === undefined) animation.play();
        else animation.playSegments([startFrame, endFrame], true);
      }),
    pause: () => ask((animation) => animation.pause()),
    reset: () =>
      ask((animation) => {
        // Frame 0 is counted from the start of the segment in force, so the segment goes first.
        animation.resetSegments(true);
        animation.goToAndStop(0);
      }),
  }));

  function ask(command: Wish) {
    if (player.current) command(player.current);
    else wish.current = command;
  }

  // Changes a running animation without loading it again; one still loading takes the latest
  // values when it is built.
  useEffect(() => player.current?.setSpeed(speed), [speed]);
  useEffect(() => player.current?.setLoop(loop), [loop]);

  useEffect(() => {
    let isGone = false;
    // This build of the player runs no code out of the documents.
    Promise.all([import("lottie-web/build/player/lottie_light"), documentOf(document)])
      .then(([{ default: lottie }, animationData]) => {
        // The view may have gone, or its document changed, while this one was loading.
        if (isGone) return;
        const animation = lottie.loadAnimation({
          container: host.current as unknown as HTMLElement,
          renderer: "svg",
          loop: latest.current.loop,
          autoplay: autoPlay,
          animationData,
          rendererSettings: { preserveAspectRatio: ASPECTS[resizeMode] },
        });
        player.current = animation;
        animation.setSpeed(latest.current.speed);
        animation.addEventListener("complete", () => latest.current.onAnimationFinish?.(false));
        wish.current?.(animation);
        wish.current = undefined;
        latest.current.onAnimationLoaded?.();
      })
      .catch((error) => latest.current.onAnimationFailure?.(String(error)));
    return () => {
      isGone = true;
      player.current?.destroy();
      player.current = undefined;
    };
  }, [document, autoPlay, resizeMode]);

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
