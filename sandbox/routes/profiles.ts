/*
 * Creates, updates and deletes the profiles of a household, answering each time with the profile
 * as the app is shown it. Creating and updating share save, which checks the name and the added
 * devices before it changes the profile. The answer is looked up in the household by id, so a
 * profile must be in the list at that moment, and this fixes the order of steps in each route.
 */
import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { MAX_PROFILES_ALLOWED, type Profile } from "@quarvel/features/home-network/names";
import { setMembers } from "../data/household/changes";
import { householdOf, householdsOf, ownDevice, ownProfile, profilesOf } from "../data/household/households";
import type { Household, StoredProfile } from "../data/household/model";
import { profiles } from "../data/household/views";
import { own } from "../frame/guards";
import { type Call, defineRoutes, refuse } from "../frame/routes";
import { defineShare } from "../frame/world";

const { createProfile, updateProfile, deleteProfile } = API_ROUTES.ADVANCED_PROFILE;

const created = defineShare(() => ({ count: 0 }));

/**
 * The search compares objects, not ids, so it needs the stored profile itself; a copy would match
 * no household.
 */
const householdWith = (call: Call, profile: StoredProfile) =>
  own(householdsOf(call).find((household) => household.profiles.includes(profile)));

const viewOf = (call: Call, household: Household, { id }: StoredProfile) =>
  profiles(call, household).find((profile) => profile.id === id);

function reject(problem: string): never {
  return refuse(400, { message: `Not saved: ${problem}` });
}

/** Takes all that was sent, but for what is worked out and what only a pause may change. */
function save(call: Call, household: Household, profile: StoredProfile) {
  const { status: _status, pausedUntil: _pausedUntil, id: _id, ...sent }: Profile = call.body;
  const { devices = [], mobilityDevices = [], name = "", schedule } = sent;
  // The profile is not compared with itself, so it can keep its name on an update. Case does not
  // count: "Sam" and "sam" clash.
  const isSame = (other: StoredProfile) =>
    other !== profile && other.name.toLowerCase() === name.toLowerCase();
  if (!name.trim() || household.profiles.some(isSame)) reject("The name is empty or taken");
  // A member that the home no longer lists stays.
  for (const macId of devices) if (!profile.devices.includes(macId)) ownDevice(call, macId);

  // Naming schedule explicitly clears the stored one when none was sent, which sent alone would
  // not do. Spreading the name keeps a first character made of two UTF-16 units whole.
  Object.assign(profile, sent, { schedule, initial: [...name][0] });
  setMembers(profile, { devices, mobilityDevices }, profilesOf(call));
}

export default defineRoutes({
  [`POST ${API_EXPERIENCE}${createProfile}`](call) {
    const household = householdOf(call, call.account);
    if (household.profiles.length >= MAX_PROFILES_ALLOWED) reject("There are too many profiles");
    // The counter goes up and is not lowered on deletion, so a new profile does not take over the
    // id of a deleted one.
    const profile: StoredProfile = {
      id: `profile-${household.ban}-new-${++created(call).count}`,
      name: "",
      initial: "",
      devices: [],
      mobilityDevices: [],
      downtimes: [],
      timezoneObject: household.timeZone,
    };
    // Saving comes before adding, so a profile that is rejected does not enter the household.
    save(call, household, profile);
    household.profiles.unshift(profile);
    return viewOf(call, household, profile);
  },

  [`POST ${API_EXPERIENCE}${updateProfile}`](call) {
    const profile = ownProfile(call, call.body.id);
    const household = householdWith(call, profile);
    save(call, household, profile);
    return viewOf(call, household, profile);
  },

  [`POST ${API_EXPERIENCE}${deleteProfile}`](call) {
    const profile = ownProfile(call, call.body.id);
    const household = householdWith(call, profile);
    // The view is taken before the removal, as viewOf would find nothing afterwards.
    const deleted = viewOf(call, household, profile);
    household.profiles = household.profiles.filter((other) => other !== profile);
    return deleted;
  },
});
