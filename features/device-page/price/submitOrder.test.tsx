/*
 * Sends the same upgrade three times through agnosticSubmitOrder and counts the add-on requests in
 * the journal. The function remembers the line of each number's last order, so the steps build on
 * each other and can't be reordered.
 */
import { keepExtras } from "@quarvel/features/buying/choice";
import { cartModule } from "@quarvel/features/cart";
import { renderInApp } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import type { DevicePageState } from "../devicePage";
import { agnosticSubmitOrder } from "./submitOrder";

const page: DevicePageState = {
  ...{ agnosticIntent: "UPGRADE", isWirelessUser: true, ban: "004417285", subscriber: "5550100143" },
  ...{ productKey: "lumo-12", selectedSku: "6712A", selectedInstallment: "monthly", selectedTrevant: "base" },
};
const base = { price: 35.1, contractLength: 36, contractType: "monthly" };
/**
 * Page and data are equal each time: what differs between orders is the cart, the extras and the
 * remembered line.
 */
const order = () =>
  agnosticSubmitOrder(page, { variants: { "6712A": { productId: "lumo-12", monthly: { base } } } });

// Extras are kept after the first order, so the one request belongs to the second. The third adds
// none, and the count stays 1.
it("takes along what was chosen for the number's last upgrade only while that lies in the cart", async () => {
  const world = await renderInApp(null, { customer: "jane" });
  await order();
  const selectedAccessories = [{ productId: "case", skuId: "sku-case" }];
  keepExtras("5550100143", { selectedAccessory: { selectedAccessories, isValid: true } });
  await order();
  expect(await world.journal("wireless-add-ons")).toHaveLength(1);

  // A line that the cart has listed once has left when it is missing. Before, the cart may only lag behind.
  await cartModule.fetchCartMetaData();
  await world.control("cart", { itemsCount: 0 });
  await cartModule.fetchCartMetaData();
  expect(await order()).toMatchObject({ kind: "added", areExtrasOpen: false });
  expect(await world.journal("wireless-add-ons")).toHaveLength(1);
});
