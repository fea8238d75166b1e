import { TimeInMs } from "@quarvel/core/utils/pure";
import { appState, onAppState } from "@quarvel/platform/app-state";
import { onConnection } from "@quarvel/platform/connection";
import { useEffect, useRef } from "react";

/** A glance at a message leaves everything as it is. */
const LONG_ABSENCE_MS = TimeInMs.MINUTE;
/** On a weak line a check may fail, although the connection was never lost. Each pause before the next is twice the last. */
const FIRST_PAUSE_MS = 5 * TimeInMs.SECOND;
const LONGEST_PAUSE_MS = TimeInMs.MINUTE;

const reloads = new Set<() => void>();
let loadAnew = (_isRefusal: boolean) => {};
let returnedAt = 0;
let refusedAt = 0;

/** When pages were last told to load anew: what was asked before may be of yesterday. */
export const lastReturn = () => returnedAt;

/** When they were told so by `reloadRefusedPages`. */
export const lastRefusal = () => refusedAt;

/** As after a return. */
export const reloadPages = () => loadAnew(false);

/**
 * After a refusal things aren't as the pages show them, also those that ask for nothing after a mere return. Nor are they
 * once a session was renewed: in the ended one the site may have answered as it answers guests.
 */
export const reloadRefusedPages = () => loadAnew(true);

/**
 * Whatever uses `useAfterReturn` loads anew when the customer comes back to the app after a while, and when there is a
 * connection again. A session may have ended meanwhile, and whoever asks in it is refused. So this stays due until the app
 * is in front and the login, which stands above, knows that there is a session: `checkSession` answers false as long as
 * the back end can't be asked.
 */
export function refreshOnReturn(checkSession: () => Promise<boolean>): () => void {
  let leftAt: number | undefined;
  let isDue = false;
  let wasRefused = false;
  let wasConnected = true;
  let nextCheck: ReturnType<typeof setTimeout> | undefined;
  let pauseMs = FIRST_PAUSE_MS;

  async function refresh() {
    clearTimeout(nextCheck);
    if (!isDue) return;
    if (!(await checkSession())) return checkLater();
    // Meanwhile the customer may have left again, or another call have done it.
    if (!isDue || appState() !== "active") return;
    isDue = false;
    returnedAt = Date.now();
    if (wasRefused) refusedAt = returnedAt;
    wasRefused = false;
    for (const reload of [...reloads]) reload();
  }

  /** Whoever has left, or has no connection, is asked about when that changes. */
  function checkLater() {
    clearTimeout(nextCheck);
    if (appState() !== "active" || !wasConnected) return;
    nextCheck = setTimeout(refresh, pauseMs);
    pauseMs = Math.min(2 * pauseMs, LONGEST_PAUSE_MS);
  }

  function refreshNow() {
    pauseMs = FIRST_PAUSE_MS;
    void refresh();
  }

  loadAnew = (isRefusal) => {
    isDue = true;
    wasRefused ||= isRefusal;
    refreshNow();
  };

  const stopWatching = onAppState((state) => {
    if (state !== "active") {
      leftAt ??= Date.now();
      return;
    }
    isDue ||= leftAt !== undefined && Date.now() - leftAt >= LONG_ABSENCE_MS;
    leftAt = undefined;
    refreshNow();
  });

  const stopListening = onConnection(({ type }) => {
    // Phones that don't know yet are taken for connected: they say so at every start.
    const isConnected = type !== "none";
    if (isConnected && !wasConnected) {
      isDue = true;
      refreshNow();
    }
    wasConnected = isConnected;
  });

  return () => {
    clearTimeout(nextCheck);
    stopWatching();
    stopListening();
  };
}

/** For what no screen loads. */
export function onReturn(reload: () => void): () => void {
  reloads.add(reload);
  return () => {
    reloads.delete(reload);
  };
}

/** For what a screen loads by itself: `reload` runs after each return, also while another page lies over it. */
export function useAfterReturn(reload: () => void): void {
  const newest = useRef(reload);
  useEffect(() => {
    newest.current = reload;
  });
  useEffect(() => onReturn(() => newest.current()), []);
}
