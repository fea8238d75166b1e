/*
 * Scenes of the classic card for several test customers; two of them press a button first, so that
 * the switcher or the tooltip is open.
 */
import { renderCard, type Scenes } from "@quarvel/testing/screens";

const cardOf = (customer: string) => renderCard("BILL_AND_PAYMENT_CARD", { customer, flagSet: "legacy" });

export default {
  autopay: () => cardOf("jane"),
  pastDue: () => cardOf("dana"),
  list: () => cardOf("cole"),
  async switcher() {
    await (await cardOf("wes")).getByRole("button", { name: /Switch account/ }).click();
  },
  async tooltip() {
    await (await cardOf("jane")).getByRole("button", { name: "About this card" }).click();
  },
} satisfies Scenes;
