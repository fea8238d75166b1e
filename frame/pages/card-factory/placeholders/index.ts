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
  LoaderElHeight,
} from "./addALinePlaceholders";
export {
  BaseSkeletonHolderWithIcon,
  type BaseSkeletonHolderWithIconProps,
} from "./BaseSkeletonHolderWithIcon";
export {
  FiberCardSkeletonLoader,
  FiberCartCardSkeletonLoader,
  FiberCartPageCardSkeletonLoader,
  FiberSkeletonLoader,
  FiberSkeletonLoaderAnimationContainerTestId,
  FiberSkeletonLoaderContainerTestId,
} from "./fiberLoaders";
export {
  DefaultCardSkeleton,
  DefaultForYouSkeleton,
  DefaultHomeCardSkeleton,
  DefaultServicesCardSkeleton,
} from "./holders";
export {
  CheckoutSkeleton,
  FiberPdpSkeleton,
  ForceUpgradeSkeletonLoader,
} from "./pagePlaceholders";
export { SectionSkeleton } from "./SectionSkeleton";
export { SlimCardSkeleton } from "./SlimCardSkeleton";
export { Block, type BlockProps } from "./shapes";
export {
  DefaultWidgetSkeleton,
  SkeletonDeviceShimmeringView,
} from "./widgetPlaceholders";
