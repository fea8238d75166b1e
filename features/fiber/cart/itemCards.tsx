/*
 * Gives the shared delivery and installation lists fiber's substitute pictures. The classic cards
 * get a function that picks a picture by item type, the full-screen ones a single router picture
 * for the whole list. In each, the picture comes after the spread record, so a field of the same
 * name in the record can't replace it.
 */
import { requireBroadbandDefaultRouterAsset } from "@quarvel/features/broadband/add-ons";
import {
  BroadbandCartDeliveryItemsCard,
  BroadbandCartDeliveryItemsCardFs,
  type BroadbandCartDeliveryItemsCardFsProps,
  type BroadbandCartDeliveryItemsCardProps,
  BroadbandCartInstallationItemsCard,
  BroadbandCartInstallationItemsCardFS,
  type BroadbandCartInstallationItemsCardFSProps,
  type BroadbandCartInstallationItemsCardProps,
} from "@quarvel/features/broadband/cart";
import { fiberCartItemFallbackImageResolver } from "./pictures";

// The lists of all internet carts, with the pictures that stand in for fiber's items.

export const FiberCartDeliveryItemsCard = (record: BroadbandCartDeliveryItemsCardProps) => (
  <BroadbandCartDeliveryItemsCard
    {...record}
    itemFallbackImageResolver={fiberCartItemFallbackImageResolver}
  />
);

/**
 * The resolver answers only for Lumaro Pro; for other types it returns undefined and leaves the
 * choice to the shared card.
 */
export const FiberCartInstallationItemsCard = (record: BroadbandCartInstallationItemsCardProps) => (
  <BroadbandCartInstallationItemsCard
    {...record}
    itemFallbackImageResolver={fiberCartItemFallbackImageResolver}
  />
);

export const FiberCartDeliveryItemsCardFs = (record: BroadbandCartDeliveryItemsCardFsProps) => (
  <BroadbandCartDeliveryItemsCardFs {...record} fallbackImage={requireBroadbandDefaultRouterAsset()} />
);

export const FiberCartInstallationItemsCardFS = (record: BroadbandCartInstallationItemsCardFSProps) => (
  <BroadbandCartInstallationItemsCardFS {...record} fallbackImage={requireBroadbandDefaultRouterAsset()} />
);
