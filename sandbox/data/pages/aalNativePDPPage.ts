/*
 * Builds the device page for the phone that the product-key header names, and only that header is
 * read here. The model decides which variant is active at first and whether color and capacity
 * cards are listed.
 */
import type { Page } from "../../frame/pages";
import { forGuests, refuse } from "../../frame/routes";
import { modelOf, showpieceOf } from "../shop/catalogue/devices";

/**
 * Spread into the cards that belong to the phone; trade-in and number port-in stay outside this
 * group.
 */
const group = { groupName: "device" };

/** The app names the phone in a header, and its color and capacity where the customer has chosen them already. */
const page: Page = forGuests(({ headers }) => {
  // A key for which modelOf finds nothing ends in a 404. The lines below read model unchecked, so
  // refuse must not return.
  const model = modelOf(headers["product-key"]) ?? refuse(404);
  return {
    pageConfig: {
      "device-details": {
        activeVariantKey: showpieceOf(model).sku,
        queryParams: { productKey: model.id },
      },
    },
    sections: [
      {
        id: "device",
        title: "",
        cards: [
          { name: "AAL_IMAGE_CAROUSEL_CARD", ...group, hideOnError: true },
          { name: "AAL_DEVICE_DETAILS_CARD", ...group, preference: "MANDATORY" },
          { name: "CARD_WITH_PROMO", ...group, hideOnError: true },
          ...(model.isWithoutChoice
            ? []
            : [
                { name: "AAL_COLORS_CARD", ...group },
                { name: "AAL_CAPACITIES_CARD", ...group },
              ]),
          { name: "AAL_PAYMENT_OPTIONS_CARD", ...group },
          { name: "AAL_TRADE_IN_CARD", hideOnError: true },
          { name: "NUMBER_PORT_IN_CARD" },
          { name: "AAL_CTA_SUMMARY_CARD", ...group, preference: "MANDATORY" },
        ],
      },
    ],
    analytics: {
      pageLoad: {
        friendlyPageName: "myQuarvel Native Wireless Device Config Pg",
        locationUrl: "/myquarvelapp/virtual/buy/wireless/device",
        flowCode: "DSAAL",
        pageFunction: "Sales",
        lineOfBusiness: "Wireless",
      },
    },
  };
});

export default page;
