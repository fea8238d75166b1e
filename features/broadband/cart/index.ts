export { BroadbandCartCostSummary, BroadbandCartCostSummaryFS } from "./drawer/BroadbandCartCostSummary";
export { BroadbandCartCostSummaryCard } from "./drawer/BroadbandCartCostSummaryCard";
export { BroadbandCartCostSummaryCardShimmer } from "./drawer/BroadbandCartCostSummaryCardShimmer";
export { BroadbandCartCostSummaryCardMode } from "./drawer/geometry";
export type {
  BroadbandCartCostSummaryProps,
  BroadbandCartCostSummaryRecord,
  BroadbandCartPageState,
} from "./drawer/record";
export { BroadbandCartAddonItemsCard } from "./items/BroadbandCartAddonItemsCard";
export { BroadbandCartAddonItemsCardFs } from "./items/BroadbandCartAddonItemsCardFs";
export {
  BroadbandCartDeliveryItemsCard,
  type BroadbandCartDeliveryItemsCardProps,
} from "./items/BroadbandCartDeliveryItemsCard";
export {
  BroadbandCartDeliveryItemsCardFs,
  type BroadbandCartDeliveryItemsCardFsProps,
} from "./items/BroadbandCartDeliveryItemsCardFs";
export {
  BroadbandCartInstallationItemsCard,
  type BroadbandCartInstallationItemsCardProps,
} from "./items/BroadbandCartInstallationItemsCard";
export {
  BroadbandCartInstallationItemsCardFS,
  type BroadbandCartInstallationItemsCardFSProps,
} from "./items/BroadbandCartInstallationItemsCardFS";
export { BroadbandCartServiceAddressCard } from "./items/BroadbandCartServiceAddressCard";
export { BroadbandServiceAddress } from "./items/BroadbandServiceAddress";
export type {
  CartItem,
  DeliveryGroup,
  FsCartItem,
  ItemFallbackImageResolver,
  ServiceAddressTexts,
} from "./items/records";
