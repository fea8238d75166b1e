/*
 * Turns the answers of a live agent's transcript into conversation items and keeps a continuing
 * wait in one row. A turn goes through `normalizeAgentResult` first, which supplies notices for
 * two states, and then through `getAgentConversation`, which reads its words, status, notices and
 * button. `getAgentNotificationIndex` finds a pending notice in the list, and
 * `getUpdatedAgentConversation` merges the new item with it. Turns that the app makes itself have
 * the same shape of components and values, so the same functions read them.
 */
import { getAsArray } from "@quarvel/core/utils/pure";
import { normalizeTextResponse } from "./answer";
import { type AgentItem, type ConversationItem, ConversationType, newItem } from "./items";
import type { ConversationReqType } from "./request";
import { text } from "./texts";
import {
  type AgentAnswer,
  AgentConnectionState,
  type AgentEntry,
  type AgentNotificationRecord,
  isAgentAvailable,
  isWaitingForAgent,
  NotificationType,
  type TranscriptAnswer,
} from "./transcript";

// The contact centre writes its own lines in English, whatever the customer speaks.
const AGENT_TRANSFER_HELP_NOTIFICATION_SUFFIX = "will help you from here";
const AGENT_LEFT_CHAT_MESSAGE_SUFFIX = "has left the chat";
const AGENT_TRANSFER_MESSAGE_SUFFIX = "is transferring the chat";
const CONNECT_ME_TEXT = "connect me";

/**
 * Only these become an item's `status`. An error or a note is still listed among the notifications
 * but leaves the status null. The `undefined` in the type lets `includes` take an entry whose
 * state is missing.
 */
const AGENT_STATUS_TYPES: (NotificationType | undefined)[] = [
  NotificationType.AGENT_CONNECTING,
  NotificationType.AGENT_QUEUED,
  NotificationType.AGENT_CONNECTED,
  NotificationType.AGENT_CLOSED,
];

function entriesUnder(key: string | undefined, answer: AgentAnswer | undefined): AgentEntry[] {
  if (key === undefined) return [];
  // Lists under the same key in several records are joined in order; a record without a list there
  // adds nothing.
  return (answer?.values ?? []).flatMap((record) => (Array.isArray(record[key]) ? record[key] : []));
}

function entriesOf(name: "Notification" | "Button", answer: AgentAnswer | undefined): AgentEntry[] {
  const components = (answer?.components ?? []).flatMap((record) => Object.entries(record));
  // The components map keys to names, so the name is looked up to get the key for the values: `{
  // 1: "Button" }` leads to the entries under "1". Only the first component of that name counts.
  return entriesUnder(components.find(([, component]) => component === name)?.[0], answer);
}

const notifying = (...entries: AgentEntry[]): AgentAnswer => ({
  components: [{ 0: "Notification" }],
  values: [{ 0: entries }],
});

/**
 * The first two rewordings need both the agent's name and the suffix in the line. The transfer
 * line needs only its suffix and becomes empty, which removes it later if it is a note.
 */
function reworded(message: string, agentName: string | undefined): string {
  if (!agentName) return message;
  const tells = (suffix: string) => message.includes(agentName) && message.includes(suffix);
  if (tells(AGENT_TRANSFER_HELP_NOTIFICATION_SUFFIX)) return text("assistantConversation.agent.transferHelp");
  if (tells(AGENT_LEFT_CHAT_MESSAGE_SUFFIX)) return text("assistantConversation.agent.left");
  return message.includes(AGENT_TRANSFER_MESSAGE_SUFFIX) ? "" : message;
}

export function getAllNotifications(answer?: AgentAnswer, agentName?: string): AgentNotificationRecord[] {
  // An entry without a state counts as a note, and an entry with several lines gives one
  // notification for each, all with the entry's state.
  return entriesOf("Notification", answer).flatMap(({ state = NotificationType.SYSTEM_NOTE, message }) =>
    getAsArray(message).map((line) => ({ state, message: reworded(line, agentName) })),
  );
}

/** A status is shown even without words; a note is not. */
const normalizeAgentNotification = (notifications: AgentNotificationRecord[]) =>
  notifications.filter(({ state, message }) => message.trim() || AGENT_STATUS_TYPES.includes(state));

/**
 * Reads key "0" whatever the components say, unlike the search for notifications. A queued notice
 * under "1" is therefore listed but sets no status.
 */
export const getAgentStatusFromNotification = (answer?: AgentAnswer): NotificationType | null =>
  entriesUnder("0", answer).find(({ state }) => AGENT_STATUS_TYPES.includes(state))?.state ?? null;

export function getConnectMeLabel(answer?: AgentAnswer): string | undefined {
  const buttons = entriesOf("Button", answer);
  const isConnectMe = (button: AgentEntry) =>
    Object.values(button).some((value) => String(value).toLowerCase().includes(CONNECT_ME_TEXT));
  // Without a button that says "connect me" the first one is taken, which also covers labels in
  // other languages. The final `[0]` reads the button's own property "0", its label, and not a
  // list position.
  return (buttons.find(isConnectMe) ?? buttons[0])?.[0];
}

