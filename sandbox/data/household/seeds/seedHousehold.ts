/*
 * Decides what a household contains when it is first created. An account without internet gets
 * empty lists, one that is waiting for service or has a start date gets a bare home, and others
 * are furnished at once, by customer for the first home and in one common way for further homes. A
 * bare home is filled later by `moveIn`, which `householdOf` calls on each read.
 */
import { ExtenderModel, DeviceGroups as Kind } from "@quarvel/features/home-network/names";
import type { World } from "../../../frame/world";
import type { Account } from "../../customers";
import { internetExtras } from "../../shop/catalogue/internet";
import { outageAt } from "../changes";
import type { Home, Household, StoredDevice } from "../model";
import { CENTRAL_TIME } from "../timeZones";
import { furnishCrowdedHome } from "./crowdedHome";
import {
  addDevice,
  addExtender,
  addGroup,
  emptyHome,
  FAIR_SIGNAL,
  ON_WIRE,
  PHONE_IP,
  pastSpeedTests,
} from "./emptyHome";
import { furnishFamilyHome } from "./familyHome";

type Furnish = (world: World, home: Home) => void;

/** The first home of these customers; it is where their phone is. */
const FIRST_HOMES: Record<string, Furnish> = {
  jane: furnishFamilyHome,
  ines: furnishCrowdedHome,
  ravi(world, home) {
    // This must come first, because the steps after it build on the furnished home. Renaming the
    // faster band then splits the shared network name in two.
    furnishTestedHome(world, home);
    const { MAIN5G } = home.networks;
    if (MAIN5G) Object.assign(MAIN5G, { ssid: `${MAIN5G.ssid}-5G`, passphrase: "quiet-meadow-fast" });
  },
  noor(world, home) {
    furnishTestedHome(world, home);
    addExtender(home, "Hallway extender", ExtenderModel.EXTENDER_4981);
    const isForFilms = ({ type }: StoredDevice) => type === Kind.TV || type === Kind.ENTERTAINMENT;
    // Picks the TV and the speaker that `furnishRooms` has just added.
    addGroup(home, "Movie night", home.devices.filter(isForFilms));
  },
  otto(world, home) {
    furnishTestedHome(world, home);
    // The outage lasts until `householdOf` finds its expected end reached and removes it.
    home.site.outage = outageAt(world, home.site.position, "area");
  },
};

export function seedHousehold(world: World, account: Account): Household {
  if (!account.internet) return { ban: account.ban, timeZone: CENTRAL_TIME, profiles: [], groups: [] };
  const home = emptyHome(world, account);
  // Returning the bare home leaves `devices` empty, which is the condition on which `moveIn`
  // furnishes it later.
  if (account.status === "awaitsInstallation" || account.startsAt) return home;

  const furnish = isFirstHome(world, account)
    ? (FIRST_HOMES[world.customer.userId] ?? furnishTestedHome)
    : furnishSecondHome;
  furnish(world, home);
  return home;
}

/**
 * The first account with internet counts, so the order of the customer's accounts decides which
 * home holds the phone.
 */
const isFirstHome = ({ customer }: World, { ban }: Account) =>
  customer.accounts.find(({ internet }) => internet)?.ban === ban;

/** The devices of a home that was ordered here join it on the day on which its service starts. */
export function moveIn(world: World, account: Account, home: Home) {
  const { status, startsAt, internet, awaitsTechnician } = account;
  // Since this runs on each read, the check for existing devices keeps it from furnishing twice.
  // The status, not a comparison with the clock, holds the devices back.
  if (status === "awaitsInstallation" || !startsAt || home.devices.length > 0) return;
  if (isFirstHome(world, account)) furnishPlainHome(world, home);
  else furnishRooms(home);
  // `addDevice` sets `firstSeenAt` to 0, so the start date can be filled in only after furnishing.
  for (const device of home.devices) device.firstSeenAt = startsAt;
  if (awaitsTechnician && internet?.extras?.includes(internetExtras.extender.id))
    addExtender(home, "Extender", ExtenderModel.EXTENDER_4991);
}

/**
 * Returns the phone so that `furnishTestedHome` can name it as the measuring device.
 */
function furnishPlainHome({ customer }: World, home: Home) {
  const phone = addDevice(home, `${customer.firstName}'s phone`, Kind.MOBILE, 300, { ip: PHONE_IP });
  furnishRooms(home);
  return phone;
}

function furnishRooms(home: Home) {
  addDevice(home, "Laptop", Kind.COMPUTER, 540);
  addDevice(home, "TV", Kind.TV, 900, ON_WIRE);
  addDevice(home, "Speaker", Kind.ENTERTAINMENT, 40, FAIR_SIGNAL);
  addDevice(home, "Smart plug", Kind.SMARTDEVICE, 0.3, FAIR_SIGNAL);
}

function furnishTestedHome(world: World, home: Home) {
  // The inner call runs first, as an argument, so the phone exists before the tests refer to its
  // MAC address.
  home.speedTests = pastSpeedTests(world, home, furnishPlainHome(world, home));
}

function furnishSecondHome(_world: World, home: Home) {
  addDevice(home, "Den TV", Kind.TV, 420, ON_WIRE);
  // The camera is added to the home while the arguments are evaluated, and the group then stores
  // its address. `imageName` replaces the default "group01".
  addGroup(home, "Outdoors", [addDevice(home, "Porch camera", Kind.CAMERA, 110, FAIR_SIGNAL)], {
    imageName: "group11",
  });
  addDevice(home, "Heating", Kind.SMARTDEVICE, 1, FAIR_SIGNAL);
}
