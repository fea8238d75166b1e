/*
 * Plays a Rive animation with the phone's native player, inside a view that carries the style and
 * the accessibility label. The handle passes commands to the player through a ref and reads inputs
 * back asynchronously. Playing and each change of state tell the listeners that inputs may have
 * changed.
 */
import { type Ref, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import Rive, { type Alignment, AutoBind, type Fit, type RiveRef } from "rive-react-native";
import type { RiveHandle, RiveViewProps } from "./riveTypes";
import { useInputListeners } from "./useInputListeners";

export function RiveView({
  source,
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
  const player = useRef<RiveRef>(null);
  // The same object at every draw, so a listener added once stays known.
  const listeners = useInputListeners();

  useImperativeHandle(ref, () => ({
    play: () => player.current?.play(),
    pause: () => player.current?.pause(),
    // Inputs belong to a state machine: without its name nothing is set.
    setInput: (name, value) => stateMachine && player.current?.setInputState(stateMachine, name, value),
    async getInput(name, kind) {
      const read = kind === "boolean" ? player.current?.getBooleanState : player.current?.getNumberState;
      // A missing player, a failed read and null all become undefined, while false and 0 come
      // through as real values.
      return (await read?.(name).catch(() => null)) ?? undefined;
    },
    onInputsChange: listeners.add,
  }));

  return (
    <View
      style={style}
      testID={testID}
      accessible={!!accessibilityLabel}
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
    >
      <Rive
        ref={player}
        url={source.uri}
        autoplay={autoPlay}
        fit={resizeMode as Fit}
        alignment={alignment as Alignment}
        dataBinding={AutoBind(dataBinding?.autoBind ?? false)}
        onPlay={listeners.tell}
        onStateChanged={listeners.tell}
        artboardName={artboard}
        stateMachineName={stateMachine}
        // Without a listener the player ends the app when an animation does not load.
        onError={({ message }) => onAnimationFailure?.(message)}
        style={{ flex: 1 }}
      />
    </View>
  );
}
