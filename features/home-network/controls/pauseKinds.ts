/*
 * Gathers in one table what `usePause` needs for each kind of pause: how to send it, how to write
 * it to the store, and what to report. The hook picks an entry by pause type, awaits `send`, and
 * calls `store` only after a yes. The page is asked for at the moment of reporting, whereas the
 * event codes are fixed when the module loads.
 */
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import {
  getDomivoPageUrl,
  getEventCode,
  getPageUrl,
  Links,
  Pages,
} from "@quarvel/features/home-network/analytics";
import {
  pdProfilesSelector,
  setMultipleCellularDevices,
  setProfiles,
  setStatusDevice,
} from "@quarvel/features/home-network/household";
import { EventCode, PauseType } from "@quarvel/features/home-network/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  advancedPauseProfile,
  type PauseDuration,
  pauseCellularDevice,
  pauseDevice,
  type Standing,
} from "./pauseService";

interface PauseKind {
  /**
   * Resolves to whether the back end accepted it and rejects when the request failed; `usePause`
   * treats the two differently.
   */
  send(isPause: boolean, id: string, duration: PauseDuration, ban?: string): Promise<boolean>;
  store(id: string, standing: Standing, ban?: string): void;
  /** Where its pause is reported to have happened. */
  pageUrl(): string;
  pauseEventCode: string;
  resumeEventCode: string;
}

const currentPageUrl = () => getDomivoPageUrl(rootNavigation.getCurrentRouteName());

/** All that differs between pausing a device, a line and a profile. */
export const PAUSE_KINDS: Record<PauseType, PauseKind> = {
  [PauseType.DEVICE]: {
    // The template turns the boolean into the "true" or "false" that `Switch` demands.
    send: (isPause, macId, duration, ban) => pauseDevice(`${isPause}`, macId, duration, ban),
    store: (macId, standing, ban) => getAppDispatch()(setStatusDevice({ macId, ban, ...standing })),
    pageUrl: currentPageUrl,
    pauseEventCode: "myQuarvel_SupportInternet_Device_Pause_Submit",
    resumeEventCode: EventCode.resumeDevice,
  },
  [PauseType.CELLULAR]: {
    send: pauseCellularDevice,
    // The home is left out here, and `pauseCellularDevice` likewise ignores the one it is handed:
    // it works out the lines' home itself.
    store: (ctn, updates) => getAppDispatch()(setMultipleCellularDevices({ ctns: [ctn], updates })),
    pageUrl: currentPageUrl,
    pauseEventCode: "myQuarvel_Native_Wireless_Device_Pause_Submit",
    resumeEventCode: "myQuarvel_Native_Wireless_Device_Resume_Submit",
  },
  [PauseType.PROFILE]: {
    send: (isPause, id, duration, ban) => advancedPauseProfile(`${isPause}`, id, duration, ban),
    // Reads the profiles at the time of the answer, not of the press, so changes made in between
    // are kept. An id that is not listed changes no profile.
    store(id, standing) {
      const profiles = getAppSelector(pdProfilesSelector);
      getAppDispatch()(setProfiles(profiles.map((one) => (one.id === id ? { ...one, ...standing } : one))));
    },
    pageUrl: () => getPageUrl(Pages.VIEW_PROFILE),
    pauseEventCode: getEventCode(Links.PAUSE_PROFILE),
    resumeEventCode: getEventCode(Links.RESUME_PROFILE),
  },
};
