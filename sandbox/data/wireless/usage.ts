import { createHash } from "node:crypto";
import { DAY_MS, dayOf } from "../../frame/clock";
import { ownAccount } from "../../frame/guards";
import type { World } from "../../frame/world";
import type { Account } from "../customers";
import { firstDayOf, ledgerOf } from "../ledger/ledger";
import { LAST_BILLING_DAY } from "../ledger/seed";
import { lineState, linesOf, type WirelessLine } from "./lines";

export interface LineUsage {
  /** The hotspot's share is part of it. */
  dataGb: number;
  hotspotGb: number;
  texts: number;
  talkMinutes: number;
}

interface Cycle {
  firstDay: string;
  lastDay: string;
  /** After today. */
  daysLeft: number;
}

/** Cycles begin on the day of the month on which bills are written; before the first bill, on that of joining. */
function cycleStartOf(world: World, account: Account): number {
  const day = ledgerOf(world, account).bills[0]?.day ?? firstDayOf(world, account) ?? dayOf(world);
  return Math.min(Number(day.slice(-2)), LAST_BILLING_DAY);
}

/** The bill cycle that today lies in. */
export function cycleOf(world: World, account: Account): Cycle {
  const today = new Date(dayOf(world));
  const startsOn = cycleStartOf(world, account);
  const month = today.getUTCMonth() - (today.getUTCDate() < startsOn ? 1 : 0);
  const first = Date.UTC(today.getUTCFullYear(), month, startsOn);
  const last = Date.UTC(today.getUTCFullYear(), month + 1, startsOn - 1);
  return { firstDay: dayAt(first), lastDay: dayAt(last), daysLeft: (last - today.getTime()) / DAY_MS };
}

/** The same for a line and a day, whoever asks. */
export function usageOn(line: WirelessLine, day: string): LineUsage {
  const { startsOn, suspendedOn } = line;
  if ((startsOn && day < startsOn) || (suspendedOn && day >= suspendedOn)) return sum([]);
  const [data = 0, hotspot = 0, texts = 0, talk = 0] = createHash("sha1")
    .update(line.ctn + day)
    .digest();
  const dataGb = line.usualGbPerDay * (0.4 + (1.2 * data) / 255);
  const isPhone = line.device.category === "phone";
  return {
    dataGb: rounded(dataGb),
    hotspotGb: line.plan.hotspotGb === 0 ? 0 : rounded((dataGb * 0.4 * hotspot) / 255),
    texts: isPhone ? 4 + (texts % 30) : 0,
    talkMinutes: isPhone ? talk % 35 : 0,
  };
}

/** From the cycle's first day to today. */
export function cycleUsage(world: World, line: WirelessLine): LineUsage {
  if (lineState(world, line) === "notActivated") return sum([]);
  const first = Date.parse(cycleOf(world, ownAccount(world.customer, line.ban)).firstDay);
  const length = (Date.parse(dayOf(world)) - first) / DAY_MS + 1;
  return sum(Array.from({ length }, (_, index) => usageOn(line, dayAt(first + index * DAY_MS))));
}

/** What all lines of a shared plan have used together. */
export const accountCycleUsage = (world: World, account: Account): LineUsage =>
  sum(linesOf(world, account).map((line) => cycleUsage(world, line)));

function sum(usages: LineUsage[]): LineUsage {
  const total = (field: keyof LineUsage) => rounded(usages.reduce((all, usage) => all + usage[field], 0));
  return {
    dataGb: total("dataGb"),
    hotspotGb: total("hotspotGb"),
    texts: total("texts"),
    talkMinutes: total("talkMinutes"),
  };
}

const dayAt = (moment: number) => new Date(moment).toISOString().slice(0, 10);
const rounded = (gb: number) => Math.round(gb * 100) / 100;
