import type { Page } from "../../frame/pages";
import { forGuests } from "../../frame/routes";

const CARDS = [
  "AGNOSTIC_INTENT_CARD",
  "AGNOSTIC_DEVICE_IMAGES_CARD",
  "AGNOSTIC_COLOR_CAPACITY_CARD",
  "AGNOSTIC_MODELS_CARD",
  "AGNOSTIC_CARD_WITH_PROMO",
  "AGNOSTIC_INSTALLMENTS_CARD",
  "AGNOSTIC_TREVANT_CARD",
  "AGNOSTIC_TRADE_IN_CARD",
  "AGNOSTIC_NUMBER_PORT_IN_CARD",
  "AGNOSTIC_LEGAL_CARD",
  "AGNOSTIC_FULFILLMENT_CARD",
  "AGNOSTIC_DEVICE_DETAILS_CARD",
  "AGNOSTIC_PRICE_SUMMARY_CARD",
];

/** Fetched on their own: the phone can be looked at without them. */
const APART = ["AGNOSTIC_TRADE_IN_CARD", "AGNOSTIC_NUMBER_PORT_IN_CARD", "AGNOSTIC_PRICE_SUMMARY_CARD"];

/** Both generations have the same cards; each draws them in its own look. */
export const devicePage = (friendlyPageName: string): Page =>
  forGuests(() => ({
    sections: [
      {
        id: "phone",
        title: "",
        cards: CARDS.map((name) => (APART.includes(name) ? { name } : { name, groupName: "phone" })),
      },
    ],
    analytics: {
      pageLoad: {
        friendlyPageName,
        locationUrl: "/myquarvelapp/virtual/buy/wireless/phone",
        flowCode: "NA",
        pageFunction: "Sales",
        lineOfBusiness: "Wireless",
        optionalData: { productType: "Postpaid" },
      },
    },
  }));
