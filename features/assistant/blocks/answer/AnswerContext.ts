import type { PaymentDue } from "@quarvel/features/assistant/conversation";
import { createContext, use } from "react";
import type { BlockPayload } from "../records";

/** After "failed" nobody knows whether the reply was heard. */
export type ReplyOutcome = "taken" | "refused" | "failed";

export interface Answer {
  /** The conversation has not moved on since: only then may a form be sent or a payment be made. */
  isCurrent: boolean;
  /** What its payment form can pay with Apple Pay. */
  due?: PaymentDue;
  /** Answers with words for the customer's bubble. A form adds its `draft`, an object that every edit replaces. */
  reply: (words: string, payload?: BlockPayload, draft?: object) => Promise<ReplyOutcome>;
}

export const AnswerContext = createContext<Answer>({ isCurrent: false, reply: async () => "failed" });

/** The answer that a block belongs to. */
export const useAnswer = () => use(AnswerContext);
