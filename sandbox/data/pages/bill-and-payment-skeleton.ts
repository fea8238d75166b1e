/*
 * Turns a list of four card names into one bills section; refreshedWithTheBill wraps each name, in
 * the order of the list.
 */
import type { Page } from "../../frame/pages";
import { refreshedWithTheBill } from "../bills/refreshed";

const CARDS = [
  "ACCOUNT_LANDER_BILL_AND_PAYMENT_SUMMARY_CARD",
  "ACCOUNT_LANDER_AUTOPAY_CARD",
  "ACCOUNT_LANDER_BILL_HISTORY_CARD",
  "ACCOUNT_LANDER_LINK_GROUP_CARD",
];

const page: Page = () => ({
  sections: [{ id: "bills", title: "", cards: CARDS.map((name) => refreshedWithTheBill(name)) }],
});

export default page;
