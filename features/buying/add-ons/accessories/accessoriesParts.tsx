/*
 * Holds the parts of the accessories card other than its rows: heading, ribbon, total, offer text,
 * legal sheet and buttons. They keep no state and work from the props they are given. The offer's
 * link and the legal sheet are separate components joined only by the sheet's id, so both have to
 * be mounted for the link to open anything. All of them draw on one set of styles at the end.
 */
import { reportedSheet } from "@quarvel/core/analytics";
import { labelsOver } from "@quarvel/core/i18n";
import type { Accessory } from "@quarvel/features/buying/choice";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { HeaderLegalInModal } from "@quarvel/ui/library/legal";
import { PromoBanner } from "@quarvel/ui/library/promo";
import { QuarvelActionSheet, SheetManager } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { text } from "../texts";
import { type AccessoriesAnalytics, type AccessoriesLabels, sumOf } from "./accessory";
import {
  nativePdpAccessoriesGlobalRibbonTestID,
  nativePdpAccessoryContainerIds,
  nativePdpAccessoryOfferIds,
} from "./accessoryTestIds";

/**
 * Opening, closing and the sheet itself must use this same id. As it is a constant, two of these
 * cards mounted together would share it.
 */
const OFFER_DETAILS_MODAL = "OFFER_DETAILS_MODAL";

interface TitleAndDescriptionProps {
  accessoriesTitle?: string;
  accessoriesDescription?: string;
}

export function AccessoriesTitleAndDescription(props: TitleAndDescriptionProps) {
  const styles = useStyles();
  return (
    <View style={styles.words}>
      <TextWithStyle
        accessibilityRole="header"
        testID={nativePdpAccessoryContainerIds.title}
        styleName="headingMdBold"
        text={props.accessoriesTitle}
        customStyle={styles.title}
      />
      <TextWithStyle
        testID={nativePdpAccessoryContainerIds.description}
        styleName="bodyRegular"
        text={props.accessoriesDescription}
        customStyle={styles.text}
      />
    </View>
  );
}

/**
 * `isAddonsPage` counts as false when left out, which makes the ribbon depend on the offer alone.
 */
interface OfferRibbonProps {
  globalOfferRibbonText?: string;
  shouldDisplayGlobalRibbon: boolean;
  isAddonsPage?: boolean;
}

export function AccessoriesOfferRibbon({
  globalOfferRibbonText,
  shouldDisplayGlobalRibbon,
  isAddonsPage = false,
}: OfferRibbonProps) {
  // The add-ons page shows the ribbon whether or not there is an offer; elsewhere it needs
  // `shouldDisplayGlobalRibbon`.
  if (!isAddonsPage && !shouldDisplayGlobalRibbon) return null;
  return (
    <View testID={nativePdpAccessoriesGlobalRibbonTestID}>
      <PromoBanner shouldDisplayIcon isStandalone={false} description={globalOfferRibbonText} />
    </View>
  );
}

/** What the chosen accessories cost together, and what they would without their discounts. */
export function AccessoriesPrice({ accessories }: { accessories: Accessory[] }) {
  const styles = useStyles();
  // Accessories at 20 and 30 with list prices of 25 and 30 give 50 and 55, shown as a struck-out
  // $55.00 beside +$50.00. With equal sums only the price appears.
  const price = sumOf(accessories, "price");
  const listPrice = sumOf(accessories, "listPrice");
  // Nothing is drawn while both sums are zero. If only the price is zero, the former price still
  // shows, without a total beside it.
  if (!price && !listPrice) return null;
  return (
    <View testID={nativePdpAccessoryOfferIds.container} aria-live="polite" style={styles.total}>
      {price !== listPrice && (
        <TextWithStyle
          testID={nativePdpAccessoryOfferIds.priceWithoutDiscount}
          styleName="bodyXsMedium"
          text={`$${listPrice.toFixed(2)}`}
          customStyle={styles.former}
        />
      )}
      {!!price && (
        <TextWithStyle
          testID={nativePdpAccessoryOfferIds.totalPrice}
          styleName="headingXlBold"
          text={`+$${price.toFixed(2)}`}
          customStyle={styles.title}
        />
      )}
    </View>
  );
}

/**
 * Without `offerDetailsLink` the text stands alone and the sheet can't be opened from here.
 */
interface OfferTextProps {
  offerDetailsText?: string;
  offerDetailsLink?: string;
  analytics?: AccessoriesAnalytics;
}

