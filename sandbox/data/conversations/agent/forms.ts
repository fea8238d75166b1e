/*
 * Handles the forms that an agent can send in the chat. formAskedFor picks a form from the
 * customer's message and notes an account in the conversation's memory; answerToForm later reads
 * the filled-in record and replies. A payment goes through payFromDialog to the noted account,
 * while the other records get a fixed reply, chosen by the fields that they contain.
 */
import type { AgentFormName } from "@quarvel/features/chat/agent-forms";
import { ownAccount } from "../../../frame/guards";
import { type Localized, speaking } from "../../../frame/language";
import type { Call, GuestCall } from "../../../frame/routes";
import type { Conversation } from "../conversation";
import { billedAccountOf, nameOfAccount, payFromDialog } from "../effects";
import { asCustomer } from "../engine";
import { subjectOf } from "../subjects";
import type { AgentWords } from "./turns";

/** The buttons by which a customer asks the agent for each form. */
const FORM_BUTTONS: Record<AgentFormName, Localized> = {
  PaymentInfoForm1: { en: "Make a payment", es: "Hacer un pago" },
  PaymentInfoForm2: { en: "Pay from my bank", es: "Pagar desde mi banco" },
  PaymentInfoForm3: { en: "Pay by card", es: "Pagar con tarjeta" },
  CreditCheckForm1: { en: "Credit check", es: "Verificación de crédito" },
  CreditCheckForm2: { en: "Credit for a new line", es: "Crédito para otra línea" },
  DispatchForm1: { en: "Request a technician", es: "Pedir un técnico" },
  DispatchForm2: { en: "Visit agreement", es: "Acuerdo de visita" },
  DispatchForm3: { en: "Before the visit", es: "Antes de la visita" },
};

/**
 * formAskedFor compares messages with these same labels, so a button has to send its label
 * unchanged.
 */
export const formButtons = ({ language }: GuestCall) =>
  Object.values(FORM_BUTTONS).map((label) => label[language]);

/** "Cancel my payment" and "I can't pay" are about something else. */
export const asksToPay = (text: string) => subjectOf(text, ["scheduledPayment", "moreTime", "pay"]) === "pay";

/** A form about money names the account that it pays, and keeps to it. */
export function formAskedFor(
  call: GuestCall,
  conversation: Conversation,
  text: string,
): AgentWords | undefined {
  const say = speaking(call);
  const named = (Object.keys(FORM_BUTTONS) as AgentFormName[]).find(
    (name) => FORM_BUTTONS[name][call.language].toLowerCase() === text.trim().toLowerCase(),
  );
  const form = named ?? (asksToPay(text) ? "PaymentInfoForm1" : undefined);
  if (!form) return undefined;
  // A guest gets this reply without a form, and no account is noted.
  if (!call.customer)
    return {
      text: say(
        "Please sign in first, so that I can see your account.",
        "Inicia sesión primero para que pueda ver tu cuenta.",
      ),
    };
  const own = asCustomer(call);
  const account = billedAccountOf(own, text);
  // The record that comes back names no account, so answerToForm takes it from here. Each form
  // that is given, of whatever kind, sets it anew.
  conversation.memory.pay = { ban: account.ban };
  // With a single account there is nothing to tell apart, so its name is left out.
  const isPayment = form.startsWith("PaymentInfoForm") && own.customer.accounts.length > 1;
  const name = isPayment ? nameOfAccount(own, account) : undefined;
  return {
    form,
    text: say(
      `Here is the form${name ? ` to pay for ${name}` : ""}. Only I can see what you enter.`,
      `Aquí tienes el formulario${name ? ` para pagar ${name}` : ""}. Solo yo veo lo que escribes.`,
    ),
  };
}

/** A form's record is read, answered and dropped: nothing of it is kept or said back. */
export function answerToForm(
  call: GuestCall,
  { memory }: Conversation,
  record: Record<string, unknown>,
): AgentWords {
  const say = (...words: [en: string, es: string]) => ({ text: speaking(call)(...words) });
  // This has to come first: a cancelled payment form may still hold an amount, and must not be
  // paid.
  if (record.cancelled)
    return say("No problem, we can do that another time.", "No hay problema, lo hacemos en otro momento.");
  if (record.payment_amount && call.customer) return pay(asCustomer(call), memory.pay?.ban, record);
  if (record.social_security)
    return say(
      "Your credit check passed. No deposit is needed.",
      "Tu verificación de crédito fue aprobada. No necesitas depósito.",
    );
  if (record.cell_number)
    return say(
      "Thanks. A technician will call you within a day.",
      "Gracias. Un técnico te llamará en menos de un día.",
    );
  if (record.agreement === "accepted")
    return say("Thanks, your agreement is on file.", "Gracias, tu acuerdo quedó registrado.");
  if (record.agreement === "declined")
    return say("Understood, we won’t send anyone.", "Entendido, no enviaremos a nadie.");
  return say("Great, you’re all set for the visit.", "Perfecto, todo listo para la visita.");
}

function pay(
  call: Call,
  ban: string | undefined,
  { payment_amount, card_number, checking_number }: Record<string, unknown>,
): AgentWords {
  // A card number wins if the record has both.
  const means = card_number
    ? { cardNumber: String(card_number) }
    : { bankAccountNumber: String(checking_number) };
  // If no account was noted, billedAccountOf chooses one without a text to go by.
  const account = ban ? ownAccount(call.customer, ban) : billedAccountOf(call);
  const { payment, refusal } = payFromDialog(call, account, String(payment_amount), means);
  // The refusal is passed on in its own words, and without a refresh.
  if (!payment) return { text: refusal };
  // Cents become dollars with two decimals: 1250 reads "$12.50".
  const amount = `$${(payment.cents / 100).toFixed(2)}`;
  const text = speaking(call)(
    `Your payment of ${amount} went through. Your confirmation number is ${payment.confirmationNumber}.`,
    `Tu pago de ${amount} se realizó. Tu número de confirmación es ${payment.confirmationNumber}.`,
  );
  return { text, refresh: "BILL_PAY_STATUS_CHANGED" };
}
