import { logger } from "@quarvel/core/logger";
import { sessionTimeout, sessionValue } from "@quarvel/core/session";
import { type AppDispatch, getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { TimeInMs } from "@quarvel/core/utils/pure";
import type { ConnectedDevices } from "@quarvel/features/home-network/names";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { getConnectedDevices, getConnectedMobilityDevices } from "./devicesService";
import { ConnectedDevicesServiceStatus as Status } from "./devicesSlice";
import {
  selectConnectedDevicesServiceStatus,
  setCellularDevices,
  setConnectedDevicesStatus,
  setHardwareDevices,
  setLastUpdateTime,
  setNetworkDevices,
  setNetworkDevicesForBan,
  setProfiles,
  setTotalDailyUsage,
} from "./state";

interface Load {
  ban: string;
}

/** The loads that were started last. The answer of any other has been overtaken, and is dropped. */
const newest = sessionValue<{ home?: Load; lines?: Load }>(() => ({}));

/** The account whose devices and profiles the lists hold, or are about to. */
export const getLoadedBan = () => (newest.value.home ?? newest.value.lines)?.ban;

const isLoading = () => getAppSelector(selectConnectedDevicesServiceStatus) === Status.LOADING;

/** Empties the lists and fills them with a home's. A load that runs for the same home is shared. */
export function startConnectedDevicesService(dispatch: AppDispatch, ban: string): void {
  dispatch(setProfiles([]));
  dispatch(setNetworkDevices([]));
  dispatch(setCellularDevices([]));
  const lastBan = newest.value.home?.ban;
  if (lastBan === ban && isLoading()) return;

  if (lastBan !== undefined && lastBan !== ban) {
    dispatch(setHardwareDevices([]));
    dispatch(setTotalDailyUsage(undefined));
  }
  dispatch(setConnectedDevicesStatus(Status.LOADING));
  loadHome(dispatch, ban);
}

export async function fetchDevices(
  dispatch: AppDispatch,
  ban: string,
  isWirelessOnly = false,
): Promise<void> {
  if (isWirelessOnly) await loadLines(dispatch, ban);
  else startConnectedDevicesService(dispatch, ban);
}

/**
 * For a screen that comes into view: what is held of its account stays on screen while it is read anew, and
 * anything else gives way to a full load.
 */
export function showDevicesOf(ban: string, isWirelessOnly = false): void {
  const dispatch = getAppDispatch();
  const status = getAppSelector(selectConnectedDevicesServiceStatus);
  if (isWirelessOnly) {
    if (status !== Status.FINISHED) dispatch(setConnectedDevicesStatus(Status.LOADING));
    loadLines(dispatch, ban);
  } else if (newest.value.home?.ban !== ban || status === Status.ERROR)
    startConnectedDevicesService(dispatch, ban);
  else if (status === Status.FINISHED) loadHome(dispatch, ban);
}

/** Reads a home anew without emptying the lists. False when that failed. */
export const reloadHome = (ban: string) => loadHome(getAppDispatch(), ban);

/** Has the server's cards that show devices load again. */
export function refreshInternetLanderData(): void {
  realTimeUpdateService.invokeRefresh(UpdateTriggers.DEVICE_AND_PROFILE_UPDATE_EVENT);
}

/**
 * After a change that touches many devices: cards and lists load again, and the lists stay on screen meanwhile.
 * Ends when the lists are there.
 */
export async function refreshDeviceAndProfileData(): Promise<void> {
  refreshInternetLanderData();
  await reloadLists();
}

/** For a change that nobody waits for: the cards, too, stay on screen until they are renewed. */
export const refreshCardsQuietly = () =>
  realTimeUpdateService.announceAgain(UpdateTriggers.DEVICE_AND_PROFILE_UPDATE_EVENT);

export async function refreshQuietly(): Promise<void> {
  void refreshCardsQuietly();
  await reloadLists();
}

/** Reads anew what the lists hold, without emptying them. */
async function reloadLists(): Promise<void> {
  const { home, lines } = newest.value;
  if (home) await loadHome(getAppDispatch(), home.ban);
  else if (lines) await loadLines(getAppDispatch(), lines.ban);
}

const awaitedEnds = sessionValue(() => new Set<number>());

/** Nobody tells the app that a pause has ended: it asks by then, or it would go on showing the pause. */
export function refreshWhenPausesEnd(paused: { pausedUntil?: number }[]): void {
  for (const { pausedUntil = 0 } of paused) {
    const remainingMs = pausedUntil - Date.now();
    // It may have ended while the answer was under way. A timer of many days would run at once.
    const isNear = remainingMs > -TimeInMs.MINUTE && remainingMs < TimeInMs.DAY;
    if (!isNear || awaitedEnds.value.has(pausedUntil)) continue;
    awaitedEnds.value.add(pausedUntil);
    // A little later, since the phone's clock may be ahead of the back end's.
    sessionTimeout(refreshQuietly, remainingMs + TimeInMs.SECOND);
  }
}

async function loadHome(dispatch: AppDispatch, ban: string): Promise<boolean> {
  const load = { ban };
  newest.value.home = load;
  const [error, home] = await getConnectedDevices(ban);
  if (newest.value.home !== load) return !error;
  if (error) {
    logger.error(`error occured: ${error}`);
    // A refresh that fails leaves the screen as it is.
    if (isLoading()) dispatch(setConnectedDevicesStatus(Status.ERROR));
    return false;
  }
  storeHome(dispatch, ban, home);
  return true;
}

function storeHome(dispatch: AppDispatch, ban: string, home: ConnectedDevices) {
  const devices = home.devices ?? [];
  dispatch(setLastUpdateTime(Date.now()));
  dispatch(setNetworkDevices(devices));
  dispatch(setNetworkDevicesForBan({ ban, devices }));
  dispatch(setHardwareDevices(home.hardwareDevices ?? []));
  dispatch(setCellularDevices(home.mobilityDevices ?? []));
  dispatch(setProfiles(home.profiles ?? []));
  dispatch(setTotalDailyUsage(home.totalDailyUsage));
  dispatch(setConnectedDevicesStatus(Status.FINISHED));
  refreshWhenPausesEnd([devices, home.mobilityDevices ?? [], home.profiles ?? []].flat());
}

async function loadLines(dispatch: AppDispatch, ban: string) {
  const load = { ban };
  newest.value.lines = load;
  const [error, answer] = await getConnectedMobilityDevices(ban);
  if (newest.value.lines !== load) return;
  if (isLoading() && !newest.value.home)
    dispatch(setConnectedDevicesStatus(error ? Status.ERROR : Status.FINISHED));
  if (error) return logger.warn(`Failed to load devices: ${error}`);
  dispatch(setCellularDevices(answer.mobilityDevices ?? []));
  dispatch(setProfiles(answer.profiles ?? []));
  refreshWhenPausesEnd([answer.mobilityDevices ?? [], answer.profiles ?? []].flat());
}
