export {
  BaseSkeletonHolderWithIcon,
  type BaseSkeletonHolderWithIconProps,
} from "./BaseSkeletonHolderWithIcon";
export {
  DefaultCardSkeleton,
  DefaultForYouSkeleton,
  DefaultHomeCardSkeleton,
  DefaultServicesCardSkeleton,
} from "./holders";
export { ForceUpgradeSkeletonLoader } from "./pagePlaceholders";
export {
  AalAddonsPdpAccessoriesCardSkeleton,
  AalAddonsPdpDeviceCardSkeleton,
  AalAddonsPdpInsuranceCardSkeleton,
  AalCardWithPromoCarouselSkeleton,
  AalCtaSummaryCardSkeleton,
  AalDevicedetailsCardSkeleton,
  AalImageCarouselCardSkeleton,
  AalLegalDetailsCardSkeleton,
  CheckoutSkeleton,
  DefaultAalPdpCardSkeleton,
} from "./purchasePlaceholders";
export { SectionSkeleton } from "./SectionSkeleton";
export { SlimCardSkeleton } from "./SlimCardSkeleton";
export { Block, type BlockProps } from "./shapes";
export {
  DefaultWidgetSkeleton,
  SkeletonDeviceShimmeringView,
} from "./widgetPlaceholders";
