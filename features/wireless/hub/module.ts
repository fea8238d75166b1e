/*
 * Ties the ids of the device hub's cards to the code that draws them. Nothing is registered until
 * init runs; each call then passes an id, a loader with a dynamic import, and for nearly all ids a
 * placeholder. The imports sit inside functions, so a card's code is not requested by loading this
 * module.
 */
import { ServiceCheckupSkeleton } from "@quarvel/features/wireless/placeholders";
import {
  SkeletonDeviceShimmeringView,
  SlimCardSkeleton,
} from "@quarvel/frame/pages/card-factory/placeholders";
import { lazyComponent, register } from "@quarvel/frame/register";
import { DeviceProtectionSkeleton, WarrantySkeleton } from "./placeholders";

const card = register.skeletonCard;
/**
 * The plan card's placeholder is itself imported on demand. LoadingCard is a named export, so it
 * has to be picked out of the module.
 */
const PlanLoader = lazyComponent<object>(() =>
  import("./plan/DeviceHubCard").then((file) => file.LoadingCard),
);
/**
 * Resolves to the LineHeader component itself, whereas the loaders below resolve to a whole
 * module, such as PlanSection with its default export.
 */
const lineHeader = () => import("@quarvel/features/wireless/hub-parts").then((parts) => parts.LineHeader);

export const DeviceHubModule = {
  init() {
    card("DEVICE_HUB_LINE_CARD", lineHeader, SlimCardSkeleton);
    card("MY_PLAN_CARD", () => import("./plan/PlanSection"), PlanLoader);
    card("DEVICE_HUB_ADDONS_CARD", () => import("./addons/AddonsCard"), SlimCardSkeleton);
    card(
      "DEVICES_CAROUSEL_CARD",
      () => import("./carousel/DevicesCarouselCard"),
      SkeletonDeviceShimmeringView,
      { choosesLine: true },
    );
    card("SUSPENDED_CARD", () => import("./status/SuspendedCard"));
    card("SERVICE_CHECKUP_CARD", () => import("./status/ServiceCheckupCard"), ServiceCheckupSkeleton);
    card("DEVICE_PROTECTION_CARD", () => import("./cover/DeviceProtectionCard"), DeviceProtectionSkeleton);
    card("DEVICE_HUB_WARRANTY_CARD", () => import("./cover/WarrantyCard"), WarrantySkeleton);
    card("DEVICE_HUB_INSTALLMENTS_CARD", () => import("./installments/InstallmentsCard"), SlimCardSkeleton);
    card("DEVICE_HUB_UPGRADE_CARD", () => import("./entries/DeviceUpgradeCard"), SlimCardSkeleton);
    card("OPTIONS_AND_SETTINGS_CARD", () => import("./entries/OptionsAndSettingsCard"), SlimCardSkeleton);
    card("SLIM_RECENTLY_VIEWED_CARD", () => import("./entries/SectionRecentlyViewed"));
  },
};
