import { BroadbandCartServiceAddressCard } from "@quarvel/features/broadband/cart";
import { useSkeletonUtils } from "@quarvel/frame/pages/skeleton-page/context";
import { useEffect } from "react";
import type { BroadbandCheckoutPageState, BroadbandCheckoutServiceAddressCardProps } from "./records";

/** Where the service will be installed. That is settled by now, so the card is valid from the start. */
export function BroadbandCheckoutServiceAddressCard(record: BroadbandCheckoutServiceAddressCardProps) {
  const { positionIndex = 0, updateContextWithCardData, addressPrefix, address, addressSuffix } = record;
  const { getSkeletonState } = useSkeletonUtils();
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once
  useEffect(() => {
    const { setCardValid } = getSkeletonState() as Partial<BroadbandCheckoutPageState>;
    if (updateContextWithCardData) setCardValid?.(positionIndex, updateContextWithCardData);
  }, []);
  return <BroadbandCartServiceAddressCard {...{ addressPrefix, address, addressSuffix }} />;
}
