import { onSessionEnd } from "@quarvel/core/session";
import { isRecord, setAtPath } from "@quarvel/core/utils/pure";
import { isWeb } from "@quarvel/platform/device";
import {
  type Action,
  combineSlices,
  configureStore,
  createAction,
  createDynamicMiddleware,
  type Middleware,
  type Reducer,
  type ThunkDispatch,
  type UnknownAction,
} from "@reduxjs/toolkit";
import { dropLateOutcomes } from "./lateOutcomes";

/** A key is there once its reducer was registered; what it holds belongs to the room that registered it. */
// biome-ignore lint/suspicious/noExplicitAny: each room's selectors state the type of their own key
export type RootState = Record<string, any>;
// biome-ignore lint/suspicious/noExplicitAny: the thunks of a query service ask for a state that names their key.
export type AppDispatch = ThunkDispatch<any, unknown, UnknownAction>;

/** Writes a value at a dotted path of the state, the store key first. */
export const setStateByPath = createAction<{ path: string; value: unknown }>("store/setStateByPath");

/** The customer has left. A slice that is kept may drop its share of them on it. */
export const sessionEnded = createAction("store/sessionEnded");

const slices = combineSlices();
const registered = new Set<string>();
const kept = new Set<string>();
const dynamicMiddleware = createDynamicMiddleware();

const isQueryService = (state: unknown) => isRecord(state) && "queries" in state && "mutations" in state;

/** A reducer whose key is missing begins anew. Query services have more to drop, and do so by their own action. */
const withoutCustomer = (state: RootState = {}): RootState =>
  Object.fromEntries(Object.entries(state).filter(([key, value]) => kept.has(key) || isQueryService(value)));

const rootReducer: Reducer<RootState> = (state, action) => {
  if (sessionEnded.match(action)) return slices(withoutCustomer(state), action);
  const written = setStateByPath.match(action)
    ? setAtPath(state ?? {}, action.payload.path, action.payload.value)
    : state;
  return slices(written, action);
};

/** The app's one store. It lives from the load of this file on and is never replaced. */
export const store = configureStore({
  reducer: rootReducer,
  // Slices hold dates, callbacks and large answers: the checks would cost more than all reducers together.
  middleware: (defaults) =>
    defaults({ serializableCheck: false, immutableCheck: false })
      .prepend(dropLateOutcomes)
      .concat(dynamicMiddleware.middleware),
  // They show the whole state to whoever connects. The browser build never goes to a store.
  devTools: __DEV__ || isWeb,
});

onSessionEnd(() => {
  store.dispatch(sessionEnded());
  for (const [reducerPath, state] of Object.entries(store.getState()))
    if (isQueryService(state) && !kept.has(reducerPath))
      store.dispatch({ type: `${reducerPath}/resetApiState` });
});

export const reducerManager = {
  hasReducer: (key: string): boolean => registered.has(key),

  /**
   * From now on the key holds this reducer's state, which begins anew when the customer leaves; `isKept` is for what
   * belongs to nobody. A key that is taken keeps its first reducer and its state.
   */
  registerReducer<State, ReducerAction extends Action>(
    key: string,
    reducer: Reducer<State, ReducerAction>,
    { isKept = false } = {},
  ) {
    if (registered.has(key)) return;
    registered.add(key);
    if (isKept) kept.add(key);
    slices.inject({ reducerPath: key, reducer: reducer as Reducer });
    store.dispatch({ type: "store/reducerRegistered", payload: key });
  },
};

export const middlewareManager = {
  /** The middleware sees every action from now on; registered again it still runs once. */
  registerMiddleware(middleware: Middleware) {
    dynamicMiddleware.addMiddleware(middleware);
  },
};
