/*
 * Answers with an account's wireless usage: the running period and the three bills before it, day
 * by day. Each period goes through usageIn, which asks usageOn for every line and date and sorts
 * the figures into data, hotspot, calls and texts. Data feeds the graph and the rest the details.
 * Dates are UTC midnight stamps throughout, so days can be counted by plain division.
 */
import type {
  EntriesByLine,
  UsageDetails,
  UsageLine,
  WirelessEntry,
  WirelessUsageAnswer,
} from "@quarvel/features/usage/calculations";
import { DAY_MS, dayOf } from "../../frame/clock";
import type { Call } from "../../frame/routes";
import { noise, seedOf } from "../household/noise";
import { lineState, linesOf, type WirelessLine } from "../wireless/lines";
import { cycleOf, type LineUsage, usageOn } from "../wireless/usage";
import { usageReports } from "./reports";

/** The running period comes with at least so many days, from the bill before if need be. */
const DAYS_TO_COMPARE = 21;
const CONTACTS = [
  "5550100107",
  "5550100112",
  "5550100124",
  "5550100138",
  "5550100151",
  "5550100163",
  "5550100178",
];

/** Stamps of days at 00:00 UTC, both included. */
interface Period {
  first: number;
  last: number;
}

const dayText = (stamp: number) => new Date(stamp).toISOString().slice(0, 10);
const rangeText = ({ first, last }: Period) => `${dayText(first)} - ${dayText(last)}`;

/** A day's minutes or messages, shared out among some contacts, the first of them more often. */
function withContacts(
  line: WirelessLine,
  kind: string,
  date: number,
  amount: number,
  most: number,
): WirelessEntry[] {
  // Line, kind and day make up the seed, so calls and texts of one day are drawn separately.
  const seed = seedOf(`${line.ctn}${kind}${date}`);
  const entries: WirelessEntry[] = [];
  // An entry uses three draws, hence the step of 3. It takes at least 1 or whatever is left, so
  // the loop ends and the entries add up to the amount. An amount of 0 gives none.
  for (let left = amount, turn = 0; left > 0; turn += 3) {
    const adjustedValue = Math.min(left, 1 + Math.floor(noise(seed, turn) * most));
    // Squaring favours low indexes: a draw of 0.5 becomes 0.25, and 0.25 × 7 rounds down to index
    // 1.
    const partyNumber = CONTACTS[Math.floor(noise(seed, turn + 1) ** 2 * CONTACTS.length)];
    entries.push({
      date,
      adjustedValue,
      partyNumber,
      direction: noise(seed, turn + 2) < 0.5 ? "INCOMING" : "OUTGOING",
    });
    left -= adjustedValue;
  }
  return entries;
}

function usageIn(lines: WirelessLine[], { first, last }: Period): UsageDetails & { data: EntriesByLine } {
  // The 1 is added because both ends count: from the 1st to the 3rd is a difference of 2 days but
  // 3 dates.
  const dates = Array.from({ length: (last - first) / DAY_MS + 1 }, (_, day) => first + day * DAY_MS);
  const byLine = (entriesOf: (usage: LineUsage, date: number, line: WirelessLine) => WirelessEntry[]) =>
    Object.fromEntries(
      lines.map((line) => [
        line.ctn,
        dates.flatMap((date) => entriesOf(usageOn(line, dayText(date)), date, line)),
      ]),
    );
  // Days without usage leave no entry, not a zero.
  const gigabytes = (date: number, adjustedValue: number) =>
    adjustedValue ? [{ date, adjustedValue, unit: "GB" }] : [];
  return {
    data: byLine(({ dataGb }, date) => gigabytes(date, dataGb)),
    byDevice: byLine(({ hotspotGb }, date) => gigabytes(date, hotspotGb)),
    byDeviceVoice: byLine(({ talkMinutes }, date, line) =>
      withContacts(line, "calls", date, talkMinutes, 14),
    ),
    byDeviceText: byLine(({ texts }, date, line) => withContacts(line, "texts", date, texts, 9)),
  };
}

function lineOfCarousel({ ctn, name, device, plan: { hotspotGb } }: WirelessLine): UsageLine {
  // A plan with 15 gives true and "15", one with 0 gives false and "0", and "unlimited" gives true
  // without an amount. Today's plan stands for past periods as well.
  const allowance = {
    status: hotspotGb !== 0,
    alloc: hotspotGb === "unlimited" ? undefined : String(hotspotGb),
  };
  return {
    id: ctn,
    lineNumber: ctn,
    lineNickname: name,
    name: device.name,
    hotspot: {
      current: allowance,
      lastBillPeriod: allowance,
      midBillPeriod: allowance,
      firstBillPeriod: allowance,
    },
  };
}

/** The lines of the account that the request names: the figures of the line pages, day by day. */
export function wirelessUsage(call: Call): WirelessUsageAnswer {
  const lines = linesOf(call, call.account);
  // Lines not yet activated appear in the carousel but have no usage.
  const used = lines.filter((line) => lineState(call, line) !== "notActivated");
  const currentStartDate = cycleOf(call, call.account).firstDay;
  const start = new Date(currentStartDate);
  // Date.UTC accepts months below 0, so one month before 15 January is 15 December of the year
  // before.
  const startOf = (ago: number) =>
    Date.UTC(start.getUTCFullYear(), start.getUTCMonth() - ago, start.getUTCDate());
  const bill = (ago: number) => {
    // A bill ends the day before the next begins: with a period starting on 15 June, bill 1 runs
    // from 15 May to 14 June.
    const period = { first: startOf(ago), last: startOf(ago - 1) - DAY_MS };
    const { data, ...details } = usageIn(used, period);
    return { range: used.length ? rangeText(period) : undefined, data, details };
  };
  const [last, mid, first] = [bill(1), bill(2), bill(3)];
  // A period that began 5 days ago is stretched back to 21 days ago and overlaps the last bill;
  // one that began 25 days ago stays as it is. The true start still goes out as currentStartDate.
  const { data, ...details } = usageIn(used, {
    first: Math.min(start.getTime(), Date.parse(dayOf(call, -DAYS_TO_COMPARE))),
    last: Date.parse(dayOf(call)),
  });

  return {
    currentStartDate,
    carousel: lines.map(lineOfCarousel),
    lastBillRangeString: last.range,
    midBillRangeString: mid.range,
    firstBillRangeString: first.range,
    graph: {
      byDevice: data,
      lastBillPeriod: last.data,
      midBillPeriod: mid.data,
      firstBillPeriod: first.data,
    },
    usageDetail: {
      ...details,
      lastBillPeriod: last.details,
      midBillPeriod: mid.details,
      firstBillPeriod: first.details,
    },
    detailsUrl: `${call.site}/acctmgmt/usage`,
    analytics: usageReports,
  };
}
