/*
 * Lists the account page's cards in one section, each with the events that should reload it where
 * it has some. The bill summary, autopay and link group cards share BILL_EVENTS, so they reload on
 * the same occasions; the bill history names no events.
 */
import type { Page } from "../../frame/pages";
import { BILL_EVENTS, reloadedAfter, reloadedAfterChange, STATUS_EVENTS } from "../services/reloading";
import { pageReport } from "../services/reports";

const page: Page = () => ({
  sections: [
    {
      id: "account",
      title: "",
      cards: [
        { name: "ACCOUNT_LANDER_BAN_IN_FOCUS_CARD", preference: "PRIORITY" },
        reloadedAfter("ACCOUNT_LANDER_BILL_AND_PAYMENT_SUMMARY_CARD", BILL_EVENTS),
        reloadedAfter("ACCOUNT_LANDER_AUTOPAY_CARD", BILL_EVENTS),
        { name: "ACCOUNT_LANDER_BILL_HISTORY_CARD" },
        reloadedAfter("ACCOUNT_LANDER_LINK_GROUP_CARD", BILL_EVENTS),
        reloadedAfter("ACCOUNT_LANDER_WAL_CARD", STATUS_EVENTS),
        reloadedAfterChange("MSDB_ENTRYPOINT_CARD"),
        reloadedAfter("PERSONAL_ASSISTANT_CARD_ENTRY_POINT", STATUS_EVENTS),
      ],
    },
  ],
  analytics: pageReport("Account", "account"),
});

export default page;
