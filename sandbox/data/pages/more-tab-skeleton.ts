/*
 * Builds the More tab, with the profile card first and the menu card last. A flag puts the billing
 * card between them; with the flag off, the empty spread adds nothing. Whichever cards appear, all
 * have priority.
 */
import type { Page } from "../../frame/pages";
import { refreshedWithTheBill } from "../bills/refreshed";
import { reloadedAfter } from "../services/reloading";

const page: Page = ({ flags }) => ({
  sections: [
    {
      id: "more",
      title: "",
      cards: [
        { ...reloadedAfter("PROFILE_MORE_CARD", ["ACCOUNT_STATUS_CHANGED_EVENT"]), preference: "PRIORITY" },
        ...(flags.SVC_ENABLE_VOVOVAVAZ_BILLING_ACCOUNT_TAB
          ? [
              {
                ...refreshedWithTheBill("VOVOVAVAZ_ACCOUNT_BILL_AND_PAYMENT_CARD"),
                preference: "PRIORITY" as const,
              },
            ]
          : []),
        { name: "MENU_MORE_CARD", preference: "PRIORITY" },
      ],
    },
  ],
});

export default page;
