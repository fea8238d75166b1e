/*
 * Runs links through onUrlNavigate against a started service world and checks the three things a
 * link can leave behind: a screen, a pending request and a prompt in the conversation. CHATS puts
 * the store into the state a case needs, open follows the link and gathers the results, and the
 * later tests answer a prompt and read the analytics events.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import {
  connectRequest,
  getVozidiSelector,
  isChatDecision,
  type SystemItem,
  selectConversationRequest,
  selectConversationResults,
  sendMessage,
  sendText,
} from "@quarvel/features/assistant/conversation";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { startAs } from "@quarvel/testing/services";
import { expect, it, vi } from "vitest";
import { answerChatDecision, onUrlNavigate } from "./openAssistant";

// Only rootNavigation is replaced, so a navigation is recorded without a mounted navigator while
// the module's other exports stay real.
vi.mock("@quarvel/frame/navigation/root", async (original) => ({
  ...(await original<object>()),
  rootNavigation: { navigate: vi.fn() },
}));

/**
 * deepLinkParamsOf turns source into src and drops action, which the expectation on
 * additionalParams relies on.
 */
const SALES = "linkType=salesUpgrade&source=push&action=vozidi";
const BILLING = "flowIdentifier=billing&searchTerm=my%20bill";

const CHATS = {
  none: async () => {},
  open: () => sendText("hello"),
  agent: () => sendMessage(connectRequest()),
};

/**
 * Clears the earlier calls first, so lastCall is undefined when a link navigates nowhere.
 */
function open(query: string) {
  const navigate = vi.mocked(rootNavigation.navigate).mockClear();
  onUrlNavigate({ url: `native://vozidi?${query}` });
  return {
    screen: navigate.mock.lastCall?.at(1),
    asks: getVozidiSelector(selectConversationRequest)?.searchTerm,
    prompts: prompts().map(({ searchTerm }) => searchTerm),
  };
}

const items = () => getVozidiSelector(selectConversationResults);
const prompts = () => items().filter(isChatDecision);

// A missing screen means that no navigation may happen, as with a flag switched off. A sales link
// prompts with an empty text, because getInitialSearchTerm yields words for contextual links
// alone.
it.each([
  { chat: "none", query: "", screen: "VOZIDI_DOORWAY" },
  { chat: "open", query: "", screen: "VOZIDI_CHAT" },
  { chat: "none", query: BILLING, screen: "VOZIDI_CHAT", asks: "my bill" },
  { chat: "open", query: BILLING, screen: "VOZIDI_CHAT", prompts: ["my bill"] },
  { chat: "open", query: SALES, screen: "VOZIDI_CHAT", prompts: [""] },
  { chat: "agent", query: BILLING, screen: "VOZIDI_CHAT" },
  { chat: "none", query: BILLING, flags: { SVC_ENABLE_VOZIDI_CONTEXTUAL_INVOCATION: false } },
  { chat: "none", query: SALES, flags: { SVC_ENABLE_VOZIDI_PUSH_NOTIFICATIONS: false } },
] as const)(
  "with chat $chat, the link $query opens $screen",
  async ({ chat, query, flags, screen, asks, prompts = [] }) => {
    await startAs("jane", { flags });
    await CHATS[chat]();
    expect(open(query)).toEqual({ screen: screen && { screen }, asks, prompts });
  },
);

it("asks about the latest link alone, and begins its chat with its parameters", async () => {
  await startAs("jane");
  await sendText("hello");
  open(BILLING);
  expect(open(SALES).prompts).toEqual([""]);

  // Choosing the new chat drops the hello conversation, so the greeting is the one item left.
  answerChatDecision(prompts()[0] as SystemItem, "new");
  expect(items()).toMatchObject([{ response: { summary: [expect.stringMatching(/^Hi Jane /)] } }]);
  expect(getVozidiSelector(selectConversationRequest)?.additionalParams).toEqual({
    deepLinkParams: { linkType: "salesUpgrade", src: "push" },
  });
});

it.each([
  {
    chat: "none",
    event: { eventCode: "Chat_Request_Submit", optionalData: { componentName: "Web_Wrapped_Page" } },
  },
  { chat: "agent", event: { eventCode: "Chat_Resume_Submit" } },
] as const)("a web page's chat button reports $event.eventCode", async ({ chat, event }) => {
  await startAs("jane");
  await CHATS[chat]();
  const sent = vi.spyOn(AnalyticsManager, "sendRNFormResponse").mockClear();
  open("referralUrl=/deals");
  expect(sent.mock.calls).toMatchObject([[event]]);
});
