import { isRecord } from "@quarvel/core/utils/pure";
import { createContext, useContext, useRef, useState, useSyncExternalStore } from "react";

/** A page's shared record with its two ways to change it. */
export interface StoreContextValue<State extends object = PageState> {
  context: State;
  /** Lays the given values over the record; all others stay, functions included. */
  updateContext: (values: Partial<State>) => void;
  resetContext: () => void;
}

// biome-ignore lint/suspicious/noExplicitAny: screens and cards share values of their own
export type PageState = Record<string, any>;

interface Store {
  getValue: () => StoreContextValue;
  subscribe: (onChange: () => void) => () => void;
}

function createStore(initial: PageState): Store {
  const listeners = new Set<() => void>();
  const set = (context: PageState) => {
    value = { ...value, context };
    for (const listener of [...listeners]) listener();
  };
  let value: StoreContextValue = {
    context: initial,
    updateContext: (values) => set({ ...value.context, ...values }),
    resetContext: () => set(initial),
  };
  return {
    getValue: () => value,
    subscribe: (onChange) => {
      listeners.add(onChange);
      return () => listeners.delete(onChange);
    },
  };
}

const StoreContext = createContext<Store | undefined>(undefined);

export const StoreContextProvider = StoreContext.Provider;

/** The store of one page; it lives as long as the component that made it. */
export function useContextUpdater(initialState: PageState = {}): Store {
  return useState(() => createStore(initialState))[0];
}

function useStore(): Store {
  const store = useContext(StoreContext);
  if (!store) throw new Error("A page's shared record is read outside of its page");
  return store;
}

/** Draws the component again only when what it selects has changed. */
export function useStoreContextSelector<Selected>(
  selector: (value: StoreContextValue) => Selected,
  isSame: (a: Selected, b: Selected) => boolean = Object.is,
): Selected {
  const { subscribe, getValue } = useStore();
  const last = useRef<{ selected: Selected } | undefined>(undefined);
  return useSyncExternalStore(subscribe, () => {
    const selected = selector(getValue());
    if (!last.current || !isSame(last.current.selected, selected)) last.current = { selected };
    return last.current.selected;
  });
}

const hasSameValues = (a: unknown, b: unknown): boolean => {
  if (!isRecord(a) || !isRecord(b)) return Object.is(a, b);
  const keys = Object.keys(a);
  return keys.length === Object.keys(b).length && keys.every((key) => Object.is(a[key], b[key]));
};

/** The same for a selector that gathers several values in a record. */
export const useStoreContextMultiSelector = <Selected extends object>(
  selector: (value: StoreContextValue) => Selected,
): Selected => useStoreContextSelector(selector, hasSameValues);

export const useStoreContextValue = (): StoreContextValue => useStoreContextSelector((value) => value);

/** Reads at the moment of the call, without drawing again on changes. */
export function useStoreContextUtils() {
  const { getValue } = useStore();
  return useState(() => ({
    getStoreContextValue: getValue,
    getStoreContextSelector: <Selected>(selector: (value: StoreContextValue) => Selected) =>
      selector(getValue()),
  }))[0];
}