export function AccessoriesOfferTextWithButton({
  offerDetailsText,
  offerDetailsLink,
  analytics,
}: OfferTextProps) {
  const styles = useStyles();
  // The press is reported first, then the sheet is asked for by id. `void` marks that nobody waits
  // for the promise of `show`.
  function open() {
    reportClick(analytics?.offerDetailsPress);
    void SheetManager.show(OFFER_DETAILS_MODAL);
  }
  return (
    <View style={styles.offer}>
      <TextWithStyle
        testID={nativePdpAccessoryOfferIds.detailsText}
        styleName="legalRegular"
        text={offerDetailsText}
        customStyle={styles.text}
      />
      {!!offerDetailsLink && (
        <Touchable
          role="button"
          testID={nativePdpAccessoryOfferIds.detailsLink}
          hitSlop={Spacing.M}
          onPress={open}
        >
          <TextWithStyle styleName="legalRegular" text={offerDetailsLink} customStyle={styles.link} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The title serves twice, as the sheet's accessibility label and as the heading above the legal
 * text.
 */
interface OfferDetailsProps {
  analytics?: AccessoriesAnalytics;
  /** HTML. */
  legalOfferDetails?: string;
  offerDetailsModalTitle?: string;
}

export function AccessoriesOfferDetails({
  analytics,
  legalOfferDetails,
  offerDetailsModalTitle,
}: OfferDetailsProps) {
  const styles = useStyles();
  // Gives the two handlers bound to the sheet's opening and closing, with the page load that
  // belongs to the legal text. The callback handed over does nothing.
  const report = reportedSheet({ pageLoad: analytics?.legalPageLoad }, () => {});
  // Serves the header's dismissal and the back button. The sheet's own `onClose` goes to `report`
  // instead, so a close that doesn't start in the header isn't reported as a click on the back
  // link.
  function close() {
    void SheetManager.hide(OFFER_DETAILS_MODAL);
    reportClick(analytics?.backAccessoriesLinkClick);
  }
  return (
    <QuarvelActionSheet
      id={OFFER_DETAILS_MODAL}
      testID={nativePdpAccessoryOfferIds.offerDetailsModal}
      accessibilityLabel={offerDetailsModalTitle}
      gestureEnabled
      onOpen={report.onModalShow}
      onClose={report.onModalHide}
    >
      <HeaderLegalInModal hideNotch onDismiss={close} handleBackButton={close}>
        <View style={styles.details}>
          <TextWithStyle
            accessibilityRole="header"
            styleName="headingXlBold"
            text={offerDetailsModalTitle}
            customStyle={styles.title}
          />
          <HtmlRenderContent htmlText={legalOfferDetails} />
        </View>
      </HeaderLegalInModal>
    </QuarvelActionSheet>
  );
}

/**
 * Both flags come from the owner. In `AccessoriesList`, `enabledAddMySelection` is the choice's
 * `isOpen` and `onClearSelections` is its `decline`, so the second button records a refusal as
 * well as emptying the selection.
 */
interface AccessoriesButtonsProps {
  labels?: AccessoriesLabels;
  onClearSelections: () => void;
  noThanksSelected: boolean;
  enabledAddMySelection: boolean;
  addSelectedAccessories: () => void;
}

export function AccessoriesButtons({
  labels,
  onClearSelections,
  noThanksSelected,
  enabledAddMySelection,
  addSelectedAccessories,
}: AccessoriesButtonsProps) {
  const styles = useStyles();
  // One lookup serves both buttons, made from the labels passed in and the app's own texts under
  // this prefix. `labels` may be missing.
  const label = labelsOver(text, "buyingAddOns.accessories", labels);
  // Only the first button can be disabled; declining stays possible whatever is selected.
  return (
    <View style={styles.buttons}>
      <Button
        testID={nativePdpAccessoryContainerIds.addMySelection}
        label={label("updateItemBtnText")}
        disabled={!enabledAddMySelection}
        onPress={addSelectedAccessories}
      />
      <Touchable
        role="button"
        isChosen={noThanksSelected}
        testID={nativePdpAccessoryContainerIds.accessoriesNoThanks}
        onPress={onClearSelections}
        style={[styles.decline, noThanksSelected && styles.declined]}
      >
        <TextWithStyle
          styleName="bodyMedium"
          text={label("noThanksBtnText")}
          customStyle={[styles.title, styles.centred]}
        />
      </Touchable>
    </View>
  );
}

/**
 * `declined` is applied after `decline`, so it changes the border from 1 to 2 and its colour and
 * leaves the rest. The radius of 24 is half the minimum height of 48, which makes the ends round
 * at that height; larger text can make the button taller.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  words: { gap: Spacing["2XS"] },
  title: { color: colors.HIGH_EMPHASIS },
  text: { color: colors.MEDIUM_EMPHASIS },
  total: { flexDirection: "row", alignItems: "baseline", justifyContent: "flex-end", gap: Spacing.XS },
  former: { color: colors.MEDIUM_EMPHASIS, textDecorationLine: "line-through" },
  offer: { flexDirection: "row", flexWrap: "wrap", columnGap: Spacing["2XS"] },
  link: { color: colors.BLUE, textDecorationLine: "underline" },
  details: { gap: Spacing.M, paddingHorizontal: Spacing.L, paddingBottom: Spacing.L },
  buttons: { gap: Spacing.S },
  decline: {
    minHeight: 48,
    justifyContent: "center",
    padding: Spacing.S,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: colors.GRAY_400,
  },
  declined: { borderWidth: 2, borderColor: colors.BLUE },
  centred: { textAlign: "center" },
}));
