import type {
  AnswerRecord,
  AssistantAnswer as AssistantWords,
} from "@quarvel/features/assistant/conversation";
import type { AgentResponse, BotAnswer, PaymentDue } from "@quarvel/features/chat/wire";

/** The `agentResponse` of the chat's bot, with those fields of the envelope that a script may set. */
export type ChatAnswer = AgentResponse & PaymentDue & Pick<BotAnswer, "intent" | "isEscalation" | "jsondata">;

/** The same for the assistant. */
export type AssistantAnswer = AssistantWords & Pick<AnswerRecord, "isEscalation" | "jsondata">;
