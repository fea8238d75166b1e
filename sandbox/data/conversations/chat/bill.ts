/*
 * Explains a bill in the chat: a card with its sections and total, a modal with the single
 * charges, and a second step with tips. The account and the month come from the customer's own
 * words, so the sentences that the list of earlier bills sends must contain names and months in
 * the form that `start` looks for. The tips step gets its account number from the chip that
 * `start` drew. Links on the cards open modals by id, and both steps add those modals to the
 * components that `withCards` returns.
 */
import type { ModalContent } from "@quarvel/features/chat/cards";
import { ownAccount } from "../../../frame/guards";
import { breakdownOf } from "../../bills/statements";
import { dayText, dollars } from "../../bills/words";
import type { Account } from "../../customers";
import { ledgerOf } from "../../ledger/ledger";
import type { Bill } from "../../ledger/types";
import type { ChatAnswer } from "../answers";
import { asksForChange, billChange, changedAccountOf } from "../billChange";
import { billedAccountOf, billIdOf, nameOfAccount } from "../effects";
import { whatIsOwed } from "../owed";
import { choice, defineScript, type Turn } from "../script";
import { SUBJECTS } from "../subjects";
import { iconUrl } from "./cards/pictures";
import { card, chips, modalComponent, withCards } from "./cards/write";

/**
 * The breakdown has amounts as decimal strings in dollars, while `dollars` takes cents: "12.50"
 * becomes 1250.
 */
const money = (decimal: string) => dollars(Number(decimal) * 100);

/**
 * Jumps into the pay script at its `account` step, with the account number as that step's text.
 */
const payChip = ({ call }: Turn, { ban }: Account) => ({
  labels: SUBJECTS.pay.title[call.language],
  value: choice("pay", "account", ban),
});

/**
 * Used both to write the month into a sentence and to find it there again, so the two spellings
 * can't drift apart.
 */
const monthOf = ({ call }: Turn, { day }: Bill) =>
  dayText(day, call.language, { month: "long", year: "numeric" });

/** A press on a month asks for its bill. */
function earlierBills(turn: Turn, account: Account): ModalContent {
  // The account is named only if the customer has more than one. With a single account `name` is
  // false and both endings stay empty.
  const { call, say } = turn;
  const name = call.customer.accounts.length > 1 && nameOfAccount(call, account);
  const [of, de] = name ? [` for ${name}`, ` de ${name}`] : ["", ""];
  return {
    title: say("Your last bills", "Tus últimas facturas"),
    mappings: { displayName: "month", displayText: "total" },
    values: ledgerOf(call, account)
      .bills.slice(0, 4)
      .map((bill) => {
        const month = monthOf(turn, bill);
        // The sentence sent by a press is read by `start`, which searches it for the same month
        // text and picks the account from it.
        return {
          month,
          total: dollars(bill.cents),
          clickable: true,
          selectionValue: say(`Explain my bill of ${month}${of}`, `Explicar mi factura de ${month}${de}`),
        };
      }),
  };
}

/**
 * The answers sit folded in the list, and the modal is opened from the first tip under the id
 * "questions".
 */
const commonQuestions = ({ say }: Turn): ModalContent => ({
  title: say("Common questions", "Preguntas frecuentes"),
  listType: "accordian",
  values: [
    {
      title: say("Why did my total change?", "¿Por qué cambió mi total?"),
      description: say(
        "Days abroad, a new device or an offer that ended are the usual reasons.",
        "Suele deberse a días en el extranjero, un equipo nuevo o una oferta que terminó.",
      ),
    },
    {
      title: say("What are taxes and fees?", "¿Qué son los impuestos y cargos?"),
      description: say(
        "The government sets the taxes and some fees, such as the one for 911. Quarvel sets the others.",
        "El gobierno fija los impuestos y algunos cargos, como el del 911. Quarvel fija los demás.",
      ),
    },
  ],
});

/**
 * The message is HTML, so an edit has to keep its tags balanced in both languages.
 */
const aboutAutopay = ({ say }: Turn): ModalContent => ({
  title: say("How AutoPay works", "Cómo funciona AutoPay"),
  message: say(
    "<p>We pay your bill on its due date, with the method you choose.</p><ul><li>You get a reminder 3 days before.</li><li>You can turn it off at any time.</li></ul>",
    "<p>Pagamos tu factura en su fecha de vencimiento, con el método que elijas.</p><ul><li>Recibes un aviso 3 días antes.</li><li>Puedes desactivarlo cuando quieras.</li></ul>",
  ),
});

