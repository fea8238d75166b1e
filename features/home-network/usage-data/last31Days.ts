import { convertToBytes, Tempo } from "@quarvel/core/utils/pure";
import type { InternetUsageDay, Last31DaysInternetUsage } from "./answers";
import type { DeviceDayUsage, Last31Days } from "./state";

const DATES = ["date", "dateTimeStamp"] as const;
const AMOUNTS = ["adjustedValue", "download", "upload"] as const;

/** Some homes' days have texts for numbers. They are changed in place: a crowded home has some thousand days. */
export function readFigures({ graph }: Last31DaysInternetUsage): void {
  const days = [graph?.byHouse ?? [], Object.values(graph?.byDevice ?? {})].flat(2);
  for (const day of days) {
    for (const name of DATES) if (typeof day[name] === "string") day[name] = Tempo.timeOf(day[name]);
    for (const name of AMOUNTS) if (typeof day[name] === "string") day[name] = Number(day[name]);
  }
}

/** The answer in the form in which the home page's chart keeps its month. */
export function last31DaysOf({ graph }: Last31DaysInternetUsage): Last31Days {
  const devices = Object.entries(graph?.byDevice ?? {}).map(([macId, days]) => [macId, days.map(inBytes)]);
  return { home: graph?.byHouse?.map(inBytes) ?? [], devices: Object.fromEntries(devices) };
}

function inBytes(day: InternetUsageDay): DeviceDayUsage {
  const bytes = (size = 0) => convertToBytes({ size, unitType: day.unit ?? "B" });
  return {
    dateTimeStamp: day.dateTimeStamp ?? localMidnightOf(day.date),
    adjustedValue: bytes(day.adjustedValue),
    downloadValue: bytes(day.download),
    uploadValue: bytes(day.upload),
    label: day.name ?? "",
    type: day.type ?? "",
  };
}

/** Of a calendar date that the back end stamps at 00:00 UTC. */
export const localMidnightOf = (date: number) => Tempo(Tempo.utc(date).format("YYYY-MM-DD")).valueOf();
