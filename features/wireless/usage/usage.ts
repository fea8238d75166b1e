import { convertToUnit, sizeUnitOf } from "@quarvel/core/utils/pure";
import type { BubbleKind, UsageBubble } from "@quarvel/features/home/usage-bubbles";
import type { HubLink } from "@quarvel/features/wireless/hub-parts";

export const CardType = { LOOMERA: "LOOMERA", UNKNOWN: "UNKNOWN", SHARED: "SHARED" } as const;
export const IconType = { PHONE: "PHONE", TEXT: "TEXT" } as const;

export interface IndividualUsage {
  individualUsageValue?: number;
  individualUsageUnits?: string;
  individualUsageTextSuffix?: string;
}

/** None for what is unlimited. */
export interface Capacity {
  totalUsageCapacityValue?: number;
  totalUsageCapacityUnits?: string;
}

/** What counts against the capacity: on a shared plan, the usage of all its lines. */
export interface SharedUsage {
  sharedUsageValue?: number;
  sharedUsageUnits?: string;
  sharedUsageTextSuffix?: string;
}

export interface UsageInfo {
  daysLeft?: string;
  usage?: string;
  additionalInfo?: string;
  tooltipText?: string;
}

export interface DeviceUsageData extends IndividualUsage, Capacity, SharedUsage, UsageInfo {
  cardType?: keyof typeof CardType;
  totalUsagePercentageText?: string;
  allDevicesUsageText?: string;
  rolloverDataText?: string;
}

export interface MoreInfoSection {
  title?: string;
  /** A row without an icon's kind is about data. */
  rows?: { iconType?: keyof typeof IconType; title: string; value: string }[];
}

export interface DataUsageData {
  title?: string;
  deviceUsage?: DeviceUsageData;
  moreInfoSection?: MoreInfoSection;
}

export interface UsageFigure extends IndividualUsage, Capacity, SharedUsage {
  title: string;
  /** What the plan allows, in words. */
  subHeader?: string;
}

/** Both generations of the device page's card draw this. */
export interface UsageDetailsData {
  header?: string;
  subTitle?: string;
  dataTitle?: string;
  dataTimeRangeTitle?: string;
  figures?: Partial<Record<BubbleKind, UsageFigure>>;
  talkUsageTitle?: string;
  moreInfoCTA?: HubLink;
  /** Words between "[[" and "]]" stand out. */
  bottomText?: string;
}

/** A usage as a number of the capacity's unit: the server may count one in megabytes and the other in gigabytes. */
export function inUnitOf(
  capacityUnits: string | undefined,
  value: number,
  units: string | undefined,
): number {
  const [from, to] = [sizeUnitOf(units), sizeUnitOf(capacityUnits)];
  return from && to && from !== to ? convertToUnit({ size: value, unitType: from }, to) : value;
}

export const fractionOf = (value: number, capacity: number) => (capacity === 0 ? 0 : value / capacity);

/** Multiplied first: 14.5 % of 100 would otherwise come out a hair under the half. */
export const percentOf = (value: number, capacity: number) => Math.round(fractionOf(value * 100, capacity));

export function usageColor(fraction: number) {
  if (fraction > 0.95) return "RED";
  return fraction >= 0.75 ? "ORANGE" : "GREEN";
}

const KINDS: BubbleKind[] = ["mobileData", "hotspot", "textMessages"];

export const figuresOf = ({ figures = {} }: UsageDetailsData) =>
  KINDS.flatMap((kind) => (figures[kind] ? [{ kind, ...figures[kind] }] : []));

export const generateBubbleClusterData = (data: UsageDetailsData): UsageBubble[] =>
  figuresOf(data).map(({ kind, title, subHeader, individualUsageValue = 0, individualUsageUnits }) => ({
    kind,
    label: title,
    value: String(individualUsageValue),
    // Messages are counted, and the label says so.
    unit: kind === "textMessages" ? undefined : individualUsageUnits,
    detail: subHeader,
  }));
