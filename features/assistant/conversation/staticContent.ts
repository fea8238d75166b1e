/*
 * Fills the gaps in the loaded texts with the app's own, and picks from the result the words for
 * closing a chat that has an agent or waits for one.
 */
import { text } from "./texts";
import { en } from "./texts.en";
import { isWaitingForAgent, NotificationType } from "./transcript";

export type StaticCMSData = typeof en.assistantConversation.builtIn;

/**
 * The English texts decide which names exist. A loaded text under another name is dropped, and an
 * empty one counts as missing.
 */
const NAMES = Object.keys(en.assistantConversation.builtIn) as (keyof StaticCMSData)[];

/** Every text: the content service's where it has sent one, else our own. */
export const withBuiltInTexts = (loaded: Partial<StaticCMSData>) =>
  Object.fromEntries(
    NAMES.map((name) => [name, loaded[name] || text(`assistantConversation.builtIn.${name}`)]),
  ) as StaticCMSData;

interface CloseModalLabels {
  headerText: string;
  contentBodyText: string;
  minimizeChatLabel: string;
  endChatLabel: string;
  resumeChatLabel: string;
}

/** Without an agent, closing needs no confirmation. */
export function getCloseModalLabels(
  texts: StaticCMSData,
  status: NotificationType | undefined,
): CloseModalLabels | undefined {
  if (status !== NotificationType.AGENT_CONNECTED && !isWaitingForAgent(status)) return undefined;
  // The prefix and the endings below must add up to existing names: a waiting customer's header is
  // closeModalAgentQueuedHeaderText.
  const prefix = isWaitingForAgent(status) ? "closeModalAgentQueued" : "closeModalAgentConnected";
  return {
    headerText: texts[`${prefix}HeaderText`],
    contentBodyText: texts[`${prefix}ContentBodyText`],
    minimizeChatLabel: texts[`${prefix}MinimizeChatLabel`],
    endChatLabel: texts[`${prefix}EndChatLabel`],
    resumeChatLabel: texts[`${prefix}ResumeChatLabel`],
  };
}
