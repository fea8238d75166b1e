/*
 * Leads the customer through a payment, from what is owed to the receipt. The start and the
 * `account` step both list the ways to pay; the one chosen comes to `way`, which opens the
 * matching form, and `submit` either drops the matter or charges through `pay`. What the steps
 * need to know travels in their text, first the account's number and then number and way together.
 * Both later steps look that number up among the customer's own accounts before they use it.
 */
import { ownAccount } from "../../../frame/guards";
import { dollars } from "../../bills/words";
import type { Account } from "../../customers";
import { isExpired, ledgerOf, storedMethod } from "../../ledger/ledger";
import { paymentLimitsOf } from "../../ledger/paymentPage";
import { decimalOf } from "../../ledger/wire";
import type { AssistantAnswer } from "../answers";
import { billedAccountOf, type Means, nameOfAccount, payFromDialog } from "../effects";
import { wayToPay, whatIsOwed } from "../owed";
import { choice, defineScript, type Turn } from "../script";
import { nameOf, payForm } from "./blocks/payForms";
import { block, subjectChips, withBlocks } from "./blocks/write";

export function offerWaysToPay(turn: Turn): AssistantAnswer {
  const { call, say, text } = turn;
  // The text is either what the customer typed or the account's number, when a button or the
  // bill's dialog led here.
  const account = billedAccountOf(call, text);
  const { methods } = ledgerOf(call, account);
  const { toPayCents } = paymentLimitsOf(call, account);
  const owed = whatIsOwed(turn, account, (amount) => `**${amount}**`);
  // With nothing to pay, the answer stops at what is owed and offers other subjects, so no form is
  // reached from here.
  if (toPayCents === 0) return { response: owed, ...withBlocks(subjectChips(turn, "bill", "topics")) };
  // Stored methods that have expired are left out, while a new card or bank account can always be
  // chosen. The `selectionValue` becomes `way` in the next step: "card", "bank" or the id of a
  // stored method.
  return {
    response: `${owed} ${wayToPay(turn, account)}`,
    ...withBlocks(
      block("Modal", {
        step: choice("pay", "way", account.ban),
        linkText: say("Choose how to pay", "Elegir cómo pagar"),
        headingText: say("Pay with", "Pagar con"),
        description: say("You can change the amount next.", "Después podrás cambiar el monto."),
        listMappingValues: [
          ...methods
            .filter((method) => !isExpired(call, method))
            .map((method) => ({ displayName: nameOf(turn, method), selectionValue: method.id })),
          { displayName: say("New card", "Tarjeta nueva"), selectionValue: "card" },
          { displayName: say("New bank account", "Cuenta bancaria nueva"), selectionValue: "bank" },
        ],
      }),
    ),
  };
}

function pay(turn: Turn, account: Account, amount: string, means: Means): AssistantAnswer {
  const { call, say } = turn;
  // A refused payment comes back as a result without `payment`, so it has to be told apart before
  // a receipt is written. The refusal's own words open the answer, and no `refresh` is sent, as
  // nothing was charged.
  const { payment, refusal } = payFromDialog(call, account, amount, means);
  if (!payment) {
    const advice = say(
      "Nothing was charged. You can try again above.",
      "No se cobró nada. Puedes intentarlo de nuevo arriba.",
    );
    return { response: `${refusal}\n\n${advice}`, jsondata: { isRefusal: true } };
  }
  // The sum comes from the payment as it was made, not from the text in the form, so message and
  // receipt agree with the ledger.
  const paid = dollars(payment.cents);
  return {
    response: say(
      `Thank you. Your payment of **${paid}** went through.`,
      `Gracias. Tu pago de **${paid}** se realizó.`,
    ),
    jsondata: { refresh: "BILL_PAY_STATUS_CHANGED" },
    ...withBlocks(
      block("list", {
        cardHeader: { text: say("Your receipt", "Tu recibo") },
        values: [
          { displayName: say("Account", "Cuenta"), displayText: nameOfAccount(call, account) },
          {
            displayName: say("Amount", "Monto"),
            displayText: paid,
            displayStatus: say("Completed", "Completado"),
          },
          { displayName: say("Confirmation", "Confirmación"), displayText: payment.confirmationNumber },
        ],
      }),
    ),
  };
}

/**
 * Anything but "card" and "bank" is taken for the id of a stored method. A number missing from the
 * form becomes an empty string, which leaves the decision to `payFromDialog`.
 */
function meansOf(way: string, form: Record<string, string>): Means {
  if (way === "card") return { cardNumber: form.cardNumber ?? "" };
  return way === "bank" ? { bankAccountNumber: form.bankAccountNumber ?? "" } : { storedMethodId: way };
}

export default defineScript<AssistantAnswer>({
  start: offerWaysToPay,
  steps: {
    account: offerWaysToPay,
    way(turn) {
      const { call, say, payload, text: ban } = turn;
      const way: string = payload.formData.selectedValue;
      const account = ownAccount(call.customer, ban);
      const ledger = ledgerOf(call, account);
      // Finds nothing when the way is "card" or "bank". That decides both the kind of form and its
      // title: a stored method goes by its name, the others by the words in `typed`.
      const stored = storedMethod(ledger, way);
      // With an amount, the form offers Apple Pay.
      const wallet = { producttype: "Quarvel", Amount: decimalOf(paymentLimitsOf(call, account).toPayCents) };
      const typed =
        way === "card"
          ? say("Pay by card", "Pagar con tarjeta")
          : say("Pay by bank account", "Pagar con cuenta bancaria");
      // Spreading `false` adds nothing, so the wallet's fields appear only for a ledger that has
      // wallets.
      return {
        response: say("Check the details, then pay.", "Revisa los datos y paga."),
        jsondata: { BanDetermined: account.ban, ...(ledger.hasWallets && wallet) },
        ...withBlocks(
          block(
            stored ? "Form" : "MultiForm",
            payForm(turn, account, way, stored ? nameOf(turn, stored) : typed),
          ),
        ),
      };
    },
    submit(turn) {
      const { call, say, text, payload } = turn;
      // Undoes what `payForm` joined: "123456789/bank" gives the number and "bank". The defaults
      // keep both as strings if a part is missing.
      const [ban = "", way = ""] = text.split("/");
      // Cancelling is settled first, before the account or any field of the form is read.
      if (payload.type === "Cancel") {
        return {
          response: say("All right, nothing was paid.", "De acuerdo, no se pagó nada."),
          ...withBlocks(subjectChips(turn, "pay", "topics")),
        };
      }
      const account = ownAccount(call.customer, ban);
      // Apple Pay sends its form data as an object with `amountDue`, not as a list of fields, so
      // it must branch off before the `map` below.
      if (payload.type === "ApplePay")
        return pay(turn, account, payload.formData.amountDue, { applePay: true });
      // Turns the list of fields into a record by key: a field with key "amount" and value "25.00"
      // is then read as `form.amount`. If a key came twice, the later value would count.
      const form = Object.fromEntries(
        payload.formData.map(({ key, value }: Record<string, string>) => [key, value]),
      );
      return pay(turn, account, form.amount, meansOf(way, form));
    },
  },
});
