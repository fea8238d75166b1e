/*
 * Builds the question steps of a support case about a payment. Steps are records looked up by key,
 * and an option or form leads on through a destination whose paramsKey names the next step, so
 * keys and destinations have to change together. The path starts at paymentAccount and
 * paymentIssue, then reaches one of the dynamic steps, which read the ledger and the account in
 * the call. From there it branches by issue and comes back together at forms that lead to the
 * summary. Texts are picked in the call's language while a step is built.
 */
import {
  type CasePayment,
  type Destination,
  type FormField,
  CaseCreationInputFieldId as Id,
  PaymentId,
  PaymentIssueType,
  CaseCreationRowId as RowId,
  type Step,
  type StepOption,
} from "@quarvel/features/support/case-names";
import { type Localized, speaking } from "../../../frame/language";
import type { Call } from "../../../frame/routes";
import { BILL_PAGE } from "../../bills/services";
import { ledgerOf } from "../../ledger/ledger";
import type { Instrument } from "../../ledger/types";
import { decimalOf } from "../../ledger/wire";
import { dayText } from "../caseList";
import {
  answer,
  CONTACT_NUMBERS,
  caseAccount,
  clickTo,
  languageField,
  TO_SUMMARY,
  toDecoratedForm,
  toDisclaimer,
  toDynamic,
  toForm,
  toOptions,
} from "./steps";

/**
 * Serves two readers: paymentSteps takes the option titles from it, and submit takes the title of
 * the opened case. A type missing here can't be offered below and is refused on submission.
 */
export const PAYMENT_ISSUES: Record<string, Localized> = {
  [PaymentIssueType.PAYMENT_MISSING]: { en: "My payment is missing", es: "No aparece mi pago" },
  [PaymentIssueType.REFUND]: { en: "I need a refund", es: "Necesito un reembolso" },
  [PaymentIssueType.WRONG_ACCOUNT]: { en: "I paid the wrong account", es: "Pagué a la cuenta equivocada" },
};

/**
 * Spread into options that show an icon or extra lines beside the title.
 */
const COMPLEX = { templateID: "Option_Complex" } as const;

/**
 * Keyed by the network of a card instrument. Brand names read the same in both languages, so they
 * stay outside say().
 */
const NETWORKS = {
  VISA: "Visa",
  MASTERCARD: "Mastercard",
  AMEX: "American Express",
  DISCOVER: "Discover",
  DINERS: "Diners Club",
};

/**
 * Puts an instrument into words. Points return first, with no digits. Banks, cards and wallets
 * carry their last four along, and a card is named by its network: a Visa card gives "Visa" plus
 * its digits, while a wallet gets a general name.
 */
function methodOf(call: Call, instrument: Instrument): CasePayment {
  const say = speaking(call);
  if (instrument.kind === "points") return { paymentDetail: say("Reward points", "Puntos") };
  const methodDetail = instrument.lastFour;
  if (instrument.kind === "bank")
    return { paymentDetail: say("Bank account", "Cuenta bancaria"), methodDetail };
  return {
    paymentDetail: instrument.kind === "card" ? NETWORKS[instrument.network] : say("Wallet", "Billetera"),
    methodDetail,
  };
}

/**
 * Joins name and digits: "Visa" and "1234" become "Visa •••• 1234". The filter drops a missing
 * part, so points read "Reward points" without a dangling separator.
 */
const methodText = ({ paymentDetail, methodDetail }: CasePayment) =>
  [paymentDetail, methodDetail].filter(Boolean).join(" •••• ");
/**
 * Only a bank account has its own icon. Cards, wallets and points share the card icon.
 */
const iconOf = ({ kind }: Instrument) => (kind === "bank" ? "bank_uri" : "card_uri");

