import type { PaymentDue } from "@quarvel/features/assistant/conversation";
import type { DialogPayment } from "@quarvel/features/dialog";
import { createContext, use } from "react";
import type { BlockPayload } from "../records";

/** After "failed" nobody knows whether the reply was heard. One at a time is sent: another is "unsent". */
export type ReplyOutcome = "taken" | "refused" | "failed" | "unsent";

export interface SentForm {
  /** All that it holds, as an object that every edit replaces. */
  draft: object;
  /** What tells its button from another of the same name. */
  button?: unknown;
  /** Absent for what pays nothing. */
  payment?: DialogPayment;
}

export interface Answer {
  id?: string;
  /** The conversation has not moved on since: only then may a form be sent or a payment be made. */
  isCurrent: boolean;
  /** What its payment form pays. */
  due?: PaymentDue;
  /** When the service was asked for it. */
  askedAt?: number;
  /** Answers with words for the customer's bubble. */
  reply: (words: string, payload?: BlockPayload, form?: SentForm) => Promise<ReplyOutcome>;
}

export const AnswerContext = createContext<Answer>({ isCurrent: false, reply: async () => "failed" });

/** The answer that a block belongs to. */
export const useAnswer = () => use(AnswerContext);
