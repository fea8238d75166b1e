import { isRecord } from "@quarvel/core/utils/pure";
import { store } from "./store";

/** Drops every answer that query services keep: they belong to the customer who has just left. */
export function forgetQueryResults() {
  for (const [reducerPath, state] of Object.entries(store.getState()))
    if (isRecord(state) && "queries" in state && "mutations" in state)
      store.dispatch({ type: `${reducerPath}/resetApiState` });
}
