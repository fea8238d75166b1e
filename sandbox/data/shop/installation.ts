import { ownAccount } from "../../frame/guards";
import type { World } from "../../frame/world";
import { isBroughtByTechnician, ordersOf } from "./orders";

/** The technician connects the home at another moment or, without one, not yet. Service and order follow. */
export function moveInstallation(world: World, ban: string, at?: number) {
  const account = ownAccount(world.customer, ban);
  const order = ordersOf(world).find(
    (each) => isBroughtByTechnician(each) && each.arrivesAt === account.startsAt,
  );
  account.startsAt = at;
  if (order) order.arrivesAt = at;
}
