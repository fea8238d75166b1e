/*
 * Keeps the device groups of a customer's homes: listing, creating, changing, pausing and deleting
 * them. Every change is answered with the groups as they are afterwards. Requests about an
 * existing group run through changing, which finds the group and its home and hands both to the
 * change; creation makes an empty group and uses the same save.
 */
import { randomUUID } from "node:crypto";
import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import {
  DEFAULT_GROUP_IMAGE,
  type Group,
  MAX_DEVICE_GROUPS_TO_SHOW,
  MAX_DEVICES_IN_GROUP,
} from "@quarvel/features/device-groups/names";
import { askedHousehold, groupsAnswer } from "../data/device-groups/answer";
import { GROUP_PICTURES_PATH, groupPictures } from "../data/device-groups/pictures";
import { pause, resume, setMembers } from "../data/household/changes";
import { groupsOf, householdsOf, ownDevice, ownGroup } from "../data/household/households";
import type { Household, StoredGroup } from "../data/household/model";
import { own } from "../frame/guards";
import { type Call, defineRoutes, fail, forGuests, refuse, text } from "../frame/routes";

const at = (route: keyof typeof API_ROUTES.DEVICE_GROUPS) =>
  `${API_EXPERIENCE}${API_ROUTES.DEVICE_GROUPS[route]}`;

/**
 * The checks in save carry on below a call of this, and so depend on refuse not returning.
 */
const refuseWith = (problem: string) => refuse(400, { message: `Not saved: ${problem}` });

/** A route that changes the group of the request's id, and answers with the groups of its home. */
const changing = (change: (call: Call, group: StoredGroup, household: Household) => void) => (call: Call) => {
  const group = ownGroup(call, call.body.id);
  // The home is found by the group object itself, so the request need not name it.
  const household = own(householdsOf(call).find(({ groups }) => groups.includes(group)));
  change(call, group, household);
  return groupsAnswer(call, household);
};

/**
 * Replaces the whole group and not just the fields sent: without downtimes in the body, the old
 * ones are gone. All checks stand before the first change, so a refused save leaves the group as
 * it was.
 */
function save(call: Call, group: StoredGroup, { groups }: Household) {
  const {
    name,
    imageName = DEFAULT_GROUP_IMAGE,
    devices = [],
    mobilityDevices = [],
    downtimes = [],
  }: Group = call.body;
  // A member that the home no longer lists stays.
  for (const macId of devices) if (!group.devices.includes(macId)) ownDevice(call, macId);
  // Devices and phone lines count together towards one limit.
  if (devices.length + mobilityDevices.length > MAX_DEVICES_IN_GROUP) refuseWith("Too many devices");
  // Upper and lower case do not tell names apart. The group itself is skipped, so "Kids" can
  // become "kids".
  if (groups.some((other) => other !== group && other.name.toLowerCase() === name.toLowerCase()))
    refuseWith("The name is taken");
  setMembers(group, { devices, mobilityDevices }, groupsOf(call));
  Object.assign(group, { name, imageName, downtimes });
}

export default defineRoutes({
  [`GET ${at("deviceGroups")}`]: (call) => groupsAnswer(call),

  [`POST ${at("createDeviceGroup")}`]: (call) => {
    const household = askedHousehold(call);
    if (household.groups.length >= MAX_DEVICE_GROUPS_TO_SHOW) refuseWith("Too many groups");
    // Starts blank, since save fills in name, picture, members and downtimes from the body.
    const group = {
      id: randomUUID(),
      name: "",
      imageName: "",
      devices: [],
      mobilityDevices: [],
      downtimes: [],
    };
    save(call, group, household);
    // Comes after save, so a refused group never appears in the home.
    household.groups.push(group);
    return groupsAnswer(call, household);
  },

  [`POST ${at("updateDeviceGroup")}`]: changing(save),
  [`POST ${at("pauseDeviceGroup")}`]: changing((call, group) => pause(call, group, call.body.duration)),
  [`POST ${at("resumeDeviceGroup")}`]: changing((_, group) => resume(group)),
  [`POST ${at("deleteDeviceGroup")}`]: changing((_, group, household) => {
    household.groups = household.groups.filter((other) => other !== group);
  }),

  [`GET ${GROUP_PICTURES_PATH}/:file`]: forGuests(({ params }) => {
    // The file has to be a known picture's name followed by ".svg"; anything else gives 404.
    const [, picture] = Object.entries(groupPictures).find(([name]) => `${name}.svg` === params.file) ?? [];
    return picture ? text(picture, "image/svg+xml") : fail(404);
  }),
});
