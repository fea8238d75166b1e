/*
 * Builds the page that offers add-ons within a purchase: one section with the optional cards
 * first, in the order given, and the price card last.
 */
import { AddOnCardNames } from "@quarvel/features/buying/names";
import type { Page } from "../../frame/pages";
import { forGuests } from "../../frame/routes";

interface Cards {
  /** The purchase goes on without one that does not load. */
  extras: string[];
  /**
   * Its card is marked mandatory and, unlike the extras, is not told to hide on an error.
   */
  price: string;
}

export const addOnsPage = ({ extras, price }: Cards, flowCode: string): Page =>
  forGuests(() => ({
    sections: [
      {
        id: "addOns",
        title: "",
        cards: [
          ...extras.map((name) => ({ name, groupName: "addOns", hideOnError: true })),
          { name: price, groupName: "addOns", preference: "MANDATORY" },
        ],
      },
    ],
    analytics: {
      pageLoad: {
        friendlyPageName: "myQuarvel Native Wireless Add-ons Pg",
        locationUrl: "/myquarvelapp/virtual/buy/wireless/addons",
        flowCode,
        pageFunction: "Sales",
        lineOfBusiness: "Wireless",
      },
    },
  }));

/**
 * The device's card leads, then insurance and accessories; layout and analytics stay those of
 * `addOnsPage`.
 */
export const classicAddOnsPage = (deviceCard: string, flowCode: string): Page =>
  addOnsPage(
    {
      extras: [deviceCard, AddOnCardNames.ADD_ONS_INSURANCE_CARD, AddOnCardNames.ADD_ONS_ACCESSORIES_CARD],
      price: AddOnCardNames.ADD_ONS_PRICE_CARD,
    },
    flowCode,
  );
