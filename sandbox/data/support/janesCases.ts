/*
 * Makes the sample cases of one customer. Times are counted back from the given moment, so the
 * cases have the same ages whenever they are made. Cases are listed newest first and activities
 * oldest first, the orders that the code reading them relies on.
 */
import { DAY_MS, HOUR_MS } from "../../frame/clock";
import type { Case, CaseActivity } from "./caseModel";

/**
 * The two accounts that the sample cases belong to.
 */
const [WIRELESS, INTERNET] = ["004417285", "318820417"];

const ROOMS = [
  ["kitchen", "la cocina"],
  ["office", "la oficina"],
  ["bedroom", "el dormitorio"],
  ["garage", "el garaje"],
  ["living room", "la sala"],
] as const;

/** One that waits for her, one at its message limit, and two that are closed. */
export function janesCases(now: number, messageLimit: number): Case[] {
  const daysAgo = (days: number) => now - days * DAY_MS;
  // Shortens an activity to one call. It takes no file name, so the sample cases show no files.
  const said = (kind: CaseActivity["kind"], at: number, en: string, es: string): CaseActivity => ({
    kind,
    at,
    text: { en, es },
  });

  // One customer note for each message the limit allows, so this case is exactly full and follows
  // the limit if that changes.
  const dropReports = Array.from({ length: messageLimit }, (_, count) => {
    // The rooms start over after the fifth; with ten reports each comes up twice.
    const [room, cuarto] = ROOMS[count % ROOMS.length]!;
    // Each report is 19 hours after the one before: a day later, less five hours. The first is 12
    // days old, the second 11 days and 5 hours, the tenth 4 days and 21 hours. They fall between
    // the opening 13 days ago and the agent's answer 2 days ago, which holds for up to 13 reports;
    // a fourteenth would come after that answer and break the order.
    const at = daysAgo(12 - count) - 5 * count * HOUR_MS;
    return said(
      "customerNote",
      at,
      `It dropped again, this time in the ${room}.`,
      `Se cortó otra vez, ahora en ${cuarto}.`,
    );
  });

  // The openings lie 3, 13, 34 and 71 days back. The first case ends in infoNeeded, so it waits
  // for the customer. The last two have a closing date in the past and no rating, so they ask for
  // feedback.
  return [
    {
      caseNumber: "CM2048117",
      ban: WIRELESS,
      topic: "Payment",
      title: { en: "A payment is missing", es: "Falta un pago" },
      summary: { en: "$60.00, paid at a store", es: "$60.00, pagados en una tienda" },
      openedAt: daysAgo(3),
      activities: [
        said(
          "customerNote",
          daysAgo(3),
          "I paid at a store last month, but it isn't on my bill.",
          "Pagué en una tienda el mes pasado, pero no aparece en mi factura.",
        ),
        said(
          "infoNeeded",
          daysAgo(1),
          "Please send us the receipt, so that we can trace the payment.",
          "Envíanos el recibo para que podamos rastrear el pago.",
        ),
      ],
    },
    {
      caseNumber: "CM2046950",
      ban: INTERNET,
      topic: "Device",
      title: { en: "The connection keeps dropping", es: "La conexión se corta" },
      summary: { en: "Gateway QG-620", es: "Gateway QG-620" },
      description: {
        en: "The Wi-Fi is gone for a minute or two, most evenings.",
        es: "El Wi-Fi se va uno o dos minutos casi todas las noches.",
      },
      openedAt: daysAgo(13),
      activities: [
        ...dropReports,
        said(
          "agentAnswer",
          daysAgo(2),
          "Thanks for the reports. Our network team is watching your line this week.",
          "Gracias por los avisos. Nuestro equipo de red vigila tu línea esta semana.",
        ),
      ],
    },
    {
      caseNumber: "CM2039482",
      ban: WIRELESS,
      topic: "Payment",
      title: { en: "I need a refund", es: "Necesito un reembolso" },
      summary: { en: "$25.00, charged twice", es: "$25.00, cobrados dos veces" },
      openedAt: daysAgo(34),
      closedAt: daysAgo(22),
      activities: [
        said(
          "customerNote",
          daysAgo(34),
          "My card was charged twice for the same payment.",
          "Me cobraron dos veces el mismo pago.",
        ),
        said(
          "agentAnswer",
          daysAgo(22),
          "We've sent $25.00 back to your card. We're sorry that it took so long.",
          "Devolvimos $25.00 a tu tarjeta. Lamentamos la demora.",
        ),
      ],
    },
    {
      caseNumber: "CM2031206",
      ban: WIRELESS,
      topic: "Device",
      title: { en: "It doesn't turn on or charge", es: "No enciende o no carga" },
      summary: { en: "Slate 8, (555) 010-0144", es: "Slate 8, (555) 010-0144" },
      openedAt: daysAgo(71),
      closedAt: daysAgo(69),
      activities: [
        said("customerNote", daysAgo(71), "The tablet stopped charging.", "La tableta dejó de cargar."),
        said(
          "agentAnswer",
          daysAgo(69),
          "The charger was faulty. A new one is on its way, at no cost.",
          "El cargador estaba dañado. Te enviamos uno nuevo sin costo.",
        ),
      ],
    },
  ];
}
