/*
 * Builds the footer card of help tiles for a world. Callers name the ways to show; the other tiles
 * stay in the answer with `show` set to false. The help desk's shared `isDown` flag is read first
 * and overrides them all.
 */
import type { MoreHelpCardData } from "@quarvel/features/support/more-help";
import { defineShare, type World } from "../../frame/world";

export const CARE_NUMBERS = { wireless: "800-555-0100", internet: "800-555-0120" };

type Way = "askZelvo" | "chat" | "findAStore" | "phone" | "troubleshoot";

export const helpDeskOf = defineShare(() => ({ isDown: false }));

/** The more-help card with these of its tiles. */
export function moreHelp(world: World, ...ways: Way[]): MoreHelpCardData {
  // While the desk is down the card holds nothing but a null icon name, whatever ways were asked
  // for.
  if (helpDeskOf(world).isDown) return { errorIconName: null };
  const tile = (way: Way, linkName: string, linkDestinationUrl: string) => ({
    show: ways.includes(way),
    linkClick: { linkName, linkPosition: "Footer", linkDestinationUrl },
  });
  const number = CARE_NUMBERS.wireless;
  return {
    headers: { showTitle: true },
    ribbon: { variant: "uiRibbonBackgroundBlue", mirror: true },
    askZelvo: tile("askZelvo", "Ask Zelvo", "/myquarvelapp/virtual/assistant"),
    chat: { show: ways.includes("chat") },
    findAStore: tile("findAStore", "Find a store", "/myquarvelapp/virtual/findastore"),
    phone: { ...tile("phone", "Call us", `tel:${number}`), number },
    troubleshoot: tile("troubleshoot", "Troubleshoot", "/support"),
  };
}
