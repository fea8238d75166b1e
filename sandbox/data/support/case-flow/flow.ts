/*
 * Assembles the questions that lead a customer to a support case and the summary that closes them.
 * The first step splits into payments and devices; their steps are merged into one map, where each
 * names the next by key. Steps that depend on the customer's own data are fetched one at a time
 * through `dynamicStep`. The summary lists the rows to review and carries the map that gives each
 * answer its place in the case.
 */
import {
  type CaseFlow,
  CaseCreationInputFieldId as Id,
  PaymentId,
  CaseCreationRowId as RowId,
  type Step,
  type SummaryRow,
} from "@quarvel/features/support/case-names";
import { speaking } from "../../../frame/language";
import { type Call, refuse } from "../../../frame/routes";
import { sendErrorLabels } from "../caseList";
import { deviceSteps, dynamicDeviceSteps } from "./deviceSteps";
import { dynamicPaymentSteps, paymentSteps } from "./paymentSteps";
import { answer, CONTACT_NUMBERS, clickTo, reported, toDynamic, toOptions } from "./steps";

const KNOWN = "customerNeed.chargeInfo.knownPayment";
/**
 * Nested under the payment path, so `amount` ends up at
 * customerNeed.chargeInfo.knownPayment.existingPaymentMethod.amount.
 */
const METHOD = `${KNOWN}.existingPaymentMethod`;

/**
 * Maps the id of an answer or field to a dotted path in the case. Some ids share a path: both
 * kinds of issue go to `customerNeed.issue`, and both account number fields to
 * `bankAccountNumber`. An id renamed in a step has to be renamed here too, or its path no longer
 * belongs to any answer.
 */
const CASE_PATHS = {
  account: "ban",
  topic: "customerNeed.topic",
  language: "contact.language",
  [Id.ISSUE_DESCRIPTION]: "description",
  [Id.PAYMENT_ISSUE_TYPE]: "customerNeed.issue",
  [PaymentId.PAYMENT_AFFECTED]: `${KNOWN}.paymentId`,
  paymentChannel: `${KNOWN}.channel`,
  paymentDate: `${KNOWN}.date`,
  confirmationNumber: `${KNOWN}.confirmationNumber`,
  amount: `${METHOD}.amount`,
  [RowId.PAYMENT_METHOD]: `${METHOD}.method`,
  [Id.CREDIT_CARD_NUMBER]: `${METHOD}.cardNumber`,
  [Id.CREDIT_CARD_CODE]: `${METHOD}.securityCode`,
  [Id.BANK_NAME]: "customerNeed.bank.name",
  [Id.ROUTING_NUMBER]: "customerNeed.bank.routingNumber",
  [Id.BANK_ACCOUNT_NUMBER]: "customerNeed.bank.bankAccountNumber",
  [Id.REFUND_ACCOUNT_NUMBER]: "customerNeed.bank.bankAccountNumber",
  [PaymentId.REFUND_METHOD]: "customerNeed.refundMethod",
  [RowId.TARGET_ACCOUNT]: "customerNeed.target.account",
  [Id.TARGET_ACCOUNT_NUMBER]: "customerNeed.target.typedNumber",
  [RowId.REPORTED_DEVICE]: "customerNeed.device.id",
  deviceIssue: "customerNeed.issue",
  startDate: "customerNeed.device.since",
  errorMessage: "customerNeed.device.errorMessage",
};

/**
 * One list of rows serves both topics, so it names payment and device answers side by side,
 * whichever branch was taken.
 */
