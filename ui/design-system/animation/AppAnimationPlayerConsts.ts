/*
 * Gathers layout constants and two hooks that mirror a Rive input in React state. Both hooks share
 * one implementation that reads on mount, reads again after a reported change and writes through a
 * setter.
 */
import { RiveAlignment, RiveFit, type RiveHandle } from "@quarvel/platform/animation";
import { type RefObject, useCallback, useEffect, useState } from "react";

type Player = RefObject<RiveHandle | null>;

function useRiveInput<Value extends boolean | number>(
  player: Player,
  name: string,
  kind: "boolean" | "number",
) {
  const [value, setValue] = useState<Value>();
  // The ref is read when this effect runs, and filling it later does not run the effect again; the
  // player must therefore be mounted by then.
  useEffect(() => {
    // Reading is asynchronous, so an answer may arrive after cleanup; this flag discards it.
    let isGone = false;
    const read = async () => {
      const present = await player.current?.getInput(name, kind);
      if (!isGone) setValue(present as Value | undefined);
    };
    read();
    const leave = player.current?.onInputsChange(read);
    return () => {
      isGone = true;
      leave?.();
    };
  }, [player, name, kind]);

  const set = useCallback(
    (next: Value) => {
      // The state is set at once, without waiting for the animation to report the change.
      player.current?.setInput(name, next);
      setValue(next);
    },
    [player, name],
  );
  return [value, set] as const;
}

/** What a screen needs to lay out and steer a Rive animation. The hooks belong into the component that draws the player. */
export const AppAnimationPlayerConsts = {
  Fit: RiveFit,
  Alignment: RiveAlignment,
  AutoBind: (autoBind: boolean) => ({ autoBind }),
  useRiveBoolean: (player: Player, name: string) => useRiveInput<boolean>(player, name, "boolean"),
  useRiveNumber: (player: Player, name: string) => useRiveInput<number>(player, name, "number"),
};
