/*
 * Turns a piece of advice into a chat answer, with its words as the response and its ways onward
 * as chips: options first, then the link, then related subjects.
 */
import type { GuestCall } from "../../../../frame/routes";
import type { ChatAnswer } from "../../answers";
import type { Advice } from "../../firstAid";
import type { Turn } from "../../script";
import { SUBJECTS } from "../../subjects";
import { chips, withCards } from "./write";

/**
 * Options with a `url` become links, the others send their step; subject chips carry a title
 * alone.
 */
export const advise = (
  turn: Turn<GuestCall>,
  { words, options = [], link, leadsTo, refresh }: Advice,
): ChatAnswer => ({
  response: words,
  refresh,
  ...withCards(
    turn,
    chips([
      ...options.map(({ title, ...option }) =>
        "url" in option ? { labels: title, linkUrl: option.url } : { labels: title, value: option.step },
      ),
      ...(link ? [{ labels: link.title, linkUrl: link.url }] : []),
      ...leadsTo.map((subject) => ({ labels: SUBJECTS[subject].title[turn.call.language] })),
    ]),
  ),
});
