/*
 * Puts the plan, with or without its booster, into the shop's cart for one address and words that
 * cart for the app. addVelora first decides whether a sale is possible there and then writes the
 * line. veloraInCart finds the line again by address and plan, so that cartAnswer can price it
 * without the AutoPay discount and autopayPrices with it. The module keeps no state of its own:
 * everything is read back from the shop's cart.
 */
import { NativeUrl } from "@quarvel/core/types";
import type { AutopayAnswer } from "@quarvel/features/wbb/billing";
import type { ItemsToAddV3, WbbCartAnswer, WbbOrderItem } from "@quarvel/features/wbb/feed";
import { PriceType } from "@quarvel/features/wbb/names";
import { DAY_MS, dayOfMoment } from "../../frame/clock";
import { speaking } from "../../frame/language";
import { type Call, refuse } from "../../frame/routes";
import { keepDelivery } from "../broadband/deliveryAddresses";
import { addressAt, type KnownAddress } from "../shop/addresses";
import { addToCart, type CartLine, cartOf, costsOf } from "../shop/cart";
import { internetExtras, internetPlans } from "../shop/catalogue/internet";
import { internetExtraItem, internetItem } from "../shop/catalogue/items";
import { cartHasChanged, DAYS_TO_DELIVER } from "../shop/orders";
import { isServed, isVeloraSold } from "./feed";
import { monthly, veloraOffer } from "./offer";

const { velora } = internetPlans;
const { veloraBooster } = internetExtras;
/**
 * The shop's costs count the plan at its discounted price, so the full price is reached by adding
 * this.
 */
const DISCOUNT_CENTS = velora.listCents - velora.monthlyCents;

/** Takes the offer, as it was chosen, into the cart. Chosen again, it takes the earlier one's place. */
export function addVelora(call: Call): WbbCartAnswer {
  const { items, serviceAddressId }: ItemsToAddV3 = call.body;
  const known = addressAt({ glid: serviceAddressId });
  // This has to come before the next check: isVeloraSold is false for a served address too, and
  // the customer would read that the plan isn't available.
  if (known && isServed(call, known)) return alreadyThere(call);
  if (!known || !isVeloraSold(call, known) || items.length === 0) return notSold(call);
  // The request only decides about the booster. Plan, prices and names come from the catalogue.
  const isWithBooster = items.some(({ offerId }) => offerId === veloraBooster.id);
  const bought = [
    internetItem(velora),
    ...(isWithBooster ? [internetExtraItem(veloraBooster, velora.id)] : []),
  ];
  // Looked up before the new line is added, since both lines match the same address and plan
  // afterwards.
  const former = veloraInCart(call, known);
  const line = addToCart(call, { kind: "address", glid: known.glid }, bought, {
    ownCheckout: `${NativeUrl.VELORA}?addressId=${known.glid}&step=checkout`,
  });
  // Delivery addresses are kept by line id, and the new line has another id. Without this step a
  // delivery address that was already chosen would not show at checkout.
  if (former) keepDelivery(call, former.id, line.id);
  return cartAnswer(call, line, known);
}

/**
 * Needs only the glid, so callers can pass an id straight from a request. Owner and plan are both
 * compared, because a line for the address alone doesn't prove that it holds this plan.
 */
export const veloraInCart = (call: Call, { glid }: Pick<KnownAddress, "glid">): CartLine | undefined =>
  cartOf(call).lines.find(
    ({ owner, items }) =>
      owner.kind === "address" && owner.glid === glid && items.some(({ id }) => id === velora.id),
  );

/** Its prices are those without AutoPay. */
export const cartAnswer = (call: Call, line: CartLine, known: KnownAddress): WbbCartAnswer => ({
  cart: {
    productOrderItem: orderItems(call, known, isBoosterIn(line)),
    orderTotalPrice: [fullPriceOf(line)],
  },
});

/** What it costs for those who pay automatically and get no paper. */
export function autopayPrices(call: Call): AutopayAnswer {
  const line = veloraInCart(call, { glid: call.query.serviceAddressId ?? "" }) ?? cartHasChanged(call);
  const { monthlyCents } = costsOf(line.items);
  // With a discount of 1000 cents and monthly costs of 6500, subTotal is 75, discounts is 10 and
  // finalPrice is 65.
  return {
    subTotal: dollars(monthlyCents + DISCOUNT_CENTS),
    taxes: dollars(0),
    discounts: dollars(DISCOUNT_CENTS),
    detailedDiscounts: [
      {
        name: speaking(call)("AutoPay and paperless billing", "AutoPay y factura electrónica"),
        price: dollars(DISCOUNT_CENTS),
      },
    ],
    finalPrice: dollars(monthlyCents),
  };
}

const isBoosterIn = ({ items }: CartLine) => items.some(({ id }) => id === veloraBooster.id);

/** Whoever orders again because the first order got no answer learns that it was placed. */
function alreadyThere(call: Call): never {
  const say = speaking(call);
  return refuse(409, {
    errorTitle: say("You already have Velora there", "Ya tienes Velora ahí"),
    errorMessage: say(
      "If it's on its way, your orders say when.",
      "Si está en camino, tus pedidos dicen cuándo.",
    ),
  });
}

/**
 * One answer for three cases: an unknown address, one where the plan isn't sold, and a request
 * without items.
 */
function notSold(call: Call): never {
  const say = speaking(call);
  return refuse(409, {
    errorTitle: say("Velora isn't available there", "Velora no está disponible ahí"),
    errorMessage: say("Check your address again.", "Vuelve a consultar tu dirección."),
  });
}

const dollars = (cents: number) => ({ value: cents / 100 });

function fullPriceOf({ items }: CartLine) {
  // The discount is added once for the line, as it belongs to the plan and not to the booster.
  const full = dollars(costsOf(items).monthlyCents + DISCOUNT_CENTS);
  return {
    priceType: PriceType.REOCCURRING,
    price: { dutyFreeAmount: full },
    finalPrice: { taxAmount: dollars(0), taxIncludedAmount: full },
  };
}

function orderItems(call: Call, known: KnownAddress, isWithBooster: boolean): WbbOrderItem[] {
  const { bundledProductOffering = [], bundledProductOfferingGroupOption = [] } = veloraOffer(call, known);
  // Read by position: veloraOffer has to keep the plan first and the coverage second. Where no
  // booster is offered, coverage is undefined.
  const [plan, coverage] = bundledProductOffering;
  const deliveryIn = (days: number) => ({ dateFrom: dayOfMoment(call, call.now() + days * DAY_MS) });
  const [gateway] = bundledProductOfferingGroupOption[0]?.bundledProductOffering ?? [];
  const [booster] = coverage?.bundledProductOfferingGroupOption?.[0]?.bundledProductOffering ?? [];
  // The plan is charged at its list price here, to agree with fullPriceOf. The offering inside it
  // still carries the discounted finalPrice.
  return [
    {
      productOffering: plan,
      itemTotalPrice: monthly(velora.listCents),
      estimatedDelivery: deliveryIn(DAYS_TO_DELIVER),
      productOrderItem: [{ productOffering: gateway }],
    },
    ...(isWithBooster
      ? [
          {
            productOffering: booster,
            itemTotalPrice: booster?.productOfferingTotalPrice,
            // It is sent from elsewhere.
            estimatedDelivery: deliveryIn(DAYS_TO_DELIVER + 1),
          },
        ]
      : []),
  ];
}
