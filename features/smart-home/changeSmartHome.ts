/*
 * Sends changes to the smart home and finds out whether they were made. changeSmartHome picks the
 * route's entry in ATTEMPTS, which gives sendOrLook the request, a way to read again and a test
 * that recognises the change in what was read. Afterwards the cached home is replaced by the
 * answer or read anew, and the home tag is invalidated. Changes that show in the home are
 * described to shownByHome by a few small functions, while a new rule is looked for among the
 * automations.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { mayHaveArrived, RequestMethod, tell } from "@quarvel/core/network";
import { sendOrLook } from "@quarvel/core/sending";
import { sessionDelay } from "@quarvel/core/session";
import { askAnew, getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { isRecord, type ServiceResult, TimeInMs } from "@quarvel/core/utils/pure";
import {
  type SmartHome,
  type SmartHomeChanges,
  sensitivityOf,
  type TessalyDevice,
  zoneNameOf,
  zonesOf,
} from "./smartHome";
import {
  type Automations,
  readingOfRules,
  readingOfSmartHome,
  selectAutomations,
  selectSmartHome,
  tessalyApi,
} from "./state";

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
  /**
   * Names what is changed, not the value wished for: turning one trait on and then off gives the
   * same thing with two different wishes.
   */
  thingOf: (change: Change) => string;
  isMade: (home: SmartHome, change: Change) => boolean;
  /** An older home with the change in it. Where it is missing, only what the home says by itself counts. */
  lay?: (home: SmartHome, change: Change) => SmartHome;
  /** A door may still be moving when everybody has stopped looking. */
  isSlow?: boolean;
}

const shownByHome =
  <Change>({ thingOf, isMade, lay, isSlow }: ShownByHome<Change>): Attempt<Change> =>
  async (ban, change, send) => {
    const isSeen = (home: SmartHome) => isMade(home, change);
    const result = await sendOrLook({
      name: { thing: `smart home ${ban} ${thingOf(change)}`, wish: change },
      send,
      look: () => readHome(ban),
      isMade: isSeen,
      isSlow,
      kept: lay && {
        reading: readingOfSmartHome(ban),
        lay: (home: SmartHome) => lay(home, change),
        askAgain: () => readHome(ban),
      },
    });
    const [error] = result;
    // An error that leaves open whether the request arrived is followed too, since the door may be
    // moving all the same. The caller gets its result without waiting for these reads.
    if (isSlow && (!error || mayHaveArrived(error))) void follow(ban, isSeen);
    return result;
  };

const PAUSE_BETWEEN_READS_MS = 3 * TimeInMs.SECOND;
const MOST_READS = 10;

/** Nobody waits for this: the screens show a slow change as soon as it is there. */
async function follow(ban: string, isSeen: (home: SmartHome) => boolean): Promise<void> {
  // Ten rounds with a three-second pause before each make about half a minute, plus the time of
  // the reads.
  for (let reads = 0; reads < MOST_READS; reads++) {
    await sessionDelay(PAUSE_BETWEEN_READS_MS);
    // Looks at the home in the store before asking, so a change that another read has brought in
    // ends the loop without a request.
    const shown = getAppSelector((state) => selectSmartHome(state, ban));
    if (shown && isSeen(shown)) return;
    await readHome(ban);
  }
}

/**
 * Returns a copy of the home with each entry of zones laid over the device of the same macId, in
 * both lists. An entry without such a device is dropped, and a missing list stays missing.
 */
function withZones(home: SmartHome, zones: TessalyDevice[]): SmartHome {
  const changed = (devices?: TessalyDevice[]) =>
    devices?.map((device) => {
      const zone = zones.find(({ macId }) => macId === device.macId);
      // A change may carry a new location id, but the device keeps the location's name beside it,
      // so the name is looked up here. An entry without a known location leaves the old name.
      const place = home.locations?.find(({ id }) => id === zone?.locationId);
      return zone ? { ...device, ...zone, locationName: place?.name ?? device.locationName } : device;
    });
  return { ...home, ready: changed(home.ready), notready: changed(home.notready) };
}

const idsIn = (devices: { macId: string }[]) => devices.map(({ macId }) => macId);

