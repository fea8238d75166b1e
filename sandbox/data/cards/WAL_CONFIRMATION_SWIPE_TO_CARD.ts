/*
 * Supplies the terms and the view report for the swipe that locks or unlocks a wireless account.
 * Without a lander status there is no card.
 */
import type { SwipeCardData } from "@quarvel/features/wireless/account-lock";
import type { Card } from "../../frame/pages";
import { lockTexts } from "../account-lock/texts";
import { landerStatusOf } from "../account-lock/views";

const card: Card = (call): { data: SwipeCardData } | undefined => {
  const status = landerStatusOf(call);
  if (!status) return undefined;
  // The report names the action on offer, not the current state: status "Y" gives "Swipe to
  // unlock", any other gives "Swipe to lock".
  const offer = status === "Y" ? "unlock" : "lock";
  const impression = {
    slotOrder: 1,
    componentOrder: 1,
    contentSystem: "Tamrel",
    contentFriendlyName: `Swipe to ${offer}`,
    componentName: "WAL_CONFIRMATION_SWIPE_TO_CARD",
  };
  return {
    data: {
      termsAndCondition: lockTexts[call.language].agreement,
      page: { analytics: { impression } },
    },
  };
};

export default card;
