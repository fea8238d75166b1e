/*
 * Lists the IMEIs from the trade-in data with each phone's name and storage.
 */
import type { TryOut } from "../../frame/tryOuts";
import { PHONES_TO_TRADE_IN } from "../trade-in/imeis";

export default {
  title: "More phones to trade in, by IMEI",
  entries: PHONES_TO_TRADE_IN.map(({ imei, name, storageGb }) => [imei, `${name}, ${storageGb} GB`]),
} satisfies TryOut;
