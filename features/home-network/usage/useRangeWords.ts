import { useAppSelector } from "@quarvel/core/store";
import {
  cyclesOf,
  daysInSpan,
  lineOf,
  type NetworkUsageTagType,
  type UsageDayEntry,
  useUsage,
} from "@quarvel/features/home-network/usage-data";
import { selectNetworkDataUsageLabels } from "@quarvel/features/support/state";
import { text } from "./texts";

const LABEL_KEYS = {
  HOURLY: "last24hrsLabel",
  WEEKLY: "last7days",
  DAILY: "last31DaysLabel",
  BILLING_CYCLE: "billingCycle",
} as const satisfies Record<NetworkUsageTagType, string>;

/** The back end's name of a range; ours until its labels have come. */
export function useRangeName(): (type: NetworkUsageTagType) => string {
  const labels = useAppSelector(selectNetworkDataUsageLabels);
  return (type) => labels?.[LABEL_KEYS[type]] || text(`networkUsage.ranges.${type}`);
}

const dayText = ({ dayAbbr, date }: UsageDayEntry) => (/\d/.test(date) ? `${dayAbbr} ${date}` : date);

/** Of what is in view: "Last 7 days", "Mon 03/08 – Today", the dates of the bill cycle. */
export function useRangeLabel(): string {
  const { usageType, selectedRange: span, billingData } = useUsage();
  const nameOf = useRangeName();
  if (!span) return (usageType === "BILLING_CYCLE" && billingData?.billingRange) || nameOf(usageType);
  if (daysInSpan(span) === 1) return dayText(span.startDate);
  return `${dayText(span.startDate)} – ${dayText(span.endDate)}`;
}

/** The bytes of what is in view: of the chosen device, else of the home. Nothing while the bill cycle is unknown. */
export function useTotalDataUsed(): number | undefined {
  const { usage, usageType, lastMacId, billingData } = useUsage();
  const cycle = cyclesOf(billingData).at(-1);
  if (usageType === "BILLING_CYCLE" && !(cycle && lastMacId)) return cycle?.bytes;
  return lineOf(usage, lastMacId).actualValue;
}
