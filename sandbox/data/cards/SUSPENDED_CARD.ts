/*
 * Explains why the viewed line can't be used and offers the one button that helps. The line's
 * state picks among three versions: suspended by the customer, not activated yet, or suspended for
 * non-payment. Any other state yields no card.
 */
import type { SuspendedData } from "@quarvel/features/wireless/hub";
import type { Call } from "../../frame/routes";
import { viewOf } from "../device-hub/view";
import { isOnItsWay } from "../wireless/lines";

export default function card(call: Call): SuspendedData | undefined {
  const { line, state, say, link } = viewOf(call);
  const description = say(
    "It can’t call, text or use data. Emergency calls still work.",
    "No puede llamar, enviar mensajes ni usar datos. Las llamadas de emergencia sí funcionan.",
  );
  // Here and for a line not yet activated the customer can act alone, so `isEligibleToReactivate`
  // is set. The unpaid case leaves it out and sends `involuntaryMessage` instead.
  if (state === "suspendedByChoice") {
    return {
      title: say(`You suspended the line for ${line.name}`, `Suspendiste la línea de ${line.name}`),
      description,
      isEligibleToReactivate: true,
      button: link("Reactivate line", "Reactivar la línea", "/acctmgmt/wireless/reactivate"),
    };
  }
  if (state === "notActivated") {
    return {
      title: say("This line isn’t active yet", "Esta línea aún no está activa"),
      description,
      isEligibleToReactivate: true,
      button: isOnItsWay(call, line)
        ? link("Track your order", "Seguir tu pedido", "/acctmgmt/orders")
        : link("Activate this line", "Activar esta línea", "/acctmgmt/wireless/activate"),
    };
  }
  // By now only the unpaid suspension still has a card to show. Its button carries the line's own
  // `ban`, so the payment flow opens for the account that owes.
  if (state !== "suspendedUnpaid") return undefined;
  return {
    title: say("This line is suspended", "Esta línea está suspendida"),
    description,
    involuntaryMessage: say(
      "Pay your past-due balance and service comes back within minutes.",
      "Paga tu saldo vencido y el servicio vuelve en minutos.",
    ),
    button: {
      ...link("Make a payment", "Hacer un pago", "native://payment"),
      pageParams: { accountNumber: line.ban },
    },
  };
}
