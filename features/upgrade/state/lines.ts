import type { WalStatus } from "@quarvel/core/types";

/** What the back end says of a line's upgrade. The first four stand in analytics too. */
export const UpgradeEligibilityStatus = {
  FULLY_ELIGIBLE: "FULLY_ELIGIBLE",
  /** Early, if the old phone comes in. */
  TRADE_IN_ELIGIBLE: "TRADE_IN_ELIGIBLE",
  PARTIALLY_ELIGIBLE: "PARTIALLY_ELIGIBLE",
  NONE_ELIGIBLE: "NONE_ELIGIBLE",
  PAYTOPROMO: "PAYTOPROMO",
  PAYFULLRETAILPRICE: "PAYFULLRETAILPRICE",
} as const;
export type UpgradeEligibilityStatus =
  (typeof UpgradeEligibilityStatus)[keyof typeof UpgradeEligibilityStatus];

interface DeviceUpgradeInfo {
  /** An `UpgradeEligibilityStatus`. */
  eligibilityStatus?: string;
  /** The words for it on the line's row. */
  bannerText?: string;
  subscriberNumber?: string;
  callToAction?: { isNativeFlow?: boolean /** Below the site's address. */; url?: string };
}

/** A line with the phone that it has now, as the back end lists it. */
export interface UpgradeLine {
  subscriberNumber: string;
  ban: string;
  nickName?: string;
  deviceDisplayName?: string;
  make?: string;
  model?: string;
  capacity?: string;
  /** "phone", "tablet" and the like. */
  category?: string;
  deviceImage?: string;
  skuId?: string;
  ratePlanCode?: string;
  sdgSoc?: string;
  /** The site's page for the upgrade, below its address. */
  handOffURL?: string;
  /** An `UpgradeEligibilityStatus`. */
  eligible?: string;
  deviceUpgradeInfo?: DeviceUpgradeInfo;
  walStatus?: WalStatus;
}

export interface DeviceSelectionItem extends UpgradeLine {
  ratePlanCode: string;
  handoffType: string;
}

/** The line whose phone is replaced. */
export type SelectedDeviceParams = Pick<DeviceSelectionItem, "subscriberNumber" | "ban"> &
  Partial<DeviceSelectionItem>;

interface ToastLabels {
  title?: string;
  text?: string;
  cta?: string;
}

interface DeviceSelectionTexts {
  title?: string;
  next?: string;
  iconicTitle?: string;
  subtitle?: string;
  addALineButtonText?: string;
  addALineHandoffUrl?: string;
  addALineHandoffType?: string;
  addALineNavigateToUrl?: string;
  upgradeReadyText?: string;
  tradeInReadyText?: string;
  walToastLabels?: ToastLabels;
  lockedItemAccessibilitySuffixText?: string;
}

/** The page on which a line is chosen: its lines, words and reports. */
export interface DeviceSelectionData<Line = UpgradeLine> {
  items: Line[];
  texts?: DeviceSelectionTexts;
  analytics?: Record<string, unknown>;
  aalSaleEventConfig?: Record<string, unknown>;
}

export type ChooseCurrentDeviceParams = DeviceSelectionData<DeviceSelectionItem> &
  Required<Pick<DeviceSelectionData, "texts" | "analytics">>;

/** The site's own app for customers, which takes an upgrade over. */
const HANDOFF_TYPE = "CASPERY";

export const getDeviceSelectedData = ({
  items,
  texts = {},
  analytics = {},
  aalSaleEventConfig,
}: DeviceSelectionData): ChooseCurrentDeviceParams => ({
  items: items.map((line) => ({
    ...line,
    handoffType: HANDOFF_TYPE,
    ratePlanCode: line.ratePlanCode ?? "",
  })),
  texts,
  analytics,
  aalSaleEventConfig,
});
