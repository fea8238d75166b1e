/*
 * Registers the flow for bringing one's own phone: a root screen and the cards of its product
 * page, in one of two generations. A feature flag picks the generation when init runs, so a later
 * change of the flag has no effect until init runs again. Both generations use the same screen
 * name and card names, and their code is imported only when a loader is called.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import type { ScreenName } from "@quarvel/frame/navigation/screens";
import { register } from "@quarvel/frame/register";
import { ByodNativePDPCards } from "./names";

const { PDP_DEVICE_INFO_CARD, PDP_IMAGE_CARD, PDP_PROMOTION_CARD, PDP_CTA_CARD } = ByodNativePDPCards;

const classic = () => import("./classic/cards");
/**
 * The module is evaluated once and later calls get the same one, so the four cards share a single
 * load.
 */
const newer = () => import("./full-screen/cards");

const CLASSIC_STEPS: ScreenName[] = ["ByodDeviceCategories", "ByodValidation", "ByodNativePDP"];
/**
 * These have to match the screen names in ByodStackNavigatorFS. The product page has the same name
 * in both generations.
 */
const NEWER_STEPS: ScreenName[] = ["ByodDeviceCategoriesFS", "ByodValidationFS", "ByodNativePDP"];

export default {
  init() {
    if (featureFlagsManager.getFeatureFlag("SVC_ENABLE_BYOD_FS_FLOW")) initNewer();
    else initClassic();
  },
};

function initNewer() {
  register.screen("ByodStackNavigator", {
    at: "root",
    load: () => import("./full-screen/ByodStackNavigatorFS"),
    holds: NEWER_STEPS,
  });
  // Each loader picks one export from the shared module, since the registries want a single
  // component for a name.
  const cards = {
    [PDP_DEVICE_INFO_CARD]: () => newer().then((all) => all.PdpDeviceInfoFSCard),
    [PDP_IMAGE_CARD]: () => newer().then((all) => all.PdpImageFSCard),
    [PDP_CTA_CARD]: () => newer().then((all) => all.PdpCtaFSCard),
    [PDP_PROMOTION_CARD]: () => newer().then((all) => all.PdpPromoCarouselFSV3Card),
  };
  // The newer cards go into both registries under the same names; initClassic fills the skeleton
  // one only.
  for (const [name, load] of Object.entries(cards)) {
    register.skeletonCard(name, load);
    register.pageBuilderCard(name, load);
  }
}

function initClassic() {
  register.screen("ByodStackNavigator", {
    at: "root",
    load: () => import("./classic/ByodStackNavigator"),
    holds: CLASSIC_STEPS,
  });
  register.skeletonCard(PDP_PROMOTION_CARD, () => classic().then((all) => all.PdpPromoCarouselCard));
  register.skeletonCard(PDP_DEVICE_INFO_CARD, () => classic().then((all) => all.PdpDeviceInfoCard));
  register.skeletonCard(PDP_CTA_CARD, () => classic().then((all) => all.PdpCtaCard));
  register.skeletonCard(PDP_IMAGE_CARD, () => classic().then((all) => all.PdpImageCard));
}
