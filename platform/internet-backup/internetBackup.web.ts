/*
 * Asks a path on the page's own site for the backup state, twice a second while polling, and
 * passes each answer on to the listeners. Switching posts to the same path and drops the reply, so
 * listeners learn of the change from a later poll.
 */
import { type InternetBackup, type InternetBackupState, toBackupState } from "./types";

// A browser has no mobile data to lend: the sandbox plays the phone's part. Any other site stays silent.

const PATH = "/sandbox/internet-backup";
const POLL_MS = 500;

const listeners = new Set<(state: InternetBackupState) => void>();
let poll: ReturnType<typeof setInterval> | undefined;

async function ask(request?: RequestInit): Promise<InternetBackupState> {
  try {
    return toBackupState((await (await fetch(PATH, request)).json()).state);
  } catch {
    // A failed request and a reply that is not JSON both end here.
    return "UNKNOWN";
  }
}

async function report() {
  // An answer that comes after polling has stopped or begun anew finds another timer in `poll` and
  // is dropped.
  const askedBy = poll;
  const state = await ask();
  if (poll === askedBy) for (const listener of listeners) listener(state);
}

function switchTo(isOn: boolean) {
  const headers = { "content-type": "application/json" };
  void ask({ method: "POST", headers, body: JSON.stringify({ isOn }) });
}

export const internetBackup: InternetBackup = {
  requestPermissions: (done) => done(undefined, true),
  startPolling() {
    if (poll) return;
    // Set before the first report, which notes `poll` as it starts: the other way round its answer
    // would be dropped.
    poll = setInterval(report, POLL_MS);
    void report();
  },
  stopPolling() {
    clearInterval(poll);
    poll = undefined;
  },
  onState(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  enableBackup: () => switchTo(true),
  disableBackup: () => switchTo(false),
  setApprovedGateways() {},
};
