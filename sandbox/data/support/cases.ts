import { DAY_MS } from "../../frame/clock";
import { own } from "../../frame/guards";
import type { Localized } from "../../frame/language";
import { defineShare, type World } from "../../frame/world";

export interface CaseActivity {
  kind: "customerNote" | "agentAnswer" | "infoNeeded";
  /** An agent's answer may lie ahead: it shows once the clock has reached it. */
  at: number;
  text: Localized;
}

export interface Case {
  caseNumber: string;
  ban: string;
  title: Localized;
  openedAt: number;
  closedAt?: number;
  /** Oldest first. */
  activities: CaseActivity[];
}

export const casesOf = defineShare(({ customer, now }): Case[] => {
  if (customer.userId !== "jane") return [];
  const openedAt = now() - 3 * DAY_MS;
  return [
    {
      caseNumber: "CM2048117",
      ban: "004417285",
      title: { en: "A payment is missing", es: "Falta un pago" },
      openedAt,
      activities: [
        {
          kind: "customerNote",
          at: openedAt,
          text: {
            en: "I paid at a store last month, but it isn't on my bill.",
            es: "Pagué en una tienda el mes pasado, pero no aparece en mi factura.",
          },
        },
        {
          kind: "infoNeeded",
          at: openedAt + 2 * DAY_MS,
          text: {
            en: "Please send us the receipt, so that we can trace the payment.",
            es: "Envíanos el recibo para que podamos rastrear el pago.",
          },
        },
      ],
    },
  ];
});

/** One of the customer's cases; 403 for any other number. */
export const caseOf = (world: World, caseNumber: string): Case =>
  own(casesOf(world).find((found) => found.caseNumber === caseNumber));

export function caseState({ now }: World, { closedAt, activities }: Case) {
  if (closedAt !== undefined && closedAt <= now()) return "closed";
  const latest = activities.findLast(({ at }) => at <= now());
  return latest?.kind === "infoNeeded" ? "waitsForCustomer" : "open";
}
