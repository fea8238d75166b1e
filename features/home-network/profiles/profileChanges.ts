import { mayHaveArrived } from "@quarvel/core/network";
import { sessionValue } from "@quarvel/core/session";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { laidOver } from "@quarvel/features/home-network/downtimes";
import {
  getAccountInfo,
  getHome,
  getLoadedBan,
  pdCellularDevicesSelector,
  pdNetworkDevicesSelector,
  pdProfilesSelector,
  refreshDeviceAndProfileData,
  setDeviceProfileId,
  setProfiles,
} from "@quarvel/features/home-network/household";
import type { Profile } from "@quarvel/features/home-network/names";
import { getSelectedDevices, memberIds } from "./profile";
import { addNewProfile, deleteProfile, type NewProfile, updateProfile } from "./profileService";

// Each change is sent first and stored only once the back end has taken it.

/** Ends with the last change that was begun, and tells whether nobody knows what became of it. */
const lastIsOpen = sessionValue(() => Promise.resolve(false));

const homeBan = () => getLoadedBan() ?? getAccountInfo().accountBan;

/** For a page to look at before another try: while nobody knows what became of the last change, it asks anew. */
export async function lookAgain(): Promise<void> {
  if (await lastIsOpen.value) await refreshDeviceAndProfileData();
}

/** Changes of profiles wait for each other: each sends a whole profile, and may take devices from the others. */
function inTurn<Payload>(
  change: (ban: string, isLastOpen: boolean) => Promise<ServiceResult<Payload>>,
): Promise<ServiceResult<Payload>> {
  // Another home may be loaded by the time that its turn has come.
  const ban = homeBan();
  const outcome = lastIsOpen.value.then((isLastOpen) => change(ban, isLastOpen));
  lastIsOpen.value = outcome.then(
    ([error]) => Boolean(error) && mayHaveArrived(error),
    () => true,
  );
  return outcome;
}

const storedProfiles = () => getAppSelector(pdProfilesSelector);

async function storedProfile(ban: string, id: string, isLastOpen: boolean): Promise<Profile | undefined> {
  const isMeant = (profile: Profile) => profile.id === id;
  const held = !isLastOpen && homeBan() === ban && storedProfiles().find(isMeant);
  return held || (await getHome(ban))[1]?.profiles?.find(isMeant);
}

function store(ban: string, profiles: Profile[], changed: Profile, ids: string[]) {
  if (homeBan() === ban) {
    const dispatch = getAppDispatch();
    const all = [...getAppSelector(pdNetworkDevicesSelector), ...getAppSelector(pdCellularDevicesSelector)];
    dispatch(setProfiles(profiles));
    dispatch(setDeviceProfileId({ devices: getSelectedDevices(all, ids), profile: changed }));
  }
  // Only the back end knows who is paused now: a device may have a pause of its own, or one of its group.
  refreshDeviceAndProfileData();
}

export const createProfile = (profile: NewProfile) =>
  inTurn(async (ban) => {
    const result = await addNewProfile(ban, profile, storedProfiles());
    const [, created] = result;
    if (created) {
      const others = storedProfiles().filter(({ id }) => id !== created.id);
      store(ban, [created, ...others], created, memberIds(created));
    }
    return result;
  });

/**
 * `drawn` is the profile as the page shows it. What has changed in it since stays. Once a try of the same form has failed,
 * that may be the form's own doing: its fields then go as they stand.
 */
export const updateProfileProperties = (changes: Partial<Profile>, drawn: Profile, hasFailed = false) =>
  inTurn(async (ban, isLastOpen) => {
    const current = (await storedProfile(ban, drawn.id, isLastOpen)) ?? drawn;
    const wished = hasFailed ? changes : laidOver(current, drawn, changes);
    const result = await updateProfile(ban, current, wished);
    const [, saved] = result;
    if (saved) {
      const profiles = storedProfiles().map((stored) => (stored.id === saved.id ? saved : stored));
      store(ban, profiles, saved, memberIds(saved));
    }
    return result;
  });

export const removeProfile = (profile: Profile) =>
  inTurn(async (ban) => {
    const result = await deleteProfile(ban, profile.id);
    const [error] = result;
    if (!error) {
      const others = storedProfiles().filter(({ id }) => id !== profile.id);
      store(ban, others, profile, []);
    }
    return result;
  });
