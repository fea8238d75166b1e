import { useAppSelector } from "@quarvel/core/store";
import {
  type PortInDiscount,
  selectPurchaseOf,
  updateNumberPortInSelection,
  updatePortInDiscount,
} from "@quarvel/features/buying/choice";
import { NumberPortInSelectionEnum, ScreenName } from "@quarvel/features/buying/names";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { NavigationRouteContext } from "@react-navigation/native";
import { useContext } from "react";
import type { NumberPortInLegal } from "./legal/NumberPortInShortLegal";
import type { NumberModalLabels } from "./modalLabels";
import { NumberPortInModals, routeNameToPageName } from "./names";
import {
  discountOf,
  formatPhoneNumberValue,
  getBringMyNumberPortInButtonData,
  getNewNumberPortInButtonData,
  NO_DISCOUNT,
  type NumberOptionTexts,
  type PortInOffer,
} from "./numberOptions";
import { getNumberPortInAnalytics, type NumberPortInCardAnalytics } from "./reports";

export interface NumberPortInCardData {
  title?: string;
  subtitle?: string;
  keepMyNumber?: NumberOptionTexts;
  newNumber?: NumberOptionTexts;
  offer?: PortInOffer;
  /** Of the offer. */
  legal?: NumberPortInLegal;
  modalData?: NumberModalLabels;
}

export interface NumberPortInCardProps {
  data?: NumberPortInCardData;
  analytics?: NumberPortInCardAnalytics;
  /** Told what the choice takes off the price. Without it the page reads `portInDiscount` of its purchase. */
  updatePriceContext?: (discount: PortInDiscount) => void;
}

/** What the two modals are given by their card. */
export interface NumberModalProps {
  /** The product page whose purchase gets the number. */
  screenName: string;
  offer?: PortInOffer;
  labels?: NumberModalLabels;
  analytics?: NumberPortInCardAnalytics;
  updatePriceContext: (discount: PortInDiscount) => void;
}

export type NumberModalId = (typeof NumberPortInModals)[keyof typeof NumberPortInModals];

const TITLE_STYLE_NAME = "headingSmMedium";
const SUBTITLE_STYLE_NAME = "bodySmRegular";

/** The two options with what is chosen, for the cards of all generations. */
export function useNumberCard(
  { data, analytics, updatePriceContext }: NumberPortInCardProps,
  openModal: (id: NumberModalId) => void,
) {
  const route = useContext(NavigationRouteContext);
  const screenName = routeNameToPageName[route?.name ?? ""] ?? ScreenName.AAL_PDP_PAGE;
  const { numberPortInSelection, keepMyNumberPortInDetails, newNumberPortInDetails } = useAppSelector(
    selectPurchaseOf(screenName),
  );
  const { offer } = data ?? {};
  const { bringMyNumberAnalytics, newNumberAnalytics } = getNumberPortInAnalytics(analytics);
  const keptNumber = keepMyNumberPortInDetails?.ctn;
  const { areaCode, city } = newNumberPortInDetails ?? {};

  function tellPrice(discount: PortInDiscount) {
    updatePortInDiscount(discount, screenName);
    updatePriceContext?.(discount);
  }

  const common = {
    numberPortInSelection,
    titleStyleName: TITLE_STYLE_NAME,
    subtitleStyleName: SUBTITLE_STYLE_NAME,
  };
  const keep = getBringMyNumberPortInButtonData({ ...common, ...data?.keepMyNumber, offer });
  const fresh = getNewNumberPortInButtonData({ ...common, ...data?.newNumber });
  const modal: NumberModalProps = {
    screenName,
    offer,
    labels: data?.modalData,
    analytics,
    updatePriceContext: tellPrice,
  };

  return {
    modal,
    options: [
      {
        id: NumberPortInModals.KEEP,
        ...(keep.isSelected && keptNumber ? formatPhoneNumberValue(withSubtitle(keep, keptNumber)) : keep),
        differentLinkClick: bringMyNumberAnalytics.chooseADifferentLinkClick,
        /** A number that was found good before is taken again without asking for it. */
        choose() {
          if (!keptNumber) {
            reportClick(bringMyNumberAnalytics.linkClick);
            return openModal(NumberPortInModals.KEEP);
          }
          tellPrice(discountOf(offer));
          updateNumberPortInSelection(
            { option: NumberPortInSelectionEnum.KEEP_MY_NUMBER, offerId: offer?.promoOfferId },
            screenName,
          );
        },
      },
      {
        id: NumberPortInModals.NEW_NUMBER,
        ...(fresh.isSelected && areaCode
          ? withSubtitle(fresh, [`(${areaCode}) ••• ••••`, city].filter(Boolean).join(", "))
          : fresh),
        differentLinkClick: newNumberAnalytics.chooseADifferentLinkClick,
        choose() {
          if (!areaCode) {
            reportClick(newNumberAnalytics.linkClick);
            return openModal(NumberPortInModals.NEW_NUMBER);
          }
          tellPrice(NO_DISCOUNT);
          updateNumberPortInSelection({ option: NumberPortInSelectionEnum.NEW_NUMBER }, screenName);
        },
      },
    ],
  };
}

const withSubtitle = <Option extends ReturnType<typeof getNewNumberPortInButtonData>>(
  option: Option,
  subtitle: string,
): Option => ({
  ...option,
  menuItemData: { ...option.menuItemData, body: { ...option.menuItemData.body, subtitle } },
});

export type ShownNumberOption = ReturnType<typeof useNumberCard>["options"][number];
