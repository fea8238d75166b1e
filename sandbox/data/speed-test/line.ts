import { SECOND_MS } from "../../frame/clock";
import type { GuestCall } from "../../frame/routes";
import { defineAccountShare, type World } from "../../frame/world";
import type { Account } from "../customers";
import { householdOf, isHome } from "../household/households";
import { phoneOf } from "../phone";

/** How fast an account is connected. */
export interface SpeedLine {
  downMbps: number;
  upMbps: number;
  /** Of a round trip. */
  delayMs: number;
  /** How long a gateway takes to measure one direction. */
  gatewayTestMs: number;
}

const CELLULAR: SpeedLine = { downMbps: 86, upMbps: 14, delayMs: 28, gatewayTestMs: 0 };

/** Wi-Fi carries no more than this, however fast the line behind it is. */
const WIFI = { downMbps: 220, upMbps: 90, delayMs: 4 };

/** What somebody has set for it, in place of what its plan gives. */
const chosenLineOf = defineAccountShare((): Partial<SpeedLine> => ({}));

export const speedLineOf = (world: World, account: Account): SpeedLine => ({
  ...usualLineOf(world, account),
  ...chosenLineOf(world, account),
});

export function setSpeedLine(world: World, account: Account, change: Partial<SpeedLine>): SpeedLine {
  Object.assign(chosenLineOf(world, account), change);
  return speedLineOf(world, account);
}

function usualLineOf(world: World, account: Account): SpeedLine {
  const household = householdOf(world, account);
  if (!isHome(household)) return { ...CELLULAR };
  const { downloadMbps, uploadMbps } = household.site;
  return {
    downMbps: downloadMbps * 0.97,
    upMbps: uploadMbps * 0.94,
    delayMs: 6,
    gatewayTestMs: 4 * SECOND_MS,
  };
}

export const guestLineOf = ({ state }: GuestCall) => state("guestLine", () => ({ ...CELLULAR }));

/** What the phone reaches as it is connected now, and who provides that. */
export function phoneLineOf(call: GuestCall): SpeedLine & { provider: string } {
  const { customer } = call;
  const isOnWifi = phoneOf(call).connection === "wifi";
  const accounts = customer?.accounts ?? [];
  const account = accounts.find(({ internet }) => Boolean(internet) === isOnWifi) ?? accounts[0];
  const line = customer && account ? speedLineOf({ ...call, customer }, account) : guestLineOf(call);
  if (!isOnWifi) return { ...line, provider: "Quarvel" };
  return {
    ...line,
    downMbps: Math.min(line.downMbps, WIFI.downMbps),
    upMbps: Math.min(line.upMbps, WIFI.upMbps),
    delayMs: line.delayMs + WIFI.delayMs,
    provider: account?.internet ? "Quarvel Internet" : "Quarvel",
  };
}
