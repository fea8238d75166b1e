import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { buyNewDevicePDPActions, keepExtras } from "@quarvel/features/buying/choice";
import { cartModule, selectCartLines } from "@quarvel/features/cart";
import { renderInApp } from "@quarvel/testing/screens";
import { View } from "react-native";
import { expect, it } from "vitest";
import { addNewDeviceToCart } from "./addNewDevice";

const ADD = "POST /msapi/*/wireless-add-ons/add-to-cart";
const LUMO = { productKey: "lumo-12", skuId: "6712A" };
const TRAIL = { productKey: "trail-4", skuId: "6304T" };

/** The purchase's one phone, whichever the page shows. */
async function take(phone: { productKey: string; skuId: string }) {
  const itemFor = (line?: { losgid: string }) => ({
    productSKU: phone.skuId,
    action: line ? "MODIFY" : "ADD",
    losgId: line?.losgid,
  });
  const outcome = await addNewDeviceToCart({ ...phone, itemFor, isNonWirelessUser: false });
  return outcome.kind === "added" ? outcome.added : outcome.kind;
}

const tick = (losgId: string) =>
  keepExtras(losgId, {
    selectedInsurance: {
      ...{ skuId: "sku-device-protection", offerId: "device-protection" },
      chosenFor: LUMO.productKey,
    },
    selectedAccessory: {
      selectedAccessories: [{ skuId: "sku-case", productId: "case" }],
      isValid: true,
      chosenFor: LUMO.productKey,
    },
  });

/** Without the plan, which a line has from the start. */
async function inCart() {
  await cartModule.fetchCartMetaData();
  return getAppSelector(selectCartLines)?.map(({ skuIds }) => skuIds.slice(1));
}

it("sells each phone with what was chosen for it, as soon as it is in the cart", async () => {
  const app = await renderInApp(<View />, { customer: "jane" });
  getAppDispatch()(buyNewDevicePDPActions.beginPurchase());
  tick(await take(LUMO));
  await take(LUMO);
  expect(await inCart()).toEqual([[LUMO.skuId, "sku-device-protection", "sku-case"]]);
  await take(TRAIL);
  expect(await inCart()).toEqual([[TRAIL.skuId]]);
  await take(LUMO);
  expect(await inCart()).toEqual([[LUMO.skuId, "sku-device-protection", "sku-case"]]);

  await app.haveFaults({ route: ADD, status: 503, times: 1 });
  await take(TRAIL);
  expect(await inCart()).toEqual([["sku-device-protection", "sku-case", TRAIL.skuId]]);
  await take(TRAIL);
  expect(await inCart()).toEqual([[TRAIL.skuId]]);
});
