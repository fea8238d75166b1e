/*
 * Lists the shop's promotions in the caller's language, those of the trial first and then three
 * fixed ones. Each fixed entry carries its own wording, the path it leads to, the names of its
 * pictures and its small print in a short and a long form. Nothing is stored between calls, so a
 * change of language shows with the next one.
 */
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { trialOffersOf } from "../trial/offers";

/** The promotions that every generation of the shop shows. */
export function offersOf(call: GuestCall) {
  // Bound to this call once; each text below then gives its English and its Spanish version, in
  // that order.
  const say = speaking(call);
  // The trial's offers are spread in front, so a fixed promotion has no fixed index; find one by
  // its name. As const keeps names, paths and picture keys as exact types. The three share the
  // same fields, which is why the last one states an undefined eyebrow. Its legalHtml separates
  // sentences with a line break where the others use paragraphs, so whatever shows these texts
  // meets both forms.
  return [
    ...trialOffersOf(call),
    {
      name: "Trade in",
      path: "/buy/phones",
      poster: "tradeInPoster",
      picture: "phones",
      eyebrow: say("Phones", "Teléfonos"),
      title: say("Trade in, trade up", "Canjea el tuyo y estrena"),
      subTitle: say(
        "Get up to $800 for the phone you have when you choose a new one.",
        "Recibe hasta $800 por tu teléfono actual al elegir uno nuevo.",
      ),
      shortLegal: say("Paid as bill credits over 36 months.", "En créditos en tu factura por 36 meses."),
      legalHtml: say(
        "<p>Requires a new phone on a 36-month installment plan and an unlimited plan.</p><p>Your credit depends on the model and condition of your phone and starts within three bills. If you cancel the line, credits end and the rest of the price is due.</p>",
        "<p>Requiere un teléfono nuevo a 36 cuotas y un plan ilimitado.</p><p>El crédito depende del modelo y estado de tu teléfono y empieza en un plazo de tres facturas. Si cancelas la línea, los créditos terminan y vence el saldo.</p>",
      ),
    },
    {
      name: "Bundle",
      path: "/internet/fiber",
      poster: "bundlePoster",
      picture: "bundle",
      eyebrow: say("Wireless and internet", "Móvil e internet"),
      title: say("Better together", "Mejor juntos"),
      subTitle: say(
        "Phones and home internet in one app, and $10 off your internet every month with AutoPay.",
        "Teléfonos e internet en una sola app, y $10 menos cada mes en internet con AutoPay.",
      ),
      shortLegal: say("Not available everywhere.", "No disponible en todas partes."),
      legalHtml: say(
        "<p>The discount applies to the monthly price of a fiber or Velora plan for as long as you keep AutoPay and paperless billing.</p>",
        "<p>El descuento se aplica al precio mensual de un plan de fibra o Velora mientras conserves AutoPay y la factura electrónica.</p>",
      ),
    },
    {
      name: "Bring your phone",
      path: "/buy/byod",
      poster: "ownPhonePoster",
      picture: "ownPhone",
      eyebrow: undefined,
      title: say("Keep the phone you love", "Conserva tu teléfono"),
      subTitle: say(
        "Bring your phone and your number. You pay for your plan alone.",
        "Trae tu teléfono y tu número. Solo pagas tu plan.",
      ),
      shortLegal: say("For new lines.", "Para líneas nuevas."),
      legalHtml: say(
        "For new lines on an unlimited plan.\nYour phone must be unlocked and work on our network.",
        "Para líneas nuevas con un plan ilimitado.\nTu teléfono debe estar desbloqueado y funcionar en nuestra red.",
      ),
    },
  ] as const;
}
