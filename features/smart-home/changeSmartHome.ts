import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { mayHaveArrived, RequestMethod, tell } from "@quarvel/core/network";
import { sendOrLook } from "@quarvel/core/sending";
import { sessionDelay } from "@quarvel/core/session";
import { askAnew, getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { isRecord, type ServiceResult, TimeInMs } from "@quarvel/core/utils/pure";
import { type SmartHome, type SmartHomeChanges, sensitivityOf, zoneNameOf, zonesOf } from "./smartHome";
import { selectAutomations, selectSmartHome, tessalyApi } from "./state";

const { baseUrl, ...routes } = QUERY_API_ROUTES.SMART_HOME;
const { getHomeAutomations, getSmartHome } = tessalyApi.endpoints;

const readHome = (ban: string) => askAnew(getSmartHome, ban);

/** Sends a change and finds out what has become of it. */
type Attempt<Change> = (
  ban: string,
  change: Change,
  send: () => Promise<ServiceResult<unknown>>,
) => Promise<ServiceResult<unknown>>;

interface ShownByHome<Change> {
  thingOf: (change: Change) => string;
  isMade: (home: SmartHome, change: Change) => boolean;
  /** A door may still be moving when everybody has stopped looking. */
  isSlow?: boolean;
}

const shownByHome =
  <Change>({ thingOf, isMade, isSlow }: ShownByHome<Change>): Attempt<Change> =>
  async (ban, change, send) => {
    const isSeen = (home: SmartHome) => isMade(home, change);
    const result = await sendOrLook({
      name: { thing: `smart home ${ban} ${thingOf(change)}`, wish: change },
      send,
      look: () => readHome(ban),
      isMade: isSeen,
      isSlow,
    });
    const [error] = result;
    if (isSlow && (!error || mayHaveArrived(error))) void follow(ban, isSeen);
    return result;
  };

const PAUSE_BETWEEN_READS_MS = 3 * TimeInMs.SECOND;
const MOST_READS = 10;

/** Nobody waits for this: the screens show a slow change as soon as it is there. */
async function follow(ban: string, isSeen: (home: SmartHome) => boolean): Promise<void> {
  for (let reads = 0; reads < MOST_READS; reads++) {
    await sessionDelay(PAUSE_BETWEEN_READS_MS);
    const shown = getAppSelector((state) => selectSmartHome(state, ban));
    if (shown && isSeen(shown)) return;
    await readHome(ban);
  }
}

const idsIn = (devices: { macId: string }[]) => devices.map(({ macId }) => macId);

const ATTEMPTS: { [Route in keyof SmartHomeChanges]: Attempt<SmartHomeChanges[Route]> } = {
  setUp: shownByHome({
    thingOf: () => "itself",
    isMade: ({ state }) => state !== "notSetUp",
  }),
  motionDevices: shownByHome({
    thingOf: ({ addWifiMotionDevices: added, removeWifiMotionDevices: removed }) =>
      `motion ${idsIn([...added, ...removed]).sort()}`,
    isMade(home, { addWifiMotionDevices: added, removeWifiMotionDevices: removed }) {
      const chosen = idsIn(zonesOf(home));
      return (
        idsIn(added).every((id) => chosen.includes(id)) && !idsIn(removed).some((id) => chosen.includes(id))
      );
    },
  }),
  zone: shownByHome({
    thingOf: ({ macId }) => `zone ${macId}`,
    isMade(home, { macId, locationId, zoneName, sensitivityLevel }) {
      const zone = zonesOf(home).find((device) => device.macId === macId);
      return (
        zone?.locationId === locationId &&
        zoneNameOf(zone) === zoneName &&
        sensitivityOf(zone) === sensitivityLevel
      );
    },
  }),
  setTrait: shownByHome({
    thingOf: ({ deviceId, trait }) => `device ${deviceId} ${trait}`,
    isMade({ smartDevices = [] }, { deviceId, trait, state }) {
      const device = smartDevices.find((one) => one.deviceId === deviceId);
      return device?.traits?.[trait]?.toLowerCase() === state;
    },
    isSlow: true,
  }),
  createAutomation(ban, rule, send) {
    const known = getAppSelector((state) => selectAutomations(state, ban));
    return sendOrLook({
      // Two rules may have one name.
      name: { thing: `rule ${ban} ${JSON.stringify(rule)}`, wish: "create" },
      send,
      look: () => askAnew(getHomeAutomations, ban),
      isMade: ({ automations }, earlier) =>
        earlier &&
        automations.some(
          ({ id, name }) => name === rule.name && !earlier.automations.some((known) => known.id === id),
        ),
      before: known && { automations: known },
      // Without the rules before it no look can ever tell: another try is then left to the customer.
      once: !!known,
    });
  },
};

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
