import type { RootState } from "@quarvel/core/store";
import { getAtPath } from "@quarvel/core/utils/pure";
import type { UnknownAction } from "@reduxjs/toolkit";

type Selector = (state: RootState) => unknown;
// biome-ignore lint/suspicious/noExplicitAny: each slice knows what its own actions carry
type ActionCreator = (payload?: any) => UnknownAction;

const selectors = new Map<string, Selector>();
const creators = new Map<string, ActionCreator>();

export const getValueByPath = getAtPath;

/** Reads a dotted path below a key of the store; the same pair always gives the same selector. */
export function createSelectorFromPath(sliceKey: string, path: string): Selector {
  const key = `${sliceKey}.${path}`;
  const selector = selectors.get(key) ?? ((state) => getAtPath(state[sliceKey], path));
  selectors.set(key, selector);
  return selector;
}

export const clearSelectorCache = (): void => selectors.clear();

export function registerAction(type: string, creator: ActionCreator): void {
  creators.set(type, creator);
}

/** Also under the bare names, where the last slice to use a name has it. */
export function registerSliceActions(sliceName: string, actions: Record<string, ActionCreator>): void {
  for (const [name, creator] of Object.entries(actions)) {
    creators.set(`${sliceName}/${name}`, creator);
    creators.set(name, creator);
  }
}

export const getActionCreator = (type: string): ActionCreator | undefined => creators.get(type);

export const clearActionRegistry = (): void => creators.clear();

/** An action for a type that is only known while the app runs. */
export function createAction(type: string, payload: unknown, sliceName: string): UnknownAction {
  const creator = creators.get(type);
  if (creator) return creator(payload);
  return { type: type.includes("/") ? type : `${sliceName}/${type}`, payload };
}
