export { AccessoriesList } from "./accessories/AccessoriesList";
export { type AccessoriesResponse, accessoriesOffer } from "./accessories/accessoriesOffer";
export type { AccessoriesCardData } from "./accessories/accessory";
export { type AddOnsPageState, type AddOnsPriceCardData, useKeepExtras } from "./addOns";
export type { AddOnDeviceCardData } from "./classic/AddOnDeviceCards";
export { AddOnInsuranceCard } from "./classic/AddOnInsuranceCard";
export type { ProtectionCardAnalytics, ProtectionCardData } from "./protection/protection";
