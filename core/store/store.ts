import { setAtPath } from "@quarvel/core/utils/pure";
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

/** A key is there once its reducer was registered; what it holds belongs to the room that registered it. */
// biome-ignore lint/suspicious/noExplicitAny: each room's selectors state the type of their own key
export type RootState = Record<string, any>;
export type AppDispatch = ThunkDispatch<RootState, unknown, UnknownAction>;

/** Writes a value at a dotted path of the state, the store key first. */
export const setStateByPath = createAction<{ path: string; value: unknown }>("store/setStateByPath");

const slices = combineSlices();
const registered = new Set<string>();
const dynamicMiddleware = createDynamicMiddleware();

const rootReducer: Reducer<RootState> = (state, action) => {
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
    defaults({ serializableCheck: false, immutableCheck: false }).concat(dynamicMiddleware.middleware),
});

export const reducerManager = {
  hasReducer: (key: string): boolean => registered.has(key),

  /** From now on the key holds this reducer's state. A key that is taken keeps its first reducer and its state. */
  registerReducer<State, ReducerAction extends Action>(key: string, reducer: Reducer<State, ReducerAction>) {
    if (registered.has(key)) return;
    registered.add(key);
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
