/*
 * Puts the service address on the colour of a full-width card, with padding around it, and leaves
 * the texts themselves to BroadbandServiceAddress.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { BroadbandServiceAddress } from "./BroadbandServiceAddress";
import type { ServiceAddressTexts } from "./records";

export function BroadbandCartServiceAddressCard({
  addressPrefix,
  address,
  addressSuffix,
}: ServiceAddressTexts) {
  const backgroundColor = useColors("FULL_WIDTH_CARD");
  return (
    <BroadbandServiceAddress
      {...{ addressPrefix, address, addressSuffix }}
      containerStyle={{ padding: Spacing.M, backgroundColor }}
    />
  );
}
