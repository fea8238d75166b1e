/*
 * Turns the protection card's data and the page's state into a sorted list, the id to mark and a
 * function to choose with. What is ordered is derived anew from the options of the moment, so
 * price and SKU are those that the card offers now. A press is both kept for the purchase and
 * shared with the page; what is merely offered is shared alone.
 */
import { type SelectedInsurance, useAsOffered } from "@quarvel/features/buying/choice";
import { NO_THANKS_OPTION } from "@quarvel/features/buying/names";
import { isProtected } from "@quarvel/features/buying/price";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useSkeletonSelector, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { selectPhone, selectProtection, useKeepExtras } from "../addOns";
import {
  insurancesCompareFunction,
  isOrderable,
  orderedAs,
  type ProtectionCardAnalytics,
  type ProtectionCardData,
  type ProtectionOption,
} from "./protection";

/** How the phone is protected. A line goes on with what it has, and nobody else pays who has not asked for it. */
export function useProtectionChoice(data: ProtectionCardData = {}, analytics?: ProtectionCardAnalytics) {
  // `filter` makes a new array, so `sort` leaves the card's data in its own order.
  const options = (data.insurances ?? []).filter(isOrderable).sort(insurancesCompareFunction);
  const share = useUpdateSkeletonState();
  const chosen = useSkeletonSelector(selectProtection);
  const phone = useSkeletonSelector(selectPhone);
  const keep = useKeepExtras();

  const current = options.find(({ isCurrent }) => isCurrent);
  // Compared by offer, not by product id, since the stored choice has no product id. `orderedAs`
  // lets the product id stand in for a missing offer.
  const isChosen = (option: ProtectionOption) => orderedAs(option).offerId === chosen?.offerId;
  const choiceOf = (option: ProtectionOption): SelectedInsurance => ({
    ...orderedAs(option),
    endsCurrent: isDecline(option) && !!current && isProtected(orderedAs(current)),
    // Declined it is for any phone.
    chosenFor: isDecline(option) ? undefined : phone,
  });
  // The page's choice wins over what the line has. With neither, nothing is offered, though
  // `selectedId` below still marks the way to decline.
  const offered = options.find(isChosen) ?? current;
  useAsOffered(chosen, offered && choiceOf(offered), (selectedInsurance) => share({ selectedInsurance }));

  // An id that isn't among the orderable options is ignored: nothing is reported, kept or shared.
  function choose(productId: string) {
    const option = options.find((each) => each.productId === productId);
    if (!option) return;
    reportClick(analytics?.selectLinkClick && { ...analytics.selectLinkClick, linkName: option.title });
    const selectedInsurance = choiceOf(option);
    keep({ selectedInsurance });
    share({ selectedInsurance });
  }

  return { options, selectedId: (options.find(isChosen) ?? options.find(isDecline))?.productId, choose };
}

const isDecline = (option: ProtectionOption) => orderedAs(option).offerId === NO_THANKS_OPTION;
