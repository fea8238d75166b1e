/*
 * Replaces the senders of `AnalyticsManager` with spies, so that nothing is sent, and checks the
 * fields which clicks and impressions would report.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { expect, it, vi } from "vitest";
import { ComponentTypes, SearchLinkClickTypes, vozidiImpression, vozidiLinkClick } from "./analytics";

const ASSISTANT = "/myquarvelapp/virtual/assistant";

// Indexes count from 0 but reported positions from 1, so citation 2 reads "Citations_3_Bill". The
// last two rows must report the assistant's own address in place of the given "/bill".
it.each([
  ["RELATED_QUESTIONS", 0, "RelatedQuestions_Bill", "Vozidi | RelatedQuestion | 1", "/bill"],
  ["RELATED_QUESTIONS", undefined, "RelatedQuestions_Bill", "Vozidi | RelatedQuestion", "/bill"],
  ["CITATIONS", 2, "Citations_3_Bill", "Vozidi | Citation | 3", "/bill"],
  ["CLOSE_BUTTON", undefined, "Bill", "Vozidi | Header | CloseButton", "/bill"],
  ["NAVIGATIONAL", 1, "Bill_Vozidi", "Vozidi_Chat", "/bill"],
  ["MORE_OVERLAY_HISTORY", 1, "History_Bill_Vozidi", "Conversation_History_Vozidi_Chat", ASSISTANT],
  ["VOZIDI_MORE_ICON", undefined, "Vozidi_more_btn", "Vozidi_More_Overlay", ASSISTANT],
] as const)("reports a click on %s at %s", (kind, index, linkName, linkPosition, linkDestinationUrl) => {
  const sent = vi.spyOn(AnalyticsManager, "sendRNLinkClick").mockImplementation(() => {});
  vozidiLinkClick(SearchLinkClickTypes[kind], "Bill", "/bill", index);
  expect(sent).toHaveBeenLastCalledWith({ linkName, linkPosition, linkDestinationUrl });
});

it("cuts a topic's title before it joins the words", () => {
  const sent = vi.spyOn(AnalyticsManager, "sendRNImpression").mockImplementation(() => {});
  // "Why" and 43 spaces make 46 characters, so the cut at 50 ends after "slow". Joining the words
  // first would shorten the title and let "today" through.
  vozidiImpression({
    componentName: ComponentTypes.FOR_YOU,
    linkName: `Why${" ".repeat(43)}slow today`,
    linkOrder: 2,
  });
  expect(sent.mock.lastCall?.[0]).toMatchObject({
    contentFriendlyName: "ForYou_Why_slow",
    componentName: "Vozidi_ForYou",
    slotOrder: 2,
  });
});
