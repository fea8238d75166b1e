export { type LegalDocument, legalTextOf } from "./legal/legalDocument";
export {
  ShopMakeoverFindAStorePage,
  ShopMakeoverInternetPage,
  ShopMakeoverLandingPage,
  ShopMakeoverWirelessPage,
} from "./plainPages";
export type {
  CombinedCardData,
  DeviceLaunchData,
  InternetContentData,
  InternetTopData,
  LandingCardData,
  ShopButton,
  ShopPromoItem,
  ShopTile,
  SlimFeed,
} from "./shopCards";
export {
  ShopMakeoverInternetSkeletonPage,
  ShopMakeoverLandingSkeletonPage,
  ShopMakeoverWirelessSkeletonPage,
} from "./skeletonPages";
