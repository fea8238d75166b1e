import { API_ROUTES } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { ask, getErrorCode, RequestMethod, tell } from "@quarvel/core/network";
import { sendOrLook, withConfirmed } from "@quarvel/core/sending";
import { sessionDelay, sessionValue } from "@quarvel/core/session";
import { isRecord, type ServiceResult, TimeInMs } from "@quarvel/core/utils/pure";
import { getAllowedDevices, isChoiceChanged, placeOf } from "./devices";
import type { DeviceLocation, LocationAnswer, LocationChoice } from "./records";
import { handleResponseData } from "./state";

const routes = API_ROUTES.LOCATIONS;

export function isLocationAnswer(answer: unknown): answer is LocationAnswer {
  if (!isRecord(answer) || !isRecord(answer.metadata)) return false;
  const { devices = [] } = answer;
  return Array.isArray(devices) && devices.every((device) => isRecord(device?.properties));
}

const reading = sessionValue<Promise<unknown> | undefined>(() => undefined);

/** What a save names besides its changes must be as new as it can be had without keeping anybody. */
export const readingUnderWay = () => Promise.race([reading.value, sessionDelay(5 * TimeInMs.SECOND)]);

/** The answer goes into the store, where the card and the map find it. */
export function loadLocations(): Promise<ServiceResult<LocationAnswer>> {
  const current = load().finally(() => {
    if (reading.value === current) reading.value = undefined;
  });
  reading.value = current;
  return current;
}

/** How many readings have begun, and which was the last to be stored: an older one that comes later is out of date. */
const readings = sessionValue(() => ({ begun: 0, stored: 0 }));

async function load(): Promise<ServiceResult<LocationAnswer>> {
  const turns = readings.value;
  turns.begun += 1;
  const turn = turns.begun;
  const result = await ask<LocationAnswer>(routes.deviceLocations, undefined, isLocationAnswer);
  const [error, answer] = result;
  if (error) logger.error("The locations did not load", getErrorCode(error, "LOCATIONS"));
  else if (turn > turns.stored) {
    turns.stored = turn;
    showLocations(answer);
  }
  return result;
}

const READING = "locations";

/** Stores an answer that was read. A phone that was just switched off stays so, however late the carrier hears of it. */
export const showLocations = (answer: LocationAnswer) => handleResponseData(withConfirmed(READING, answer));

const withChoice = (answer: LocationAnswer, { ctns }: LocationChoice): LocationAnswer => ({
  ...answer,
  metadata: { ...answer.metadata, isAccountConsent: ctns.length > 0 },
  devices: answer.devices?.map((device) => ({
    ...device,
    properties: { ...device.properties, isShared: ctns.includes(device.properties.ctn) },
  })),
});

export async function saveLocationChoice(choice: LocationChoice): Promise<ServiceResult<unknown>> {
  const saved = await sendOrLook({
    name: { thing: "shared locations", wish: choice },
    send: () =>
      tell(routes.locationSharing, { requestMethod: RequestMethod.POST, bodyParams: { ...choice } }),
    look: loadLocations,
    isMade({ devices = [] }) {
      // One that can't be found may share all the same.
      const isTold = (device: DeviceLocation) => device.properties.isShared !== undefined || placeOf(device);
      if (!devices.every(isTold)) return undefined;
      const sharing = getAllowedDevices(devices).map(({ properties }) => properties.ctn);
      return !isChoiceChanged(choice.ctns, sharing);
    },
    kept: { reading: READING, lay: (older) => withChoice(older, choice), askAgain: loadLocations },
    renew: loadLocations,
  });
  const [error, answer] = saved;
  if (error) {
    logger.error("The choice of devices was not saved", getErrorCode(error, "LOCATIONS"));
    return saved;
  }
  // What was asked for before the save is older than it.
  readings.value.stored = readings.value.begun;
  if (isLocationAnswer(answer)) handleResponseData(answer);
  else await loadLocations();
  return saved;
}
