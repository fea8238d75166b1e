/*
 * Turns a submitted case into an opened one and answers with the confirmation step. submit checks
 * the account, the issue and the subject before openCase changes the customer's list, so a refused
 * submission leaves no case behind. Whether customerNeed names a device decides between device and
 * payment wording throughout.
 */
import type { SubmissionAnswer } from "@quarvel/features/support/case-names";
import { DAY_MS } from "../../../frame/clock";
import { own, ownAccount } from "../../../frame/guards";
import { speaking } from "../../../frame/language";
import { type Call, refuse } from "../../../frame/routes";
import { ledgerOf } from "../../ledger/ledger";
import { dayText } from "../caseList";
import type { CaseActivity } from "../caseModel";
import { asWritten, openCase } from "../cases";
import { DEVICE_ISSUES, devicesOf } from "./deviceSteps";
import { PAYMENT_ISSUES } from "./paymentSteps";
import { analyticsOf } from "./steps";

/** What the sandbox reads of a submitted case. It keeps no card or bank number. */
interface Submitted {
  ban: string;
  description?: string;
  customerNeed?: {
    issue?: string;
    device?: { id: string };
    chargeInfo?: { knownPayment?: { paymentId?: string; existingPaymentMethod?: { amount?: number } } };
  };
}

/**
 * The one line that says what the case is about: name and model of a device, or an amount of
 * money.
 */
function subjectOf(call: Call, { ban, customerNeed = {} }: Submitted): string {
  if (customerNeed.device) {
    const { name, model } = own(devicesOf(call).find(({ id }) => id === customerNeed.device?.id));
    return `${name}, ${model}`;
  }
  const { paymentId, existingPaymentMethod } = customerNeed.chargeInfo?.knownPayment ?? {};
  const { payments } = ledgerOf(call, ownAccount(call.customer, ban));
  // The ledger's amount goes before the one the customer typed. A known payment of 6000 cents
  // gives 60 and reads "$60.00"; an unlisted one uses the entered amount, or "$0.00" if there is
  // none.
  const known = payments.find(({ confirmationNumber }) => confirmationNumber === paymentId);
  const dollars = known ? known.cents / 100 : (existingPaymentMethod?.amount ?? 0);
  return dollars.toLocaleString("en-US", { style: "currency", currency: "USD" });
}

const RECEIVED = {
  en: "We've got your case, and will answer within three days.",
  es: "Recibimos tu caso y responderemos en un plazo de tres días.",
};

export function submit(call: Call, submitted: Submitted): SubmissionAnswer {
  const say = speaking(call);
  const { ban } = ownAccount(call.customer, submitted.ban);
  const { issue = "", device } = submitted.customerNeed ?? {};
  // The issue is looked up in the table of its own topic, so a payment issue sent along with a
  // device is refused.
  const title = (device ? DEVICE_ISSUES : PAYMENT_ISSUES)[issue] ?? refuse(400);
  const subject = subjectOf(call, submitted);
  // Read once, so that the files, the agent's first answer and the "Answer by" date share one
  // moment.
  const at = call.now();
  // Each file becomes a customer note without words, and so counts towards the case's message
  // limit.
  const files = call.files.map(
    ({ name }): CaseActivity => ({ kind: "customerNote", at, text: asWritten(""), fileName: name }),
  );
  // Files come before the agent's answer, as activities run oldest first. That answer carries the
  // current moment, so it shows at once.
  const { caseNumber } = openCase(call, {
    ban,
    topic: device ? "Device" : "Payment",
    title,
    summary: asWritten(subject),
    description: submitted.description ? asWritten(submitted.description) : undefined,
    activities: [...files, { kind: "agentAnswer", at, text: RECEIVED }],
  });

  const caseConfirmation = {
    caseNumber,
    title: say("We've got your case", "Recibimos tu caso"),
    emailLabel: say("Updates go to", "Novedades a"),
    email: `${call.customer.userId}@example.com`,
    rows: [
      { keyName: say("Issue", "Problema"), value: title[call.language], subValue: subject },
      { keyName: say("Account", "Cuenta"), value: ban },
      { keyName: say("Answer by", "Respuesta antes del"), value: dayText(call, at + 3 * DAY_MS) },
    ],
    summary: say(
      "You can follow the case in the app, and add notes or files at any time.",
      "Puedes seguir el caso en la app y agregar notas o archivos cuando quieras.",
    ),
    analytics: analyticsOf("confirmation"),
  };
  return { steps: { caseConfirmation } };
}
