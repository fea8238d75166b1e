/*
 * Puts an account's balance into one sentence and says what can be done about it. `whatIsOwed`
 * reads the ledger and returns at the first case that fits, so the order of its checks matters.
 * `wayToPay` is a separate sentence that can follow it.
 */
import { dayOf } from "../../frame/clock";
import { dayText, dollars } from "../bills/words";
import type { Account } from "../customers";
import { centsAfterScheduled, isAutopaid, ledgerOf, scheduledPaymentOf } from "../ledger/ledger";
import { paymentLimitsOf } from "../ledger/paymentPage";
import { nameOfAccount } from "./effects";
import type { Turn } from "./script";

/** What is to be paid for an account, until when, and whether something pays it without the customer. */
export function whatIsOwed(
  { call, say }: Turn,
  account: Account,
  emphasize = (amount: string) => amount,
): string {
  const ledger = ledgerOf(call, account);
  // Without a due day in the ledger, today is taken.
  const { balanceCents, pastDueCents, dueDay = dayOf(call) } = ledger;
  // False for a customer with one account, who needs no name; both insertions are then empty.
  const name = call.customer.accounts.length > 1 && nameOfAccount(call, account);
  const [of, de] = name ? [` for ${name}`, ` de ${name}`] : ["", ""];
  if (balanceCents <= 0)
    return say(`You have nothing to pay${of} right now.`, `No tienes nada que pagar${de} en este momento.`);

  const due = dayText(dueDay, call.language);
  const planned = scheduledPaymentOf(ledger);
  // A plan that leaves something open falls through, so the customer still hears the debt.
  if (planned && centsAfterScheduled(ledger) === 0) {
    const [amount, day] = [emphasize(dollars(planned.cents)), dayText(planned.day, call.language)];
    return say(
      `You have arranged to pay ${amount}${of} on ${day}.`,
      `Acordaste pagar ${amount}${de} el ${day}.`,
    );
  }
  const owed = emphasize(dollars(balanceCents));
  // Only part is late: of 12000 cents 5000 may be past due, and both amounts are told. If all is
  // late, the next case needs just one.
  if (pastDueCents > 0 && pastDueCents < balanceCents) {
    const late = dollars(pastDueCents);
    return say(
      `You owe ${owed}${of}, and ${late} of it was due on ${due}.`,
      `Debes ${owed}${de}, y ${late} vencieron el ${due}.`,
    );
  }
  if (pastDueCents > 0)
    return say(`You owe ${owed}${of}, and it was due on ${due}.`, `Debes ${owed}${de} y venció el ${due}.`);
  if (isAutopaid(ledger))
    return say(`AutoPay pays ${owed}${of} on ${due}.`, `AutoPay paga ${owed}${de} el ${due}.`);
  return say(`You owe ${owed}${of}, due on ${due}.`, `Debes ${owed}${de} y vence el ${due}.`);
}

/** What a customer can do about it now. */
export function wayToPay({ call, say }: Turn, account: Account): string {
  const { toPayCents } = paymentLimitsOf(call, account);
  if (toPayCents === 0) return say("You can also pay ahead.", "También puedes pagar por adelantado.");
  return isAutopaid(ledgerOf(call, account))
    ? say("You can also pay it now.", "También puedes pagar ahora.")
    : say("How would you like to pay?", "¿Cómo quieres pagar?");
}
