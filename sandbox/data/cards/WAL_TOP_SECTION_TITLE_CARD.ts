import type { TopSectionData } from "@quarvel/features/wireless/account-lock";
import type { Card } from "../../frame/pages";
import { lockTexts } from "../account-lock/texts";
import { landerStatusOf } from "../account-lock/views";

const card: Card = (call): TopSectionData => {
  const { ban } = call.account;
  const { locked, unlocked, unavailable } = lockTexts[call.language].top;
  const filled = ([title = "", subTitle = ""]: string[]) => ({
    title,
    subTitle: subTitle.replace("{ban}", ban),
  });
  return {
    ban,
    status: landerStatusOf(call) ?? "UNKNOWN",
    words: { Y: filled(locked), N: filled(unlocked), UNKNOWN: filled(unavailable) },
  };
};

export default card;
