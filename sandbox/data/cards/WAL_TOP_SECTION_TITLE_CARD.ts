/*
 * Heads the account lock page with the account number, its lock status and the words for each
 * possible status. All three sets of words are sent, and `status` is the key to one of them.
 */
import type { TopSectionData } from "@quarvel/features/wireless/account-lock";
import type { Card } from "../../frame/pages";
import { lockTexts } from "../account-lock/texts";
import { statusOf } from "../account-lock/views";
import { canBeLocked, hasLock } from "../wireless/lock";

const card: Card = (call): TopSectionData => {
  const { ban } = call.account;
  const { locked, unlocked, unavailable, byProof } = lockTexts[call.language].top;
  const filled = ([title = "", subTitle = ""]: string[]) => ({
    title,
    subTitle: subTitle.replace("{ban}", ban),
  });
  // An account that can't be locked keeps the title but gets the `byProof` text below it. The
  // unavailable words skip this step.
  const ofLock = ([title = "", subTitle = ""]: string[]) =>
    filled([title, canBeLocked(call.account) ? subTitle : byProof]);
  return {
    ban,
    status: hasLock(call.account) ? statusOf(call, call.account) : "UNKNOWN",
    words: { Y: ofLock(locked), N: ofLock(unlocked), UNKNOWN: filled(unavailable) },
  };
};

export default card;
