/*
 * Lists the shop's ZIP codes with their area codes, or says that a code has no numbers.
 */
import type { TryOut } from "../../frame/tryOuts";
import { areaCodesIn, ZIP_CODES } from "../shop/numbers";

export default {
  title: "ZIP codes for a new number",
  entries: Object.values(ZIP_CODES).map((zip) => [
    zip,
    areaCodesIn(zip).length ? `area codes ${areaCodesIn(zip).join(", ")}` : "no numbers there",
  ]),
} satisfies TryOut;
