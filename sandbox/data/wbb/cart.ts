import type { ItemsToAddV3, WbbCartAnswer, WbbOrderItem } from "@quarvel/features/wbb/feed";
import { PriceType } from "@quarvel/features/wbb/names";
import { DAY_MS, dayOfMoment } from "../../frame/clock";
import { speaking } from "../../frame/language";
import { type Call, refuse } from "../../frame/routes";
import { addressAt, type KnownAddress } from "../shop/addresses";
import { addToCart, costsOf } from "../shop/cart";
import { internetExtras, internetPlans } from "../shop/catalogue/internet";
import { internetExtraItem, internetItem } from "../shop/catalogue/items";
import { DAYS_TO_DELIVER } from "../shop/orders";
import { isVeloraSold } from "./feed";
import { veloraOffer } from "./offer";

const { velora } = internetPlans;
const { veloraBooster } = internetExtras;

/** Takes the offer, as it was chosen, into the cart. Chosen again, it takes the earlier one's place. */
export function addVelora(call: Call): WbbCartAnswer {
  const { items, serviceAddressId }: ItemsToAddV3 = call.body;
  const known = addressAt({ glid: serviceAddressId });
  if (!known || !isVeloraSold(call, known) || items.length === 0) return notSold(call);
  const isWithBooster = items.some(({ offerId }) => offerId === veloraBooster.id);
  const bought = [
    internetItem(velora),
    ...(isWithBooster ? [internetExtraItem(veloraBooster, velora.id)] : []),
  ];
  const line = addToCart(call, { kind: "address", glid: known.glid }, bought, {
    ownCheckout: `/internet/velora/${known.glid}/checkout`,
  });
  const { monthlyCents } = costsOf(bought);
  return {
    cart: {
      id: line.id,
      productOrderItem: orderItems(call, known, isWithBooster),
      orderTotalPrice: [totalOf(monthlyCents)],
    },
  };
}

function notSold(call: Call): never {
  const say = speaking(call);
  return refuse(409, {
    errorTitle: say("Velora isn't available there", "Velora no está disponible ahí"),
    errorMessage: say("Check your address again.", "Vuelve a consultar tu dirección."),
  });
}

const dollars = (cents: number) => ({ value: cents / 100 });

function totalOf(monthlyCents: number) {
  const discountCents = velora.listCents - velora.monthlyCents;
  const price = { dutyFreeAmount: dollars(monthlyCents + discountCents) };
  return {
    priceType: PriceType.REOCCURRING,
    price,
    finalPrice: { taxAmount: dollars(0), taxIncludedAmount: dollars(monthlyCents) },
    priceAlteration: [
      { priceType: PriceType.REOCCURRING, price: { dutyFreeAmount: dollars(discountCents) } },
    ],
  };
}

function orderItems(call: Call, known: KnownAddress, isWithBooster: boolean): WbbOrderItem[] {
  const { bundledProductOffering = [], bundledProductOfferingGroupOption = [] } = veloraOffer(call, known);
  const [plan, coverage] = bundledProductOffering;
  const estimatedDelivery = { dateFrom: dayOfMoment(call, call.now() + DAYS_TO_DELIVER * DAY_MS) };
  const [gateway] = bundledProductOfferingGroupOption[0]?.bundledProductOffering ?? [];
  const [booster] = coverage?.bundledProductOfferingGroupOption?.[0]?.bundledProductOffering ?? [];
  return [
    {
      productOffering: plan,
      itemTotalPrice: plan?.productOfferingTotalPrice,
      estimatedDelivery,
      productOrderItem: [{ productOffering: gateway }],
    },
    ...(isWithBooster
      ? [{ productOffering: booster, itemTotalPrice: booster?.productOfferingTotalPrice, estimatedDelivery }]
      : []),
  ];
}
