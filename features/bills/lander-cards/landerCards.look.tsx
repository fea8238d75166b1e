/*
 * Lists scenes of the bills and payments screen, each rendered for a different test customer.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const cardsOf = (customer: string) => () => renderScreen("MyQuarvelRnBillAndPaymentUnified", { customer });

export default {
  autopay: cardsOf("jane"),
  pastDue: cardsOf("dana"),
  credit: cardsOf("pia"),
  noBillYet: cardsOf("nell"),
} satisfies Scenes;
