/*
 * Chooses the local picture for a cart item by its type. Equipment and add-ons have a chooser
 * each, and both end at the same default picture, so a caller gets one even for a missing or
 * unknown type.
 */
import { requireBroadbandDefaultRouterAsset } from "@quarvel/features/broadband/add-ons";
import { BroadbandCartAddonItemType, BroadbandCartInternetItemType } from "@quarvel/features/broadband/names";
import { requireBuyflowDefaultAsset } from "@quarvel/features/broadband/pieces";
import extenderItem from "../assets/broadbandCartDefaultExtenderItem.png";
import homeTechProtectionItem from "../assets/broadbandCartDefaultHomeTechProtectionItem.png";
import vexlonItem from "../assets/broadbandCartDefaultVexlonItem.png";
import type { ItemFallbackImageResolver } from "./records";

export const requireBroadbandCartDefaultExtenderItemAsset = () => extenderItem;
export const requireBroadbandCartDefaultVexlonItemAsset = () => vexlonItem;
export const requireBroadbandCartDefaultHomeTechProtectionItemAsset = () => homeTechProtectionItem;

/** The kinds that every flow has keep their pictures, whatever the flow would give them. */
export function resolveFallbackImage(itemType?: string, resolveOfFlow?: ItemFallbackImageResolver) {
  // Router and extender are settled before the flow's resolver is asked, so a resolver can't
  // replace them.
  if (itemType === BroadbandCartInternetItemType.ROUTER) return requireBroadbandDefaultRouterAsset();
  if (itemType === BroadbandCartInternetItemType.EXTENDER)
    return requireBroadbandCartDefaultExtenderItemAsset();
  // The default covers two cases: no resolver was given, or the resolver has no picture for this
  // type.
  return resolveOfFlow?.(itemType) ?? requireBuyflowDefaultAsset();
}

/**
 * Takes no resolver, so an add-on type that isn't named here gets the default picture.
 */
export function resolveAddonFallbackImage(itemType?: string) {
  if (itemType === BroadbandCartAddonItemType.VEXLON_INTERNET_SECURITY)
    return requireBroadbandCartDefaultVexlonItemAsset();
  if (itemType === BroadbandCartAddonItemType.HOMETECH_PROTECTION)
    return requireBroadbandCartDefaultHomeTechProtectionItemAsset();
  return requireBuyflowDefaultAsset();
}
