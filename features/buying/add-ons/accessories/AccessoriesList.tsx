/*
 * Puts the accessories card together from its parts and keeps them in step through one choice
 * object. A press on a row goes to that choice, which then tells the rows what is selected, the
 * price what to add up and the buttons what they may do. The offer's ribbon and its text share one
 * condition, worked out from the discounts and the number of real accessories.
 */
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { AccessoryRow } from "./AccessoryRow";
import {
  AccessoriesButtons,
  AccessoriesOfferDetails,
  AccessoriesOfferRibbon,
  AccessoriesOfferTextWithButton,
  AccessoriesPrice,
  AccessoriesTitleAndDescription,
} from "./accessoriesParts";
import {
  type AccessoriesCardData,
  isDecline,
  shouldDisplayOfferDetailsTextAndLink,
  withPricesRead,
} from "./accessory";
import { getNativePdpAccessoryCardItemTestId } from "./accessoryTestIds";
import { type AccessoriesChoiceOptions, useAccessoriesChoice } from "./useAccessoriesChoice";

type AccessoriesListProps = AccessoriesCardData & AccessoriesChoiceOptions;

/** Accessories for a phone, on the older add-ons page and on the product page of an upgrade. */
export function AccessoriesList(props: AccessoriesListProps) {
  const { labels, analytics, discounts, promoFlagIcon, isAddonsPage } = props;
  // Prices are read before anything else uses them, so the rows, the choice and the total all work
  // on the same objects.
  const accessories = withPricesRead(props.accessories);
  // The read `accessories` must come after the spread, or the unread ones from `props` would take
  // their place.
  const choice = useAccessoriesChoice({ ...props, accessories });
  // The entry for declining is a row like the others but isn't for sale, so it doesn't count
  // towards an offer. Three accessories and a decline row give 3.
  const count = accessories.filter((each) => !isDecline(each)).length;
  // On the add-ons page the ribbon shows even when this is false; the text with its link depends
  // on it on both pages.
  const hasOffer = shouldDisplayOfferDetailsTextAndLink(discounts, count);
  return (
    <View style={styles.list}>
      <AccessoriesTitleAndDescription {...props} />
      <AccessoriesOfferRibbon
        globalOfferRibbonText={props.globalOfferRibbonText}
        shouldDisplayGlobalRibbon={hasOffer}
        isAddonsPage={isAddonsPage}
      />
      {accessories.map((accessory, index) => (
        <AccessoryRow
          key={accessory.productId ?? accessory.name}
          testID={getNativePdpAccessoryCardItemTestId(accessory.name, choice.isSelected(accessory), index)}
          accessory={accessory}
          labels={labels}
          discounts={discounts}
          fanProfileDetails={props.fanProfileDetails}
          promoFlagIcon={promoFlagIcon}
          isSelected={choice.isSelected(accessory)}
          onPress={() => choice.press(accessory)}
        />
      ))}
      <AccessoriesPrice accessories={choice.chosen} />
      {hasOffer && <AccessoriesOfferTextWithButton {...props} />}
      <AccessoriesButtons
        labels={labels}
        noThanksSelected={choice.isDeclined}
        enabledAddMySelection={choice.isOpen}
        addSelectedAccessories={choice.confirm}
        onClearSelections={choice.decline}
      />
      <AccessoriesOfferDetails
        analytics={analytics}
        legalOfferDetails={props.legalOfferDetails}
        offerDetailsModalTitle={props.offerDetailsModalTitle}
      />
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: Spacing.S, padding: Spacing.M } });