/** The account's payment history as a question. */
function paymentsStep(call: Call, destination: Destination, notListed?: StepOption): Step {
  const say = speaking(call);
  const { ban } = call.account;
  // Only posted payments can be chosen. Days are compared as text, which matches calendar order
  // for days written like "2027-07-16"; other is compared with one, so the newest comes first.
  // Payments of the same day keep their ledger order, since the sort is stable.
  const payments = ledgerOf(call, call.account)
    .payments.filter(({ status }) => status === "POSTED")
    .toSorted((one, other) => other.day.localeCompare(one.day))
    .map(({ confirmationNumber, day, cents, paidWith }) => {
      // The same object feeds the visible lines and the facts handed on with the answer, so what
      // the customer sees and what the flow carries agree.
      const payment = { amount: decimalOf(cents), date: dayText(call, day), ...methodOf(call, paidWith) };
      // The confirmation number is the answer's value, and submit later finds the payment in the
      // ledger by comparing a payment's confirmation number with the submitted paymentId.
      return answer(PaymentId.PAYMENT_AFFECTED, confirmationNumber, `$${payment.amount}`, destination, {
        ...COMPLEX,
        header: payment.date,
        subtitle: methodText(payment),
        icon: iconOf(paidWith),
        facts: { payment },
      });
    });
  // True only if there is nothing at all to choose. With a notListed option the customer can still
  // go on, so the help text and numbers stay away. Spreading false below adds no fields.
  const isEmpty = payments.length === 0 && !notListed;
  return {
    title: say("Which payment is it?", "¿De qué pago se trata?"),
    progress: 45,
    description: isEmpty
      ? {
          text: say(
            "This account has no payments yet. For help, call us.",
            "Esta cuenta aún no tiene pagos. Para recibir ayuda, llámanos.",
          ),
        }
      : undefined,
    ...(isEmpty && CONTACT_NUMBERS),
    options: notListed ? [...payments, notListed] : payments,
    maxOptions: 3,
    pageLabels: {
      seeMorePayments: say("See more payments", "Ver más pagos"),
      seeFewerPayments: say("See fewer payments", "Ver menos pagos"),
    },
    footerMessage: {
      text: say("Not sure which one it was?", "¿No sabes cuál fue?"),
      linkText: say("View your bill", "Ver tu factura"),
      type: "external_handoff",
      webURL: `${BILL_PAGE}?selectedAcct=${ban}`,
      analytics: { linkClick: clickTo("bill", "View your bill") },
    },
  };
}

/**
 * Asks how an unlisted payment was made. Stored methods and cash go straight to paymentDetails.
 * Another card or bank account takes a detour through its own form and then paymentChannel, and
 * ends at paymentDetails too.
 */
function methodStep(call: Call): Step {
  const say = speaking(call);
  // The options all answer the same field. Its value is the id of a stored method, or CARD, BANK
  // or CASH for the fixed ones.
  const method = (value: string, title: string, destination: Destination, icon: string, subtitle?: string) =>
    answer(RowId.PAYMENT_METHOD, value, title, destination, { ...COMPLEX, icon, subtitle });
  const details = toDecoratedForm("paymentDetails");
  return {
    title: say("How did you pay?", "¿Cómo pagaste?"),
    progress: 55,
    options: [
      ...ledgerOf(call, call.account).methods.map((stored) =>
        method(stored.id, stored.name, details, iconOf(stored), methodText(methodOf(call, stored))),
      ),
      method("CARD", say("Another card", "Otra tarjeta"), toForm("card"), "card_uri"),
      method("BANK", say("Another bank account", "Otra cuenta bancaria"), toForm("bank"), "bank_uri"),
      method("CASH", say("Cash at a store", "Efectivo en una tienda"), details, "store_uri"),
    ],
  };
}

/**
 * Asks where a misdirected payment should have gone. One of the customer's own accounts is known
 * by its number, so it leads straight to contact; "Another account" first needs targetNumber to
 * ask for it.
 */
function targetStep(call: Call): Step {
  const say = speaking(call);
  // The account that was paid can't be the one it was meant for. A customer with a single account
  // therefore sees just "Another account".
  const others = call.customer.accounts.filter(({ ban }) => ban !== call.account.ban);
  return {
    title: say("Which account was it meant for?", "¿Para qué cuenta era?"),
    progress: 60,
    options: [
      ...others.map(({ ban, internet }) =>
        answer(RowId.TARGET_ACCOUNT, ban, accountTitle(call, !!internet), toForm("contact"), {
          subtitle: ban,
        }),
      ),
      answer(RowId.TARGET_ACCOUNT, "OTHER", say("Another account", "Otra cuenta"), toForm("targetNumber")),
    ],
  };
}

