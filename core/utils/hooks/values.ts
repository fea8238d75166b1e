/*
 * Hooks that hold a value across renders: `useUpdater` and `useToggle` in state, so that a change
 * draws anew, `useLazyRef` and `useConst` in a reference, which draws nothing.
 */
import { smartMerge } from "@quarvel/core/utils/pure";
import { type RefObject, useCallback, useRef, useState } from "react";

/**
 * A function is taken as the way to compute the value, so a value that is itself a function must
 * be wrapped in another.
 */
const initialValue = <Value>(initial: Value | (() => Value)): Value =>
  typeof initial === "function" ? (initial as () => Value)() : initial;

/** A record that is updated in part; nested records are merged. */
export function useUpdater<State extends object>(
  initial: State | (() => State) = {} as State,
): [State, (part: Partial<State>) => void] {
  const [state, setState] = useState(initial);
  // Merging into `before` lets several updates made before the next render build on one another.
  const update = useCallback((part: Partial<State>) => setState((before) => smartMerge(before, part)), []);
  return [state, update];
}

export function useToggle(initial = false): [boolean, () => void] {
  const [value, setValue] = useState(initial);
  return [value, useCallback(() => setValue((before) => !before), [])];
}

/**
 * A marker of its own, so that a computed `undefined` or `null` is kept and not worked out again.
 */
const NOT_YET = Symbol("not computed yet");

/** A reference whose value is worked out once, at the first draw. */
export function useLazyRef<Value>(initial: Value | (() => Value)): RefObject<Value> {
  const ref = useRef<Value | typeof NOT_YET>(NOT_YET);
  if (ref.current === NOT_YET) ref.current = initialValue(initial);
  return ref as RefObject<Value>;
}

export const useConst = <Value>(compute: () => Value): Value => useLazyRef(compute).current;
