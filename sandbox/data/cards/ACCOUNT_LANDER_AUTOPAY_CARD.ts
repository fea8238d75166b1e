/*
 * Builds the AutoPay card of the account in focus as off, on or paused. The ledger decides whether
 * a payment method is stored, and the bill service supplies the status, the date and the card's
 * expiry. Without an autoPayCTA on the service there is no card.
 */
import type { AutoPayCardData } from "@quarvel/features/bills/model";
import type { Call } from "../../frame/routes";
import { distinctName } from "../accountNames";
import { billServiceOf, impressionOf } from "../bills/services";
import { dayText, words } from "../bills/words";
import { ledgerOf, storedMethod } from "../ledger/ledger";
import { profileOf } from "../ledger/profiles";

export default function card(call: Call): AutoPayCardData | undefined {
  const text = words[call.language];
  const service = billServiceOf(call, call.account);
  if (!service.autoPayCTA) return undefined;

  const ledger = ledgerOf(call, call.account);
  const method = storedMethod(ledger, ledger.autopayMethodId);
  const { accounts } = call.customer;
  const name = distinctName(accounts, call.account, call.language);
  // The account is named only when the customer has several to tell apart.
  const title = accounts.length > 1 ? `AutoPay: ${name}` : "AutoPay";
  const always = { service, title, adb_reporting: impressionOf("MY PAYMENTS", "AutoPay") };
  // Without a stored method AutoPay counts as off, whatever status the service reports.
  if (!method)
    return {
      ...always,
      badge: { text: text.off, type: "badgeSecondaryNeutral" },
      subtitle: text.autopayOffer,
    };

  const { autoPayStatus, paymentDate, expired, abouttoexpire } = service.autoPayDetails ?? {};
  const { methodIcon, methodSubLabel } = profileOf(call, method);
  // A card is recognizable by its sublabel alone; other methods need their name in front.
  const paidWith = method.kind === "card" ? methodSubLabel : `${method.name} ${methodSubLabel}`;
  const isPaused = autoPayStatus === "Paused_BalanceDue";
  // The payment date is shown only when a payment is still to come, so a paused or already applied
  // one drops it.
  const isNext = !isPaused && autoPayStatus !== "Applied_NoActionRequired";
  // Expired wins over about to expire. When neither holds, the alert is left out.
  const warning = (expired && text.cardExpired) || (abouttoexpire && text.cardExpires);
  return {
    ...always,
    badge: isPaused
      ? { text: text.paused, type: "badgeSecondaryActive" }
      : { text: text.on, type: "badgeSecondarySuccess" },
    methodIcon,
    paymentMethod:
      paymentDate && isNext ? text.onDay(paidWith, dayText(paymentDate, call.language)) : paidWith,
    subtitle: isPaused ? text.autopayResumes : undefined,
    billAndPaymentStatus: warning
      ? { alertStatus: { icon: "WARNING", primaryText: warning, secondaryText: text.updateCard } }
      : undefined,
  };
}
