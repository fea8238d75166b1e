import { smartMerge } from "@quarvel/core/utils/pure";
import { useMemo } from "react";
import { shallowEqual, useDispatch, useSelector } from "react-redux";
import type { AppDispatch, RootState } from "./store";

export const useScopedDispatch = (): AppDispatch => useDispatch<AppDispatch>();

export const useScopedSelector = <Value>(
  selector: (state: RootState) => Value,
  isSame?: (a: Value, b: Value) => boolean,
): Value => useSelector(selector, isSame);

/** Selects a record of several values; only a change of one of them draws again. The copy is the caller's own. */
export function useScopedMultiSelector<Values extends object>(
  selector: (state: RootState) => Values | undefined,
): Values {
  const values = useSelector(selector, shallowEqual);
  return useMemo(() => smartMerge({}, values) as Values, [values]);
}

/** Named fields of the state under a key; a field without a value is there and empty. */
export function useSelectorGetMultipleValues<Fields extends object = RootState>(
  sliceKey: string,
  names: readonly (keyof Fields & string)[],
): Partial<Fields> {
  const values = useSelector(
    (state: RootState) => names.map((name) => state[sliceKey]?.[name]),
    shallowEqual,
  );
  return Object.fromEntries(names.map((name, index) => [name, values[index]])) as Partial<Fields>;
}

export const useAppSelector = useScopedSelector;
export const useAppDispatch = useScopedDispatch;
