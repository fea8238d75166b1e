/*
 * Checks how an upgrade answer is judged and turned into something that can be sold: which
 * generation of protection plans counts, which plans cover a variant, what an order takes from a
 * plan, and which price lists pass. The builders make one whole answer, and the cases replace a
 * part of it or of a plan. Where the tier flag matters, withTiers has to run before the code that
 * reads it.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { afterEach, expect, it, vi } from "vitest";
import { validatePricingObject } from "./devices";
import { getInsuranceData, getInsurancePrice, orderedInsurance } from "./insurance";
import type { DeviceUpgradePayload, LegacyInsurancePlan, TieredInsuranceProduct } from "./payload";
import { validateInsurance } from "./payloadChecks";

// The spy sits on the flags manager that all tests here share, so without this one test's tier
// answer would still hold in the next.
afterEach(() => vi.restoreAllMocks());

/**
 * The key is ignored, so whichever flag is read gets this answer. A second call within a test
 * replaces the first answer.
 */
const withTiers = (isTiered: boolean) =>
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockImplementation(() => isTiered);

const legalInfo = { additionalInfo: "", deductibles: "", moreInfo: "", plainDetails: "", restored: "" };
const legacy: LegacyInsurancePlan = {
  itemName: "One phone",
  legalInfo,
  monthlyPrice: 18,
  offerId: "one",
  skuId: "sku-one",
};
/**
 * The change is spread last and so wins over the defaults. Its type is just an empty object, which
 * lets a price of "14" in quotes past the compiler although mrc is declared a number.
 */
const tiered = (insuranceType: string, change = {}): { product: TieredInsuranceProduct } => ({
  product: {
    insuranceType,
    displayName: insuranceType,
    price: { mrc: 14 },
    productId: insuranceType,
    skuId: `sku-${insuranceType}`,
    ...change,
  },
});
const variant = (applicableInsurances: string[]) => ({ price: [], applicableInsurances });

/**
 * A change replaces whole keys of wireless and is not merged deeper: { insurances: { one: {} } }
 * leaves one broken plan and drops the other two, and insurance: undefined takes the older plans
 * away.
 */
function payload(change: object = {}): DeviceUpgradePayload {
  return {
    labels: {
      insurance: { guardovaTab: "Full", basicInsuranceTab: "Basic", noThanks: "None", pricingLabel: "/mo." },
    },
    content: {
      wireless: {
        devices: {
          "lumo-12": {
            productKey: "lumo-12",
            manufacturer: "Lumo",
            model: "Lumo 12",
            defaultVariant: { skuId: "A" },
            variants: { A: variant(["basic"]), B: variant(["basic", "one", "other"]) },
          },
        },
        reference: [],
        insurances: { basic: tiered("MI"), one: tiered("MPP"), other: tiered("HOME") },
        insurance: { guardovaFor1: legacy, guardovaFor4: legacy },
        ...change,
      },
    },
  };
}

const SHOWN = { SVC_DEVICE_CONFIG_INSURANCE: true };

// The flag decides only when both generations came. With one of them missing, the other is read
// whatever the flag says, and a broken plan does harm only in the generation that is read.
it.each([
  { when: "all is well", isTiered: true, change: {}, isUnusable: false },
  {
    when: "the older plans are missing",
    isTiered: true,
    change: { insurance: undefined },
    isUnusable: false,
  },
  { when: "only the older plans come", isTiered: true, change: { insurances: undefined }, isUnusable: false },
  { when: "only tiered plans come", isTiered: false, change: { insurance: undefined }, isUnusable: false },
  { when: "a tiered plan is broken", isTiered: true, change: { insurances: { one: {} } }, isUnusable: true },
  {
    when: "a tiered plan is broken",
    isTiered: false,
    change: { insurances: { one: {} } },
    isUnusable: false,
  },
  {
    when: "an older plan lacks its price",
    isTiered: false,
    change: { insurance: { guardovaFor1: {} } },
    isUnusable: true,
  },
])(
  "with tiers $isTiered, protection is unusable: $isUnusable, when $when",
  ({ isTiered, change, isUnusable }) => {
    withTiers(isTiered);
    expect(validateInsurance(payload(change), SHOWN)).toBe(isUnusable);
    // Without the flag that shows protection the result is true before any plan is read, so this
    // holds for each case.
    expect(validateInsurance(payload(change), {})).toBe(true);
  },
);

it("offers a phone the plans that cover it", () => {
  withTiers(true);
  expect(getInsuranceData("A", payload())).toEqual({ mobileInsurance: tiered("MI").product });
  // Variant B lists three plans, but the one of type HOME has no place in the result.
  expect(getInsuranceData("B", payload())).toEqual({
    guardovaFor1: tiered("MPP").product,
    mobileInsurance: tiered("MI").product,
  });
  withTiers(false);
  // toBe asks for the very same object: the older plans are handed on as they came, not copied.
  expect(getInsuranceData("A", payload()).guardovaFor4).toBe(legacy);
});

it.each([
  { plan: tiered("MPP").product, ordered: { skuId: "sku-MPP", offerId: "MPP", price: 14 } },
  { plan: tiered("MPP", { price: { mrc: "14" } }).product, ordered: undefined },
  { plan: tiered("MPP", { skuId: "" }).product, ordered: undefined },
  { plan: legacy, ordered: { skuId: "sku-one", offerId: "one", price: 18 } },
  { plan: { ...legacy, monthlyPrice: 0 }, ordered: undefined },
])("orders $plan as $ordered", ({ plan, ordered }) => {
  expect(orderedInsurance(plan)).toEqual(ordered);
  // A plan that cannot be ordered still has a price to show, and toContain compares strictly, so
  // the text "14" would not pass for the number 14.
  if (!ordered) expect([0, 14]).toContain(getInsurancePrice(plan));
});

// The two cases differ only in the second variant: three monthly prices pass without a onetime
// one, two do not, and that one variant is enough to fail the phone.
it.each([
  {
    prices: [
      ["monthly", "onetime"],
      ["monthly", "monthly", "monthly"],
    ],
    isValid: true,
  },
  {
    prices: [
      ["monthly", "onetime"],
      ["monthly", "monthly"],
    ],
    isValid: false,
  },
])("a phone with the prices $prices can be sold: $isValid", ({ prices, isValid }) => {
  const variants = prices.map((types, sku) => [sku, { price: types.map((type) => ({ type })) }]);
  const device = { productKey: "", manufacturer: "", model: "", variants: Object.fromEntries(variants) };
  expect(validatePricingObject(device)).toBe(isValid);
});
