/*
 * Turns the ledger of an account into the record that the app shows for it: name, icon, amounts,
 * dates and the state of AutoPay. Reading the ledger first books the bills and payments that have
 * come due, and every amount is then taken from that one object, so the parts of the record agree
 * with each other. Cents and days are put into the app's formats on the way out.
 */
import type { AutoPayDetails, BillingService } from "@quarvel/features/payments/model";
import type { Language } from "../../frame/language";
import type { World } from "../../frame/world";
import { accountName } from "../accountNames";
import type { Account } from "../customers";
import { autopaymentOf, isAutopayPaused, ledgerOf, scheduledPaymentOf } from "./ledger";
import type { Ledger } from "./types";
import { amountOf, decimalOf, utcMidnight } from "./wire";

/** An account and what it owes, as every bill card and the payment page get it. */
export function billingServiceOf(world: World, account: Account, language: Language): BillingService {
  const ledger = ledgerOf(world, account);
  const scheduled = scheduledPaymentOf(ledger);
  // A missing due day or scheduled payment stays undefined. A credit of -500 cents goes into
  // amount with its sign, but into the summary's amountDue as 500.
  return {
    accountNumber: account.ban,
    serviceName: accountName(account, language),
    serviceAddress: account.internet?.address.street,
    serviceIcon: iconOf(account),
    combinedAccountType: account.combinedBill ? "Combined" : "Single",
    isDravielBan: account.internet?.kind === "fixedWireless",
    isPastDue: ledger.pastDueCents > 0,
    isAutoPay: ledger.autopayMethodId !== undefined,
    amount: amountOf(ledger.balanceCents),
    scheduledPayment: scheduled && {
      amount: amountOf(scheduled.cents),
      scheduledPaymentDate: utcMidnight(scheduled.day),
    },
    autoPayDetails: autoPayDetailsOf(ledger),
    accountBalanceSummaryDetails: {
      billDueDate: ledger.dueDay && utcMidnight(ledger.dueDay),
      amountDue: decimalOf(Math.abs(ledger.balanceCents)),
      amountPastDue: decimalOf(ledger.pastDueCents),
    },
  };
}

function iconOf({ internet }: Account): BillingService["serviceIcon"] {
  if (!internet) return "wireless";
  return internet.kind === "fixedWireless" ? "draviel" : "internetAndHome";
}

/**
 * The order of the checks counts: each status below assumes that the cases above it are ruled out.
 */
function autoPayDetailsOf(ledger: Ledger): AutoPayDetails {
  if (!ledger.autopayMethodId) return { enrolled: false, autoPayStatus: "NotAvailable" };
  // With nothing to pay, a credit included, it matters who paid: a balance that AutoPay brought to
  // 0 is "Applied", one that the customer paid by hand is "NotScheduled".
  if (!ledger.dueDay || ledger.balanceCents <= 0) {
    const paid = autopaymentOf(ledger);
    return paid
      ? { enrolled: true, autoPayStatus: "Applied_NoActionRequired", paymentDate: utcMidnight(paid.day) }
      : { enrolled: true, autoPayStatus: "NotScheduled_NoActionRequired_NoBalanceDue" };
  }
  // Comes before the question of a pause, so an enrolled account with a late amount gets no
  // paymentDate, paused or not.
  if (ledger.pastDueCents > 0) return { enrolled: true, autoPayStatus: "NotScheduled_NotReady_BalanceDue" };
  // A paused bill still names its due day, but there is no automatic payment left to cancel.
  const isPaused = isAutopayPaused(ledger);
  return {
    enrolled: true,
    autoPayStatus: isPaused ? "Paused_BalanceDue" : "Scheduled_NoActionRequired",
    paymentDate: utcMidnight(ledger.dueDay),
    cancelNextAutopayPaymentAllowed: !isPaused,
  };
}
