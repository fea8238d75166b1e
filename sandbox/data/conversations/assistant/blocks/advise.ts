import type { GuestCall } from "../../../../frame/routes";
import type { AssistantAnswer } from "../../answers";
import type { Advice } from "../../firstAid";
import type { Turn } from "../../script";
import { block, subjectChips, withBlocks } from "./write";

export const advise = (
  turn: Turn<GuestCall>,
  { words, options = [], link, leadsTo, refresh }: Advice,
): AssistantAnswer => ({
  response: words,
  jsondata: refresh ? { refresh } : undefined,
  navigationalLinks: link && [link],
  ...withBlocks(
    options.length > 0 &&
      block(
        "button",
        ...options.map(({ title, step }) => ({ type: "Button" as const, labels: title, step })),
      ),
    subjectChips(turn, ...leadsTo),
  ),
});
