/*
 * Puts greetings into the conversation as system items; the sales one is first joined from a text,
 * the account's first name and static CMS data.
 */
import { capitalize } from "@quarvel/core/utils/pure";
import { loginModule } from "@quarvel/frame/login/module";
import { getCustomChatMessage } from "./answer";
import { getSystemConversation } from "./items";
import { ConversationReqType } from "./request";
import { addConversation, getVozidiSelector, selectStaticCMSData, vozidiDispatch } from "./state";
import { text } from "./texts";

/**
 * Lowered before capitalizing, so " ANNA " reaches capitalize as "anna"; null or undefined reaches
 * it as "".
 */
export const formatFirstName = (name?: string | null): string => capitalize(name?.trim().toLowerCase() ?? "");

/** With the blank that parts it from the word before. */
function getFirstName(): string {
  const name = formatFirstName(loginModule.getAccountInfo()?.firstName);
  return name && ` ${name}`;
}

export function addGreeting(greeting: string): void {
  const item = getSystemConversation("", ConversationReqType.GREETING, getCustomChatMessage(greeting));
  vozidiDispatch(addConversation(item));
}

export function addSalesGreeting(): void {
  const { salesIntentChatMessage } = getVozidiSelector(selectStaticCMSData);
  // Without a first name getFirstName adds nothing, not even its blank, so just one blank precedes
  // the message.
  addGreeting(`${text("assistantConversation.hi")}${getFirstName()} ${salesIntentChatMessage}`);
}
