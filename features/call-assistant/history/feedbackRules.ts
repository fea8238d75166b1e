import {
  CallHistoryCardType,
  FeedbackReportModalButtonTypes as Choice,
} from "@quarvel/features/call-assistant/names";
import type { FeedbackActionButton, SuccessMessages } from "./records";

const CHOICES: Record<CallHistoryCardType, Choice[]> = {
  IMPORTANT: [Choice.UNCATEGORIZED, Choice.BLOCKED, Choice.CANCEL],
  BLOCKED: [Choice.REMOVE_FROM_REJECTED, Choice.CANCEL],
  UNCATEGORIZED: [Choice.IMPORTANT, Choice.BLOCKED, Choice.CANCEL],
};

/** Where a call can be moved from its category, in the order of the table: anywhere, unless the back end names places. */
export function buildActionButtons(
  cardType: CallHistoryCardType | undefined,
  actionButtons: FeedbackActionButton[] | undefined,
): FeedbackActionButton[] {
  const choices = cardType && Object.hasOwn(CHOICES, cardType) ? CHOICES[cardType] : [];
  return choices.flatMap((type) =>
    actionButtons ? (actionButtons.find((button) => button.type === type) ?? []) : { type },
  );
}

/** The category that a choice asks for; none for leaving the call where it is. */
export function categoryOf(choice: Choice): CallHistoryCardType | undefined {
  if (choice === Choice.REMOVE_FROM_REJECTED) return CallHistoryCardType.IMPORTANT;
  return choice === Choice.CANCEL ? undefined : choice;
}

const NAMES = { IMPORTANT: "important", BLOCKED: "blocked", UNCATEGORIZED: "uncategorized" } as const;

export const categoryName = (category: CallHistoryCardType, messages: SuccessMessages | undefined): string =>
  (Object.hasOwn(NAMES, category) && messages?.[NAMES[category]]) || "";

export function getSuccessToastTitle(choice: Choice, messages: SuccessMessages | undefined): string {
  const category = categoryOf(choice);
  if (!category || !Object.hasOwn(NAMES, category)) return "";
  return (
    messages?.successReCategorizeTitle?.replace("[[label]]", () => categoryName(category, messages)) ?? ""
  );
}
