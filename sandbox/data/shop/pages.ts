/*
 * Describes the shop's pages as plain data and turns such a description into a page. Each
 * description pairs the names of its cards with the record of a page load for analytics.
 * asSkeleton puts those cards, in the order given, into a single untitled section and passes the
 * record on unchanged.
 */
import type { ShopPageName } from "@quarvel/features/shop/names";
import type { Page } from "../../frame/pages";
import { forGuests } from "../../frame/routes";
import { reloadedAfter } from "../services/reloading";

const page = (name: string, path: string, ...cardNames: string[]) => ({
  cardNames,
  pageLoad: {
    friendlyPageName: `myQuarvel Shop ${name} Pg`,
    locationUrl: `/myquarvelapp/virtual/shop${path}`,
    pageFunction: "Sales",
    lineOfBusiness: "Crossproduct",
    flowCode: "NA",
  },
});

/** The same pages go out in the shop's own feed and as skeletons. */
export const shopPages = {
  ShopMakeoverLanding: page("Landing", "", "SHOP_LANDING_CARD"),
  ShopMakeoverWireless: page(
    "Wireless",
    "/wireless",
    "SHOP_WIRELESS_ACTION_BUTTONS_CARD",
    "SHOP_WIRELESS_COMBINED_CARD",
    "SHOP_DEVICE_LAUNCH_CARD",
    "SHOP_WIRELESS_PROMO_CAROUSEL_CARD",
    "SHOP_FIND_STORE_BUTTON_CARD",
  ),
  ShopMakeoverInternet: page("Internet", "/internet", "SHOP_INTERNET_CONTENT_CARD"),
  ShopMakeoverFindStore: page("Find Store", "/find-store", "SHOW_NEW_FIND_A_STORE"),
} satisfies Record<ShopPageName, unknown>;

/**
 * Reports the same locationUrl as ShopMakeoverLanding, so in analytics only friendlyPageName tells
 * the two apart.
 */
export const landerPage = page(
  "Lander",
  "",
  "FIND_THE_PHONE_CARD",
  "WAYS_TO_SAVE_CARD",
  "SHOP_LANDER_KINDREL_BENEFITS_CARD",
  "BUTTONS_COMBINED_CARD",
  "FIND_STORE_BUTTON_CARD",
);

/** Cards that tell of what the customer has bought. */
const RELOADED_AFTER: Record<string, string[]> = {
  SHOP_DEVICE_LAUNCH_CARD: ["CART_UPDATED"],
  SHOP_INTERNET_CONTENT_CARD: ["ORDER_OCCURRED"],
};

/**
 * A card without an entry in RELOADED_AFTER, such as SHOP_LANDING_CARD, becomes a plain entry of
 * the group shop. SHOP_DEVICE_LAUNCH_CARD goes through reloadedAfter with CART_UPDATED instead.
 */
const entryOf = (name: string) => {
  const events = RELOADED_AFTER[name];
  return events ? reloadedAfter(name, events) : { name, groupName: "shop" };
};

export const asSkeleton = ({ cardNames, pageLoad }: typeof landerPage): Page =>
  forGuests(() => ({
    sections: [{ id: "shop", title: "", cards: cardNames.map(entryOf) }],
    analytics: { pageLoad },
  }));
