/*
 * Builds the test ids of the lander's parts, one map for each component, from the names of its
 * elements and a name for the component. That second name differs in every map, which keeps the
 * groups apart.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const findThePhoneCardTestIds = createIdsMap(
  ["startText", "animatedHeroText", "endText"],
  "ShopLanderV2FindThePhoneCard",
);
export const promoCarouselTestIds = createIdsMap(["PromoCarousel", "PromoCard"], "ShopLanderV2PromoCarousel");
export const promoCardTestIds = createIdsMap(
  ["CloseButton", "Header", "LegalLink"],
  "ShopLanderV2PromoCarouselText",
);
export const combinedServicesCardTestIds = createIdsMap(
  ["title", "image"],
  "ShopLanderV2CombinedServicesCard",
);
export const loadingSpinnerTestIds = createIdsMap(["Loader", "Overlay"], "ShopLanderV2LoadingSpinner");
