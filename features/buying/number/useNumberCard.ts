/*
 * Builds the two number options for a card from its content and from the purchase in the store,
 * and gives each one a `choose` that writes back to that purchase. The page's route decides which
 * purchase is read and written. Both options share one `modal` object, which is also returned so
 * that the modals change the same purchase and price. A choice whose details are already known is
 * written at once; otherwise its modal is opened. Besides presses, a kept number's discount is
 * brought in line with the offer of the phone now shown.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { wordsOver } from "@quarvel/core/i18n";
import { useAppSelector } from "@quarvel/core/store";
import {
  type LinePurchase,
  selectPurchaseOf,
  updateNumberPortInSelection,
  updatePortInDiscount,
  useAsOffered,
} from "@quarvel/features/buying/choice";
import { NumberPortInSelectionEnum, ScreenName } from "@quarvel/features/buying/names";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { NavigationRouteContext, useIsFocused } from "@react-navigation/native";
import { useContext } from "react";
import { type NumberModalId, NumberPortInModals, routeNameToPageName } from "./names";
import type { NumberModalProps, NumberPortInCardProps } from "./numberCard";
import {
  discountOf,
  formatPhoneNumberValue,
  getBringMyNumberPortInButtonData,
  getNewNumberPortInButtonData,
  NO_DISCOUNT,
  type NumberOption,
  type NumberOptionTexts,
} from "./numberOptions";
import { getNumberPortInAnalytics } from "./reports";
import { text } from "./texts";

const { KEEP_MY_NUMBER, NEW_NUMBER } = NumberPortInSelectionEnum;
/**
 * Spread after the texts in both builders, so these styles win over any that come with the
 * content.
 */
const styleNames = { titleStyleName: "headingSmMedium", subtitleStyleName: "bodySmRegular" } as const;

/** An option as the cards show it. */
export interface ShownNumberOption extends NumberOption {
  id: NumberModalId;
  differentLinkClick?: LinkClick;
  /**
   * Either writes the choice to the purchase or, while its details are unknown, reports the click
   * and opens the option's modal.
   */
  choose: () => void;
}

/** The two options with what is chosen, for the cards of all generations. */
export function useNumberCard(card: NumberPortInCardProps, openModal: (id: NumberModalId) => void) {
  const route = useContext(NavigationRouteContext);
  // Outside a navigation route, or on one that has no entry in the table, the card works on the
  // purchase of `AAL_PDP_PAGE`.
  const screenName = routeNameToPageName[route?.name ?? ""] ?? ScreenName.AAL_PDP_PAGE;
  const purchase = useAppSelector(selectPurchaseOf(screenName));
  const modal: NumberModalProps = {
    screenName,
    offer: card.data?.offer,
    labels: card.data?.modalData,
    analytics: card.analytics,
    // The purchase gets the discount marked with this card's phone, which replaces any `chosenFor`
    // already in it. The card's own callback is told afterwards, and gets the discount as it was
    // passed in.
    updatePriceContext(discount) {
      updatePortInDiscount({ ...discount, chosenFor: card.productKey }, screenName);
      card.updatePriceContext?.(discount);
    },
  };
  // Has to run on every render, as it calls hooks; it decides for itself whether there is
  // something to compare.
  useOfferOfKeptNumber(purchase, modal, card.productKey);
  const options = [keepOption, newOption].map((option) => option(card, purchase, modal, openModal));
  return { modal, options };
}

/** A number that is kept for another phone gets that one's offer, or none. */
function useOfferOfKeptNumber(
  { numberPortInSelection: { option, offerId }, portInDiscount }: LinePurchase,
  { offer, screenName, updatePriceContext }: NumberModalProps,
  chosenFor: string | undefined,
) {
  // Each page in the stack has a card, and all of them read the purchase of the one in front.
  const isKept = useIsFocused() && option === KEEP_MY_NUMBER;
  // Undefined unless the page is in front and the number is kept, and then the offered side is
  // held back too. So a card further down the stack doesn't compare its own phone's offer with
  // another page's purchase.
  const known = isKept ? { offerId, discount: portInDiscount } : undefined;
  // `discountOf` turns a missing offer into 0 off, so a phone without an offer still has a
  // discount to put in place of the former phone's.
  const offered = { offerId: offer?.promoOfferId, discount: { ...discountOf(offer), chosenFor } };
  // Writes both things that are compared, the discount and the offer's id. Writing only one would
  // leave the purchase different from what is offered.
  useAsOffered(known, known && offered, () => {
    updatePriceContext(offered.discount);
    updateNumberPortInSelection({ option, offerId: offered.offerId }, screenName);
  });
}

