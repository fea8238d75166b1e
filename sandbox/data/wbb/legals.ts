/*
 * Builds the consent section that is shown before ordering: a header, a link to the full terms,
 * the paperless consent and three agreements to accept. legalsFooter words the frame and
 * agreements supplies the list, both in the language of the call. The AutoPay text is taken from
 * the ledger's terms, the other two are written here.
 */
import type { WbbAgreement, WbbLegals } from "@quarvel/features/wbb/feed";
import { WBBLegalTypes } from "@quarvel/features/wbb/names";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { termsOf } from "../ledger/terms";

/** All that has to be accepted before Velora is ordered. */
export function legalsFooter(call: GuestCall): WbbLegals {
  const say = speaking(call);
  return {
    followingTermsHeader: say("Please accept these terms to order.", "Acepta estos términos para pedir."),
    detailsWebLink: {
      prefix: say("You'll find all details at", "Encuentras todos los detalles en"),
      link: `${call.site}/legal/velora`,
      suffix: ".",
    },
    electronicConsent: say("Electronic consent.", "Consentimiento electrónico."),
    agreeToAllTermsCheckboxText: say(
      "By placing your order you agree to get its documents by email instead of on paper.",
      "Al hacer tu pedido aceptas recibir sus documentos por correo electrónico y no en papel.",
    ),
    termsAndConditionsAgreements: agreements(call),
  };
}

/**
 * The 21 days and the $150 for the gateway also stand in the terms of productPage, so both places
 * have to change together.
 */
function agreements(call: GuestCall): WbbAgreement[] {
  const say = speaking(call);
  // The title contains the exact words of link, underlined, so the two cannot drift apart. Each
  // paragraph becomes its own element in html, and an empty list gives an empty text.
  const agreement = (type: WBBLegalTypes, link: string, paragraphs: string[]): WbbAgreement => ({
    type,
    title: say(`I accept the <u>${link}</u>.`, `Acepto: <u>${link}</u>.`),
    link,
    html: paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join(""),
  });
  // Only the first entry is used. If there is none, the agreement keeps its title but has no text.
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
        "Your bills come by email and stay in the app for 16 months. You can ask for paper at any time; your discount then ends.",
        "Tus facturas llegan por correo electrónico y quedan en la app 16 meses. Puedes pedir papel cuando quieras; entonces termina tu descuento.",
      ),
    ]),
  ];
}
