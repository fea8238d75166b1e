/*
 * Shares one native listener and one polling run among all watchers of the phone's backup state.
 * The last report is kept in the module, where the hook reads it as its snapshot.
 */
import { InternetBackupState, internetBackup } from "@quarvel/platform/internet-backup";
import { useSyncExternalStore } from "react";

const watchers = new Set<(state: InternetBackupState) => void>();
let state: InternetBackupState = InternetBackupState.UNKNOWN;
let stopListening: (() => void) | undefined;

/** Tells every report of the phone. The phone is polled as long as anybody watches. */
export function watchBackupState(watcher: (state: InternetBackupState) => void): () => void {
  watchers.add(watcher);
  stopListening ??= internetBackup.onState((reported) => {
    state = reported;
    for (const each of watchers) each(state);
  });
  if (watchers.size === 1) internetBackup.startPolling();

  return () => {
    // Calling the same stop function twice does nothing the second time, and polling goes on while
    // another watcher remains.
    if (!watchers.delete(watcher) || watchers.size > 0) return;
    internetBackup.stopPolling();
    stopListening?.();
    stopListening = undefined;
    // The next first watcher starts from UNKNOWN instead of an outdated report.
    state = InternetBackupState.UNKNOWN;
  };
}

export const useBackupState = () => useSyncExternalStore(watchBackupState, () => state);