/**
 * Both builders take the same arguments so that one `map` can call them; their order in that list
 * is the order of the returned options.
 */
type OptionBuilder = (
  card: NumberPortInCardProps,
  purchase: LinePurchase,
  modal: NumberModalProps,
  openModal: (id: NumberModalId) => void,
) => ShownNumberOption;

// What was found good before is taken again without asking for it.

const keepOption: OptionBuilder = ({ data, analytics }, purchase, modal, openModal) => {
  const { numberPortInSelection, keepMyNumberPortInDetails } = purchase;
  const { linkClick, chooseADifferentLinkClick } = getNumberPortInAnalytics(analytics).bringMyNumberAnalytics;
  const { offer, screenName, updatePriceContext } = modal;
  const number = keepMyNumberPortInDetails?.ctn;
  const texts = wordsOver<NumberOptionTexts>(
    {
      text: text("buyingNumber.options.keep"),
      chooseDifferentLinkText: text("buyingNumber.options.different"),
    },
    data?.keepMyNumber,
  );
  // The number shows only while this option is the chosen one. With the other chosen, or no number
  // known, the content's subtext stands here. `subtext` comes last in the object below so that it
  // replaces the one from `texts`.
  const subtext = (numberPortInSelection.option === KEEP_MY_NUMBER && number) || texts.subtext;
  const option = { ...texts, ...styleNames, numberPortInSelection, offer, subtext };
  return {
    ...formatPhoneNumberValue(getBringMyNumberPortInButtonData(option)),
    id: NumberPortInModals.KEEP,
    differentLinkClick: chooseADifferentLinkClick,
    // A number entered earlier skips the modal and its click report: the discount of the present
    // offer is applied again and the option is stored with that offer's id.
    choose() {
      if (!number) {
        reportClick(linkClick);
        return openModal(NumberPortInModals.KEEP);
      }
      updatePriceContext(discountOf(offer));
      updateNumberPortInSelection({ option: KEEP_MY_NUMBER, offerId: offer?.promoOfferId }, screenName);
    },
  };
};

const newOption: OptionBuilder = ({ data, analytics }, purchase, modal, openModal) => {
  const { numberPortInSelection, newNumberPortInDetails } = purchase;
  const { linkClick, chooseADifferentLinkClick } = getNumberPortInAnalytics(analytics).newNumberAnalytics;
  const { areaCode, city } = newNumberPortInDetails ?? {};
  const texts = wordsOver<NumberOptionTexts>(
    {
      text: text("buyingNumber.options.new"),
      chooseDifferentLinkText: text("buyingNumber.options.differentAreaCode"),
    },
    data?.newNumber,
  );
  // Area code "512" and city "Austin" give "(512) ••• ••••, Austin"; without a city the comma goes
  // too. Without an area code there is no place, and the content's subtext is shown.
  const place = areaCode && [`(${areaCode}) ••• ••••`, city].filter(Boolean).join(", ");
  const subtext = (numberPortInSelection.option === NEW_NUMBER && place) || texts.subtext;
  return {
    ...getNewNumberPortInButtonData({ ...texts, ...styleNames, numberPortInSelection, subtext }),
    id: NumberPortInModals.NEW_NUMBER,
    differentLinkClick: chooseADifferentLinkClick,
    // The area code alone decides whether the modal is needed; a missing city doesn't matter.
    choose() {
      if (!areaCode) {
        reportClick(linkClick);
        return openModal(NumberPortInModals.NEW_NUMBER);
      }
      // A new number earns nothing, so a discount from a number kept before is set back to 0, and
      // the selection is written without an offer's id.
      modal.updatePriceContext(NO_DISCOUNT);
      updateNumberPortInSelection({ option: NEW_NUMBER }, modal.screenName);
    },
  };
};
