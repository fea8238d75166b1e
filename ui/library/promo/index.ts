export { PromoBanner, PromoFlag } from "./PromoBanner";
export { PromoBannerIcon } from "./PromoBannerIcon";
export { AppreciationShieldSVG, KindrelRibbonSVG, OfferSVG, RewardCardSVG } from "./promoPictures";
export { PromoType, promoFlagTestIds } from "./promoType";
