/*
 * Draws three data usage charts: home internet, wireless lines, and both together. Each chart
 * first turns its sources into User objects, whose trafficOn gives the traffic of one day;
 * graphOf, weekOf and usedMost then work on these alone and need not know whether a device, a line
 * or a whole service stands behind them. The labels cover seven days, today included, even where
 * the graph reaches further back. A chart with nothing to show for its kind of service is
 * undefined.
 */
import { convertToBytes, fileSizeText } from "@quarvel/core/utils/pure";
import type { DeviceRecord, UsageChartData, UsageGraph } from "@quarvel/features/home/usage-chart";
import { DeviceGroups } from "@quarvel/features/home-network/names";
import { ownAccount } from "../../frame/guards";
import type { Call } from "../../frame/routes";
import { contentOf } from "../home/cardLink";
import { homesOf } from "../household/households";
import type { Home } from "../household/model";
import { type Day, lastDays } from "../household/periods";
import { serviceStateOf } from "../household/status";
import { bytesOf, inUnit, type Traffic, trafficIn } from "../household/usage";
import { allLinesOf, lineState, type WirelessLine } from "../wireless/lines";
import { usageOn } from "../wireless/usage";

const texts = {
  en: {
    internet: "Home internet",
    wireless: "Wireless data",
    converged: "Home and away",
    homeAndWireless: (street: string) => `${street} and wireless`,
    used: (amount: string) => `${amount}, today included`,
    usedMost: (name: string) => `${name} used the most this week.`,
    atHome: (percent: number) => `${percent}% of your data was used at home.`,
  },
  es: {
    internet: "Internet del hogar",
    wireless: "Datos móviles",
    converged: "En casa y fuera",
    homeAndWireless: (street: string) => `${street} y móvil`,
    used: (amount: string) => `${amount}, contando hoy`,
    usedMost: (name: string) => `${name} usó más datos esta semana.`,
    atHome: (percent: number) => `El ${percent} % de tus datos se usó en casa.`,
  },
};

/** Whatever has a line in a chart: a device, a phone line, a whole service. */
interface User {
  id: string;
  name: string;
  type?: string;
  /**
   * Called anew for each day and each sum, so it must give the same traffic for the same day, or
   * graph and labels would disagree.
   */
  trafficOn: (day: Day) => Traffic;
}

/** Here the cards speak otherwise than the list of devices. */
const KINDS: Partial<Record<string, string>> = {
  [DeviceGroups.MOBILE]: "phone",
  [DeviceGroups.TABLET]: "ipad",
};

const sum = (amounts: number[]) => amounts.reduce((all, amount) => all + amount, 0);

/**
 * Adds download and upload of all given users over seven days. With no users the sum is 0.
 */
const weekOf = (call: Call, users: User[]) =>
  sum(lastDays(call, 7).flatMap((day) => users.map((user) => bytesOf(user.trafficOn(day)))));

function graphOf(users: User[], days: Day[]): UsageGraph {
  // trafficOn is taken out first, so that only id, name and type are spread into the records.
  const recordsOf = ({ trafficOn, ...user }: User) =>
    days.map((day): DeviceRecord => {
      const traffic = trafficOn(day);
      return {
        ...user,
        date: Date.parse(day.date),
        unit: "MB",
        download: inUnit(traffic.down, "MB"),
        upload: inUnit(traffic.up, "MB"),
        adjustedValue: inUnit(bytesOf(traffic), "MB"),
      };
    });
  // The totals in byHouse are plain bytes, while the records in byDevice are in MB and say so in
  // their unit. Records are keyed by user id, so ids must differ within a chart.
  return {
    byHouse: days.map((day) => ({
      x: Date.parse(day.date),
      y: sum(users.map((user) => bytesOf(user.trafficOn(day)))),
    })),
    byDevice: Object.fromEntries(users.map((user) => [user.id, recordsOf(user)])),
  };
}

function usedMost(call: Call, users: User[]): string {
  // Each user is weighed alone. With weeks of 5, 9 and 2 GB the second user is named. A single
  // user gets an empty text, as there is nobody to compare with; on a tie the earlier one stays
  // first.
  const [first, second] = users
    .map((user) => ({ ...user, bytes: weekOf(call, [user]) }))
    .sort((a, b) => b.bytes - a.bytes);
  return first && second ? texts[call.language].usedMost(first.name) : "";
}

