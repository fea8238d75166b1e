/*
 * Builds the bill details page from one card prepared by refreshedWithTheBill.
 */
import type { Page } from "../../frame/pages";
import { refreshedWithTheBill } from "../bills/refreshed";

const page: Page = () => ({
  sections: [{ id: "bill", title: "", cards: [refreshedWithTheBill("VOVOVAVAZ_BILL_DETAILS_CARD")] }],
});

export default page;