/**
 * Two wireless accounts get the same title, which is why callers show the account number as the
 * subtitle.
 */
const accountTitle = (call: Call, isInternet: boolean) =>
  isInternet ? "Internet" : speaking(call)("Wireless", "Móvil");

/** The steps that depend on the chosen account. */
export const dynamicPaymentSteps: Record<string, (call: Call) => Step> = {
  // The extra option keeps this step usable with an empty history. It is built without answer(),
  // so it sets no field and leads on to the question about the method.
  missingPayment: (call) =>
    paymentsStep(call, toDecoratedForm("knownPayment"), {
      title: speaking(call)("It isn't listed", "No está en la lista"),
      isPinned: true,
      destination: toDynamic("paymentMethod"),
      analytics: { linkClick: clickTo("paymentMethod", "Not listed") },
    }),
  // A refund needs a payment from the list, so no way around it is offered. An empty history shows
  // the contact numbers instead.
  refundPayment: (call) => paymentsStep(call, toOptions("refundMethod")),
  // Here too the payment must be a listed one; the next step then leaves out the account in the
  // call.
  misplacedPayment: (call) => paymentsStep(call, toDynamic("targetAccount")),
  paymentMethod: methodStep,
  targetAccount: targetStep,
};

/**
 * Builds the steps that don't need the ledger. The keys of the returned record are the names that
 * destinations here, in the dynamic steps and in the options use.
 */
