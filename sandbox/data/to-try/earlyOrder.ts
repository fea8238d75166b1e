/*
 * Describes two early-order links, one for a new line and one for an upgrade, and a phone that is
 * merely announced.
 */
import type { TryOut } from "../../frame/tryOuts";

export default {
  title: "Phones that are not on sale yet",
  entries: [
    [
      "/acctmgmt/deeplink?action=ppoaal&ppo=fold",
      "an early-order link: with it the Lumo Fold can be bought for a new line",
    ],
    ["/buy/phones/lumo-fold.html?action=ppo&ppo=fold", "the same for a line's upgrade"],
    ["Lumo 13", "is announced: it can't be bought, and its day goes into the calendar"],
  ],
} satisfies TryOut;
