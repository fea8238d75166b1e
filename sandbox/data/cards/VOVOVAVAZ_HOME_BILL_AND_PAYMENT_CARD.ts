/*
 * Supplies the home bill card: the bill services of the call and, in the customer's language, the
 * messages for a due, overdue or failed payment. It sends every message each time and doesn't
 * choose which one applies.
 */
import type { HomeBillCardData, PriorityLabels } from "@quarvel/features/bills/model";
import type { Language } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { billServicesOf } from "../bills/services";
import { words } from "../bills/words";

/**
 * `Required` makes the compiler reject a language that lacks one of the messages.
 * `[[DUE_PLACEHOLDER]]` must survive translation unchanged: it marks where the due day goes, and
 * "today" and "tomorrow" are sent as separate labels.
 */
const LABELS: Record<Language, Required<PriorityLabels>> = {
  en: {
    billingIsPastDuePriorityMessage: "Your bill is past due",
    billingIsDuePriorityMessage: "Your bill is due [[DUE_PLACEHOLDER]]",
    billDueTodayLabel: "today",
    billDueTomorrowLabel: "tomorrow",
    paymentMethodExpiredPriorityMessage: "Your AutoPay card has expired",
    paymentFailedPriorityMessage: "Your last payment didn't go through",
  },
  es: {
    billingIsPastDuePriorityMessage: "Tu factura está vencida",
    billingIsDuePriorityMessage: "Tu factura vence [[DUE_PLACEHOLDER]]",
    billDueTodayLabel: "hoy",
    billDueTomorrowLabel: "mañana",
    paymentMethodExpiredPriorityMessage: "Tu tarjeta de AutoPay venció",
    paymentFailedPriorityMessage: "Tu último pago no se procesó",
  },
};

export default function card(call: Call): HomeBillCardData {
  return {
    services: billServicesOf(call),
    cardTitle: words[call.language].cardTitle,
    templateIndex: 1,
    vovOvavazBillingLabels: { billAndPayForYouCardLabels: LABELS[call.language] },
  };
}
