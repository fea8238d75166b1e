import { type Ref, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import Rive, { Fit, type RiveRef } from "rive-react-native";
import type { RiveHandle, RiveViewProps } from "./types";

export function RiveView({
  source,
  autoPlay = true,
  resizeMode = "contain",
  artboard,
  stateMachine,
  onAnimationFailure,
  style,
  testID,
  accessibilityLabel,
  ref,
}: RiveViewProps & { ref?: Ref<RiveHandle> }) {
  const player = useRef<RiveRef>(null);

  useImperativeHandle(ref, () => ({
    play: () => player.current?.play(),
    pause: () => player.current?.pause(),
    setInput: (name, value) => stateMachine && player.current?.setInputState(stateMachine, name, value),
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
        fit={resizeMode === "cover" ? Fit.Cover : Fit.Contain}
        artboardName={artboard}
        stateMachineName={stateMachine}
        // Without a listener the player ends the app when an animation does not load.
        onError={({ message }) => onAnimationFailure?.(message)}
        style={{ flex: 1 }}
      />
    </View>
  );
}
