import type { SwipeCardData } from "@quarvel/features/wireless/account-lock";
import type { Card } from "../../frame/pages";
import { lockTexts } from "../account-lock/texts";
import { landerStatusOf } from "../account-lock/views";

const card: Card = (call): { data: SwipeCardData } | undefined => {
  const status = landerStatusOf(call);
  if (!status) return undefined;
  const { swipe, agreement, terms, labels } = lockTexts[call.language];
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
      status,
      swipeText: swipe[offer].replace("{ban}", call.account.ban),
      termsAndCondition: agreement,
      terms,
      labels,
      page: { analytics: { impression } },
    },
  };
};

export default card;
