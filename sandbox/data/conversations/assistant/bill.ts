/*
 * Answers questions about the bill, either with the newest bill in full or with what changed since
 * the one before. The wording of the question decides at the start; afterwards the "What changed?"
 * link on the bill's card leads to the `explain` step. The dialog in that explanation leads to
 * `help`, which goes on to the ways to pay or back to the topics. Each `choice` made here carries
 * the account's number, which the next step finds in `turn.text`, so the talk stays on one
 * account.
 */
import { BILLS_PAGE } from "../../bills/services";
import { breakdownOf } from "../../bills/statements";
import { dayText, dollars } from "../../bills/words";
import type { Account } from "../../customers";
import { ledgerOf } from "../../ledger/ledger";
import type { AssistantAnswer } from "../answers";
import { asksForChange, billChange, changedAccountOf } from "../billChange";
import { billedAccountOf, billIdOf, nameOfAccount } from "../effects";
import { whatIsOwed } from "../owed";
import { choice, defineScript, type Turn } from "../script";
import { SUBJECTS } from "../subjects";
import { CHARGES_MODAL, helpModal, money } from "./blocks/billModals";
import { block, subjectChips, withBlocks } from "./blocks/write";
import { offerWaysToPay } from "./pay";

function showBill(turn: Turn): AssistantAnswer {
  const { call, say, text } = turn;
  const account = billedAccountOf(call, text);
  const { bills, balanceCents } = ledgerOf(call, account);
  // The ledger lists bills from the newest on, so the first is the latest. An account that has
  // none gets a plain sentence, as there is nothing to break down.
  const [bill] = bills;
  if (!bill) return { response: say("You have no bill yet.", "Aún no tienes ninguna factura.") };
  // Section amounts are decimal text and go through `money`, while the bill's total is in cents
  // and goes straight to `dollars`. Total and balance are separate figures: the button to pay
  // depends on the balance, and at zero or below the `false` in its place is dropped by
  // `withBlocks`.
  const { period, sections } = breakdownOf(call, bill);
  const name = nameOfAccount(call, account);
  return {
    response: [
      whatIsOwed(turn, account, (amount) => `**${amount}**`),
      say("Here is your latest bill.", "Esta es tu última factura."),
    ].join(" "),
    ...withBlocks(
      block("list", {
        step: choice("bill", "explain", account.ban),
        casetype: "billView",
        cardHeader: { text: say("Your bill", "Tu factura"), description: `${name}, ${period}` },
        values: [
          ...sections.map(({ description, amount }) => ({
            displayName: description,
            displayText: money(amount),
            elementCase: "billView",
          })),
          { displayName: "Total", displayText: dollars(bill.cents), bold: true, divider: "small" },
        ],
        footerLinks: [
          {
            type: "downloadBill",
            displayName: say("Download bill (PDF)", "Descargar factura (PDF)"),
            apiUrl: billIdOf(account, bill),
          },
          {
            type: "modal",
            displayName: say("See all charges", "Ver todos los cargos"),
            apiUrl: CHARGES_MODAL + account.ban,
          },
          { displayName: say("What changed?", "¿Qué cambió?"), selectionValue: "change" },
          { displayName: say("Bill history", "Historial de facturas"), linkUrl: call.site + BILLS_PAGE },
        ],
      }),
      balanceCents > 0 &&
        block("button", {
          type: "Button",
          labels: SUBJECTS.pay.title[call.language],
          step: choice("pay", "account", account.ban),
        }),
    ),
  };
}

function explain(turn: Turn, account: Account): AssistantAnswer {
  const { call, say } = turn;
  // At most the two newest bills are compared; an account with a single bill gets a list of one.
  const bills = ledgerOf(call, account).bills.slice(0, 2);
  // Each bill becomes a pair of its day and its card, which `Object.fromEntries` turns into one
  // record. Keys must differ, since a second bill of the same day would replace the first.
  const compared = bills.map(({ day, cents }) => [
    day,
    { CardTitle: dayText(day, call.language, { month: "long", day: "numeric" }), Value: [dollars(cents)] },
  ]);
  // The order matters: each place in this array, counted from 1, becomes the step's title in the
  // drawer.
  const steps = [
    say(
      "**Monthly charges** are your plans, installments and add-ons.",
      "Los **cargos mensuales** son tus planes, cuotas y complementos.",
    ),
    say(
      "**One-time charges** are for what you used beyond them.",
      "Los **cargos únicos** son lo que usaste aparte.",
    ),
    say(
      "**Taxes and fees** depend on where you live.",
      "Los **impuestos y cargos** dependen de dónde vives.",
    ),
  ];
  return {
    response: billChange(turn, account),
    ...withBlocks(
      block("list", Object.fromEntries(compared)),
      block("Tip", {
        message: say("Every bill has the same three parts.", "Toda factura tiene las mismas tres partes."),
        drawer: {
          linkText: say("How to read your bill", "Cómo leer tu factura"),
          header: say("Read your bill", "Lee tu factura"),
          list: { values: steps.map((description, place) => ({ title: String(place + 1), description })) },
        },
      }),
      block("Modal", helpModal(call, account)),
    ),
  };
}

export default defineScript<AssistantAnswer>({
  // Typed words name no account for sure, so a question about a change goes through
  // `changedAccountOf`. The `explain` step below already has the number from the card that was
  // pressed.
  start: (turn) =>
    asksForChange(turn.text) ? explain(turn, changedAccountOf(turn.call, turn.text)) : showBill(turn),
  askToSignIn: ({ say }) => ({
    response: say("Sign in and I’ll show you your bill.", "Inicia sesión y te mostraré tu factura."),
    signInPrompted: true,
  }),
  steps: {
    explain: (turn) => explain(turn, billedAccountOf(turn.call, turn.text)),
    // Only "cancel" ends the matter; whatever else the dialog sends counts as wanting to pay.
    // `offerWaysToPay` reads the account's number from the same `turn.text`, so it needs no
    // further argument.
    help: (turn) =>
      turn.payload.formData.selectedValue === "cancel"
        ? {
            response: turn.say("All right. Anything else?", "De acuerdo. ¿Algo más?"),
            ...withBlocks(subjectChips(turn, "topics")),
          }
        : offerWaysToPay(turn),
  },
});
