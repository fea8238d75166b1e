/*
 * Checks the rules of the chat without a screen. State rules are tested by running lists of
 * actions through a reducer from its initial state and comparing what remains, with small builders
 * for the actions; the other tests call helpers directly with tables of input and expected output.
 * The order of the actions is part of the rule under test.
 */
import type { AgentFrame, AgentResponse, BotAnswer } from "@quarvel/features/chat/wire";
import type { UnknownAction } from "@reduxjs/toolkit";
import { describe, expect, it } from "vitest";
import { topicLinkName } from "./analytics";
import { waitTaskMs } from "./bot";
import { chatAction, chatSlice } from "./chatSlice";
import { getAgentMessageComponents } from "./components";
import { environmentAction, environmentSlice } from "./environment";
import { getPayLoad } from "./liveAgent";
import { textsOf } from "./transcript";

/**
 * Folds the actions from left to right, starting afresh at each call, so no test sees another's
 * state.
 */
const after = (...actions: UnknownAction[]) => actions.reduce(chatSlice.reducer, chatSlice.getInitialState());
const started = chatAction.setChatInitializing(true);
const bot = (chatResponse: BotAnswer = { agentResponse: { response: "Hello" } }) =>
  chatAction.updateSuccessChatResponse({ chatResponse });
const agent = (frame: Partial<AgentFrame>) =>
  chatAction.updateAgentState({ responseType: "agent", ...frame });
const user = (userMessage: string) => chatAction.updateUserMessage({ userMessage, messageID: userMessage });
const connected = chatAction.updateLiveAgentEscalationDetails({ conversationId: "c1", liveAgentData: {} });
/**
 * The bot's answer here has a component but no words, so it adds nothing to the texts compared
 * below.
 */
const inQueue = [started, bot({ isEscalation: true, agentResponse: { components: [{}] } }), connected];
const queued = (response: string, waitTime: number) =>
  agent({ state: "queued", waitTime, agentResponse: { response } });
const kept = (messageID: string) =>
  chatAction.saveFailedUserMessage({
    messageID,
    messageRequestPayload: { conversationId: "c1", userMessage: "" },
  });
const offline = chatAction.setIsNetworkConnected(false);

describe("the transcript", () => {
  // In the second row a bot's answer and an agent's frame both arrive late, and neither may reopen
  // the transcript.
  it.each([
    { what: "a message before the first answer", actions: [started, user("hi")] },
    {
      what: "an answer after the chat's end",
      actions: [started, chatAction.clearChatData(), bot(), agent({})],
    },
  ])("drops $what", ({ actions }) => {
    expect(after(...actions).chatTranscript).toEqual([]);
  });

  it("holds one queue entry, with the first text and the newest time, until the agent comes", () => {
    const waiting = [...inQueue, queued("You are in line", 120), user("hello?"), queued("Still waiting", 60)];
    const state = after(...waiting);
    expect(state.chatTranscript.flatMap(textsOf)).toEqual(["You are in line"]);
    // The state keeps the first estimate of 120, while the entry takes the latest, 60.
    expect([state.waitTime, state.chatTranscript.at(-1)?.waitTime]).toEqual([120, 60]);
    expect(
      after(...waiting, agent({ responseType: "agentConnected" })).chatTranscript.flatMap(textsOf),
    ).toEqual([]);
  });

  it("marks a form by its own key, although older history has moved it", () => {
    const form = agent({ agentResponse: { response: "Your form" } });
    const conversation = [{ sender: "agent" as const, text: "Earlier", timestamp: "2027-03-07T15:05:00Z" }];
    const history = chatAction.updateChatHistoryResponse({
      chatHistoryResponse: { response: { conversation } },
    });
    // The action creator has already put the key in the payload, so the mark must be made from the
    // very action object that is run below.
    const mark = chatAction.markFormDisplayed(form.payload.responseId);
    const { chatTranscript } = after(
      ...inQueue,
      queued("In line", 5),
      form,
      agent({}),
      history,
      history,
      mark,
    );
    // The history is applied twice, yet Earlier is expected once; In line has gone, as the agent
    // spoke.
    expect(chatTranscript.flatMap(textsOf)).toEqual(["Earlier", "Your form"]);
    expect(chatTranscript.filter((entry) => entry.formDisplayed).flatMap(textsOf)).toEqual(["Your form"]);
  });
});

