/*
 * Checks the product page's small rules one by one: stock and price, whether Continue is enabled,
 * the cart's item, pickup and legal texts, and flow codes. The functions are called directly with
 * plain objects, without rendering a page. Feature flags are the one thing replaced, through a spy
 * that is taken off after each test. Tables of cases change a few fields of a common starting
 * point, so a failing row points at the field that matters.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { afterEach, expect, it, vi } from "vitest";
import { isColorOutOfStock, variantIn } from "./choice/colors";
import { getCapacityPrice, getInstallmentsCardType } from "./choice/optionTexts";
import type { PhoneColor } from "./devicePage";
import { getPickupText } from "./fulfillment/fulfillment";
import { getVariantObjectLegal } from "./legal/legal";
import { getFlowCodeByIntent } from "./page/reports";
import { getAgnosticIsButtonEnabled, isAgnosticDeviceAvailableForPurchase } from "./price/continueRules";
import { getAgnosticDeviceItem } from "./price/deviceItem";

// Without this the flags set by one test would still hold in the next.
afterEach(() => vi.restoreAllMocks());

/**
 * Flags that aren't named read as off, so a test has to list each one its rule needs.
 */
function onlyOn(...names: string[]) {
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockImplementation((name) => names.includes(name));
}

const capacity = (name: string, inStock = true) => ({ skuId: `sku-${name}`, capacity: name, inStock });
/**
 * The first capacity is out of stock and the second is not, so falling back to 256 GB can't be
 * mistaken for taking the first in the list.
 */
const sage: PhoneColor = {
  common: { name: "Sage", htmlColor: "#6E9687" },
  capacities: [capacity("128 GB", false), capacity("256 GB")],
};

it.each([
  { wanted: "128 GB", isOut: true, sku: "sku-128 GB" },
  { wanted: "256 GB", isOut: false, sku: "sku-256 GB" },
  // Not made in it: another one is taken, and the color can be had.
  { wanted: "1 TB", isOut: false, sku: "sku-256 GB" },
  { wanted: undefined, isOut: false, sku: "sku-256 GB" },
])("a color looked at with $wanted gives $sku", ({ wanted, isOut, sku }) => {
  expect(isColorOutOfStock(sage.capacities, wanted)).toBe(isOut);
  expect(variantIn(sage, wanted)?.selectedSku).toBe(sku);
});

// Spaces, dollar sign and comma go: " $1,263.60 " becomes 1263.6. The monthly prices hold only a
// base one, so asking for "trevant" gives 0 and not 35.1.
it("reads a price as a number, and names no month for a price that is paid at once", () => {
  const price = { onetime: { price: " $1,263.60 " }, monthly: { base: { price: "$35.10" } } };
  expect(getCapacityPrice(price, "onetime", "trevant")).toBe(1263.6);
  expect(getCapacityPrice(price, "monthly", "trevant")).toBe(0);
  expect(getInstallmentsCardType("payInFull", "$9.00", "All", "per month").rightSide).toEqual({
    type: "InfoType",
    data: { texts: { title: "$9.00" } },
  });
});

/**
 * A new line with its number still open. Unchanged, this gives a disabled Continue, so rows that
 * test something else choose a number or need none.
 */
const open = { needsNumber: true, isAvailable: true, hasError: false, number: "NOTHING_SELECTED" };
const settled = { isMonthly: true, isWireless: false, isAnswered: true, isOffered: true };

it.each([
  { when: "the trade-in is open", change: { isAnswered: false, number: "NEW_NUMBER" }, enabled: false },
  {
    when: "it is paid at once",
    change: { isAnswered: false, isMonthly: false, number: "NEW_NUMBER" },
    enabled: true,
  },
  { when: "the number is open", change: {}, enabled: false },
  { when: "who has wireless service needs none", change: { isWireless: true }, enabled: true },
  { when: "it is an upgrade", change: { needsNumber: false }, enabled: true },
  { when: "it is sold out", change: { hasError: true, number: "NEW_NUMBER" }, enabled: false },
])("Continue when $when: $enabled", ({ change, enabled }) => {
  // Both flags matter. With SVC_NUMBER_PORT_IN off, an open number would hold nobody back, and
  // without the other one wireless service would make no difference.
  onlyOn("SVC_NUMBER_PORT_IN", "SVC_NUMBER_PORT_IN_IS_WIRELESS_CHECK");
  // The row's changes are spread last, so they win over the common values.
  const page = { ...open, ...settled, ...change };
  expect(
    getAgnosticIsButtonEnabled(
      page.needsNumber,
      page.isAvailable,
      page.hasError,
      page.number,
      page.isMonthly,
      page.isWireless,
      page.isAnswered,
      page.isOffered,
    ),
  ).toBe(enabled);
});

