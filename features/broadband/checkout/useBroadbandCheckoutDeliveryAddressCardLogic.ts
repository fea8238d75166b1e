import { logger } from "@quarvel/core/logger";
import { useSkeletonMultiSelector, useSkeletonUtils } from "@quarvel/frame/pages/skeleton-page/context";
import { useEffect, useState } from "react";
import type {
  BroadbandCheckoutDeliveryAddressCardProps,
  BroadbandCheckoutPageState,
  DeliveryAddressRecord,
} from "./records";

/** Keeps the page's delivery address, and tells the page whether there is one. */
export function useBroadbandCheckoutDeliveryAddressCardLogic(
  record: BroadbandCheckoutDeliveryAddressCardProps,
) {
  const { positionIndex = 0, updateContextWithCardData } = record;
  const { getSkeletonState } = useSkeletonUtils();
  const { cartId, serviceAddressId, emphasizeMissingData } = useSkeletonMultiSelector((shared) => ({
    cartId: (shared.cartId as string) || undefined,
    serviceAddressId: shared.addressId as string | undefined,
    emphasizeMissingData: Boolean(shared.shouldEmphasizeMissingData),
  }));
  const [changed, setChanged] = useState<{
    data: DeliveryAddressRecord | undefined;
    insteadOf?: DeliveryAddressRecord;
  }>();
  // Nothing can be sent to one without an id: all its fields may have come empty.
  const sent = record.withAddress?.data?.id ? record.withAddress.data : undefined;
  // An address that the server has brought since counts again.
  const data = changed && changed.insteadOf?.id === sent?.id ? changed.data : sent;

  const id = data?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once for each address
  useEffect(() => {
    if (!updateContextWithCardData) return;
    const page = getSkeletonState() as Partial<BroadbandCheckoutPageState>;
    if (id) updateContextWithCardData({ deliveryAddressId: id });
    (id ? page.setCardValid : page.setCardInvalid)?.(positionIndex, updateContextWithCardData);
  }, [id]);

  return {
    state: {
      ...record,
      withAddress: { ...record.withAddress, data },
      cartId,
      serviceAddressId,
      emphasizeMissingData,
    },
    actions: {
      onAddressChange(address: DeliveryAddressRecord | undefined) {
        logger.info("updating logic state and skeleton state upon address change");
        setChanged({ data: address, insteadOf: sent });
      },
    },
  };
}
