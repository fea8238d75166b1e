import { own } from "../../frame/guards";
import { refuse } from "../../frame/routes";
import { defineAccountShare, defineShare, type World } from "../../frame/world";
import type { Account } from "../customers";
import type { Controls, Home, Household } from "./model";
import { speedsOf } from "./seeds/emptyHome";
import { moveIn, seedHousehold } from "./seeds/seedHousehold";

const keptHouseholdOf = defineAccountShare<Household>(seedHousehold);

export function householdOf(world: World, account: Account): Household {
  const household = keptHouseholdOf(world, account);
  if (!isHome(household)) return household;
  // Its plan may have been changed since.
  if (account.internet) Object.assign(household.site, speedsOf(account.internet));
  moveIn(world, account, household);
  const { outage } = household.site;
  if (outage && outage.expectedEndAt <= world.now()) household.site.outage = undefined;
  return household;
}

export const householdsOf = (world: World): Household[] =>
  world.customer.accounts.map((account) => householdOf(world, account));

export const isHome = (household: Household): household is Home => "gateway" in household;

export const homesOf = (world: World): Home[] => householdsOf(world).filter(isHome);

/** The home of an internet account; for any other account the customer's first home. */
export function homeOf(world: World, account: Account): Home {
  const household = householdOf(world, account);
  if (isHome(household)) return household;
  return homesOf(world)[0] ?? refuse(404, { message: "There is no home internet" });
}

const lineControls = defineShare(() => new Map<string, Controls>());

/** A line's pause and block. They are the customer's, whichever household's profile holds the line. */
export function controlsOfLine(world: World, ctn: string): Controls {
  const all = lineControls(world);
  const controls = all.get(ctn) ?? {};
  all.set(ctn, controls);
  return controls;
}

// The app sends the chosen account with every change, whichever home is meant: these look in all of them.

export const ownDevice = (world: World, macId: string) =>
  own(
    homesOf(world)
      .flatMap(({ devices }) => devices)
      .find((device) => device.macId === macId),
  );

export const profilesOf = (world: World) => householdsOf(world).flatMap(({ profiles }) => profiles);
export const ownProfile = (world: World, id: string) => own(profilesOf(world).find((set) => set.id === id));

export const groupsOf = (world: World) => householdsOf(world).flatMap(({ groups }) => groups);
export const ownGroup = (world: World, id: string) => own(groupsOf(world).find((set) => set.id === id));