it("an early-order link of the other purchase buys nothing", () => {
  // The sale status is looked at only while this flag is on. With it off both calls would give
  // true.
  onlyOn("SVC_ENABLE_FILTER_AAL_DEVICE_SALE_STATUS");
  const phone = { saleStatus: "DEEP_LINK_PRE_ORDER_AVAILABLE", isAALIntent: true };
  const canBuy = (link: object) => isAgnosticDeviceAvailableForPurchase({ ...phone, ...link });
  expect(canBuy({ allDeepLinkAction: "ppoaal" })).toBe(true);
  // A new line compares allDeepLinkAction alone, and "ppo" is not its action. The matching upgrade
  // action beside it is ignored.
  expect(canBuy({ allDeepLinkAction: "ppo", upgradeDeepLinkAction: "ppo" })).toBe(false);
});

// The cart's line holds SKU A while B is ordered. The item therefore says MODIFY and names the new
// SKU B, but its itemId "7-li-A" still points at the old entry.
it("writes the device's item as the back end reads it", () => {
  const device = {
    commitmentTerm: "36",
    commitmentTermId: "installments-36",
    contractLength: 36,
    contractType: "monthly",
    productId: "lumo-12",
    productSKU: "B",
    productKey: "lumo-12",
    planGroupId: "unlimited",
    cartItemId: { losgid: "7", skuId: "A" },
  };
  const item = getAgnosticDeviceItem({ ...device, isAALIntent: true, isNonWirelessUser: false });
  // Compared as text because the order of the fields counts, which an object comparison would not
  // notice. The device has no ctn, and JSON.stringify leaves undefined fields out.
  expect(JSON.stringify(item)).toBe(
    '{"action":"MODIFY","commitmentTerm":"36","commitmentTermId":"installments-36","contractLength":36,"contractType":"monthly","itemType":"DEVICE","losgType":"AL","productId":"lumo-12","productGroup":"WIRELESS","productSKU":"B","productKey":"lumo-12","quantity":1,"continueCurrentCart":false,"extraData":{"abpoptin":"true"},"planGroupId":"unlimited","losgId":"7","itemId":"7-li-A"}',
  );
  // An upgrade is added even though a cart line is given. Its type is UP for a customer without
  // wireless service too, and the plan group "unlimited" is dropped for them.
  expect(getAgnosticDeviceItem({ ...device, isAALIntent: false, isNonWirelessUser: true })).toMatchObject({
    action: "ADD",
    losgType: "UP",
    planGroupId: undefined,
  });
});

const labels = {
  availableForPickup: "Pick it up at",
  openLabel: "Open",
  todayLabel: "today",
  untilLabel: "until",
  tomorrowLabel: "tomorrow",
  fromLabel: "from",
  toLabel: "to",
  notAvailableInStores: "Not in stores",
};
/**
 * Written with plain spaces, while the expected texts have no-break ones: the function must swap
 * them, so that an hour isn't parted from its "p.m." at a line's end.
 */
const hours = { openTime: "10 a.m.", closeTime: "8 p.m." };

// An open store tells only when it closes, a closed one both of tomorrow's hours. Without hours
// the name stands alone.
it.each([
  { store: undefined, text: "Not in stores" },
  { store: { name: "Mill Road" }, text: "Pick it up at Mill Road" },
  {
    store: { name: "Mill Road", operatingHours: { ...hours, isOpen: true } },
    text: "Pick it up at Mill Road Open today until 8\u00a0p.m.",
  },
  {
    store: { name: "Mill Road", operatingHours: { ...hours, isOpen: false } },
    text: "Pick it up at Mill Road. Open tomorrow from 10\u00a0a.m. to 8\u00a0p.m.",
  },
])("tells of the store: $text", ({ store, text }) => {
  expect(getPickupText({ pickupStore: store }, labels)).toBe(text);
});

// The monthly terms have no "trevant" entry, so the base one steps in. Terms for paying at once
// are a single text, and the programme plays no part.
it("shows the plain price's terms where the programme has none", () => {
  const terms = { monthly: { base: "base" }, onetime: "once" };
  expect(getVariantObjectLegal(terms, "monthly", "trevant")).toBe("base");
  expect(getVariantObjectLegal(terms, "onetime", "trevant")).toBe("once");
});

it("reports who has no wireless service as new, whatever the phone is for", () => {
  expect([getFlowCodeByIntent("UPGRADE", false), getFlowCodeByIntent("UPGRADE", true)]).toEqual([
    "DSNEW",
    "DSUP",
  ]);
  // With wireless service but no intent, the code is the one for adding a line.
  expect(getFlowCodeByIntent(undefined, true)).toBe("DSAAL");
});