const chartCard = (name: string, data: UsageChartData) => ({
  data,
  analytics: { impressionView: contentOf(name, "Data usage") },
});

function devicesOf(call: Call, home: Home): User[] {
  // Before installation a home counts as having no devices, which also makes homeInCharts prefer
  // another home and convergedChart give no chart.
  if (serviceStateOf(call, home) === "preInstall") return [];
  return home.devices.map((device) => ({
    id: device.macId,
    name: device.name,
    type: KINDS[device.type ?? ""] ?? device.type,
    trafficOn: (day) => trafficIn([device], day),
  }));
}

/**
 * Wireless usage is known only as one amount in GB, so it is split by fixed shares: 2 GB count as
 * 1.8 down and 0.2 up. The first ten characters of the date are the day without its time.
 */
function mobileTraffic(lines: WirelessLine[], { date }: Day): Traffic {
  const gb = sum(lines.map((line) => usageOn(line, date.slice(0, 10)).dataGb));
  const bytes = convertToBytes({ size: gb, unitType: "GB" });
  return { down: bytes * 0.9, up: bytes * 0.1 };
}

const usedLinesOf = (call: Call) => allLinesOf(call).filter((line) => lineState(call, line) === "active");

/** Of several homes the charts count one, and name it. */
function homeInCharts(call: Call) {
  const homes = homesOf(call);
  // The first home with devices wins, else the first home at all, so home is undefined only when
  // there are none.
  const home = homes.find((each) => devicesOf(call, each).length > 0) ?? homes[0];
  // With a single home this is false rather than a street, and the charts fall back to their
  // general header.
  const street = home && homes.length > 1 && ownAccount(call.customer, home.ban).internet?.address.street;
  return { home, street };
}

export function internetChart(call: Call) {
  const { home, street } = homeInCharts(call);
  if (!home) return undefined;
  const text = texts[call.language];
  const devices = devicesOf(call, home);
  // A home without devices still gets its card, but asks for zero days, so that the graph is not a
  // row of empty dates.
  return chartCard("INTERNET_DATA_USAGE_WIDGET", {
    header: street || text.internet,
    ban: home.ban,
    // Today and the 31 whole days before it.
    graph: graphOf(devices, lastDays(call, devices.length ? 32 : 0)),
    labels: {
      voiceOfApp: usedMost(call, devices),
      usageUsed: text.used(fileSizeText(weekOf(call, devices))),
    },
  });
}

export function cellularChart(call: Call) {
  const text = texts[call.language];
  const lines = usedLinesOf(call).map(
    (line): User => ({
      id: line.ctn,
      name: line.name,
      type: line.device.category === "tablet" ? "ipad" : "phone",
      trafficOn: (day) => mobileTraffic([line], day),
    }),
  );
  // Only active lines are counted; without one there is no card.
  if (!lines.length) return undefined;
  return chartCard("CELLULAR_DATA_USAGE_WIDGET", {
    header: text.wireless,
    graph: graphOf(lines, lastDays(call, 7)),
    labels: { voiceOfApp: usedMost(call, lines), usageDetails: text.used(fileSizeText(weekOf(call, lines))) },
  });
}

export function convergedChart(call: Call) {
  const text = texts[call.language];
  const { home, street } = homeInCharts(call);
  const lines = usedLinesOf(call);
  // The comparison needs both sides: a home with devices and at least one active line.
  if (!home || !devicesOf(call, home).length || !lines.length) return undefined;
  // All devices of the home are counted as one user, and all active lines as the other, so the
  // graph has two records a day.
  const atHome: User = {
    id: "home",
    name: text.internet,
    type: DeviceGroups.ROUTER,
    trafficOn: (day) => trafficIn(home.devices, day),
  };
  const away: User = {
    id: "wireless",
    name: text.wireless,
    type: "phone",
    trafficOn: (day) => mobileTraffic(lines, day),
  };
  const bytes = weekOf(call, [atHome, away]);
  return chartCard("CONVERGED_DATA_USAGE_WIDGET", {
    header: street ? text.homeAndWireless(street) : text.converged,
    graph: graphOf([atHome, away], lastDays(call, 7)),
    labels: {
      voiceOfApp: text.atHome(Math.round((100 * weekOf(call, [atHome])) / bytes)),
      usageUsed: text.used(fileSizeText(bytes)),
    },
  });
}
