/*
 * Plays a Rive animation on a canvas in the browser. An effect imports the player on demand and
 * builds an animation for the given address and options; a change to one of these cleans it up and
 * builds another. Until the import is done, the handle's calls find no player and do nothing.
 * Loading and each new state tell the listeners that inputs may have changed.
 */
import type { Alignment, Fit, Rive } from "@rive-app/canvas-single";
import { type Ref, useEffect, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import type { RiveHandle, RiveViewProps } from "./riveTypes";
import { useInputListeners } from "./useInputListeners";

export function RiveView({
  source: { uri },
  autoPlay = true,
  resizeMode = "contain",
  alignment = "center",
  dataBinding,
  artboard,
  stateMachine,
  onAnimationFailure,
  style,
  testID,
  accessibilityLabel,
  ref,
}: RiveViewProps & { ref?: Ref<RiveHandle> }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const player = useRef<Rive>(undefined);
  // Kept in a ref, so that a new callback does not restart the animation.
  const fail = useRef(onAnimationFailure);
  fail.current = onAnimationFailure;
  const listeners = useInputListeners();
  // The effect depends on this plain value, as a caller may write the `dataBinding` object anew at
  // each draw.
  const autoBind = dataBinding?.autoBind;

  // Looked up at each call, as a rebuilt animation has inputs of its own. Gives undefined without
  // a state machine or a match.
  const inputNamed = (name: string) =>
    (stateMachine ? player.current?.stateMachineInputs(stateMachine) : [])?.find((one) => one.name === name);
  useImperativeHandle(ref, () => ({
    play: () => player.current?.play(),
    pause: () => player.current?.pause(),
    setInput(name, value) {
      const input = inputNamed(name);
      if (input) input.value = value;
    },
    getInput: async (name) => inputNamed(name)?.value,
    onInputsChange: listeners.add,
  }));

  useEffect(() => {
    let isGone = false;
    // The player is big, and few customers meet an animation of this kind.
    import("@rive-app/canvas-single")
      .then(({ Layout, Rive }) => {
        if (isGone || !canvas.current) return;
        const animation = new Rive({
          canvas: canvas.current,
          src: uri,
          autoplay: autoPlay,
          artboard,
          stateMachines: stateMachine,
          layout: new Layout({ fit: resizeMode as Fit, alignment: alignment as Alignment }),
          autoBind,
          onLoad() {
            // A canvas has 300 by 150 pixels unless told otherwise, and CSS would merely stretch
            // these to the size of the view.
            animation.resizeDrawingSurfaceToCanvas();
            listeners.tell();
          },
          onStateChange: listeners.tell,
          onLoadError: () => fail.current?.("The animation did not load"),
        });
        player.current = animation;
      })
      .catch((error) => fail.current?.(String(error)));
    return () => {
      isGone = true;
      // The player's memory lies outside the reach of garbage collection and has to be given back
      // by hand.
      player.current?.cleanup();
      player.current = undefined;
    };
  }, [uri, autoPlay, artboard, stateMachine, resizeMode, alignment, autoBind, listeners]);

  return (
    <View
      style={style}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      role={accessibilityLabel ? "img" : undefined}
    >
      <canvas ref={canvas} style={{ width: "100%", height: "100%" }} />
    </View>
  );
}
