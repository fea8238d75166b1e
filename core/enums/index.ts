export { LumaroProFeatureListType, LumaroProFeatureType, VexlonFeatureType } from "./addonFeatures";
export {
  BusinessRulesCardsSectionId,
  DynamicHomeCards,
  SectionId,
  SectionLayoutId,
  SectionProvider,
  SectionTitleId,
} from "./homeSections";
export { AddInternetServiceFragment, CrossSellOfferServiceFragment, OfferTypes } from "./internetOffers";
export {
  AssetType,
  CustomerFanType,
  OfferCategory,
  OfferType,
  ProgramOfferType,
  PromotionPriority,
} from "./promotions";
export {
  CategoryType,
  DeviceType,
  PushNotificationDBProviderEnum,
  PushNotificationProviderEnum,
  PushNotificationStatus,
} from "./push";
export {
  DefaultUpgradeOption,
  SpoSaleStatus,
  UpgradeEligibilityOption,
} from "./upgrades";
