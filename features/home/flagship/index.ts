export type { Alert } from "./alerts/AlertCard";
export type { ImageWithContent } from "./ImageWithContentCard";
export { ZidaruduHomeStackScreenName } from "./names";
export type { Offer } from "./offers/JustForYou";
export { useIsZidaruduHome } from "./useIsZidaruduHome";
