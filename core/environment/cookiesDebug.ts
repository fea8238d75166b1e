import { Live } from "@quarvel/core/config";
import { type NetworkCall, observeNetworkCalls } from "@quarvel/core/network";

const KEPT = 100;
const calls = new Live<NetworkCall[]>([]);
let isStarted = false;

/** Remembers the latest requests with their cookies for the testers' overlay. */
export const cookiesDebug = {
  useNetCallsCookies: calls.useValue,

  start(): void {
    if (isStarted) return;
    isStarted = true;
    observeNetworkCalls((call, answered) => {
      calls.value = answered
        ? calls.value.map((known) => (known === call ? answered : known))
        : [...calls.value, call].slice(-KEPT);
    });
  },
};
