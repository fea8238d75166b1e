/*
 * Builds the services page for the calling customer. It lists the possible cards by section, drops
 * those for which cardsFor returns nothing, and then drops the sections left empty. Titles follow
 * the language of the call.
 */
import type { SkeletonCardEntry } from "@quarvel/core/types";
import { cardsFor } from "../../frame/cards";
import type { Page } from "../../frame/pages";
import { reloadedAfter, reloadedAfterChange, STATUS_EVENTS } from "../services/reloading";
import { pageReport } from "../services/reports";

const TITLES = {
  en: { wireless: "Wireless", internet: "Internet", protection: "Security and help" },
  es: { wireless: "Móvil", internet: "Internet", protection: "Seguridad y ayuda" },
};

const page: Page = (call) => {
  const titles = TITLES[call.language];
  // Each name is put to cardsFor by itself, so one card's absence does not affect its neighbours.
  // The result may be a section without cards.
  const section = (id: string, title: string, cards: SkeletonCardEntry[]) => ({
    id,
    title,
    cards: cards.filter(({ name }) => cardsFor([name], call).length > 0),
  });

  const sections = [
    section("notice", "", [reloadedAfter("REACTIVATE_CARD", STATUS_EVENTS)]),
    section("wireless", titles.wireless, [
      {
        ...reloadedAfter("WIRELESS_LINE_CARD", [...STATUS_EVENTS, "ORDER_OCCURRED"]),
        preference: "PRIORITY",
      },
      { name: "PREPAID_CARD" },
      { name: "SMB_CARD" },
    ]),
    section("internet", titles.internet, [
      reloadedAfter("WBB_CARD", ["BILL_PAY_STATUS_CHANGED", "ORDER_OCCURRED"]),
    ]),
    section("protection", titles.protection, [
      reloadedAfterChange("MSDB_ENTRYPOINT_CARD"),
      reloadedAfterChange("WAL_SECURITY_CARD"),
      reloadedAfter("PERSONAL_ASSISTANT_CARD_ENTRY_POINT", STATUS_EVENTS),
    ]),
  ];
  // This has to follow the filtering of cards, or a title could stand above nothing. If only
  // WBB_CARD survives, the page has just the internet section.
  return {
    sections: sections.filter(({ cards }) => cards.length > 0),
    analytics: pageReport("Services", "services"),
  };
};

export default page;
