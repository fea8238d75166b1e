/*
 * Gathers what the checkout screen shows for one address: the cart as cart.ts prices it, the
 * delivery address, pictures and a note on security. It changes nothing, and it needs a line that
 * addVelora has put into the cart before.
 */
import type { WbbCheckoutAnswer, WbbDeliveryAddress } from "@quarvel/features/wbb/checkout";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { deliveryAddressOf } from "../broadband/deliveryAddresses";
import { type KnownAddress, knownAddress } from "../shop/addresses";
import { internetExtras, internetPlans } from "../shop/catalogue/internet";
import { cartHasChanged } from "../shop/orders";
import { shopPictureUrl } from "../shop/pictures";
import { cartAnswer, veloraInCart } from "./cart";
import { homeAt } from "./feed";

/**
 * Keyed by the kind of internet that a home has, so a new kind needs its name here.
 */
const INTERNET_TYPES = { dsl: "DSL", fiber: "Fiber", fixedWireless: "Velora" };

/** Velora at one address, as it lies in the cart, and what only the back end knows of its order. */
export function checkoutAt(call: Call): WbbCheckoutAnswer {
  const known = knownAddress(call.query.addressId ?? "");
  const line = veloraInCart(call, known) ?? cartHasChanged(call);
  const say = speaking(call);
  const home = homeAt(call, known);
  // Looked up by line id, which is why addVelora carries the choice over when it replaces a line.
  const chosen = deliveryAddressOf(call, line.id);
  // A chosen delivery address gives only the two written lines. Otherwise the service address is
  // used, which also fills the separate fields.
  return {
    ...cartAnswer(call, line, known),
    internetTypeFriendlyName: home && INTERNET_TYPES[home.kind],
    deliveryAddress: chosen
      ? { cassAddressLines: [chosen.street, chosen.cityStateZipCode] }
      : deliveryTo(known),
    images: [
      { imageKey: internetPlans.velora.id, imageUrl: shopPictureUrl(call, "gateway") },
      { imageKey: internetExtras.veloraBooster.id, imageUrl: shopPictureUrl(call, "signal") },
    ],
    security: {
      title: say("Vexlon security", "Seguridad Vexlon"),
      description: say("Included with Velora", "Incluida con Velora"),
    },
  };
}

/** The post writes places without commas. */
const deliveryTo = ({ addressLine1, city, state, zip }: KnownAddress): WbbDeliveryAddress => ({
  cassAddressLines: [addressLine1, `${city} ${state} ${zip}`],
  street1: addressLine1,
  city,
  stateOrProvince: state,
  postCode: zip,
  postalCode: zip,
});
