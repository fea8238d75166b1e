import type { MaskedInputHandle } from "@quarvel/ui/library/inputs/mask";
import { type RefObject, useRef, useState } from "react";
import type { TextInput } from "react-native";
import { KeyboardType, NUMBER_KEYBOARD_TYPE } from "./keyboardType";

type ChainedInput = TextInput | MaskedInputHandle | null;

/** Made by the screen, with one empty slot for each field; the fields take them in the order they appear. */
export type InputRefs = RefObject<ChainedInput[]>;

type ChainedFieldOptions = { inputRefs?: InputRefs; keyboardType?: string; onSubmitPressed?: () => void };

/** Takes the focus from field to field with the keyboard's return key. */
export function useInputChain({ inputRefs, keyboardType, onSubmitPressed }: ChainedFieldOptions) {
  const own = useRef<number>(undefined);
  const [slot, setSlot] = useState(-1);

  function register(input: ChainedInput) {
    const chain = inputRefs?.current;
    if (!chain || !input || chain.includes(input)) return;
    // An input that was drawn anew steps into the place of the one that it replaces.
    const place = own.current ?? chain.indexOf(null);
    if (place < 0) return;
    chain[place] = input;
    own.current = place;
    setSlot(place);
  }

  function handleSubmit() {
    const next = slot >= 0 ? inputRefs?.current?.[slot + 1] : undefined;
    const input = next && "getElement" in next ? next.getElement() : next;
    input?.focus?.();
    onSubmitPressed?.();
  }

  return {
    register,
    onSubmitEditing: handleSubmit,
    returnKeyType: returnKey(slot, inputRefs?.current?.length, keyboardType),
  };
}

function returnKey(slot: number, fields: number | undefined, keyboardType: string | undefined) {
  if (fields === undefined) return KeyboardType.DEFAULT;
  const isLast = slot >= 0 && slot === fields - 1;
  return isLast || keyboardType === NUMBER_KEYBOARD_TYPE ? KeyboardType.DONE : KeyboardType.NEXT;
}
