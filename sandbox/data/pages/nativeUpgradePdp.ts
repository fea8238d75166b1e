/*
 * Builds the native upgrade page by turning a list of card names into entries, all in one section.
 * Each card joins one of two groups: the extras hide on error, while the others carry no such
 * flag.
 */
import type { Page } from "../../frame/pages";

/**
 * The order here is the order on the page. A name belongs to the upgrade group unless EXTRAS holds
 * it too, and a name found in EXTRAS alone would not appear.
 */
const CARDS = [
  "NATIVE_UPGRADE_CAROUSEL_CARD",
  "NATIVE_UPGRADE_DETAILS_CARD",
  "NATIVE_UPGRADE_SPECIFICATION_IMAGE_CARD",
  "NATIVE_UPGRADE_COLOR_CAPACITY_CARD",
  "NATIVE_UPGRADE_INSTALLMENT_CARD",
  "NATIVE_UPGRADE_TREVANT_CARD",
  "NATIVE_UPGRADE_TRADE_IN_CARD",
  "NATIVE_UPGRADE_INSURANCE_CARD",
  "NATIVE_UPGRADE_ACCESSORIES_CARD",
  "NATIVE_UPGRADE_LEGAL_DETAILS_CARD",
  "NATIVE_UPGRADE_PRICE_SUMMARY_CARD",
];

/** The phone can be bought without them. */
const EXTRAS = ["NATIVE_UPGRADE_INSURANCE_CARD", "NATIVE_UPGRADE_ACCESSORIES_CARD"];

const page: Page = () => ({
  sections: [
    {
      id: "upgrade",
      title: "",
      cards: CARDS.map((name) =>
        EXTRAS.includes(name)
          ? { name, groupName: "extras", hideOnError: true }
          : { name, groupName: "upgrade" },
      ),
    },
  ],
  analytics: {
    pageLoad: {
      friendlyPageName: "myQuarvel Native Wireless Upgrade Pg",
      locationUrl: "/myquarvelapp/virtual/buy/wireless/upgrade",
      flowCode: "DSUP",
      pageFunction: "Sales",
      lineOfBusiness: "Wireless",
    },
  },
});

export default page;