/** Nothing for a turn without words or notices, as most polls are. */
export function getAgentConversation(
  turn: TranscriptAnswer,
  searchTerm?: string,
  requestType?: ConversationReqType,
): AgentItem | undefined {
  const { agentResponse, agentName, waitTime } = turn;
  // `||` lets an empty text, not just a missing one, fall through to the answer's own.
  const summary = normalizeTextResponse(turn.response || agentResponse?.response);
  const notifications = normalizeAgentNotification(getAllNotifications(agentResponse, agentName));
  if (summary.length === 0 && notifications.length === 0) return undefined;

  const status = getAgentStatusFromNotification(agentResponse);
  // Words count as an agent's message only without a status; beside one they explain the notice. A
  // disabled button gives an empty label even if the turn brings one.
  return {
    ...newItem(ConversationType.AGENT),
    searchTerm,
    requestType,
    response: {
      summary,
      status,
      notifications,
      isAgentMessage: !status && summary.length > 0,
      agentErrorNotification:
        notifications.find(({ state }) => state === NotificationType.AGENT_ERROR) ?? null,
      waitTime,
      connectMeLabel: turn.disableConnectMeButton ? "" : (getConnectMeLabel(agentResponse) ?? ""),
      agentName,
    },
  };
}

/** What the customer sees while the app asks for an agent. */
export const connectingTurn = (): TranscriptAnswer => ({
  response: text("assistantConversation.agent.connectingSummary"),
  waitTime: 0,
  agentResponse: notifying({
    state: NotificationType.AGENT_CONNECTING,
    message: text("assistantConversation.agent.connecting"),
  }),
});

/**
 * Notes lie under 0 and the button under 1, matching the keys in `components`. The label sits
 * under the button's own 0, where `getConnectMeLabel` reads it.
 */
const offeringAnother = (...notes: AgentEntry[]): TranscriptAnswer => ({
  agentResponse: {
    components: [{ 0: "Notification", 1: "Button" }],
    values: [{ 0: notes, 1: [{ 0: text("assistantConversation.agent.connectMe") }] }],
  },
});

/** For a connection that ends without a word of the contact centre. */
export const getAgentConnectMeConversation = (): TranscriptAnswer =>
  offeringAnother(
    { state: NotificationType.SYSTEM_NOTE, message: text("assistantConversation.agent.left") },
    { state: NotificationType.SYSTEM_NOTE_FOOTER, message: text("assistantConversation.agent.offer") },
  );

/** The same where nobody has come. */
export const getNoAgentConversation = (): TranscriptAnswer =>
  offeringAnother({
    state: NotificationType.SYSTEM_NOTE,
    message: text("assistantConversation.agent.nobody"),
  });

/** Two states of the transcript come without a notice of their own. */
export function normalizeAgentResult(turn: TranscriptAnswer): TranscriptAnswer {
  // The new components and values are spread last and replace the turn's own, while the other
  // fields of its answer stay.
  const notice = (state: NotificationType, message: string) => ({
    ...turn.agentResponse,
    ...notifying({ state, message }),
  });
  if (turn.state === AgentConnectionState.ASSIGNED) {
    const agentResponse = notice(
      NotificationType.AGENT_CONNECTED,
      text("assistantConversation.agent.connected"),
    );
    // The turn's own text is blanked here, as with "agent 4711 joined" in the tests; a transfer
    // keeps its text.
    return { ...turn, response: "", agentResponse };
  }
  if (turn.state === AgentConnectionState.TRANSFER) {
    const agentResponse = notice(NotificationType.SYSTEM_NOTE, text("assistantConversation.agent.transfer"));
    return { ...turn, agentResponse };
  }
  return turn;
}

/** Where the connecting or queued notice stands that the next turn replaces, or -1. */
export function getAgentNotificationIndex(items: readonly ConversationItem[]): number {
  // Customer messages and agent's words without a status are passed over, so they don't end a
  // wait. An assistant answer does.
  const index = items.findLastIndex(
    (item) =>
      item.type === ConversationType.SYSTEM || (item.type === ConversationType.AGENT && item.response.status),
  );
  // With no match the index is -1 and the item `undefined`, which also ends in -1.
  const item = items[index];
  return item?.type === ConversationType.AGENT && isWaitingForAgent(item.response.status) ? index : -1;
}

/** A wait that goes on stays the same row, and keeps what the new turn does not say anew. */
export function getUpdatedAgentConversation(item: AgentItem, pending: AgentItem): AgentItem {
  const { status, summary, waitTime } = item.response;
  // A status that fails this check, such as a closed one, gets a row of its own and inherits
  // nothing.
  if (!isAgentAvailable(status)) return item;
  // Wait time and timestamp belong together: if the new turn names no time, the old 90 goes on
  // counting from the old timestamp, and if it does, counting starts from the new one. A
  // `waitTime` of 0 counts as named.
  return {
    ...item,
    id: pending.id,
    timestamp: waitTime === undefined ? pending.timestamp : item.timestamp,
    response: {
      ...item.response,
      summary: summary.length > 0 ? summary : pending.response.summary,
      waitTime: waitTime ?? pending.response.waitTime,
    },
  };
}
