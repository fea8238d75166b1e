/*
 * Lists the cellular card only for a customer with lines; otherwise sections is empty.
 */
import type { Page } from "../../frame/pages";
import { allLinesOf } from "../wireless/lines";

const page: Page = (call) => ({
  sections:
    allLinesOf(call).length > 0
      ? [{ id: "lines", title: "", cards: [{ name: "DEVICES_CELLULAR_CARD" }] }]
      : [],
});

export default page;
