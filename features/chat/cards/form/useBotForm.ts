import { mayHaveArrived } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import type { Chip } from "@quarvel/features/chat/bubbles";
import {
  onButtonClick,
  optionButtonClickHandler,
  useCardMemory,
  useCardSend,
} from "@quarvel/features/chat/conversation";
import { applePayOffer } from "@quarvel/features/dialog";
import { authorizeApplePay } from "@quarvel/features/payments/apple-pay";
import { useBotPayment } from "@quarvel/features/payments/earlier-payments";
import { useEffect } from "react";
import type { CardPlace } from "../CardPlace";
import type { FormField, FormRecord } from "../contents";
import { text } from "../texts";
import {
  CANCELLED_FORM,
  cancelMessage,
  canSubmit,
  formDataOf,
  isAmount,
  isListField,
  isRefused,
  paymentOf,
  updateData,
} from "./formRules";

const FAILURES = { failed: "chatCards.notSent", unsure: "chatCards.unsure" } as const;

interface FormMemory {
  fields: FormField[];
  /** The places of the fields that were left with something in them. */
  judged: number[];
  /** "paid": its answer was lost, and it has turned out since that the payment was made. */
  status: "open" | "refused" | keyof typeof FAILURES | "answered" | "paid";
}

export interface BotFormOptions {
  /** The form was sent or cancelled. */
  onAnswered?: () => void;
  /** Forms that share it are sent one at a time: the tabs of one question. */
  sendingId?: string;
}

/** What one form of the bot holds, also while its row is not drawn. */
export function useBotForm(
  form: FormRecord,
  { memoryId, isCurrent, generation, due, askedAt }: CardPlace,
  { onAnswered, sendingId = memoryId }: BotFormOptions = {},
) {
  const blank = updateData(form);
  const [kept, remember] = useCardMemory<FormMemory | undefined>(memoryId, undefined);
  const memory: FormMemory = kept ?? { fields: blank, judged: [], status: "open" };
  const { fields, judged, status } = memory;
  const state = { fields, judgesAmounts: generation === "V2" };
  const ownPayment = paymentOf(form, fields, due, sendingId);
  const walletOffer = applePayOffer([due.Amount], fields.find(isAmount));

  /** Choices stay to be seen; what was typed, card numbers above all, is not kept. */
  const close = (outcome: "answered" | "paid" = "answered") => {
    onAnswered?.();
    remember({
      fields: blank.map((field, place) => (isListField(field) ? (fields[place] ?? field) : field)),
      judged: [],
      status: outcome,
    });
  };

  async function submit(
    { labels, value }: Chip,
    formData: Record<string, unknown>,
    payment = ownPayment,
  ): Promise<ServiceResult<unknown>> {
    const result = await onButtonClick({ text: labels, value, formData, draft: fields, payment });
    const [error] = result;
    // The row may be gone by now, so the outcome is noted here.
    if (!error) close();
    else if (!mayHaveArrived(error)) remember({ ...memory, status: "failed" });
    // Of a payment that may have been made, the form speaks as long as nobody knows.
    else remember({ ...memory, status: payment ? "open" : "unsure" });
    return result;
  }

  async function payWithWallet(): Promise<ServiceResult<unknown>> {
    const { BanDetermined: accountNumber, merchantId } = due;
    const { amount = "" } = walletOffer ?? {};
    const order = { serviceName: "Quarvel", amount: { amountDue: amount } };
    const [error, applepay] = await authorizeApplePay(order, merchantId);
    if (error) remember({ ...memory, status: "failed" });
    if (!applepay) return [error, undefined] as ServiceResult<unknown>;
    return submit(
      { labels: text("chatCards.applePay") },
      { applepay },
      { ...ownPayment, formId: sendingId, accountNumber, amount },
    );
  }

  const { send, isSending } = useCardSend(sendingId, (change: () => Promise<ServiceResult<unknown>>) =>
    change(),
  );
  const { isPaid, ...payment } = useBotPayment(sendingId, { payment: ownPayment, askedAt, isSending });

  const isOver = status === "answered" || status === "paid";
  useEffect(() => {
    if (isPaid && !isOver) close("paid");
  });

  return {
    ...payment,
    formId: sendingId,
    fields,
    failure: status in FAILURES && !isSending ? text(FAILURES[status as keyof typeof FAILURES]) : undefined,
    isAnswered: isOver,
    isPaid: status === "paid",
    isOpen: isCurrent && !isOver && !isSending,
    /** Unanswered, and the conversation has gone on: the customer wrote something else, or an agent came. */
    isLeftBehind: !isCurrent && !isOver && !isSending,
    walletOffer,
    canSubmit: canSubmit(fields, form.mappings),
    payWithWallet: () => send(payWithWallet),

    change: (place: number, changed: FormField) =>
      remember({ ...memory, fields: fields.map((field, at) => (at === place ? changed : field)) }),

    leave(place: number) {
      if (fields[place]?.val && !judged.includes(place)) remember({ ...memory, judged: [...judged, place] });
    },

    errorOf(field: FormField, place: number) {
      const isJudged = status === "refused" || field.showErrors || judged.includes(place);
      return isJudged && isRefused(field, state)
        ? field.errorMessage || text("chatCards.checkField")
        : undefined;
    },

    submitForm(button: Chip) {
      if (fields.some((field) => isRefused(field, state))) remember({ ...memory, status: "refused" });
      else void send(() => submit(button, formDataOf(fields, form.mappings)));
    },

    cancelForm({ labels, value = labels }: Chip) {
      const message = cancelMessage(form, value);
      close();
      void optionButtonClickHandler({
        text: message === CANCELLED_FORM ? text("chatCards.cancelledForm") : labels,
        value: message,
      });
    },
  };
}
