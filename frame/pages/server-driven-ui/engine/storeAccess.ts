import { logger } from "@quarvel/core/logger";
import { onSessionEnd } from "@quarvel/core/session";
import { getScopedDispatch, type RootState, reducerManager, setStateByPath } from "@quarvel/core/store";
import { getAtPath, getErrorMessage, isEqual, setAtPath } from "@quarvel/core/utils/pure";
import type { LayoutData, StoreSelector } from "@quarvel/frame/pages/server-driven-ui/format";

/** The store keys of the server's own cards, with what each began with. No layout reads or writes any other. */
const cardKeys = new Map<string, LayoutData>();

const isOpen = (path: string): boolean => cardKeys.has(path.split(".")[0] ?? "");

const canBecomeKey = (name: string) =>
  /^[\w-]+$/.test(name) && !(name in {}) && !reducerManager.hasReducer(name);

/** Gives a card a key of the store under its name. New data begins anew; the same data leaves what became of it. */
export function registerReducer(cardName: string, initialState: LayoutData): void {
  if (!cardKeys.has(cardName)) {
    if (!canBecomeKey(cardName)) {
      logger.error(`[registerReducer] The store key '${cardName}' is not for a card of the server`);
      return;
    }
    reducerManager.registerReducer(cardName, (state: LayoutData = {}) => state);
  }
  const before = cardKeys.get(cardName);
  cardKeys.set(cardName, initialState);
  // Not the reducer's first state: that would bring this customer's data back for the next.
  if (!isEqual(before, initialState)) {
    getScopedDispatch()(setStateByPath({ path: cardName, value: initialState }));
  }
}

onSessionEnd(() => {
  for (const cardName of cardKeys.keys()) cardKeys.set(cardName, {});
});

/** What a layout reads of the store. It may be drawn before the other card whose data it shows. */
export function selectData(state: RootState, selectors: StoreSelector[] = []): LayoutData {
  return selectors.reduce<LayoutData>((data, { path, keyName }) => {
    try {
      return isOpen(path) ? setAtPath(data, keyName, getAtPath(state, path)) : data;
    } catch (error) {
      logger.error(`[selectData] '${path}' failed`, getErrorMessage(error));
      return data;
    }
  }, {});
}

export function setGlobalData({ path, value }: { path: string; value: unknown }): void {
  if (!isOpen(path)) {
    logger.error(`[setGlobalData] A layout may not write '${path}'`);
    return;
  }
  getScopedDispatch()(setStateByPath({ path, value }));
}
