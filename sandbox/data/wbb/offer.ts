/*
 * Describes the bundle as nested offerings: plan, optional booster coverage, gateway and reward
 * card. veloraOffer builds each one with offering, which takes its prices from monthly, so all
 * entries have the same shape. The cart reuses both veloraOffer and monthly and reads the bundle
 * by position.
 */
import type { ProductOffering, WbbOffer, WbbPriceEntry } from "@quarvel/features/wbb/feed";
import { CartItemType, PriceType, ReoccurringChargePeriod } from "@quarvel/features/wbb/names";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import type { KnownAddress } from "../shop/addresses";
import { internetExtras, internetPlans } from "../shop/catalogue/internet";

const { velora } = internetPlans;
const { veloraBooster } = internetExtras;

/**
 * No tax is added, so both amounts are equal: 6500 cents give 65 twice.
 */
const amount = (cents: number) => ({
  dutyFreeAmount: { value: cents / 100 },
  taxIncludedAmount: { value: cents / 100 },
});

/**
 * With one argument there is no discount. monthly(5000, 6000) gives a price of 60 and a finalPrice
 * of 50, monthly(0) gives 0 for both.
 */
export const monthly = (cents: number, listCents = cents): WbbPriceEntry[] => [
  {
    priceType: PriceType.REOCCURRING,
    recurringChargePeriod: ReoccurringChargePeriod.MONTH,
    taxIncluded: "Included",
    price: amount(listCents),
    finalPrice: amount(cents),
  },
];

function offering(
  id: string,
  type: CartItemType,
  name: string,
  prices: WbbPriceEntry[],
  more?: ProductOffering,
): ProductOffering {
  // The same prices array is used in three places, so it must not be changed in place. Fields in
  // more come last and win over those above.
  return {
    id,
    name,
    productOfferingType: type,
    productOfferingTotalPrice: prices,
    bundledProductOfferingOption: [{ productOfferingTotalPrice: prices, productOfferingPrice: prices }],
    ...more,
  };
}

/** The bundle that is sold at an address. Some have too weak a signal for a booster to help. */
export function veloraOffer(call: Pick<GuestCall, "language">, { peculiarity }: KnownAddress): WbbOffer {
  const say = speaking(call);
  const { language } = call;
  const plan = offering(
    velora.id,
    CartItemType.WBB_PLAN,
    velora.name,
    monthly(velora.monthlyCents, velora.listCents),
  );
  const boosterPrice = monthly(veloraBooster.monthlyCents);
  const booster = offering(
    veloraBooster.id,
    CartItemType.EQUIPMENT,
    veloraBooster.name[language],
    boosterPrice,
  );
  // Wraps the booster as a choice and shows the booster's own price.
  const coverage = offering(
    "velora-coverage",
    CartItemType.COVERAGE,
    say("Whole-home coverage", "Cobertura en toda la casa"),
    boosterPrice,
    {
      bundledProductOfferingGroupOption: [{ groupOptionId: "booster", bundledProductOffering: [booster] }],
    },
  );
  const gateway = offering(
    "velora-gateway",
    CartItemType.RENTED_EQUIPMENT,
    say("Velora gateway", "Puerta de enlace Velora"),
    monthly(0),
  );
  const reward = offering(
    "velora-reward",
    CartItemType.REWARD_CARD,
    say("$100 reward card", "Tarjeta de $100"),
    monthly(0),
  );
  // orderItems in the cart expects the plan first, the coverage second and the gateway's group
  // before the reward's. Another order would put wrong goods into the cart's answer.
  return {
    id: "velora-bundle",
    bundledProductOffering: peculiarity === "noBooster" ? [plan] : [plan, coverage],
    bundledProductOfferingGroupOption: [
      { groupOptionId: "gateway", bundledProductOffering: [gateway] },
      { groupOptionId: "reward", bundledProductOffering: [reward] },
    ],
  };
}
