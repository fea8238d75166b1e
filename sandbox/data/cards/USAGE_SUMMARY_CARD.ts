/*
 * Gathers usage charts for the whole customer: one per home for the last seven days, one for all
 * wireless lines together over the same days, and one comparing lines over the bill cycle. The
 * seven days are computed once, and both the labels and the values follow their order. Charts
 * without a subject are left out, but the card itself is always returned, even with an empty list.
 */
import { ownAccount } from "../../frame/guards";
import type { Card } from "../../frame/pages";
import { homesOf } from "../household/households";
import { type Day, lastDays } from "../household/periods";
import { serviceStateOf } from "../household/status";
import { inUnit, trafficIn } from "../household/usage";
import { allLinesOf, lineState } from "../wireless/lines";
import { cycleUsage, usageOn } from "../wireless/usage";

const texts = {
  en: {
    homeInternet: "Home internet",
    wireless: "Wireless data",
    byLine: "Data by line",
    week: "Last 7 days",
    cycle: "This bill cycle",
    download: "Download",
    upload: "Upload",
    used: "Used",
  },
  es: {
    homeInternet: "Internet del hogar",
    wireless: "Datos móviles",
    byLine: "Datos por línea",
    week: "Últimos 7 días",
    cycle: "Este ciclo",
    download: "Descarga",
    upload: "Subida",
    used: "Usados",
  },
};

const card: Card = (call) => {
  const text = texts[call.language];
  const days = lastDays(call, 7);
  // Formatting in UTC keeps the weekday of the date. In a zone behind UTC, a day starting at
  // midnight UTC would be labelled as the day before.
  const labels = days.map(({ date }) =>
    new Date(date).toLocaleDateString(`${call.language}-US`, { weekday: "short", timeZone: "UTC" }),
  );
  // Shared by the home and wireless charts, whose values must therefore have one entry per day in
  // the same order as `labels`.
  const week = { period: text.week, unit: "GB", labels };
  // A home counts only if it has devices and is not suspended. The titles below depend on this
  // filtered count, not on all homes.
  const homes = homesOf(call).filter(
    (home) => home.devices.length > 0 && serviceStateOf(call, home) !== "suspended",
  );
  const lines = allLinesOf(call).filter((line) => lineState(call, line) !== "notActivated");

  // With several homes the street tells the charts apart; a single home gets the general title.
  // Download and upload come from the same daily traffic, converted to GB.
  const homeInternet = homes.map(({ ban, devices }) => {
    const traffic = days.map((day) => trafficIn(devices, day));
    return {
      ...week,
      title: homes.length > 1 ? ownAccount(call.customer, ban).internet?.address.street : text.homeInternet,
      series: [
        { name: text.download, values: traffic.map(({ down }) => inUnit(down, "GB")) },
        { name: text.upload, values: traffic.map(({ up }) => inUnit(up, "GB")) },
      ],
    };
  });
  // Adds up one day's data over all the lines kept above. `usageOn` is asked by day, so the date
  // is cut to its first ten characters, the year, month and day of an ISO date.
  const dataOn = ({ date }: Day) =>
    lines.reduce((sum, line) => sum + usageOn(line, date.slice(0, 10)).dataGb, 0);
  const wireless = { ...week, title: text.wireless, series: [{ name: text.used, values: days.map(dataOn) }] };
  const byLine = {
    title: text.byLine,
    period: text.cycle,
    unit: "GB",
    labels: lines.map(({ name }) => name),
    series: [{ name: text.used, values: lines.map((line) => cycleUsage(call, line).dataGb) }],
  };
  // One line gets the wireless chart alone, since a comparison needs at least two; no lines get
  // neither.
  return {
    data: {
      usages: [...homeInternet, ...(lines.length ? [wireless] : []), ...(lines.length > 1 ? [byLine] : [])],
    },
    analytics: {
      impressionView: {
        contentSystem: "Tamrel",
        contentFriendlyName: "Usage summary",
        componentName: "USAGE_SUMMARY_CARD",
      },
    },
  };
};

export default card;
