/*
 * Checks against a test back end that a phone's line carries just the add-ons chosen for that
 * phone, and that a press after a lost answer neither loses nor doubles them. The first test
 * switches one line between two phones and reads its products after the changes. The second calls
 * addAddOns once per press under a table of faults, then compares the last two outcomes and the
 * number of requests sent.
 */
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { buyNewDevicePDPActions, keepExtras } from "@quarvel/features/buying/choice";
import { cartModule, selectCartLines } from "@quarvel/features/cart";
import { renderInApp, type Situation } from "@quarvel/testing/screens";
import { View } from "react-native";
import { expect, it } from "vitest";
import { addAddOns } from "./addAddOns";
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
  // On success this is the line's id, which tick needs; otherwise it is the outcome's kind.
  return outcome.kind === "added" ? outcome.added : outcome.kind;
}

/**
 * The extras are kept under the line's id, but chosenFor ties them to LUMO, so they stay off the
 * line while it holds TRAIL.
 */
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
  // The first add has no extras to send, as they are kept under an id that exists only now. The
  // second changes the same line and brings them along.
  tick(await take(LUMO));
  await take(LUMO);
  expect(await inCart()).toEqual([[LUMO.skuId, "sku-device-protection", "sku-case"]]);
  // TRAIL's request has an empty accessory list and declines the left-over protection, so both
  // leave the line. The choice itself stays kept, and LUMO gets it back below.
  await take(TRAIL);
  expect(await inCart()).toEqual([[TRAIL.skuId]]);
  await take(LUMO);
  expect(await inCart()).toEqual([[LUMO.skuId, "sku-device-protection", "sku-case"]]);

  await app.haveFaults({ route: ADD, status: 503, times: 1 });
  await take(TRAIL);
  // The phone was changed, but the failed add-ons request left LUMO's extras behind. The next take
  // sends that request again, though the phone is the same.
  expect(await inCart()).toEqual([["sku-device-protection", "sku-case", TRAIL.skuId]]);
  await take(TRAIL);
  expect(await inCart()).toEqual([[TRAIL.skuId]]);
});

const LOST = { route: ADD, status: 504 };
const ARRIVED = { ...LOST, arrives: true };
const CART = "GET /msapi/*/azure-cart-meta-data";
const UNREAD = { route: CART, status: 503 };
const ONLY_COUNTED = { route: CART, without: ["lines"] };

interface Press {
  faults?: Situation["faults"];
  wants: string[];
}

// The requests are counted over a whole row. Where nobody can read the cart, the second press ends
// as unknown without sending and the third sends again: 1 + 0 + 1 = 2.
it.each<{ when: string; presses: Press[]; requests: number }>([
  {
    when: "it never arrived",
    presses: [{ faults: [LOST], wants: ["case"] }, { wants: ["case"] }],
    requests: 2,
  },
  {
    when: "it arrived, and the cart can be read again",
    presses: [
      { faults: [ARRIVED, UNREAD], wants: ["case"] },
      { faults: [UNREAD], wants: ["case"] },
      { wants: ["case"] },
    ],
    requests: 1,
  },
  {
    when: "nobody can read the cart",
    presses: [
      { faults: [LOST, UNREAD], wants: ["case"] },
      { faults: [UNREAD], wants: ["case"] },
      { faults: [UNREAD], wants: ["case"] },
    ],
    requests: 2,
  },
  {
    when: "a part was there before",
    presses: [
      { wants: ["case"] },
      { faults: [LOST], wants: ["case", "charger"] },
      { wants: ["case", "charger"] },
    ],
    requests: 3,
  },
  {
    when: "all was there before, with something that has to go",
    presses: [{ wants: ["case", "charger"] }, { faults: [LOST], wants: ["case"] }, { wants: ["case"] }],
    requests: 3,
  },
  {
    when: "the cart only counts",
    presses: [
      { faults: [ARRIVED, ONLY_COUNTED], wants: ["case"] },
      { faults: [ONLY_COUNTED], wants: ["case"] },
    ],
    requests: 2,
  },
])("after a lost answer the next press adds what is missing, and nothing twice: $when", async (row) => {
  const app = await renderInApp(<View />, { customer: "jane" });
  const { lines } = await app.control<{ lines: { losgId: string }[] }>("cart", { itemsCount: 1 });
  const outcomes: string[] = [];
  for (const { faults = [], wants } of row.presses) {
    // This reads the cart while the former press's faults still hold; haveFaults then replaces
    // them with this press's own.
    await cartModule.fetchCartMetaData();
    await app.haveFaults(...faults);
    const selectedAccessories = wants.map((id) => ({ skuId: `sku-${id}`, productId: id }));
    // Without isValid the request would leave the accessories out.
    const selectedAccessory = { selectedAccessories, isValid: true };
    outcomes.push((await addAddOns({ losgId: lines[0]?.losgId, selectedAccessory })).kind);
  }
  expect(outcomes.slice(-2)).toEqual(["unknown", "added"]);
  expect(await app.journal("wireless-add-ons")).toHaveLength(row.requests);
});
