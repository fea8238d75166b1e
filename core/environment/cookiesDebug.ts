/*
 * Keeps the latest 100 network calls in a session value, where a new call pushes out the oldest
 * and an answer takes the place of its call.
 */
import { type NetworkCall, observeNetworkCalls } from "@quarvel/core/network";
import { sessionValue } from "@quarvel/core/session";

const KEPT = 100;
const calls = sessionValue<NetworkCall[]>(() => []);
let isStarted = false;

/** Remembers the latest requests with their cookies for the testers' overlay. */
export const cookiesDebug = {
  useNetCallsCookies: calls.useValue,

  start(): void {
    // `init` can run more than once, as the tests do, and a second observer would list each new
    // call twice.
    if (isStarted) return;
    isStarted = true;
    observeNetworkCalls((call, answered) => {
      calls.value = answered
        ? calls.value.map((known) => (known === call ? answered : known))
        : [...calls.value, call].slice(-KEPT);
    });
  },
};
