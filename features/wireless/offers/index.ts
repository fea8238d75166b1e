export { InstallmentsAndUpgradeDetailsScreens } from "./names";
export type { OfferFeed, ProgressSegment } from "./offerFeed";
