import { type AppDispatch, type RootState, store } from "./store";

type Selector<Value> = (state: RootState) => Value;

export const getScopedDispatch = (): AppDispatch => store.dispatch;

/** A reader of the current state, for code outside components: it reads once and is not told of changes. */
export const createGetScopedSelector =
  () =>
  <Value>(selector: Selector<Value>): Value =>
    selector(store.getState());

/** Marks a selector of the root state. */
export const createScopedSelector = <Value>(selector: Selector<Value>): Selector<Value> => selector;

/** Makes selectors of parts of what the parent selects. */
export const getLocalSelectorCreator =
  <Parent>(parent: Selector<Parent>) =>
  <Value>(child: (parent: Parent) => Value): Selector<Value> =>
  (state) =>
    child(parent(state));

export const createAppSelector = createScopedSelector;
export const getAppSelector = createGetScopedSelector();
export const getSelector = getAppSelector;
export const getAppDispatch = getScopedDispatch;
export const getDispatch = getScopedDispatch;
