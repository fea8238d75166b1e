/*
 * Follows an upgrade from the cart to the bill for two kinds of protection and for none. Each case
 * puts a phone in the cart for a number that already has protection, submits the choice, and
 * compares the cart's monthly cost with the line's charges after the order. The steps share one
 * browser and build on what the earlier ones left in it.
 */
import { expect, it } from "vitest";
import { browserOf } from "../../frame/browsers";
import { DAY_MS } from "../../frame/clock";
import type { GuestCall } from "../../frame/routes";
import { worldOf } from "../../frame/world";
import { lineOf, monthlyCharges } from "../wireless/lines";
import { addAddOns, protectionData } from "./addOnsPage";
import { addToCart, costsOf, lineInCart } from "./cart";
import { deviceNamed } from "./catalogue/devices";
import { deviceItem } from "./catalogue/items";
import { placeOrder } from "./orders";

/** She has had Device Protection, and filed a claim. */
const JANE = "5550100142";

// The claim outlasts the order only where the protection the line already has is chosen again.
it.each([
  { chosen: "device-protection", cents: 1400, hasClaim: true },
  { chosen: "device-protection-plus", cents: 1800, hasClaim: false },
  { chosen: undefined, cents: 0, hasClaim: false },
])("an upgrade with $chosen costs the same in the cart and on the line's next bill", (each) => {
  const browser = browserOf(undefined);
  // Built anew at each use, so no step works with a world made before the order or the clock's
  // advance.
  const world = () => ({ ...worldOf(browser, "jane")!, language: "en", headers: {}, site: "" }) as const;
  const phone = deviceItem(deviceNamed("Trail 4")!);
  const { id: losgId } = addToCart(world(), { kind: "number", ctn: JANE }, [phone]);
  const current = () => {
    const { insurances = [] } = protectionData({ ...world(), query: { losgId } } as unknown as GuestCall);
    return insurances.filter(({ isCurrent }) => isCurrent).map(({ productId }) => productId);
  };
  expect(current()).toEqual(["device-protection"]);

  const goOn = (choice = {}) =>
    addAddOns({ ...world(), body: { losgId, ...choice } } as unknown as GuestCall);
  goOn();
  expect(current(), "of a page that could not show it").toEqual(["device-protection"]);

  goOn(each.chosen ? { insurance: { offerId: each.chosen } } : { insuranceIntentIndicator: false });
  expect(current()).toEqual([each.chosen ?? "no_thanks"]);
  const { items } = lineInCart(world(), losgId)!;
  // Without the phone's own monthly cost, what remains is the protection's price.
  expect(costsOf(items).monthlyCents - phone.monthlyCents).toBe(each.cents);

  placeOrder(world(), [losgId]);
  browser.clockAheadMs += 3 * DAY_MS;
  const line = lineOf(world(), JANE);
  const billed = monthlyCharges(line).filter(({ kind }) => kind === "protection");
  // After a refusal the bill must have no protection charge at all, not one of 0 cents.
  expect(billed.map(({ cents }) => cents)).toEqual(each.cents ? [each.cents] : []);
  expect(!!line.protection?.claim).toBe(each.hasClaim);
});
