/*
 * Answers a path with the small print of an offer in the language asked for. longLegal first
 * singles out the installments text, which is finished markup, then looks up the rest of the path
 * in OFFERS and falls back to the device offer. Heading, text and points are joined into HTML, and
 * a path ending in ".txt" has the tags taken out again at the very end.
 */
import type { Language } from "../../frame/language";

/**
 * The Record needs an entry for each Language, so an offer written in one language alone does not
 * compile. The points become list items in the order given.
 */
type Terms = Record<Language, { text: string; points: string[] }>;

/**
 * One heading for the offers that longLegal puts together; the installments text goes out without
 * it.
 */
const TITLE = { en: "Offer details", es: "Detalles de la oferta" };

/** By what follows "offers/" in the path. */
const OFFERS: Record<string, Terms> = {
  "add-wireless": {
    en: {
      text: "We check your phone by its IMEI, then you choose a plan. Your SIM comes by mail, or as an eSIM at once.",
      points: ["The phone has to be paid off and unlocked", "Your number moves within a day"],
    },
    es: {
      text: "Revisamos tu teléfono por su IMEI y luego eliges un plan. Tu SIM llega por correo, o al momento si es eSIM.",
      points: ["El teléfono debe estar pagado y desbloqueado", "Tu número se traslada en un día"],
    },
  },
  "trade-in": {
    en: {
      text: "Your credit comes in equal parts on the bills of the months in which you pay for your new phone.",
      points: [
        "Hand in your phone within 30 days after the new one has come",
        "Its condition must be what you told us",
        "Credits end when the line is canceled",
      ],
    },
    es: {
      text: "Tu crédito llega en partes iguales en las facturas de los meses en que pagas tu teléfono nuevo.",
      points: [
        "Entrega tu teléfono en los 30 días siguientes a recibir el nuevo",
        "Su estado debe ser el que nos dijiste",
        "Los créditos terminan al cancelar la línea",
      ],
    },
  },
  "keep-your-number": {
    en: {
      text: "The $120 come as bill credits in equal parts over the months in which you pay for your phone.",
      points: ["The number must be active with another carrier", "Credits end when the line is canceled"],
    },
    es: {
      text: "Los $120 llegan como créditos en partes iguales durante los meses en que pagas tu teléfono.",
      points: ["El número debe estar activo con otra compañía", "Los créditos terminan al cancelar la línea"],
    },
  },
  "whole-home": {
    en: {
      text: "The price covers as many extenders as your home needs, up to three. We replace them free of charge.",
      points: ["Quarvel gateway required", "Send the extenders back within 30 days after you cancel"],
    },
    es: {
      text: "El precio cubre los extensores que tu hogar necesite, hasta tres. Los reemplazamos sin costo.",
      points: [
        "Se requiere una puerta de enlace de Quarvel",
        "Devuelve los extensores en 30 días si cancelas",
      ],
    },
  },
  fiber: {
    en: {
      text: "The price holds for 12 months with AutoPay and paperless billing.",
      points: ["Taxes are extra", "No annual contract, and no fee for installation"],
    },
    es: {
      text: "El precio vale por 12 meses con AutoPay y factura electrónica.",
      points: ["Más impuestos", "Sin contrato anual ni costo de instalación"],
    },
  },
  plan: {
    en: {
      text: "The price is for one line with AutoPay and paperless billing, and holds for 24 months.",
      points: ["Taxes and fees are extra", "Data may be slower while the network is busy"],
    },
    es: {
      text: "El precio es por una línea con AutoPay y factura electrónica, y vale por 24 meses.",
      points: ["Más impuestos y cargos", "Los datos pueden ser más lentos si la red está ocupada"],
    },
  },
  strivo: {
    en: {
      text: "Strivo gives your phone's data right of way where many use the network at once. You can end it any day.",
      points: ["Unlimited Extra or Unlimited Premium required", "A 5G phone is needed"],
    },
    es: {
      text: "Strivo da prioridad a los datos de tu teléfono donde muchos usan la red a la vez. Puedes terminarlo cualquier día.",
      points: ["Se requiere Ilimitado Extra o Ilimitado Premium", "Se necesita un teléfono 5G"],
    },
  },
  travel: {
    en: {
      text: "A day lasts 24 hours from your first call, text or use of data abroad. You pay for ten days a bill at most.",
      points: ["Unlimited plan required", "Cruise ships and planes are not included"],
    },
    es: {
      text: "Un día dura 24 horas desde tu primera llamada, mensaje o uso de datos en el extranjero. Pagas diez días por factura como máximo.",
      points: ["Se requiere un plan ilimitado", "No incluye cruceros ni aviones"],
    },
  },
};

/**
 * Stands in for any path that OFFERS does not know, so an unknown or misspelt offer raises no
 * error but shows this text. Its strong element reaches the page because longLegal inserts the
 * text unescaped.
 */
const DEVICE_OFFER: Terms = {
  en: {
    text: "Monthly credits start within three bills and end when the line is canceled or the device is paid off. <strong>The rest of the price is then due.</strong>",
    points: ["Eligible unlimited plan required", "Taxes are due at the sale"],
  },
  es: {
    text: "Los créditos mensuales empiezan dentro de tres facturas y terminan al cancelar la línea o al pagar el equipo. <strong>Entonces vence el resto del precio.</strong>",
    points: ["Se requiere un plan ilimitado elegible", "Los impuestos se pagan en la compra"],
  },
};

/** Written by hand: words first, and markup in their midst. */
const INSTALLMENTS = {
  en: "Credit approval is required.<br><b>Trade-in:</b> Your old phone&rsquo;s value comes as credits on your bills.<br><b>Taxes:</b> Due on the full price when you buy.",
  es: "Se requiere aprobación de crédito.<br><b>Canje:</b> El valor de tu teléfono anterior llega como créditos en tus facturas.<br><b>Impuestos:</b> Se pagan sobre el precio total al comprar.",
};

/** Some offers still have their small print as plain text. */
export function longLegal(language: Language, path: string): string {
  // This has to come before the lookup: OFFERS has no entry for installments, so the path would
  // otherwise end at DEVICE_OFFER. The match is exact, and the text goes out as it is, without
  // heading or list.
  if (path === "offers/installments") return INSTALLMENTS[language];
  // "offers/fiber" is looked up as "fiber", and a path without the prefix is looked up as it
  // stands. An ending stays part of the key: "offers/fiber.txt" becomes "fiber.txt", which no
  // entry has, so it gets DEVICE_OFFER.
  const { text, points } = (OFFERS[path.replace("offers/", "")] ?? DEVICE_OFFER)[language];
  // Joined with an empty separator, because join would otherwise put commas between the items.
  const list = points.map((point) => `<li>${point}</li>`).join("");
  // Texts and points go in as markup, so a literal "<" in them would have to be written as an
  // entity.
  const html = `<h2>${TITLE[language]}</h2><div>${text}</div><ul>${list}</ul>`;
  // Each tag becomes a space rather than nothing, or the heading would run into the first word of
  // the text: "Offer details</h2><div>Monthly" turns into "Offer details  Monthly", with two
  // spaces. Runs of spaces stay, since trim clears just the two ends. Entities are not decoded, so
  // the texts that come this far use plain characters.
  return path.endsWith(".txt") ? html.replace(/<[^>]+>/g, " ").trim() : html;
}
