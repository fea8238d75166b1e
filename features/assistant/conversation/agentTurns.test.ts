/*
 * Follows a contact centre turn from normalizing through conversion into an item to its merge with
 * a pending notice, and then checks the lookup of agents by line of business. `notice` builds the
 * turns and `itemOf` runs the first two steps in the order they need. The merge tests share the
 * `queued` item, and the routing tests share `info`.
 */
import { expect, it } from "vitest";
import { type AggregateInfo, getD2AAgentDetailsFromAggregateInfo, getD2ADefaultLobKey } from "./agentRouting";
import {
  getAgentConversation,
  getAgentNotificationIndex,
  getUpdatedAgentConversation,
  normalizeAgentResult,
} from "./agentTurns";
import { type AgentItem, getSystemConversation, getUserConversation } from "./items";
import type { AgentEntry, NotificationType, TranscriptAnswer } from "./transcript";

/**
 * Builds a turn with one notification entry, where `key` ties the component's name to its values.
 * Under key 1 the notice is still found, but no status is, since that is looked up under "0"
 * alone.
 */
const notice = (
  state: NotificationType,
  message: AgentEntry["message"] = "…",
  key = 0,
): TranscriptAnswer => ({
  agentResponse: { components: [{ [key]: "Notification" }], values: [{ [key]: [{ state, message }] }] },
});
/**
 * The cast hides the `undefined` that a turn without words or notices gives, so a turn passed here
 * must have one of them.
 */
const itemOf = (turn: TranscriptAnswer) => getAgentConversation(normalizeAgentResult(turn)) as AgentItem;

/**
 * The wanted label is in the second entry and partly in capitals, so finding it shows that the
 * search goes past the first button and ignores case.
 */
const withButtons: TranscriptAnswer = {
  response: "Anything else?",
  agentResponse: {
    components: [{ 1: "Button" }],
    values: [{ 1: [{ 0: "No, thanks" }] }, { 1: [{ 0: "Yes, CONNECT ME" }] }],
  },
};

it.each<{ what: string; turn: TranscriptAnswer; gives: object }>([
  { what: "words alone", turn: { response: "Hello" }, gives: { isAgentMessage: true, summary: ["Hello"] } },
  {
    what: "words with a status",
    turn: { ...notice("AGENT_QUEUED"), response: "Hello" },
    gives: { isAgentMessage: false, status: "AGENT_QUEUED" },
  },
  { what: "a status under another key", turn: notice("AGENT_QUEUED", "…", 1), gives: { status: null } },
  {
    what: "an assignment",
    turn: { state: "ASSIGNED", response: "agent 4711 joined" },
    gives: { status: "AGENT_CONNECTED", summary: [] },
  },
  {
    what: "a transfer",
    turn: { state: "TRANSFER", response: "One moment" },
    gives: { status: null, summary: ["One moment"], notifications: [{ state: "SYSTEM_NOTE" }] },
  },
  {
    what: "the contact centre's own lines",
    turn: {
      ...notice("SYSTEM_NOTE", ["Devon has left the chat", "Desk 4 is transferring the chat", "Bye"]),
      agentName: "Devon",
    },
    gives: { notifications: [{ message: "The agent has left the chat." }, { message: "Bye" }] },
  },
  {
    what: "such a line without the agent's name",
    turn: notice("SYSTEM_NOTE", "Desk 4 is transferring the chat"),
    gives: { notifications: [{ message: "Desk 4 is transferring the chat" }] },
  },
  {
    what: "an error",
    turn: notice("AGENT_ERROR", "Closed"),
    gives: { agentErrorNotification: { message: "Closed" } },
  },
  { what: "two buttons", turn: withButtons, gives: { connectMeLabel: "Yes, CONNECT ME" } },
  {
    what: "a forbidden button",
    turn: { ...withButtons, disableConnectMeButton: true },
    gives: { connectMeLabel: "" },
  },
])("reads a turn of $what", ({ turn, gives }) => {
  // Fields that a case leaves out are not compared, but arrays must agree in length. So of the
  // contact centre's three lines exactly two may remain: the transfer line is reworded to nothing
  // and then filtered out.
  expect(itemOf(turn).response).toMatchObject(gives);
});

const queued = itemOf({ ...notice("AGENT_QUEUED"), response: "Hold on", waitTime: 90 });

// The search runs backwards. The customer's message has no status and is passed over, so the
// queued notice at 0 is found; an assistant answer or a newer status stops the search first and
// gives -1.
it.each([
  { after: "the customer's message", item: getUserConversation("Hello?", "USER_MESSAGE_TO_AGENT"), index: 0 },
  { after: "an answer", item: getSystemConversation("", "QUESTION", {}), index: -1 },
  { after: "another status", item: itemOf({ state: "ASSIGNED" }), index: -1 },
])("a queued notice followed by $after is pending at $index", ({ item, index }) => {
  expect(getAgentNotificationIndex([queued, item])).toBe(index);
});

it("lets a wait count on when the next notice names no time", () => {
  // A fixed old timestamp can be told from the one that the new item gets when it is created.
  const pending = { ...queued, timestamp: "1000" };
  expect(getUpdatedAgentConversation(itemOf(notice("AGENT_QUEUED")), pending)).toMatchObject({
    id: queued.id,
    timestamp: "1000",
    response: { summary: ["Hold on"], waitTime: 90 },
  });
  // A closed notice does not continue the wait, so it must not inherit "Hold on".
  expect(getUpdatedAgentConversation(itemOf(notice("AGENT_CLOSED")), pending).response.summary).toEqual([]);
});

/**
 * Internet has only a `Secondary`, of which just "12" can be used as an id. Wireless has both, so
 * neither the 2 nor the `siteID` 3 of its `Secondary` may turn up.
 */
const pageDetails = {
  Internet: { Secondary: { agentGroupID: "12", businessUnitID: " ", siteID: "west" } },
  wireless: { Primary: { agentGroupID: 1, agentType: "care" }, Secondary: { agentGroupID: 2, siteID: 3 } },
};
const info: AggregateInfo = { taggedUrl: { pageAttributeDetails: { pageDetails } } };

// The default key of `info` is its first one, in lower case: "internet". An empty record gives the
// fallback "wireless".
it.each([
  [" Wireless ", { agentGroupID: 1, agentType: "care" }],
  [getD2ADefaultLobKey(info), { agentGroupID: 12 }],
  [getD2ADefaultLobKey({}), { agentGroupID: 1, agentType: "care" }],
  ["tv", undefined],
])("finds the agents of %j", (lob, agentDetails) => {
  expect(getD2AAgentDetailsFromAggregateInfo(info, lob)?.agentDetails).toEqual(agentDetails);
});