const ATTEMPTS: { [Route in keyof SmartHomeChanges]: Attempt<SmartHomeChanges[Route]> } = {
  setUp: shownByHome({
    thingOf: () => "itself",
    // Any later state counts too, as the setup may have moved on before the home is read.
    isMade: ({ state }) => state !== "notSetUp",
    lay: (home) => ({ ...home, state: "settingUp" }),
  }),
  motionDevices: shownByHome({
    // Sorted, so that the same devices give the same name in any order: adding b and removing a
    // gives "motion a,b", and so does the reverse.
    thingOf: ({ addWifiMotionDevices: added, removeWifiMotionDevices: removed }) =>
      `motion ${idsIn([...added, ...removed]).sort()}`,
    // Both halves must hold: one added device still missing, or one removed device still chosen,
    // means the change isn't made yet.
    isMade(home, { addWifiMotionDevices: added, removeWifiMotionDevices: removed }) {
      const chosen = idsIn(zonesOf(home));
      return (
        idsIn(added).every((id) => chosen.includes(id)) && !idsIn(removed).some((id) => chosen.includes(id))
      );
    },
    // Removed devices stay in the home's lists and only lose their flag.
    lay: (home, { addWifiMotionDevices: added, removeWifiMotionDevices: removed }) => ({
      ...withZones(home, [
        ...added.map((zone) => ({ ...zone, isMotionDevice: true })),
        ...removed.map(({ macId }) => ({ macId, isMotionDevice: false })),
      ]),
      // The first choice ends the setup.
      state: home.state === "choosing" ? "ready" : home.state,
    }),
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
    lay: (home, zone) => withZones(home, [zone]),
  }),
  setTrait: shownByHome({
    thingOf: ({ deviceId, trait }) => `device ${deviceId} ${trait}`,
    // The service's value is put in lower case first, so "ON" meets a wish for "on". A missing
    // device or trait gives undefined and counts as not made.
    isMade({ smartDevices = [] }, { deviceId, trait, state }) {
      const device = smartDevices.find((one) => one.deviceId === deviceId);
      return device?.traits?.[trait]?.toLowerCase() === state;
    },
    isSlow: true,
  }),
  // The new rule's id isn't known here, so it is recognised as a rule of the same name whose id
  // wasn't there before. If "Night" with id 1 was known, a list with ids 1 and 2, both "Night",
  // proves the creation, while id 1 alone doesn't.
  async createAutomation(ban, rule, send) {
    // Must be read before sending, or the new rule could already be among the known ones and would
    // never look new.
    const known = getAppSelector((state) => selectAutomations(state, ban));
    // Two rules may have one name.
    const thing = `rule ${ban} ${JSON.stringify(rule)}`;
    // Rules that were never loaded give undefined, which differs from a known empty list: against
    // that, any rule of the right name is new.
    const before = known && { automations: known };
    const look = () => askAnew(getHomeAutomations, ban);
    return sendOrLook({
      name: { thing, wish: "create" },
      send,
      look,
      isMade: ({ automations }, earlier?: Automations) =>
        earlier &&
        automations.some(
          ({ id, name }) => name === rule.name && !earlier.automations.some((known) => known.id === id),
        ),
      before,
      // Without the rules before it no look can ever tell: another try is then left to the customer.
      once: !!known,
      kept: before && {
        reading: readingOfRules(ban),
        // Its description is the back end's.
        lay: ({ automations }) => ({
          automations: [...automations, { id: thing, name: rule.name, description: "" }],
        }),
        askAgain: look,
      },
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
  // Passed as a function, so that the attempt decides when the request goes out.
  const result = await ATTEMPTS[route](ban, change, () => tell(`${baseUrl}/${routes[route]}`, options));
  const [error, answer] = result;
  const dispatch = getAppDispatch();
  // An answer that is itself a home goes straight into the cache and saves a read. After any other
  // success the read is awaited, so the caller doesn't go on with the old home on screen.
  if (isHome(answer)) dispatch(tessalyApi.util.updateQueryData("getSmartHome", ban, () => answer));
  else if (!error) await readHome(ban);
  // Answers may overtake each other, and a change that failed may still be made.
  dispatch(tessalyApi.util.invalidateTags(["home"]));
  return result;
}

/**
 * Checks only for a record with a text as its state; the other fields are taken as they come.
 */
const isHome = (answer: unknown): answer is SmartHome => isRecord(answer) && typeof answer.state === "string";
