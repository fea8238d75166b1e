import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { createPoller } from "@quarvel/core/polling";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { type GatewayStatus, RouterStatus } from "@quarvel/features/home-network/names";
import { getExtenderStatus, getRouterStatus } from "./gatewayService";

export const DEFAULT_POLLING_INTERVAL_SEC = 10;
export const DEFAULT_REBOOT_PROCESS_TIMEOUT_MIN = 10;

/** A unit still answers for a while after it was told to restart. */
export const DELAY_TIMEOUT_MS = 40 * TimeInMs.SECOND;

const getPollingIntervalMs = () =>
  (mobileConfigManager.getConfigValue("defaultPollingIntervalSec") || DEFAULT_POLLING_INTERVAL_SEC) *
  TimeInMs.SECOND;

export const getRebootProcessTimeoutMS = () =>
  (mobileConfigManager.getConfigValue("defaultRebootProcessTimeoutMin") ||
    DEFAULT_REBOOT_PROCESS_TIMEOUT_MIN) * TimeInMs.MINUTE;

export interface Wait {
  timeoutMs?: number;
  /** Once aborted, nothing more is asked and the wait never ends. */
  signal?: AbortSignal;
}

/** What a unit said last; its status is unknown when the last request failed. */
export type Sighting = GatewayStatus & { status: RouterStatus };

const NO_ANSWER: Sighting = { status: RouterStatus.UNKNOWN };

function waitUntilOnline(
  ask: () => Promise<Sighting>,
  { timeoutMs = getRebootProcessTimeoutMS(), signal }: Wait = {},
): Promise<Sighting> {
  return new Promise((resolve) => {
    const poller = createPoller({
      ask,
      intervalMs: getPollingIntervalMs,
      timeoutMs,
      // A phone in a pocket may have slept through the polls, so the last word is the unit's.
      async onTimeout() {
        const sighting = await ask();
        if (!signal?.aborted) resolve(sighting);
      },
      onAnswer(sighting) {
        if (sighting.status !== RouterStatus.ONLINE) return;
        poller.stop();
        resolve(sighting);
      },
    });
    signal?.addEventListener("abort", poller.stop);
    if (!signal?.aborted) poller.start();
  });
}

/** Ends when the gateway is online or the time is up. A failed request only means another one. */
export const waitForGateway = (ban: string, wait?: Wait) =>
  waitUntilOnline(async () => {
    const [error, answer] = await getRouterStatus(ban);
    return error ? NO_ANSWER : answer.payload;
  }, wait);

export const waitForExtender = (ban: string, serialNo: string, wait?: Wait) =>
  waitUntilOnline(async () => {
    const [error, answer] = await getExtenderStatus(ban, serialNo);
    if (error) return NO_ANSWER;
    return { status: answer.payload.online === true ? RouterStatus.ONLINE : RouterStatus.OFFLINE };
  }, wait);
