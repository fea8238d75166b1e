/*
 * Supplies what surrounds a customer's own phone on its product page: the shop's picture of the
 * model, the promotions beside it, and the card that adds it to the cart. Each function answers
 * from the call alone and needs no other to run first.
 */
import type { Promotion } from "@quarvel/features/buying/pieces";
import type { ByodCartCardData } from "@quarvel/features/byod";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { deviceOf, devicePictureUrls } from "../shop/catalogue/devices";
import { CART_PATH } from "../shop/site/parts";

/** The shop's picture of the model, if it has one. */
export const pictureOf = (call: GuestCall): string | undefined => {
  // The guard matters because a customer may bring a model that the shop does not sell. The result
  // is then undefined instead of an error; otherwise it is the first of the device's pictures.
  const device = deviceOf(call.query.skuId);
  return device && devicePictureUrls(call, device)[0];
};

/**
 * The same two offers go to each caller, whatever plan or cart they have. The amounts are part of
 * the wording: $10 stands in four strings of the first offer and 20% in four of the second, so a
 * new amount means changing all four. Just the first offer has legal text and a link to further
 * details.
 */
export function promotions(call: GuestCall): Promotion[] {
  const say = speaking(call);
  return [
    {
      promoOfferId: "autopay",
      promoType: "BILL_CREDITS",
      eyebrow: say("Save $10 a month", "Ahorra $10 al mes"),
      description: say("With AutoPay and paperless billing", "Con AutoPay y factura electrónica"),
      shouldDisplayIcon: true,
      details: {
        title: say("$10 off your plan each month", "$10 menos en tu plan cada mes"),
        content: say(
          "<p>How to get it:</p><ol><li>Add your phone with any unlimited plan.</li><li>Turn on AutoPay.</li><li>Choose paperless bills.</li></ol>",
          "<p>Cómo recibirlo:</p><ol><li>Agrega tu teléfono con un plan ilimitado.</li><li>Activa AutoPay.</li><li>Elige la factura electrónica.</li></ol>",
        ),
        legalText: say(
          "The discount starts within two bills.",
          "El descuento empieza en una o dos facturas.",
        ),
        seeMoreDetailsLabel: say("See offer details", "Ver detalles de la oferta"),
        legalPath: "offers/plan",
      },
    },
    {
      promoOfferId: "accessories",
      promoType: "REWARD",
      eyebrow: say("Accessories for less", "Accesorios por menos"),
      description: say("Up to 20% off beside your phone", "Hasta 20% menos junto con tu teléfono"),
      shouldDisplayIcon: true,
      details: {
        title: say("Up to 20% off accessories", "Hasta 20% menos en accesorios"),
        content: say(
          "<p>You choose them after your plan, in the same order.</p>",
          "<p>Los eliges después del plan, en el mismo pedido.</p>",
        ),
      },
    },
  ];
}

/**
 * The hand-off appends its own query, so CART_PATH must not contain one already. The label is
 * translated, but linkName stays English for analytics.
 */
export function addToCartCard(call: GuestCall): ByodCartCardData {
  const say = speaking(call);
  return {
    labels: { addToCart: say("Add to cart", "Agregar al carrito") },
    handOffURL: `${CART_PATH}?flow=byod`,
    addToCartFormEvent: {
      eventCode: "myQuarvel_Add_To_Cart_Submit",
      linkName: "Add to cart",
      linkPosition: "Footer",
      linkDestinationUrl: "",
    },
    webRedirectionToast: {
      title: say("Order your upgrade first", "Pide primero tu nuevo equipo"),
      text: say(
        "Your own phone needs a cart without an upgrade in it.",
        "Tu propio teléfono necesita un carrito sin cambio de equipo.",
      ),
      actionButtonLabel: say("Go to Cart", "Ir al carrito"),
    },
  };
}
