import { convertToUnit, fileSizeText, formatFileSize, type SizeUnit, Tempo } from "@quarvel/core/utils/pure";
import { LAST_7_DAYS, type RangeUsage, type UsageLine } from "@quarvel/features/home-network/usage-data";
import type { GraphPoint } from "@quarvel/ui/design-system/graph";

/** The axis ends at a round number, which may lie half as high again as the peak. */
const AXIS_HEADROOM = 1.5;
const LABELS_ON_A_CARD = 6;

interface ChartWords {
  language: string;
  today: string;
}

/** The unit in which the axis needs at most three digits. */
export const axisUnitOf = (bytes: number[]): SizeUnit =>
  formatFileSize(Math.max(0, ...bytes) * AXIS_HEADROOM).unitType;

export const axisLabelIn = (unit: SizeUnit) => (value: number) => `${Math.round(value * 100) / 100} ${unit}`;

export const inUnit = (bytes: number, unit: SizeUnit) => convertToUnit({ size: bytes, unitType: "B" }, unit);

/** "3p", "Tue" or "3/5". */
function tickLabel({ step, times }: RangeUsage, time: number, { language, today }: ChartWords): string {
  if (step === "hour") return Tempo(time).format("ha").replace("m", "");
  if (Tempo.localDay(time) === Tempo.today()) return today;
  return Tempo(time)
    .locale(language)
    .format(times.length > LAST_7_DAYS ? "M/D" : "ddd");
}

/** "Tue, 3 PM" or "Tue, Mar 5". */
export function momentText({ step }: RangeUsage, time: number, { language }: ChartWords): string {
  const dayFormat = language === "es" ? "ddd, D MMM" : "ddd, MMM D";
  return Tempo(time)
    .locale(language)
    .format(step === "hour" ? "ddd, h A" : dayFormat);
}

/** A card has no room to scroll: it names only some of many points, and none at its edges. */
export function chartPoints(
  usage: RangeUsage,
  line: UsageLine,
  { unit, isCardView, ...words }: ChartWords & { unit: SizeUnit; isCardView?: boolean },
): GraphPoint[] {
  const count = usage.times.length;
  const every = isCardView && count > LAST_7_DAYS ? Math.ceil(count / LABELS_ON_A_CARD) : 1;
  return usage.times.map((time, index) => {
    const bytes = line.points[index] ?? 0;
    return {
      value: inUnit(bytes, unit),
      label: index % every === Math.floor(every / 2) ? tickLabel(usage, time, words) : "",
      spokenText: `${momentText(usage, time, words)}: ${fileSizeText(bytes)}`,
    };
  });
}
