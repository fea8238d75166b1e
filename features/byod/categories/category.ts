import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import type { FeatureFlagKey } from "@quarvel/core/flags/keys";

export const CategoryName = {
  PHONE: "phone",
  TABLET_OR_PC: "tabletOrPC",
  SMARTWATCH: "smartwatch",
} as const;

/** One kind of device that a customer can bring. */
export interface ByodCategory {
  name: string;
  /** May hold a "-" where large letters may break it. */
  title?: string;
  iconUrl?: string;
  /** The site's flow for it, a path. */
  handoffUrl?: string;
  analytics?: { linkClick?: LinkClick };
}

export interface ByodCategories {
  title?: string;
  subtitle?: string;
  categories?: ByodCategory[];
  /** The customer's plans, which a new line of theirs joins. */
  planGroupId?: string;
  analytics?: { pageLoad?: PageLoad };
}

interface NativeRoad {
  page: "ByodValidation";
  flag: FeatureFlagKey;
}

const nativeRoads = new Map<string, NativeRoad>([
  [CategoryName.PHONE, { page: "ByodValidation", flag: "BYOD_NATIVE_PDP_PAGE_ENABLE" }],
]);

/** Empty for what only the site can serve. */
export const getNextPageName = (name: string) => nativeRoads.get(name)?.page ?? "";
export const getCategoryRelatedFeatureFlagName = (name: string) => nativeRoads.get(name)?.flag ?? "";

export function isServedNatively({ name }: ByodCategory): boolean {
  const flag = getCategoryRelatedFeatureFlagName(name);
  return !!getNextPageName(name) && !!flag && featureFlagsManager.getFeatureFlag(flag);
}
