/*
 * Lists the accessories of the newer page as rows to press, with an offer's terms behind a link.
 * `useAccessoriesChoice` keeps the choice: each row asks it whether it is selected and hands its
 * press to it. The hook passes the result on through `setAccessoriesToSend`, which puts it in the
 * page's state. Whether the offer sheet is open concerns this card alone and stays in local state.
 */
import { plainText } from "@quarvel/core/utils/pure";
import { useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Sheet, Words } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { AccessoryRow } from "../accessories/AccessoryRow";
import {
  type AccessoriesAnalytics,
  type AccessoriesCardData,
  isDecline,
  shouldDisplayOfferDetailsTextAndLink,
  withPricesRead,
} from "../accessories/accessory";
import { useAccessoriesChoice } from "../accessories/useAccessoriesChoice";
import { WirelessAddOnsHeader } from "./WirelessAddOnsHeader";

interface AccessoriesCardProps {
  data?: AccessoriesCardData;
  analytics?: AccessoriesAnalytics;
}

export function WirelessAddOnsAccessoriesCard({ data = {}, analytics }: AccessoriesCardProps) {
  const { labels, discounts, promoFlagIcon, offerDetailsText, offerDetailsLink } = data;
  // The choice and the rows both work on this list, not on `data.accessories`, so they see the
  // same prices and the same objects.
  const accessories = withPricesRead(data.accessories);
  const share = useUpdateSkeletonState();
  const [isOfferOpen, setIsOfferOpen] = useState(false);
  const choice = useAccessoriesChoice({
    accessories,
    analytics,
    isSettledAtOnce: true,
    // The accessories and their validity go under one key, so they change together for whoever
    // reads the state.
    setAccessoriesToSend: (selectedAccessories, isValid) =>
      share({ selectedAccessory: { selectedAccessories, isValid } }),
  });
  if (accessories.length === 0) return null;
  // The entry for declining is no accessory: of three entries with one decline, `count` is 2.
  const count = accessories.filter((each) => !isDecline(each)).length;
  // The brackets make the link pressable in the header. "Save 20%" with the link "See terms" gives
  // "Save 20% [[See terms]]"; if one part is missing the other stands alone without a stray space,
  // and if both are, the text is empty and the header leaves the line out.
  const offer = [offerDetailsText, offerDetailsLink && `[[${offerDetailsLink}]]`].filter(Boolean).join(" ");
  // Rows are keyed by `productId`, or by name where there is none, so such names must differ
  // within the list.
  return (
    <View style={styles.card}>
      <WirelessAddOnsHeader
        title={data.accessoriesTitle}
        text={data.accessoriesDescription}
        extraInfo={shouldDisplayOfferDetailsTextAndLink(discounts, count) ? offer : undefined}
        onLegalLinkClick={() => setIsOfferOpen(true)}
      />
      <View style={styles.rows}>
        {accessories.map((accessory) => (
          <AccessoryRow
            key={accessory.productId ?? accessory.name}
            accessory={accessory}
            labels={labels}
            discounts={discounts}
            fanProfileDetails={data.fanProfileDetails}
            promoFlagIcon={promoFlagIcon}
            isSelected={choice.isSelected(accessory)}
            onPress={() => choice.press(accessory)}
          />
        ))}
      </View>
      <AccessoriesOfferDetails
        legalOfferDetails={data.legalOfferDetails}
        offerDetailsModalTitle={data.offerDetailsModalTitle}
        isVisible={isOfferOpen}
        onCloseModal={() => setIsOfferOpen(false)}
      />
    </View>
  );
}

interface OfferDetailsProps {
  legalOfferDetails?: string;
  offerDetailsModalTitle?: string;
  isVisible: boolean;
  onCloseModal: () => void;
}

/**
 * `isVisible` and `onCloseModal` travel in `sheet` unchanged, so the card above keeps control of
 * opening and closing. The legal text goes through `plainText` before it is shown.
 */
const AccessoriesOfferDetails = ({
  legalOfferDetails,
  offerDetailsModalTitle,
  ...sheet
}: OfferDetailsProps) => (
  <Sheet headerText={offerDetailsModalTitle} {...sheet}>
    <Words styleName="bodySmMedium" color="textBody" text={plainText(legalOfferDetails)} />
  </Sheet>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: Space.lg, paddingVertical: Space.xl },
  rows: { gap: Space.xs },
});