export function paymentSteps(call: Call): Record<string, Step> {
  const say = speaking(call);
  // The assertion holds only while each type passed in has an entry in PAYMENT_ISSUES. The key
  // must be one of dynamicPaymentSteps, because toDynamic marks the destination so.
  const issue = (type: string, key: string) =>
    answer(Id.PAYMENT_ISSUE_TYPE, type, PAYMENT_ISSUES[type]![call.language], toDynamic(key));
  const channel = (value: string, title: string, icon: string) =>
    answer("paymentChannel", value, title, toDecoratedForm("paymentDetails"), { ...COMPLEX, icon });
  // The caller chooses the id of the account number, so the account paid from and the account to
  // refund are stored under different names.
  const bankFields = (numberId: string): FormField[] => [
    { id: Id.BANK_NAME, label: say("Bank name", "Nombre del banco") },
    { id: Id.ROUTING_NUMBER, label: say("Routing number", "Número de ruta") },
    { id: numberId, label: say("Account number", "Número de cuenta") },
  ];
  // Shared by the last forms before the summary. It is spread first, so a step can override it. A
  // step with its own fields replaces the whole array and has to add languageField again, as
  // paymentDetails, refundBank and targetNumber do.
  const contact = { progress: 80, fields: [languageField(call)], destination: TO_SUMMARY };

  // Progress rises along each path. An unlisted payment by another card goes 20, 30, 45, 55, 65,
  // 72, 80; a refund goes 20, 30, 45, 60, 80. The side step stillPosting shows 100 because it ends
  // there without a case.
  return {
    paymentAccount: {
      title: say("Which account is it about?", "¿De qué cuenta se trata?"),
      progress: 20,
      options: call.customer.accounts.map((account) =>
        answer("account", account.ban, accountTitle(call, !!account.internet), toOptions("paymentIssue"), {
          subtitle: account.ban,
          facts: { account: caseAccount(account) },
        }),
      ),
    },
    paymentIssue: {
      title: say("What happened?", "¿Qué pasó?"),
      progress: 30,
      options: [
        issue(PaymentIssueType.PAYMENT_MISSING, "missingPayment"),
        issue(PaymentIssueType.REFUND, "refundPayment"),
        issue(PaymentIssueType.WRONG_ACCOUNT, "misplacedPayment"),
      ],
      footerMessage: {
        text: say("Did you pay in the last three days?", "¿Pagaste en los últimos tres días?"),
        linkText: say("See how long payments take", "Mira cuánto tardan los pagos"),
        type: "internal",
        destination: toDisclaimer("stillPosting"),
        analytics: { linkClick: clickTo("stillPosting", "How long payments take") },
      },
    },
    stillPosting: {
      title: say("It may still be on its way", "Puede que aún esté en camino"),
      progress: 100,
      icon: "wait_uri",
      body: say(
        "Card payments show within a day. Bank and store payments can take three business days. Until then you don't need a case.",
        "Los pagos con tarjeta aparecen en un día. Los de banco o tienda pueden tardar tres días hábiles. Hasta entonces no necesitas un caso.",
      ),
      footerMessage: {
        text: say("Can't wait? Call us.", "¿No puedes esperar? Llámanos."),
      },
      ...CONTACT_NUMBERS,
    },
    card: {
      title: say("Which card did you use?", "¿Qué tarjeta usaste?"),
      description: {
        text: say("We only use it to trace the payment.", "Solo la usamos para rastrear el pago."),
      },
      progress: 65,
      fields: [
        {
          id: Id.CREDIT_CARD_NUMBER,
          label: say("Card number", "Número de tarjeta"),
          maskType: "credit-card",
        },
        { id: Id.CREDIT_CARD_CODE, label: say("Security code", "Código de seguridad") },
      ],
      destination: toOptions("paymentChannel"),
    },
    bank: {
      title: say("Which bank account did you use?", "¿Qué cuenta bancaria usaste?"),
      progress: 65,
      fields: bankFields(Id.BANK_ACCOUNT_NUMBER),
      destination: toOptions("paymentChannel"),
    },
    paymentChannel: {
      title: say("Where did you pay?", "¿Dónde pagaste?"),
      progress: 72,
      options: [
        channel("ONLINE", say("In the app or online", "En la app o en línea"), "phone_uri"),
        channel("PHONE", say("By phone", "Por teléfono"), "call_uri"),
        channel("STORE", say("At a store", "En una tienda"), "store_uri"),
      ],
    },
    paymentDetails: {
      ...contact,
      title: say("Tell us about the payment", "Cuéntanos sobre el pago"),
      fields: [
        { id: "amount", label: say("Amount", "Monto"), maskType: "money" },
        { id: "paymentDate", label: say("Payment date", "Fecha del pago"), maskType: "datetime" },
        languageField(call),
        {
          id: "confirmationNumber",
          label: say("Confirmation number", "Número de confirmación"),
          isOptional: true,
        },
      ],
    },
    knownPayment: { ...contact, title: say("We'll trace this payment", "Rastrearemos este pago") },
    refundMethod: {
      title: say("Where should the refund go?", "¿Adónde enviamos el reembolso?"),
      progress: 60,
      options: [
        answer(
          PaymentId.REFUND_METHOD,
          "ORIGINAL",
          say("Back the way I paid", "Al mismo método de pago"),
          toForm("contact"),
        ),
        answer(
          PaymentId.REFUND_METHOD,
          "BANK",
          say("To a bank account", "A una cuenta bancaria"),
          toForm("refundBank"),
        ),
      ],
    },
    refundBank: {
      ...contact,
      title: say("Which bank account?", "¿A qué cuenta bancaria?"),
      fields: [...bankFields(Id.REFUND_ACCOUNT_NUMBER), languageField(call)],
    },
    targetNumber: {
      ...contact,
      title: say("What is that account's number?", "¿Cuál es el número de esa cuenta?"),
      fields: [
        {
          id: Id.TARGET_ACCOUNT_NUMBER,
          label: say("Account number", "Número de cuenta"),
          hint: say("Nine digits, at the top of its bill", "Nueve dígitos, arriba en su factura"),
        },
        languageField(call),
      ],
    },
    contact: { ...contact, title: say("How should we answer?", "¿Cómo te respondemos?") },
  };
}
