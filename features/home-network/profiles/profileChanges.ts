import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import {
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

const storedProfiles = () => getAppSelector(pdProfilesSelector);

function store(profiles: Profile[], changed: Profile, ids: string[]) {
  const dispatch = getAppDispatch();
  const all = [...getAppSelector(pdNetworkDevicesSelector), ...getAppSelector(pdCellularDevicesSelector)];
  dispatch(setProfiles(profiles));
  dispatch(setDeviceProfileId({ devices: getSelectedDevices(all, ids), profile: changed }));
  // Only the back end knows who is paused now: a device may have a pause of its own, or one of its group.
  refreshDeviceAndProfileData();
}

export async function createProfile(profile: NewProfile) {
  const result = await addNewProfile(profile);
  const [, created] = result;
  if (created) {
    const others = storedProfiles().filter(({ id }) => id !== created.id);
    store([created, ...others], created, memberIds(created));
  }
  return result;
}

export async function updateProfileProperties(changes: Partial<Profile>, profile: Profile) {
  const result = await updateProfile(profile, changes);
  const [, saved] = result;
  if (saved) {
    const profiles = storedProfiles().map((stored) => (stored.id === saved.id ? saved : stored));
    store(profiles, saved, memberIds(saved));
  }
  return result;
}

export async function removeProfile(profile: Profile) {
  const result = await deleteProfile(profile.id);
  const [error] = result;
  if (!error) {
    const others = storedProfiles().filter(({ id }) => id !== profile.id);
    store(others, profile, []);
  }
  return result;
}
