import { oneAtATime } from "@quarvel/core/sending";
import { sessionDelay, sessionTimeout, sessionValue } from "@quarvel/core/session";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { TimeInMs } from "@quarvel/core/utils/pure";
import {
  DELAY_TIMEOUT_MS,
  getRebootProcessTimeoutMS,
  getSecuredExtenderStatus,
  initRestartNetworkService,
  isGatewayDown,
  orGoneDown,
  recordExtender,
  recordGateway,
  waitForExtender,
  waitForGateway,
} from "@quarvel/features/home-network/gateway";
import {
  getConnectedDevices,
  getLoadedBan,
  pdHardwareDevicesSelector,
} from "@quarvel/features/home-network/household";
import { RouterStatus } from "@quarvel/features/home-network/names";
import { type RestartAnalytics, reportRestart } from "./analytics";
import { HardwareDeviceType, parseOutcomes, worstFailure } from "./outcomes";
import { giveUp, refreshAfterRestart } from "./run";
import { setIsRebootingByBan } from "./state";
import { TOAST_TIMEOUT, tellOffline, tellSuccess } from "./toasts";

/** For the devices to find their way back, before the cards ask for them. */
const SETTLE_MS = 30 * TimeInMs.SECOND;

/** How long a restart waits for the answer who is away already: a gateway that goes down first can't tell. */
const LONGEST_LOOK_MS = 3 * TimeInMs.SECOND;

/** For an extender that was away before, such as one in a drawer. Not less: many restart just to bring it back. */
const AWAY_TIMEOUT_MS = 2 * TimeInMs.MINUTE;

interface Run {
  ended: AbortController;
  /** As they were before the gateway went down; nothing once it is back, or stays away. */
  extenders?: Promise<Extender[]>;
}

/** By account, those under way. */
const runs = sessionValue(() => new Map<string, Run>());

/** A new run ends the older one of its account, and asks no gateway that is down who was away before. */
function beginRun(ban: string): Run {
  const older = runs.value.get(ban);
  older?.ended.abort();
  const run: Run = { ended: new AbortController(), extenders: older?.extenders ?? getExtenders(ban) };
  runs.value.set(ban, run);
  return run;
}

/** Without outcomes it has failed. */
const requestRestart = oneAtATime(
  async (ban: string, analytics?: RestartAnalytics) => {
    const [error, answer] = await orGoneDown(initRestartNetworkService(ban), () => isGatewayDown(ban));
    // Without an answer nobody knows of a unit that refused.
    const outcomes = error ? undefined : answer ? parseOutcomes(answer.payload) : [];
    if (error) reportRestart(false, analytics);
    if (outcomes) reportRestart(!worstFailure(outcomes), analytics);
    return { error, outcomes };
  },
  (ban) => ban,
);

interface Extender {
  serialNo: string;
  /** Already before the restart, while the gateway was there. */
  wasAway: boolean;
}

/** Asked for, since the store may hold another home's hardware, or none. */
async function getExtenders(ban: string): Promise<Extender[]> {
  const held = getLoadedBan() === ban ? getAppSelector(pdHardwareDevicesSelector) : [];
  const [, home] = await getConnectedDevices(ban);
  const units = home?.hardwareDevices ?? held;
  const isGatewayThere = units.some(({ isRG, online }) => isRG && online === true);
  return units
    .filter(({ isRG, serialNo }) => !isRG && serialNo)
    .map(({ serialNo, online }) => ({ serialNo, wasAway: isGatewayThere && online === false }));
}

/** One clock covers all units. The answer is the kind of unit that stayed away, if any did. */
async function waitForNetwork(ban: string, extenders: Extender[], signal: AbortSignal) {
  const deadline = Date.now() + getRebootProcessTimeoutMS();
  const gateway = await waitForGateway(ban, { signal });
  recordGateway(ban, gateway);

  const leftMs = Math.max(0, deadline - Date.now());
  const areBack = await Promise.all(
    extenders.map(async ({ serialNo, wasAway }) => {
      const timeoutMs = wasAway ? Math.min(leftMs, AWAY_TIMEOUT_MS) : leftMs;
      const extender = await waitForExtender(ban, serialNo, { timeoutMs, signal });
      recordExtender(serialNo, extender);
      return extender.status === RouterStatus.ONLINE;
    }),
  );

  if (gateway.status !== RouterStatus.ONLINE) return HardwareDeviceType.GATEWAY;

  // One may have come back after its own wait, while others were still waited for.
  const missing = extenders.filter((_, index) => !areBack[index]);
  const found = await Promise.all(
    missing.map(async ({ serialNo }) => {
      const extender = await getSecuredExtenderStatus(ban, serialNo);
      if (extender) recordExtender(serialNo, { status: extender.status });
      return extender;
    }),
  );
  return found.includes(null) ? HardwareDeviceType.EXTENDER : undefined;
}

/** Restarts the gateway and every extender, follows them until they are back, and tells the outcome in a toast. */
export async function restartNetwork(
  ban: string,
  onSuccessCallback?: () => void,
  analytics?: RestartAnalytics,
): Promise<void> {
  const attempt = { again: () => restartNetwork(ban, onSuccessCallback, analytics), analytics };
  const setFlag = (isRebooting: boolean) => getAppDispatch()(setIsRebootingByBan({ ban, isRebooting }));
  const run = beginRun(ban);
  const { signal } = run.ended;
  function endRun() {
    runs.value.delete(ban);
    setFlag(false);
  }

  setFlag(true);
  await Promise.race([run.extenders, sessionDelay(LONGEST_LOOK_MS)]);
  if (signal.aborted) return;
  const { error, outcomes } = await requestRestart(ban, analytics);
  if (signal.aborted) return;
  if (!outcomes) {
    endRun();
    return giveUp(attempt, error);
  }
  const refusedBy = worstFailure(outcomes);
  if (refusedBy) tellOffline(refusedBy, attempt);

  const [extenders = []] = await Promise.all([run.extenders, sessionDelay(DELAY_TIMEOUT_MS)]);
  const missing = await waitForNetwork(ban, extenders, signal);
  run.extenders = undefined;
  if (signal.aborted) return;
  if (missing) tellOffline(missing, attempt);

  await sessionDelay(SETTLE_MS);
  if (signal.aborted) return;
  refreshAfterRestart();
  endRun();
  if (missing) return;
  tellSuccess();
  if (onSuccessCallback) sessionTimeout(onSuccessCallback, TOAST_TIMEOUT * TimeInMs.SECOND);
}