function start(turn: Turn): ChatAnswer {
  const { call, say } = turn;
  const isAboutChange = asksForChange(turn.text);
  // A question about a changed total may concern another account than a plain question about the
  // bill, so each has its own way to pick one.
  const account = (isAboutChange ? changedAccountOf : billedAccountOf)(call, turn.text);
  const { bills } = ledgerOf(call, account);
  // The newest bill comes first and is skipped here. A customer who names its month thus gets the
  // usual answer about the latest bill, as does one who names a month without a bill.
  const earlier = bills.slice(1).find((past) => turn.text.includes(monthOf(turn, past)));
  const bill = earlier ?? bills[0];
  // An account without any bill ends here, since the breakdown below needs one.
  if (!bill)
    return { response: say("Your first bill isn’t ready yet.", "Tu primera factura aún no está lista.") };

  // Sections become the rows, and the total is added from the bill itself, not summed from them.
  const { period, sections } = breakdownOf(call, bill);
  const cards = withCards(
    turn,
    card("ListCard", {
      cardHeader: {
        text: earlier
          ? say(`Bill of ${monthOf(turn, earlier)}`, `Factura de ${monthOf(turn, earlier)}`)
          : say("Your latest bill", "Tu última factura"),
        description: `${nameOfAccount(call, account)}, ${period}`,
        imageUrl: iconUrl(call, "documents/functional-icon_bill_32.svg"),
      },
      mappings: { displayName: "charge", displayText: "cost" },
      values: [
        ...sections.map(({ description, amount }) => ({ charge: description, cost: money(amount) })),
        { charge: "Total", cost: dollars(bill.cents), bold: true },
      ].map((row) => ({ ...row, elementCase: "billView" })),
      footerLinks: [
        { displayName: say("See every charge", "Ver todos los cargos"), modalIdToOpen: "charges" },
        {
          displayName: say("Download PDF", "Descargar PDF"),
          type: "downloadBill",
          selectionValue: billIdOf(account, bill),
        },
      ],
    }),
    chips([
      { labels: say("Show me tips", "Ver consejos"), value: choice("bill", "tips", account.ban) },
      payChip(turn, account),
    ]),
  );
  // Sections without items add nothing to this list. The id must equal the `modalIdToOpen` of the
  // footer link, or that link opens nothing.
  const charges = {
    id: "charges",
    title: say("Your charges", "Tus cargos"),
    values: sections
      .flatMap(({ items }) => items ?? [])
      .map(({ description, amount }) => ({ displayName: description, displayText: money(amount) })),
  };
  // An earlier month wins over a question about change, because the card then shows that month.
  // `components` has to follow the spread, or the cards' own list would replace the one with the
  // modal.
  return {
    response: earlier
      ? say("Here is that month’s bill.", "Esta es la factura de ese mes.")
      : isAboutChange
        ? billChange(turn, account)
        : whatIsOwed(turn, account, (amount) => `<b>${amount}</b>`),
    ...cards,
    components: [...cards.components, modalComponent([charges])],
  };
}

/**
 * The text of this turn is the account number from the chip's choice, not words that the customer
 * typed.
 */
function tips(turn: Turn): ChatAnswer {
  const { call, say, text: ban } = turn;
  const account = ownAccount(call.customer, ban);
  const values = [
    {
      message: say("A look back shows what is new this month.", "Mirar atrás muestra qué cambió este mes."),
      cta: [
        { label: say("Compare my bills", "Comparar mis facturas"), modalIdToOpen: "earlier" },
        { label: say("Common questions", "Preguntas frecuentes"), modalIdToOpen: "questions" },
      ],
    },
    {
      message: say("With AutoPay you never miss a due date.", "Con AutoPay nunca se te pasa un vencimiento."),
      cta: [
        {
          label: say("How it works", "Cómo funciona"),
          type: "button" as const,
          opens: "drawer" as const,
          modalIdToOpen: "autopay",
        },
      ],
    },
  ];
  const cards = withCards(turn, card("TipMessage", { values }), chips([payChip(turn, account)]));
  // These three ids are the ones that the buttons of the tips above refer to; rename them in both
  // places.
  const modals = modalComponent([
    { id: "earlier", ...earlierBills(turn, account) },
    { id: "questions", ...commonQuestions(turn) },
    { id: "autopay", ...aboutAutopay(turn) },
  ]);
  return { ...cards, components: [...cards.components, modals] };
}

export default defineScript<ChatAnswer>({ start, steps: { tips } });
