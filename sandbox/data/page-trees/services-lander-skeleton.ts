/*
 * Assembles the services page from a wireless band, an internet band and a closing band of further
 * services. Each candidate card comes as a list of one or none, so the groups are plain
 * concatenations and their length tells whether the customer gets any card there. A filled group
 * is sorted ahead of an empty one, and an empty group shows its explore card instead.
 */
import type { PageTreeCard, PageTreeSection } from "@quarvel/core/types";
import { cardsFor } from "../../frame/cards";
import type { Localized } from "../../frame/language";
import type { TreePage } from "../../frame/pages";
import * as offers from "../services/offers";
import { reloadedAfter, STATUS_EVENTS } from "../services/reloading";
import { pageReport } from "../services/reports";

const DEVICE_EVENTS = [...STATUS_EVENTS, "DEVICE_AND_PROFILE_UPDATE_EVENT"];

/**
 * Missing data yields an empty list, so spreading the result adds no card. An empty object still
 * counts as data and yields a card.
 */
const card = (name: string, data: object | undefined, events?: string[]): PageTreeCard[] =>
  data ? [{ id: 1, ...reloadedAfter(name, events), data: { ...data } }] : [];

const page: TreePage = (call) => {
  const view = (name: string, events: string[]) => card(name, cardsFor([name], call)[0], events);
  const explore = (name: string, text: Localized) => card(name, offers.exploreMore(call, text));
  const band = (id: string, color: string, title: Localized, cards: PageTreeCard[]): PageTreeSection => ({
    id,
    layoutType: "COLOR",
    backgroundColor: color,
    subSections: [{ id: 1, title: title[call.language], cards }],
  });

  // A single card from this list, an offer included, is enough to make the group filled and keep
  // its explore card off the page.
  const wireless = [
    ...card("SMB_ZIDARUDU_CARD", offers.smallBusiness(call)),
    ...card("PREPAID_ZIDARUDU_CARD", offers.prepaid(call)),
    ...view("WIRELESS_DEVICES_CARD", DEVICE_EVENTS),
    ...card("WIRELESS_ADD_A_LINE_CARD", offers.addALine(call)),
    ...card("WIRELESS_BUILD_A_PLAN_CARD", offers.buildAPlan(call)),
  ];
  const internet = [
    ...view("INTERNET_SERVICE_CARD", [
      ...DEVICE_EVENTS,
      "RG_REBOOT_OCCURRED",
      "SPEED_TEST_COMPLETED",
      "TECH_APPOINTMENT_UPDATED",
    ]),
    ...card("TESSALY_ZIDARUDU_CARD", offers.smartHome(call)),
  ];
  // What a customer has comes first; a service that they lack gets a way to the shop.
  const groups = [
    {
      id: "wireless",
      title: { en: "Wireless", es: "Móvil" },
      cards: wireless,
      instead: explore("WIRELESS_EXPLORE_MORE_CARD", {
        en: "Explore phones and plans",
        es: "Explorar teléfonos y planes",
      }),
    },
    {
      id: "internet",
      title: { en: "Internet", es: "Internet" },
      cards: internet,
      instead: explore("INTERNET_EXPLORE_MORE_CARD", {
        en: "Explore home internet",
        es: "Explorar internet para el hogar",
      }),
    },
  ].sort((a, b) => Number(b.cards.length > 0) - Number(a.cards.length > 0));

  // Sorting is stable, so wireless leads when both groups are filled or both are empty. With
  // internet alone the comparison gives 1 - 0 = 1, which moves internet to the front. The color
  // follows the final position: gray for index 0, white for index 1.
  return {
    sections: [
      ...groups.map(({ id, title, cards, instead }, index) =>
        band(
          id,
          index ? "uiRibbonBackgroundWhite" : "uiRibbonBackgroundGray",
          title,
          cards.length ? cards : instead,
        ),
      ),
      band("more", "uiRibbonBackgroundGray", { en: "More services", es: "Más servicios" }, [
        ...card("SERVICES_SUPPORT_FOOTER_CARD", offers.moreServices(call)),
        ...card("SUPPORT_UPSELL_CARD", offers.supportUpsell(call)),
        ...explore("SUPPORT_EXPLORE_MORE_CARD", {
          en: "Explore more services",
          es: "Explorar más servicios",
        }),
      ]),
    ],
    analytics: pageReport("Services", "services"),
  };
};

export default page;
