export type { CtaSummaryCardData } from "./cart/useContinue";
export type { CatalogueColor, CatalogueDevice, DeviceCatalogue } from "./catalogue/catalogue";
export type { DeviceCategories, DeviceCategory } from "./categories/category";
export type { DeviceDetailsCardData } from "./configuration/DeviceDetailsCard";
export type { DeviceVariant } from "./configuration/device";
export type { CapacitiesCardData, OptionCardData } from "./configuration/optionCards";
export type { PaymentOptionsCardData } from "./configuration/PaymentOptionsCard";
export type { ImageCarouselCardData } from "./configuration/pictureCards";
export {
  BuyANewDeviceCardName,
  CARD_WITH_PROMO,
  type DeviceConfigurationParams,
  type DeviceSelectionParams,
  DeviceSelectionsDisplayType,
} from "./names";