describe("the agent", () => {
  it.each([
    { responseType: "asyncAgentHold", agentEscalation: "true", failed: 1 },
    { responseType: "agentExited", agentEscalation: "false", failed: 0 },
  ] as const)("holds the chat after $responseType: $agentEscalation", ({ responseType, ...expected }) => {
    const named = agent({ responseType: "agentConnected", agentName: "Marisol" });
    // Offline comes before the failed message: while online none would be kept, and the first row
    // could not count 1.
    const state = after(...inQueue, named, offline, kept("m1"), agent({ responseType }));
    expect({
      agentEscalation: state.agentEscalation,
      failed: state.failedUserMessagesToLiveAgent.length,
    }).toEqual(expected);
    // The last frame bears no name: it is carried over from agentConnected.
    expect(state.chatTranscript.at(-1)?.agentName).toBe("Marisol");
  });

  const eleven = Array.from({ length: 11 }, (_, index) => `m${index}`);
  // Of m0 to m10 the oldest, m0, is dropped; the other rows each lack one of the two conditions, a
  // hand-over and a lost network, and keep nothing.
  it.each([
    { when: "the newest ten, offline", before: [connected, offline], ids: eleven.slice(1) },
    { when: "none while online", before: [connected], ids: [] },
    { when: "none for the bot", before: [offline], ids: [] },
  ])("is sent again $when", ({ before, ids }) => {
    const state = after(started, ...before, ...eleven.map(kept));
    expect(state.failedUserMessagesToLiveAgent.map(({ messageID }) => messageID)).toEqual(ids);
  });

  it("gives the chat back to the bot when the desk closes during the queue", () => {
    const closed = chatAction.updateUnableToConnectToLiveAgent({ chatResponse: { response: "Closed" } });
    const { agentEscalation, chatTranscript } = after(...inQueue, queued("In line", 5), closed);
    expect([agentEscalation, ...chatTranscript.flatMap(textsOf)]).toEqual(["false", "Closed"]);
  });

  it("is still one who answers when there is time once the bot speaks again", () => {
    const liveAgentData = { isAsyncAgent: true };
    const handedOver = chatAction.updateLiveAgentEscalationDetails({ conversationId: "c1", liveAgentData });
    const { chatTranscript } = after(
      started,
      handedOver,
      agent({}),
      agent({ responseType: "agentExited" }),
      bot(),
    );
    // Five actions leave three entries, as the start and the hand-over add none; the mark stays
    // through the agent's exit and ends with the bot.
    expect(chatTranscript.map((entry) => entry.isAgentAsync)).toEqual([true, true, undefined]);
  });

  it("begins without words after 'No message yet', and with the answer's own components first", () => {
    const answer = {
      response: "No message yet",
      components: [{ _key: "top" }],
      agentResponse: { components: [{}] },
    };
    // Both levels have components here; those in agentResponse count only when the top level has
    // none.
    expect(getPayLoad(answer).agentResponse).toMatchObject({ response: "", components: [{ _key: "top" }] });
  });
});

// ETTP is read as milliseconds and responseTimer as seconds, and ETTP wins when both are given:
// 1500 beats 3. A number 0 in ETTP is a real value, whereas an empty string falls through to the
// timer. ETTP alone, in the last row, makes no wait.
it.each<[AgentResponse, number | undefined]>([
  [{ responseType: "WAIT", ETTP: "1500", processingRules: { responseTimer: 3 } }, 1500],
  [{ processingRules: { responseTimer: 3 } }, 3000],
  [{ ETTP: 0, processingRules: { responseTimer: 3 } }, 0],
  [{ ETTP: "", processingRules: { responseTimer: "3" } }, 3000],
  [{ processingRules: { responseTimer: "0" } }, undefined],
  [{ processingRules: { taskName: "Wait" } }, 0],
  [{ ETTP: 1500 }, undefined],
])("%j waits %s ms", (agentResponse, durationMs) => {
  expect(waitTaskMs(agentResponse)).toBe(durationMs);
});

// The group refers to picture, so picture is not drawn at the top as well. Broken JSON hides that
// reference, and both then stand at the top.
it.each<{ of: string; answer: AgentResponse; parents: string[] }>([
  {
    of: "a group",
    answer: { values: [{ group: { type: "json", value: '[{"Component":["picture"]}]' } }] },
    parents: ["group"],
  },
  {
    of: "broken JSON",
    answer: { values: [{ group: { type: "json", value: '[{"Comp' } }] },
    parents: ["group", "picture"],
  },
  {
    of: "item details",
    answer: { response: "ITEM DETAILS:", values: [{ group: [[{ Component: ["picture"] }]] }] },
    parents: ["group"],
  },
])("draws $parents at the top of $of", ({ answer, parents }) => {
  const components = [
    { componentType: "list", _key: "a", group: "GroupCard", picture: "Image" },
    { componentType: "Modal", Modal: { values: [] } },
  ];
  expect(Object.keys(getAgentMessageComponents({ ...answer, components }).parentComponents)).toEqual(parents);
});

it.each([
  ["https://test3.quarvel.example", "test3"],
  ["https://test2.example", ""],
  ["https://www.test2.quarvel.example", ""],
  ["test2.quarvel.example?", ""],
])("%s is the test environment '%s'", (domain, env) => {
  const state = environmentSlice.reducer(undefined, environmentAction.updateApiDomain(domain));
  expect(state).toMatchObject({ env, devToolsEnabled: env !== "" });
});

it("names a chosen topic with one suffix", () => {
  // A topic that already ends in the suffix gets the second name after it, not a second suffix.
  expect(topicLinkName("Billing", "bill_pay")).toBe("Billing_bill_pay_selection_googleva");
  expect(topicLinkName("Billing_selection_googleva", "bill_pay")).toBe("Billing_selection_googleva_bill_pay");
});
