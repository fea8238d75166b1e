import type { PaymentDue } from "@quarvel/features/assistant/conversation";
import { createContext, use } from "react";
import type { BlockPayload } from "../records";

export interface Answer {
  /** The conversation has not moved on since: only then may a form be sent or a payment be made. */
  isCurrent: boolean;
  /** What its payment form can pay with Apple Pay. */
  due?: PaymentDue;
  /** Answers with words for the customer's bubble. Resolves to whether the service took the reply. */
  reply: (words: string, payload?: BlockPayload) => Promise<boolean>;
}

export const AnswerContext = createContext<Answer>({ isCurrent: false, reply: async () => false });

/** The answer that a block belongs to. */
export const useAnswer = () => use(AnswerContext);
