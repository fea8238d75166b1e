/*
 * Sets up the scenes of the bill cards and the details for a visual check. Each scene is a
 * function, so nothing is drawn until it is called.
 */
import { renderCard, type Scenes } from "@quarvel/testing/screens";

const card = (name: string, customer: string) =>
  renderCard(`VOVOVAVAZ_${name}`, { customer, flagSet: "new" });

/**
 * The details are reached as a customer would reach them, through the first service on the account
 * card.
 */
const detailsOf = (customer: string) => async () => {
  const app = await card("ACCOUNT_BILL_AND_PAYMENT_CARD", customer);
  await app
    .getByRole("button", { name: /Account \d/ })
    .first()
    .click();
};

export default {
  intro: () => card("HOME_BILL_AND_PAYMENT_INTRO_CARD", "jane"),
  home: () => card("HOME_BILL_AND_PAYMENT_CARD", "wes"),
  accounts: () => card("ACCOUNT_BILL_AND_PAYMENT_CARD", "cole"),
  combinedDetails: detailsOf("cole"),
  creditDetails: detailsOf("pia"),
  pastDueDetails: detailsOf("dana"),
} satisfies Scenes;
