import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { RequestMethod, tell } from "@quarvel/core/network";
import { sendOrLook } from "@quarvel/core/sending";
import { getAppDispatch } from "@quarvel/core/store";
import { isRecord, type ServiceResult, toErrorWithMessage } from "@quarvel/core/utils/pure";
import { type SmartHome, type SmartHomeChanges, sensitivityOf, zoneNameOf, zonesOf } from "./smartHome";
import { tessalyApi } from "./state";

const { baseUrl, ...routes } = QUERY_API_ROUTES.SMART_HOME;
const { getHomeAutomations, getSmartHome } = tessalyApi.endpoints;

async function readHome(ban: string): Promise<ServiceResult<SmartHome>> {
  const request = getSmartHome.initiate(ban, { forceRefetch: true, subscribe: false });
  const { data, error } = await getAppDispatch()(request);
  return data ? [undefined, data] : [toErrorWithMessage(error), undefined];
}

async function hasAutomation(ban: string, name: string): Promise<ServiceResult<boolean>> {
  const request = getHomeAutomations.initiate(ban, { forceRefetch: true, subscribe: false });
  const { data, error } = await getAppDispatch()(request);
  if (!data) return [toErrorWithMessage(error), undefined];
  return [undefined, data.automations.some((automation) => automation.name === name)];
}

type Look<Change> = (ban: string, change: Change) => Promise<ServiceResult<boolean>>;

const inHome =
  <Change>(isMade: (home: SmartHome, change: Change) => boolean): Look<Change> =>
  async (ban, change) => {
    const [error, home] = await readHome(ban);
    return error ? [error, undefined] : [undefined, isMade(home, change)];
  };

/** Whether a change shows, for when its answer is lost. */
const LOOKS: { [Route in keyof SmartHomeChanges]: Look<SmartHomeChanges[Route]> } = {
  setUp: inHome(({ state }) => state !== "notSetUp"),
  motionDevices: inHome((home, { addWifiMotionDevices: added, removeWifiMotionDevices: removed }) => {
    const chosen = zonesOf(home).map(({ macId }) => macId);
    return (
      added.every(({ macId }) => chosen.includes(macId)) &&
      !removed.some(({ macId }) => chosen.includes(macId))
    );
  }),
  zone: inHome((home, { macId, ...change }) => {
    const zone = zonesOf(home).find((device) => device.macId === macId);
    return (
      zone?.locationId === change.locationId &&
      zoneNameOf(zone) === change.zoneName &&
      sensitivityOf(zone) === change.sensitivityLevel
    );
  }),
  setTrait: inHome(({ smartDevices = [] }, { deviceId, trait, state }) => {
    const device = smartDevices.find((one) => one.deviceId === deviceId);
    return device?.traits?.[trait]?.toLowerCase() === state;
  }),
  createAutomation: (ban, { name }) => hasAutomation(ban, name),
};

/** When it has answered, every screen already shows the home as it now is. */
export async function changeSmartHome<Route extends keyof SmartHomeChanges>(
  ban: string,
  route: Route,
  change: SmartHomeChanges[Route],
): Promise<ServiceResult<unknown>> {
  const options = { requestMethod: RequestMethod.POST, bodyParams: { ban, ...change } };
  const result = await sendOrLook({
    name: { thing: `smart home ${ban} ${route}`, wish: JSON.stringify(change) },
    send: () => tell(`${baseUrl}/${routes[route]}`, options),
    look: () => LOOKS[route](ban, change),
    isMade: (isMade) => isMade,
    once: route === "createAutomation",
  });
  const [error, answer] = result;
  const dispatch = getAppDispatch();
  if (isHome(answer)) dispatch(tessalyApi.util.updateQueryData("getSmartHome", ban, () => answer));
  else if (!error) await readHome(ban);
  // Answers may overtake each other, and a change that failed may still be made.
  dispatch(tessalyApi.util.invalidateTags(["home"]));
  return result;
}

const isHome = (answer: unknown): answer is SmartHome => isRecord(answer) && typeof answer.state === "string";
