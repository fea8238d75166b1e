/*
 * Pairs each test card with the outcome of paying with it; the numbers come from the ledger's
 * constants.
 */
import type { TryOut } from "../../frame/tryOuts";
import { TEST_CARDS } from "../ledger/testCards";

export default {
  title: "Cards to pay with",
  entries: [
    [TEST_CARDS.pays, "pays, as any other well-formed number"],
    [TEST_CARDS.declined, "is declined"],
    [TEST_CARDS.insufficientFunds, "has not enough money"],
    [TEST_CARDS.processingError, "fails for no fault of its own"],
  ],
} satisfies TryOut;
