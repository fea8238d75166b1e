export { PromoBanner, type PromoBannerProps, PromoFlag, type PromoFlagProps } from "./PromoBanner";
export { PromoBannerIcon, type PromoBannerIconProps } from "./PromoBannerIcon";
export { AppreciationShieldSVG, KindrelRibbonSVG, OfferSVG, RewardCardSVG } from "./promoPictures";
export { PromoType, promoFlagTestIds } from "./promoType";
