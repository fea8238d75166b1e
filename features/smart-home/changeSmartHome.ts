import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { mayHaveArrived, RequestMethod, tell } from "@quarvel/core/network";
import { sendOrLook } from "@quarvel/core/sending";
import { sessionDelay } from "@quarvel/core/session";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { isRecord, type ServiceResult, TimeInMs, toErrorWithMessage } from "@quarvel/core/utils/pure";
import {
  type Automation,
  type MotionDeviceChange,
  type SmartHome,
  type SmartHomeChanges,
  sensitivityOf,
  zoneNameOf,
  zonesOf,
} from "./smartHome";
import { selectAutomations, selectSmartHome, tessalyApi } from "./state";

const { baseUrl, ...routes } = QUERY_API_ROUTES.SMART_HOME;
const { getHomeAutomations, getSmartHome } = tessalyApi.endpoints;

// After a failure `data` is still the last answer, and tells how things were.

async function readHome(ban: string): Promise<ServiceResult<SmartHome>> {
  const request = getSmartHome.initiate(ban, { forceRefetch: true, subscribe: false });
  const { data, error } = await getAppDispatch()(request);
  return data && !error ? [undefined, data] : [toErrorWithMessage(error), undefined];
}

async function readAutomations(ban: string): Promise<ServiceResult<Automation[]>> {
  const request = getHomeAutomations.initiate(ban, { forceRefetch: true, subscribe: false });
  const { data, error } = await getAppDispatch()(request);
  return data && !error ? [undefined, data.automations] : [toErrorWithMessage(error), undefined];
}

/** Sends a change and finds out what has become of it. */
type Attempt<Change> = (
  ban: string,
  change: Change,
  send: () => Promise<ServiceResult<unknown>>,
) => Promise<ServiceResult<unknown>>;

const inHome =
  <Change>(
    thingOf: (change: Change) => string,
    isMade: (home: SmartHome, change: Change) => boolean,
    isSlow = false,
  ): Attempt<Change> =>
  (ban, change, send) =>
    sendOrLook({
      name: { thing: `smart home ${ban} ${thingOf(change)}`, wish: JSON.stringify(change) },
      send,
      look: () => readHome(ban),
      isMade: (home) => isMade(home, change),
      isSlow,
    });

const idsIn = (devices: MotionDeviceChange[]) => devices.map(({ macId }) => macId);

const ATTEMPTS: { [Route in keyof SmartHomeChanges]: Attempt<SmartHomeChanges[Route]> } = {
  setUp: inHome(
    () => "itself",
    ({ state }) => state !== "notSetUp",
  ),
  motionDevices: inHome(
    ({ addWifiMotionDevices: added, removeWifiMotionDevices: removed }) =>
      `motion ${idsIn([...added, ...removed]).sort()}`,
    (home, { addWifiMotionDevices: added, removeWifiMotionDevices: removed }) => {
      const chosen = zonesOf(home).map(({ macId }) => macId);
      return (
        idsIn(added).every((id) => chosen.includes(id)) && !idsIn(removed).some((id) => chosen.includes(id))
      );
    },
  ),
  zone: inHome(
    ({ macId }) => `zone ${macId}`,
    (home, { macId, ...change }) => {
      const zone = zonesOf(home).find((device) => device.macId === macId);
      return (
        zone?.locationId === change.locationId &&
        zoneNameOf(zone) === change.zoneName &&
        sensitivityOf(zone) === change.sensitivityLevel
      );
    },
  ),
  async setTrait(ban, wish, send) {
    const result = await setTrait(ban, wish, send);
    if (!result[0] || mayHaveArrived(result[0])) void followDevice(ban, wish);
    return result;
  },
  createAutomation(ban, rule, send) {
    const known = getAppSelector((state) => selectAutomations(state, ban)) ?? [];
    return sendOrLook({
      // Two rules may have one name.
      name: { thing: `rule ${ban} ${JSON.stringify(rule)}`, wish: "create" },
      send,
      look: () => readAutomations(ban),
      isMade: (automations, earlier) =>
        automations.some(({ id, name }) => name === rule.name && !earlier.includes(id)),
      before: known.map(({ id }) => id),
      once: true,
    });
  },
};

function hasTrait(
  { smartDevices = [] }: SmartHome,
  { deviceId, trait, state }: SmartHomeChanges["setTrait"],
) {
  const device = smartDevices.find((one) => one.deviceId === deviceId);
  return device?.traits?.[trait]?.toLowerCase() === state;
}

/** A door may still be moving when everybody has stopped looking. */
const setTrait = inHome(({ deviceId, trait }) => `device ${deviceId} ${trait}`, hasTrait, true);

const PAUSE_BETWEEN_READS_MS = 3 * TimeInMs.SECOND;
const MOST_READS = 10;

/** Nobody waits for this: the screens show the device as soon as it has done what was wished. */
async function followDevice(ban: string, wish: SmartHomeChanges["setTrait"]): Promise<void> {
  for (let reads = 0; reads < MOST_READS; reads++) {
    await sessionDelay(PAUSE_BETWEEN_READS_MS);
    const shown = getAppSelector((state) => selectSmartHome(state, ban));
    if (shown && hasTrait(shown, wish)) return;
    await readHome(ban);
  }
}

/** When it has answered, every screen already shows the home as it now is. */
export async function changeSmartHome<Route extends keyof SmartHomeChanges>(
  ban: string,
  route: Route,
  change: SmartHomeChanges[Route],
): Promise<ServiceResult<unknown>> {
  const options = { requestMethod: RequestMethod.POST, bodyParams: { ban, ...change } };
  const result = await ATTEMPTS[route](ban, change, () => tell(`${baseUrl}/${routes[route]}`, options));
  const [error, answer] = result;
  const dispatch = getAppDispatch();
  if (isHome(answer)) dispatch(tessalyApi.util.updateQueryData("getSmartHome", ban, () => answer));
  else if (!error) await readHome(ban);
  // Answers may overtake each other, and a change that failed may still be made.
  dispatch(tessalyApi.util.invalidateTags(["home"]));
  return result;
}

const isHome = (answer: unknown): answer is SmartHome => isRecord(answer) && typeof answer.state === "string";
