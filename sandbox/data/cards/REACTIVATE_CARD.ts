/*
 * Tells a customer with suspended wireless service how to get it back, and returns undefined when
 * no account qualifies.
 */
import type { ReactivateData } from "@quarvel/features/services/classic";
import type { Card } from "../../frame/pages";

const WORDS = {
  en: {
    reactivateDescription:
      "Your wireless service is suspended. Pay your past-due balance to get it back within minutes, or call us.",
    reactivateCallText: "Call to reactivate",
  },
  es: {
    reactivateDescription:
      "Tu servicio móvil está suspendido. Paga tu saldo vencido para recuperarlo en minutos, o llámanos.",
    reactivateCallText: "Llamar para reactivar",
  },
};

/**
 * One account must meet all three conditions itself: a suspended account without lines next to an
 * active one with lines gives no card.
 */
const card: Card = ({ customer, language }): ReactivateData | undefined =>
  customer.accounts.some(({ status, lines, hold }) => lines.length > 0 && status === "suspended" && !hold)
    ? { ...WORDS[language], reactivateCustomerServiceNumber: "800.555.0100" }
    : undefined;

export default card;
