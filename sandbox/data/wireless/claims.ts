import { DAY_MS, dayOf } from "../../frame/clock";
import type { World } from "../../frame/world";

const SHIPS_AFTER_DAYS = 1;
const ARRIVES_AFTER_DAYS = 3;

/** How far the replacement for a lost or broken phone has come. */
export function claimStep(world: World, { filedOn }: { filedOn: string }) {
  const days = (Date.parse(dayOf(world)) - Date.parse(filedOn)) / DAY_MS;
  if (days >= ARRIVES_AFTER_DAYS) return "delivered";
  return days >= SHIPS_AFTER_DAYS ? "shipped" : "filed";
}
