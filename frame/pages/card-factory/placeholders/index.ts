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
export {
  CheckoutSkeleton,
  ForceUpgradeSkeletonLoader,
} from "./pagePlaceholders";
export {
  AalAddonsPdpAccessoriesCardSkeleton,
  AalAddonsPdpDeviceCardSkeleton,
  AalAddonsPdpInsuranceCardSkeleton,
  AalCardWithPromoCarouselSkeleton,
  AalCtaSummaryCardSkeleton,
  AalDevicedetailsCardSkeleton,
  AalImageCarouselCardSkeleton,
  AalLegalDetailsCardSkeleton,
  DefaultAalPdpCardSkeleton,
} from "./purchasePlaceholders";
export { SectionSkeleton } from "./SectionSkeleton";
export { SlimCardSkeleton } from "./SlimCardSkeleton";
export { Block, type BlockProps } from "./shapes";
export {
  DefaultWidgetSkeleton,
  SkeletonDeviceShimmeringView,
} from "./widgetPlaceholders";
