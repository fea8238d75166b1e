export type { TrevantCardData } from "./choice/NativeUpgradePdpTrevantCard";
export { NativeUpgradeCardNames, type UpgradePageParams } from "./names";
export type { DevicesCarouselCardData, SpecificationCardData } from "./phone/cardData";
export type { DetailsCardData } from "./phone/NativeUpgradeDetailsCard";
export type { PriceSummaryData } from "./price/priceSummary";
