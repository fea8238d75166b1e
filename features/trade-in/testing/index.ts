import type { Bench } from "@quarvel/testing/screens";

/** On the page in front: those beneath it may ask, too. */
export const declineTradeIn = (app: Bench) =>
  app
    .getByTestId(/^noThanks_TradeInOption/)
    .last()
    .click();
