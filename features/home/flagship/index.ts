export type { Alert } from "./alerts/AlertCard";
export type { ImageWithContent } from "./ImageWithContentCard";
export { WALKTHROUGH_NATIVE_URI, ZidaruduHomeStackScreenName } from "./names";
export type { Offer } from "./offers/JustForYou";
export { useIsZidaruduHome } from "./useIsZidaruduHome";
export type { WalkthroughContent } from "./walkthrough";
