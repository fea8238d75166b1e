import type { Bench } from "@quarvel/testing/screens";

/** On the page in front. Other choices there may be declined in the same words. */
export const declineTradeIn = (app: Bench) =>
  app
    .getByRole("radio", { name: /^No thanks/ })
    .and(app.getByTestId(/^noThanks_TradeInOption/))
    .last()
    .click();
