import { TimeInMs } from "@quarvel/core/utils/pure";
import { onAppState } from "@quarvel/platform/app-state";
import { setupListeners } from "@reduxjs/toolkit/query";
import { store } from "./store";

/** A glance at a message leaves everything as it is. */
const LONG_ABSENCE_MS = TimeInMs.MINUTE;

/** Queries with `refetchOnFocus` ask again when the customer comes back to the app after a while. */
export function refreshOnReturn(): () => void {
  return setupListeners(store.dispatch, (dispatch, { onFocus }) => {
    let leftAt: number | undefined;
    return onAppState((state) => {
      if (state !== "active") {
        leftAt ??= Date.now();
        return;
      }
      if (leftAt !== undefined && Date.now() - leftAt >= LONG_ABSENCE_MS) dispatch(onFocus());
      leftAt = undefined;
    });
  });
}
