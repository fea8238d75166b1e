/*
 * Describes the reply of the offers request and converts parts of it for the progress bars and for
 * analytics. The installments bar gets its items one by one from `segmentItem`, the early-upgrade
 * bar gets a single item from `getProgressItems`, and `createItemArray` shapes the device for the
 * click report. The functions only build new objects from their input and share no changing state.
 */
import type { TrevantAnytimeData } from "@quarvel/features/upgrade/trevant";
import type { HubLink, LineHeaderData } from "@quarvel/features/wireless/hub-parts";
import type { IconName } from "@quarvel/ui/icons/ds";
import type { ProgressItem } from "@quarvel/ui/library/usage-bars";

export const PROGRESS_STATUS = {
  PAID: "PAID",
  PAID_MILESTONE_ACHIEVED: "PAID_MILESTONE_ACHIEVED",
  MILESTONE_NOT_ACHIEVED: "MILESTONE_NOT_ACHIEVED",
} as const;

export interface ProgressSegment {
  /** The server has further words for a stretch that is neither paid nor a milestone. */
  progressStatus: keyof typeof PROGRESS_STATUS | (string & {});
  lengthPercent: number;
}

export interface Installments {
  monthlyAmount?: { monthlyAmount: string; currency?: string; monthlyAmountText?: string };
  progressBar?: {
    progressBarSegments?: ProgressSegment[];
    paymentsLeftLabel?: string;
    reachedMilestoneLabel?: string;
  };
}

export interface PaidOff {
  paidOffMessage?: string;
  paidOffSubcontent?: string;
}

export interface UpgradeOffer {
  callToAction: HubLink & {
    pageParams?: Record<string, unknown>;
    /**
     * `eligible` is a string that is reported as the upgrade type, not a flag to be tested.
     */
    upgradeDeviceParams?: { skuId?: string; deviceDisplayName?: string; eligible?: string };
  };
}

export interface OfferFeed {
  /**
   * Required in this type, but the query delivers a `Partial<OfferFeed>`, so it has to be checked
   * before use.
   */
  device: LineHeaderData;
  installments?: Installments & { title?: string; paidOff?: PaidOff; action?: HubLink };
  /** How far the line has come toward an early upgrade. */
  deviceProgress?: { title?: string; paymentsDescription?: string; lengthPercent?: number };
  specialOfferBanner?: string;
  offers?: { icon?: IconName; text: string; link?: HubLink }[];
  /** The programme that lets one upgrade early, with the line's next phone. */
  trevant?: TrevantAnytimeData;
  upgrade?: UpgradeOffer;
}

/**
 * Keyed by plain `string`, so a word the table does not know can be looked up and simply gives
 * undefined.
 */
const SEGMENT_LOOKS = new Map<string, Omit<ProgressItem, "percentage">>([
  [PROGRESS_STATUS.PAID, { color: "BLUE_DISABLED", separator: false }],
  [PROGRESS_STATUS.PAID_MILESTONE_ACHIEVED, { color: "BLUE", separator: true }],
  [PROGRESS_STATUS.MILESTONE_NOT_ACHIEVED, { color: "", separator: true }],
]);

/**
 * A status without an entry falls back to a look without a separator, so new server words do not
 * break the bar. `PAID_MILESTONE_ACHIEVED` with a length of 40 gives `BLUE`, a separator and a
 * percentage of 40.
 */
export const segmentItem = ({ progressStatus, lengthPercent }: ProgressSegment): ProgressItem => ({
  ...(SEGMENT_LOOKS.get(progressStatus) ?? { color: "", separator: false }),
  percentage: lengthPercent,
});

/**
 * A `lengthPercent` of 35 gives one blue item of 35; no item is made for the remaining 65.
 */
export const getProgressItems = ({ lengthPercent = 0 }: { lengthPercent?: number }): ProgressItem[] => [
  { color: "BLUE", percentage: lengthPercent, separator: false },
];

/** What analytics learn of the device in an upgrade. */
export function createItemArray({ callToAction }: UpgradeOffer) {
  // The empty object lets a link without device parameters through: an item is still reported,
  // with its name and SKU undefined. `eligible` fills both the selected and the recommended type.
  const { skuId, deviceDisplayName, eligible } = callToAction.upgradeDeviceParams ?? {};
  const item = {
    itemQty: "1",
    itemSku: skuId,
    itemName: deviceDisplayName,
    itemCategory: "device",
    itemUpgradeTypeSelected: eligible,
    itemUpgradeTypeRecommended: eligible,
  };
  return { items: [item] };
}
