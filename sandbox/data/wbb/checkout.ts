import type { WbbAgreement, WbbCheckoutAnswer, WbbDeliveryAddress } from "@quarvel/features/wbb/checkout";
import { WBBLegalTypes } from "@quarvel/features/wbb/names";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { deliveryAddressOf } from "../broadband/deliveryAddresses";
import { termsOf } from "../ledger/terms";
import { type KnownAddress, knownAddress } from "../shop/addresses";
import { internetExtras, internetPlans } from "../shop/catalogue/internet";
import { cartHasChanged } from "../shop/orders";
import { shopPictureUrl } from "../shop/pictures";
import { cartAnswer, veloraInCart } from "./cart";
import { homeAt } from "./feed";

const INTERNET_TYPES = { dsl: "DSL", fiber: "Fiber", fixedWireless: "Velora" };

/** Velora at one address, as it lies in the cart, with all that has to be settled before it is ordered. */
export function checkoutAt(call: Call): WbbCheckoutAnswer {
  const known = knownAddress(call.query.addressId ?? "");
  const line = veloraInCart(call, known) ?? cartHasChanged(call);
  const say = speaking(call);
  const home = homeAt(call, known);
  const chosen = deliveryAddressOf(call, line.id);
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
    legals: {
      followingTermsHeader: say("Please accept these terms to order.", "Acepta estos términos para pedir."),
      detailsWebLink: {
        prefix: say("You'll find all details at", "Encuentras todos los detalles en"),
        link: `${call.site}/legal/velora`,
        suffix: ".",
      },
      electronicConsent: say("Electronic consent.", "Consentimiento electrónico."),
      agreeToAllTermsCheckboxText: say(
        "By placing your order you agree to get its documents by e-mail instead of on paper.",
        "Al hacer tu pedido aceptas recibir sus documentos por correo electrónico y no en papel.",
      ),
      agreements: agreements(call),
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

function agreements(call: Call): WbbAgreement[] {
  const say = speaking(call);
  const agreement = (type: WBBLegalTypes, link: string, paragraphs: string[]): WbbAgreement => ({
    type,
    title: say(`I accept the <u>${link}</u>.`, `Acepto: <u>${link}</u>.`),
    link,
    html: paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join(""),
  });
  const [autopay] = termsOf(call.language, "AP");
  return [
    agreement(
      WBBLegalTypes.COMSUMER_SERVICE,
      say("Consumer Service Agreement", "Contrato de servicio al consumidor"),
      [
        say(
          "Velora is for your home at the address that you order it for. You can cancel at any time; the month that has begun is still billed.",
          "Velora es para tu hogar en la dirección del pedido. Puedes cancelar cuando quieras; el mes que ya empezó se cobra.",
        ),
        say(
          "The gateway stays ours. Send it back within 21 days after you cancel, or we charge $150.",
          "El equipo sigue siendo nuestro. Devuélvelo en los 21 días después de cancelar, o cobraremos $150.",
        ),
      ],
    ),
    {
      ...agreement(WBBLegalTypes.AUTOPAY, say("AutoPay terms", "Términos de AutoPay"), []),
      html: autopay?.content ?? "",
    },
    agreement(WBBLegalTypes.PAPERLESS, say("paperless billing disclosure", "Aviso de factura electrónica"), [
      say(
        "Your bills come by e-mail and stand in the app for 16 months. You can ask for paper at any time; your discount then ends.",
        "Tus facturas llegan por correo electrónico y quedan en la app 16 meses. Puedes pedir papel cuando quieras; entonces termina tu descuento.",
      ),
    ]),
  ];
}
