export {
  BroadbandAddonButtonAnimationConsts,
  ContainerType,
  getOpacityForContainerWhenTargetVisibleIs,
  getScaleForContainerWhenTargetVisibleIs,
} from "./add-on-button/animation";
export { BroadbandAddonButton, Mode as BroadbandAddonButtonMode } from "./add-on-button/BroadbandAddonButton";
export {
  BroadbandAddonButtonNonSelectableContentContainer,
  BroadbandAddonButtonSelectableContentContainer,
} from "./add-on-button/containers";
export {
  broadbandAddonButtonNonSelectableContainerTestId,
  broadbandAddonButtonParentContainerTestId,
  broadbandAddonButtonSelectableContainerTestId,
} from "./add-on-button/testIds";
export { BottomConcavedBackground } from "./bands/BottomConcavedBackground";
export { BroadbandBottomRoundedImage } from "./bands/BroadbandBottomRoundedImage";
export { BroadbandAddonDetailsPage } from "./details-page/BroadbandAddonDetailsPage";
export { DetailsHeaderAndDisclaimer } from "./details-page/DetailsHeaderAndDisclaimer";
export type { BroadbandAddonDetailsPageProps } from "./details-page/useBroadbandAddonDetailsPageLogic";
export { VexlonLogo } from "./details-page/VexlonLogo";
export { BroadbandOfferMediaFeatureList } from "./feature-list/BroadbandOfferMediaFeatureList";
export { ListItemFallbackIcon } from "./feature-list/ListItemFallbackIcon";
export {
  BroadbandOfferMediaFeatureListVariantType,
  type GetFallbackSvgXml,
  type OfferMediaFeature,
  type OfferMediaFeatureData,
} from "./feature-list/offerMediaFeature";
export {
  QuarvelLinearGradientBackground,
  QuarvelLinearGradientBackgroundDirection,
} from "./gradient/QuarvelLinearGradientBackground";
export { BuyflowItem, type BuyflowItemProps } from "./items/BuyflowItem";
export { BuyflowItemList } from "./items/BuyflowItemList";
export { requireBuyflowDefaultAsset } from "./pictures/assets";
export { BuyflowImage, type BuyflowImageProps } from "./pictures/BuyflowImage";
export { BuyflowMedia } from "./pictures/BuyflowMedia";
export type { BuyflowMediaProps, BuyflowMediaRecord } from "./pictures/useBuyflowMediaLogic";
export {
  BuyFlowTitleCard,
  type BuyFlowTitleCardProps,
  type BuyFlowTitleData,
} from "./title/BuyFlowTitleCard";
export { BUYFLOW_VIDEO_HEIGHT, BuyflowVideo } from "./video/BuyflowVideo";
export { buyflowVideoLottieTestId } from "./video/testIds";
export type { BuyflowVideoOptions } from "./video/useBuyflowVideoLogic";
