import { TimeInMs } from "@quarvel/core/utils/pure";
import { onAppState } from "@quarvel/platform/app-state";
import { onConnection } from "@quarvel/platform/connection";
import { setupListeners } from "@reduxjs/toolkit/query";
import { store } from "./store";

/** A glance at a message leaves everything as it is. */
const LONG_ABSENCE_MS = TimeInMs.MINUTE;

/**
 * Queries with `refetchOnFocus` ask again when the customer comes back to the app after a while, those with
 * `refetchOnReconnect` when there is a connection again. A session may have ended meanwhile, and whoever asks in it is
 * refused: the login, which stands above, says when it has been checked.
 */
export function refreshOnReturn(sessionCheck: () => Promise<void>): () => void {
  return setupListeners(store.dispatch, (dispatch, { onFocus, onOnline }) => {
    let leftAt: number | undefined;
    const stopWatching = onAppState((state) => {
      if (state !== "active") {
        leftAt ??= Date.now();
        return;
      }
      if (leftAt !== undefined && Date.now() - leftAt >= LONG_ABSENCE_MS)
        void sessionCheck().then(() => dispatch(onFocus()));
      leftAt = undefined;
    });

    let wasConnected = true;
    const stopListening = onConnection(({ type }) => {
      // Phones that don't know yet are taken for connected: they say so at every start.
      const isConnected = type !== "none";
      if (isConnected && !wasConnected) dispatch(onOnline());
      wasConnected = isConnected;
    });

    return () => {
      stopWatching();
      stopListening();
    };
  });
}
