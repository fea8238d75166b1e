/*
 * Describes the categories as the server sends them and decides which of them the app opens in its
 * own pages. The decision rests on one table from category name to page and flag; the small
 * lookups answer "" for a name outside it, and shouldNavigateNative puts them together.
 */
import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import type { FeatureFlagKey } from "@quarvel/core/flags/keys";
import { createIdsMap } from "@quarvel/core/utils/pure";
import { BuyANewDeviceStackScreenName } from "@quarvel/features/buying/names";

export interface DeviceCategory {
  /**
   * More than a label: it is the key into NATIVE_CATEGORIES and, on the pages, the React key and
   * the mark of the row being opened.
   */
  name: string;
  title?: string;
  description?: string;
  image?: string;
  analytics?: { linkClick?: LinkClick };
  /** The category's page on the site. */
  handoffUrl?: string;
  /** Leads to the product page that upgrades and new lines share. */
  agnostic?: {
    url?: string;
    contextParams?: Record<string, unknown>;
    /**
     * Read only when the category is not opened natively; without it, url opens on the site.
     */
    isEligibleForAgnosticNativeFlow?: boolean;
  };
}

export interface DeviceCategories {
  title?: string;
  description?: string;
  categories?: DeviceCategory[];
  pageLoad?: PageLoad;
}

interface NativeCategory {
  page: typeof BuyANewDeviceStackScreenName.DEVICE_SELECTION;
  flag: FeatureFlagKey;
}

/** The categories that the app sells itself. */
const NATIVE_CATEGORIES: Record<string, NativeCategory | undefined> = {
  phone: {
    page: BuyANewDeviceStackScreenName.DEVICE_SELECTION,
    flag: "SVC_ENABLE_NEW_DEVICE_SELECTION_NATIVE",
  },
};

export const getNextPageName = (category: string) => NATIVE_CATEGORIES[category]?.page ?? "";

export const getCategoryRelatedFeatureFlagName = (category: string) =>
  NATIVE_CATEGORIES[category]?.flag ?? "";

/**
 * "phone" gives true while its flag is on. "tablet" finds no entry, so the answer is false without
 * a flag being asked.
 */
export function shouldNavigateNative({ name }: DeviceCategory): boolean {
  const flag = getCategoryRelatedFeatureFlagName(name);
  return !!getNextPageName(name) && !!flag && featureFlagsManager.getFeatureFlag(flag);
}

export const ERROR_TOAST_AUTO_DISMISS_TIMEOUT_SEC = 5;

export const deviceCategoriesFsTestIds = createIdsMap(
  ["DeviceCategoriesFs", "DeviceCategoriesSegmentedList", "DeviceCategoriesSkeleton"],
  "DeviceCategoriesFs",
);

export const CATEGORY_CARD_TEST_ID = "categoryCardWrapper";