function summary(call: Call): Step {
  const say = speaking(call);
  // Rows can be edited unless `more` says otherwise, since it is spread last. The row for
  // "startDate" comes out with its id, its title, `canBeEdited: true` and the datetime mask.
  const row = (id: string, en: string, es: string, more?: Partial<SummaryRow>) => ({
    id,
    title: say(en, es),
    canBeEdited: true,
    ...more,
  });
  // Some rows, such as "paidOn", have no case path; that one only names the payment field to show.
  // The error labels are spread last and would replace page labels of the same name. In the
  // analytics, `eventCode` follows the copied click data so that it wins, and the click text stays
  // English whatever the language of the button.
  return {
    title: say("Review your case", "Revisa tu caso"),
    description: { text: say("Tap an answer to change it.", "Toca una respuesta para cambiarla.") },
    progress: 95,
    rows: [
      row("account", "Account", "Cuenta"),
      row(Id.PAYMENT_ISSUE_TYPE, "Issue", "Problema"),
      row(PaymentId.PAYMENT_AFFECTED, "Payment", "Pago", { payment: { key: "amount", format: "CURRENCY" } }),
      row("paidOn", "Paid on", "Pagado el", { payment: { key: "date" } }),
      row(PaymentId.REFUND_METHOD, "Refund to", "Reembolso a", { payment: { key: "paymentDetail" } }),
      row(RowId.TARGET_ACCOUNT, "Meant for", "Era para"),
      row(RowId.PAYMENT_METHOD, "Paid with", "Pagado con"),
      row(Id.CREDIT_CARD_NUMBER, "Card", "Tarjeta"),
      row(RowId.BANK_INFORMATION, "Bank", "Banco"),
      row("paymentChannel", "Where", "Dónde"),
      row("amount", "Amount", "Monto"),
      row("paymentDate", "Date", "Fecha", { maskType: "datetime" }),
      row("confirmationNumber", "Confirmation", "Confirmación"),
      row(RowId.REPORTED_DEVICE, "Device", "Dispositivo"),
      row("deviceIssue", "Issue", "Problema"),
      row("startDate", "Since", "Desde", { maskType: "datetime" }),
      row("errorMessage", "Error", "Error"),
      row("language", "Language", "Idioma"),
    ],
    casePaths: CASE_PATHS,
    maxDescriptionLength: 1000,
    pageLabels: {
      buttonLabel: say("Submit case", "Enviar caso"),
      descriptionLabel: say("Anything else?", "¿Algo más?"),
      uploadFileLabel: say("Add a picture or document", "Agregar una foto o un documento"),
      bankAccountLabel: say("Bank account", "Cuenta bancaria"),
      endingLabel: say("ending in", "terminada en"),
      toastErrorFinalHeader: say("We can't take your case right now", "No podemos recibir tu caso ahora"),
      ...sendErrorLabels(call),
    },
    analytics: {
      formResponse: {
        data: { ...clickTo("confirmation", "Submit case").data, eventCode: "Case_Create_Submit" },
      },
    },
  };
}

export function caseFlow(call: Call): CaseFlow {
  const say = speaking(call);
  // With a single account there is nothing to choose, so the payment topic goes straight to the
  // issue. Any other count goes through the account question first.
  const hasOneAccount = call.customer.accounts.length === 1;
  // Payment leads to a step already in the map, while the device step has to be requested, as its
  // options are the customer's own devices.
  const topic: Step = {
    title: say("What do you need help with?", "¿Con qué necesitas ayuda?"),
    description: {
      text: say(
        "Answer a few questions, and an agent will look into it.",
        "Responde unas preguntas y un agente lo revisará.",
      ),
    },
    progress: 10,
    options: [
      answer(
        "topic",
        "Payment",
        say("A payment", "Un pago"),
        toOptions(hasOneAccount ? "paymentIssue" : "paymentAccount"),
        {
          subtitle: say("Missing, misplaced or to be refunded", "Faltante, mal aplicado o por reembolsar"),
        },
      ),
      answer("topic", "Device", say("A device", "Un dispositivo"), toDynamic("device"), {
        subtitle: say("Phone, tablet, gateway or extender", "Teléfono, tableta, puerta de enlace o extensor"),
      }),
    ],
    footerMessage: {
      text: say("For anything else, call us.", "Para todo lo demás, llámanos."),
    },
    ...CONTACT_NUMBERS,
  };
  // All the steps share one set of names, and a later spread replaces an earlier step of the same
  // name, so payment and device steps must not use the same key.
  return {
    steps: reported({ topic, ...paymentSteps(call), ...deviceSteps(call), summary: summary(call) }),
  };
}

/**
 * A Map finds only the keys put into it. On a plain object, a requested key such as "constructor"
 * would find an inherited function instead of nothing.
 */
const DYNAMIC_STEPS = new Map(Object.entries({ ...dynamicPaymentSteps, ...dynamicDeviceSteps }));

export function dynamicStep(call: Call, key: string): CaseFlow {
  // An unknown key is refused with 404 before any step is built.
  const stepOf = DYNAMIC_STEPS.get(key) ?? refuse(404);
  // Returns the same shape as the full flow, with one step under the requested key, and passes it
  // through `reported` as the full flow does.
  return { steps: reported({ [key]: stepOf(call) }) };
}
