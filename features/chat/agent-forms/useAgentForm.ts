import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import {
  forgetCardMemory,
  messageIdOf,
  submitFormDataToAgent,
  type TranscriptEntry,
  updateFormDisplayed,
  useCardSend,
  useChatSelector,
} from "@quarvel/features/chat/conversation";
import { useFormPayment } from "@quarvel/features/payments/state";
import { useIsFocused } from "@react-navigation/native";
import { useState } from "react";
import { dueFormOf } from "./formNames";
import type { AgentRecord } from "./sheetForm";

const draftIdOf = (responseId: string) => `${responseId}:agentForm`;

/** Marking the entry closes its form for good. It happens here, because the row may be gone when the answer comes. */
async function answerAgent(
  responseId: string,
  record: AgentRecord,
  draft?: object,
): Promise<ServiceResult<true>> {
  const messageID = messageIdOf({ to: responseId, words: "", payload: record, draft });
  const [error] = await until(submitFormDataToAgent(record, messageID, responseId));
  if (error) return [error, undefined];
  updateFormDisplayed(responseId);
  forgetCardMemory(draftIdOf(responseId));
  return [undefined, true];
}

/** What all of the agent's forms share: when they show, and how an answer or a cancel reaches the agent. */
export function useAgentForm({ responseId, askedAt }: TranscriptEntry) {
  const isDue = useChatSelector(({ chat }) => dueFormOf(chat.chatTranscript)?.responseId === responseId);
  const isFocused = useIsFocused();
  // By the phone's way back, and without a connection: there not even a cancel gets through, and the form would hold
  // the customer captive.
  const [isPutAside, setIsPutAside] = useState(false);
  const draftId = draftIdOf(responseId);
  const { send, state, error } = useCardSend(
    draftId,
    // What was typed comes with its draft.
    (record: AgentRecord, draft?: object) => answerAgent(responseId, record, draft),
    { isFinal: true },
  );

  return {
    formId: responseId,
    draftId,
    /** What has become of the money that this form has sent. */
    payment: useFormPayment(responseId),
    askedAt,
    isDue,
    isOpen: isDue && isFocused && !isPutAside,
    isPutAside,
    state,
    error,
    send,
    // While it is sent it stays, and its answer is seen. What is known of the last try shows again with the form.
    putAside: () => setIsPutAside(state !== "sending"),
    reopen: () => setIsPutAside(false),
    /** The agent hears nothing of it, and the next form opens. */
    end() {
      updateFormDisplayed(responseId);
      forgetCardMemory(draftId);
    },
  };
}

export type AgentFormControl = ReturnType<typeof useAgentForm>;
