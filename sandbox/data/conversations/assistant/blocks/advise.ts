/*
 * Turns advice, which is not tied to the assistant, into one of its answers. Options with a `url`
 * become links and the others become buttons that lead to a step; without options that block is
 * left out, while the chips for `leadsTo` are added either way.
 */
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
        ...options.map(({ title, ...option }) =>
          "url" in option
            ? { type: "Link", labels: title, url: option.url }
            : { type: "Button", labels: title, step: option.step },
        ),
      ),
    subjectChips(turn, ...leadsTo),
  ),
});
