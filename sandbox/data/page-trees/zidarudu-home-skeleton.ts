/*
 * Builds the home page tree from bands that appear only when they have a card to show. The section
 * helper asks cardsFor about each listed card, merges the answer into it and returns a list of one
 * band or none, which the page spreads into its sections. Whatever slipsOnTree returns for the
 * call goes ahead of those bands.
 */
import type { PageTreeCard, PageTreeSection } from "@quarvel/core/types";
import { cardsFor } from "../../frame/cards";
import type { TreePage } from "../../frame/pages";
import type { Call } from "../../frame/routes";
import { slipsOnTree } from "../home/hurriedEditor";
import { homeAnalytics } from "../homeAnalytics";
import { BILL_EVENTS, reloadedAfter, STATUS_EVENTS } from "../services/reloading";
import { moreHelp } from "../support/moreHelp";

const ALERT_EVENTS = [
  ...STATUS_EVENTS,
  "AUTOPAY_OCCURRED",
  "ORDER_OCCURRED",
  "TECH_APPOINTMENT_UPDATED",
  "CASE_UPDATED",
];

const card = (name: string, events?: string[]): PageTreeCard => ({ id: 1, ...reloadedAfter(name, events) });

const GRAY = { layoutType: "COLOR", backgroundColor: "uiRibbonBackgroundGray" };
const WHITE = { layoutType: "COLOR", backgroundColor: "uiRibbonBackgroundWhite" };

function section(
  call: Call,
  band: PageTreeSection,
  listed: PageTreeCard[],
  title?: string,
): PageTreeSection[] {
  // A card that is asked for alone is answered even when it has nothing left to show: else its old data would stay.
  const cards = listed.flatMap((each) => {
    const [data] = cardsFor([each.name], call);
    // Data that the list already gives wins over the looked-up data: the help card's moreHelp
    // values replace fields of the same name. Without an answer and without a cardId the card is
    // dropped, even if it brought its own data. Any cardId keeps all listed cards, with an empty
    // data object where there is nothing to merge.
    return data || call.query.cardId ? [{ ...each, data: { ...data, ...each.data } }] : [];
  });
  // The text color is set only for a gradient band, which here is offers.
  const titleTextColor = band.layoutType === "GRADIENT" ? "fixedTextInverseBody" : undefined;
  // An empty list here removes the band with its title; otherwise a heading would stand over
  // nothing.
  return cards.length ? [{ ...band, subSections: [{ id: 1, title, titleTextColor, cards }] }] : [];
}

const page: TreePage = (call) => {
  const isSpanish = call.language === "es";
  return {
    sections: [
      ...slipsOnTree(call),
      ...section(call, { id: "today", ...GRAY }, [
        card("ALERTS_CARD", ALERT_EVENTS),
        card("HOME_BILL_AND_PAYMENT_SUMMARY_CARD", BILL_EVENTS),
      ]),
      ...section(call, { id: "usage", ...WHITE }, [card("HOME_USAGE_WIDGET", STATUS_EVENTS)]),
      ...section(
        call,
        { id: "account", ...GRAY },
        [
          card("SLIM_ORDER_CARD", ["ORDER_OCCURRED", "TECH_APPOINTMENT_UPDATED"]),
          card("HOME_BILL_AND_PAYMENT_AUTOPAY_CARD", BILL_EVENTS),
          card("BILLS_NAVIGATION_CARD"),
          card("QUICK_SPEED_TEST_WIDGET"),
          card("HOME_DEVICE_GROUPS_CARD", [
            ...STATUS_EVENTS,
            "DEVICE_AND_PROFILE_UPDATE_EVENT",
            "RG_REBOOT_OCCURRED",
          ]),
          card("IMAGE_WITH_CONTENT_CARD"),
        ],
        isSpanish ? "A mano" : "Close at hand",
      ),
      ...section(
        call,
        { id: "offers", layoutType: "GRADIENT" },
        [card("JUST_FOR_YOU_CARD")],
        isSpanish ? "Solo para ti" : "Just for you",
      ),
      ...section(call, { id: "help", ...GRAY }, [
        { ...card("MORE_HELP_CARD_FS"), data: { ...moreHelp(call, "askZelvo", "phone") } },
      ]),
    ],
    analytics: homeAnalytics,
  };
};

export default page;
