import { recordsIn, type TranscriptEntry } from "@quarvel/features/chat/conversation";

const FORM_NAMES = [
  "PaymentInfoForm1",
  "PaymentInfoForm2",
  "PaymentInfoForm3",
  "CreditCheckForm1",
  "CreditCheckForm2",
  "DispatchForm1",
  "DispatchForm2",
  "DispatchForm3",
] as const;

export type AgentFormName = (typeof FORM_NAMES)[number];

export function formNameOf({ agentResponse }: TranscriptEntry): AgentFormName | undefined {
  const slots = recordsIn(agentResponse?.components).flatMap(Object.values);
  return FORM_NAMES.find((name) => slots.includes(name));
}

/** The entry whose form is due: one at a time, and none of an agent who has left. */
export function dueFormOf(transcript: TranscriptEntry[]): TranscriptEntry | undefined {
  const lastExit = transcript.findLastIndex(({ responseType }) => responseType === "agentExited");
  return transcript.slice(lastExit + 1).find((entry) => !entry.formDisplayed && formNameOf(entry));
}
