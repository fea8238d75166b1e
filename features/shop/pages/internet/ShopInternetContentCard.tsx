/*
 * Draws the content of the internet page and runs the availability check. The check opens at once
 * if the page's params ask for it, or later from the top card. A result from the modal and an
 * address from the sheet both end in `finishCheck`, which hands them to the page's shared state
 * and closes the modal. The generic shop page watches that state for a service address.
 */
import { AddressBar, ChangeShippingAddressSheet } from "@quarvel/features/shop/address";
import { type AvailabilityResult, CheckAvailabilityModal } from "@quarvel/features/shop/availability";
import type { InternetPageParams } from "@quarvel/features/shop/names";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useEffect, useState } from "react";
import { View } from "react-native";
import type { InternetContentData } from "../shopCards";
import { sendContentCardAnalytics } from "./analytics";
import { ShopInternetActionCards, ShopInternetHoverCard, ShopInternetLottieCard } from "./parts";

interface ShopInternetContentCardProps {
  data?: InternetContentData;
  sendPageLoad?: () => void;
  isError?: boolean;
  additionalFunctionality?: InternetPageParams;
  updateContextWithCardData?: (result: AvailabilityResult) => void;
}

export default function ShopInternetContentCard(props: ShopInternetContentCardProps) {
  const { data, sendPageLoad, isError, additionalFunctionality, updateContextWithCardData } = props;
  const {
    addressBar,
    shopInternetLottieCardData: top = {},
    shopInternetHoverCard,
    shopInternetActionCardsData,
  } = data ?? {};
  // Counts for the first render only: params or an address that come later neither open nor close
  // the modal. A customer whose address is already known is not asked, even if the params want the
  // check.
  const [isChecking, setIsChecking] = useState(
    !!additionalFunctionality?.checkAvailability && !addressBar?.address,
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each answer
  useEffect(() => sendContentCardAnalytics(data, isError, sendPageLoad), [data]);

  // The address sheet passes its choice wrapped as `{ serviceAddress }`, so both ways give the
  // page a result of the same type.
  function finishCheck(result: AvailabilityResult) {
    updateContextWithCardData?.(result);
    setIsChecking(false);
  }

  // The modal is mounted only during a check, so each check starts with fresh state. The sheet
  // stays mounted throughout.
  return (
    <View style={{ paddingBottom: Space._4Xl }}>
      <ShopInternetLottieCard data={top} onCheckAvailability={() => setIsChecking(true)}>
        <AddressBar data={addressBar} />
      </ShopInternetLottieCard>
      {shopInternetHoverCard && <ShopInternetHoverCard data={shopInternetHoverCard} />}
      <ShopInternetActionCards data={shopInternetActionCardsData} />
      <ChangeShippingAddressSheet onChosen={(serviceAddress) => finishCheck({ serviceAddress })} />
      {isChecking && (
        <CheckAvailabilityModal
          isVisible
          onCancelPress={() => setIsChecking(false)}
          onSuccess={finishCheck}
        />
      )}
    </View>
  );
}
