/*
 * Drives the chat through its public functions against a simulated backend and checks the outcome
 * in the chat state, in the requests that the backend journaled and in the events given to the
 * host. Each test begins with `chatAs`, which signs a customer in and starts a chat; tests about a
 * person go on with `reachAgent`. `haveFaults` then scripts the answers of a route, in the order
 * listed, `times` telling how often one is used. Agent answers come by polling, so these tests
 * wait with `expect.poll` where a bot's answer can simply be awaited.
 */
import { appConfig } from "@quarvel/core/config";
import { CHAT_ROUTES } from "@quarvel/core/config/routes";
import { network } from "@quarvel/core/network";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { type ChatEvent, hostServices } from "@quarvel/features/chat/entry";
import { paymentNotice } from "@quarvel/features/payments/state";
import { realTimeUpdateService } from "@quarvel/frame/pages/real-time-updates";
import { startAs } from "@quarvel/testing/services";
import { expect, it, onTestFinished, vi } from "vitest";
import {
  chatState,
  connectMeHandler,
  endChat,
  fetchHistoryOnScroll,
  handleHyperLinkClick,
  onButtonClick,
  openChat,
  optionButtonClickHandler,
  retryMessage,
  sendText,
  setChatHost,
  startChat,
  submitFormDataToAgent,
  textsOf,
} from ".";
import { appStateHandler, connectionHandler } from "./device";

/**
 * The host must be in place before `startChat`, since starting already reports events. Starting
 * also posts one message of its own: the counts and slices of posts below include it, so one typed
 * message makes two posts. `pace` overrides the zero delays, for example `queueMs: 2000` for an
 * agent who takes a while.
 */
async function chatAs(customer: string, pace: object = {}) {
  const world = await startAs(customer);
  await world.control("chat", { queueMs: 0, typingMs: 0, ...pace });
  const events: ChatEvent[] = [];
  const left = vi.fn();
  setChatHost({
    ...hostServices,
    domain: appConfig.brenlowBaseUrl,
    navigateToPage: left,
    onLoadWebViewHandler: left,
    triggerAdobeEvent: (event) => events.push(event),
  });
  await startChat();
  // Keeps the bodies of POSTs alone, oldest first. The agent's route is also polled with GET, and
  // those requests would otherwise upset the counts.
  const posts = async (path: string) =>
    (await world.journal(path)).flatMap(({ method, body }) => (method === "POST" ? [body] : []));
  return { world, events, left, posts };
}

/**
 * Everything on the screen as one flat list of texts, whoever said it. A customer's entry gives
 * its one message, another entry may give several texts or none.
 */
const said = () => chatState().chatTranscript.flatMap((entry) => entry.userMessage || textsOf(entry));
const failed = () => chatState().chatTranscript.filter((entry) => entry.hasError);

/**
 * The word "agent" makes the bot hand the chat over. The name reaches the state only once somebody
 * has taken the chat, so waiting for it keeps later messages from going to the bot.
 */
async function reachAgent() {
  await sendText("agent");
  await expect.poll(() => chatState().agentDetails.agentName).toBe("Marisol");
}

it("sends a failed message again, once, and keeps nothing of a failed form", async () => {
  const { world, posts } = await chatAs("jane");
  // The two failures are used up by the form and by "topics", so the retry gets through.
  await world.haveFaults({ route: `POST ${CHAT_ROUTES.message}`, status: 503, times: 2 });
  const [error] = await onButtonClick({ text: "Pay now", formData: { cardNumber: "4111111111111111" } });
  expect(error).toBeDefined();
  await sendText("topics");
  expect(failed()).toMatchObject([{ userMessage: "topics", networkIssue: false }]);
  // The whole state is searched as text, so a card number left in any corner of it would be found,
  // not just one in the transcript.
  expect(JSON.stringify(chatState())).not.toMatch(/4111|Pay now/);

  const { messageID = "" } = failed()[0]!;
  // Called twice without a wait between, as by a double tap. Only one may go out: the four posts
  // counted below are the start, the form, "topics" and a single retry.
  retryMessage(messageID);
  retryMessage(messageID);
  await expect.poll(() => said().slice(1)).toEqual(["topics", "What is your question about?"]);
  const sent = await posts(CHAT_ROUTES.message);
  expect(sent).toHaveLength(4);
  // By its id a message whose answer was lost gets that answer, and none to a question that nobody has seen.
  expect(sent.slice(2)).toMatchObject([{ messageID }, { messageID }]);
});

it("hears words once that are typed again after a lost answer, and shows them once", async () => {
  const { world, posts } = await chatAs("jane");
  // With `arrives` the backend takes the message in although the customer gets a 504, so sending
  // it under a new id would make it count twice.
  await world.haveFaults({ route: `POST ${CHAT_ROUTES.message}`, status: 504, arrives: true, times: 1 });
  for (const words of ["topics", "topics", "topics"]) await sendText(words);
  const [, first, second, third] = (await posts(CHAT_ROUTES.message)) as { messageID: string }[];
  // The second "topics" repeats the id of the first, whose answer was lost. That one is then
  // answered, so the third is a new question with a new id. The transcript shows two of the three
  // for the same reason.
  expect([second?.messageID, third?.messageID]).toEqual([
    first?.messageID,
    expect.not.stringMatching(first!.messageID),
  ]);
  expect(said().filter((words) => words === "topics")).toHaveLength(2);
});

// None of these bodies holds an agent response, and the fault sets no error status. The failure
// has to be seen from the body alone.
it.each([[""], ["null"], [{}]])("takes the answer %j for a failure", async (body) => {
  const { world } = await chatAs("jane");
  await world.haveFaults({ route: `POST ${CHAT_ROUTES.message}`, body, times: 1 });
  await sendText("topics");
  expect(failed()).toMatchObject([{ userMessage: "topics" }]);
});

it("waits longer for a bot's answer than for others", async () => {
  const { world } = await chatAs("jane");
  // The default limit drops to 100 ms while the answer takes 500 ms, so the test passes only if
  // messages to the bot are sent with a longer limit of their own.
  const timeout = vi.spyOn(network.networkConfig!, "getDefaultTimeout").mockReturnValue(100);
  onTestFinished(() => timeout.mockRestore());
  await world.haveFaults({ route: `POST ${CHAT_ROUTES.message}`, delayMs: 500 });
  await sendText("topics");
  expect(said().at(-1)).toBe("What is your question about?");
});

it("sends a choice once when it is pressed twice, and again when it is wanted again", async () => {
  const { posts } = await chatAs("jane");
  const choose = () => optionButtonClickHandler({ text: "More topics" });
  // Both presses happen before an answer is there and make one post. The press after it is a new
  // wish and makes another, which with the start gives three.
  await Promise.all([choose(), choose()]);
  await choose();
  expect(await posts(CHAT_ROUTES.message)).toHaveLength(3);
});

it("makes only the next message a continue request", async () => {
  const { world, posts } = await chatAs("jane");
  const body = { agentResponse: { response: "Shall we go on?", isContinuePrompt: true } };
  // Only "one" gets the continue prompt as its answer. The flag therefore belongs on "two" and
  // must be gone again by "three"; the leading `undefined` is the post that starts the chat.
  await world.haveFaults({ route: `POST ${CHAT_ROUTES.message}`, body, times: 1 });
  for (const message of ["one", "two", "three"]) await sendText(message);
  const sent = (await posts(CHAT_ROUTES.message)) as { isContinueRequest?: boolean }[];
  expect(sent.map((request) => request.isContinueRequest)).toEqual([undefined, undefined, true, undefined]);
  expect(chatState().botCount).toBe(4);
});

it("shows the answer to an earlier question also when it comes after a continue prompt", async () => {
  const { world } = await chatAs("jane");
  const route = `POST ${CHAT_ROUTES.message}`;
  const body = { agentResponse: { response: "Shall we go on?", isContinuePrompt: true } };
  // The first post gets the prompt at once and the second its usual answer 300 ms later. Both are
  // sent together, so the answer to "topics" arrives when the prompt already stands, and must not
  // be dropped for that.
  await world.haveFaults({ route, body, times: 1 }, { route, delayMs: 300, times: 1 });
  await Promise.all([sendText("one"), sendText("topics")]);
  expect(said()).toEqual(expect.arrayContaining(["Shall we go on?", "What is your question about?"]));
});

it("says once what the history that it loads ends with, and goes on from there", async () => {
  const { world, posts } = await chatAs("jane");
  // The history ends with the very words that the answer brings, so showing both would say them
  // twice. Leaving one out must not lose the prompt: "yes" still has to go as a continue request.
  const conversation = [{ sender: "agent", text: "Shall we go on?", timestamp: 0 }];
  const agentResponse = { response: "Shall we go on?", loadPrevConv: true, isContinuePrompt: true };
  const body = { agentResponse };
  await world.haveFaults(
    { route: `POST ${CHAT_ROUTES.message}`, body, times: 1 },
    { route: `GET ${CHAT_ROUTES.history}/*`, body: { response: { conversation } } },
  );
  await sendText("one");
  expect(said().filter((words) => words === "Shall we go on?")).toHaveLength(1);
  await sendText("yes");
  expect((await posts(CHAT_ROUTES.message)).at(-1)).toMatchObject({ isContinueRequest: true });
});

it("keeps the customer's last words in the history when their answer has cards alone", async () => {
  const { world } = await chatAs("jane");
  const conversation = [{ sender: "user", text: "My bill, please", timestamp: 0 }];
  // The answer has a card but no text, so nothing in it repeats the last entry of the history.
  // That entry must stay, unlike in the test before.
  const components = [{ componentType: "list", bill: "ListCard" }];
  await world.haveFaults(
    { route: `POST ${CHAT_ROUTES.message}`, body: { agentResponse: { components, loadPrevConv: true } } },
    { route: `GET ${CHAT_ROUTES.history}/*`, body: { response: { conversation } } },
  );
  await sendText("one");
  expect(said()).toContain("My bill, please");
});

it("asks for a person, whatever words the chip has", async () => {
  const { events } = await chatAs("jane");
  // These words mean nothing to the bot as a request for a person. Marisol can come only if the
  // handler asks for her itself, while the event still reports the chip's own words.
  await connectMeHandler("Somebody, please");
  await expect.poll(() => chatState().agentDetails.agentName).toBe("Marisol");
  const linkName = "Somebody, please_welcome_selection_googleva";
  expect(events).toContainEqual(expect.objectContaining({ EventCode: "Link_Click", linkName }));
});

it("stands in one queue, although a person was asked for twice", async () => {
  const { posts } = await chatAs("jane");
  // Both messages are under way before either answer is known, so each could lead to a call for an
  // agent. A second call would put the customer in the queue twice.
  await Promise.all([sendText("agent"), sendText("agent")]);
  await expect.poll(() => chatState().agentDetails.agentName).toBe("Marisol");
  expect(await posts(CHAT_ROUTES.connect)).toHaveLength(1);
});

it.each([
  { queueMs: 0, who: "an agent who is there" },
  { queueMs: 2000, who: "one who is on the way" },
])("finds $who although the answer to the call was lost", async ({ queueMs }) => {
  const { world, posts } = await chatAs("jane", { queueMs });
  // No `times` is given, so calling again would fail as well. The agent has to be found by looking
  // for the chat that the lost call did open, hence the single post and no failed step.
  await world.haveFaults({ route: `POST ${CHAT_ROUTES.connect}`, status: 504, arrives: true });
  await sendText("agent");
  await expect.poll(() => chatState().agentDetails.agentName, { timeout: 7000 }).toBe("Marisol");
  expect(await posts(CHAT_ROUTES.connect)).toHaveLength(1);
  expect(chatState().failedStep).toBeNull();
});

it("sends each message with the session's cookie of that moment", async () => {
  const { posts } = await chatAs("jane");
  const cookies = ["first", "renewed"];
  // Hands out a different cookie at each call, so a cookie that was read once and kept would show
  // up as "first" in both messages.
  const authCookie = async () => cookies.shift() ?? "";
  // Set after the chat has started, so the starting post takes none of the cookies and is skipped
  // by the slice below.
  setChatHost({ ...hostServices, domain: appConfig.brenlowBaseUrl, navigateToPage() {}, authCookie });
  await sendText("topics");
  await sendText("topics");
  expect((await posts(CHAT_ROUTES.message)).slice(1)).toMatchObject([
    { cookie: "first" },
    { cookie: "renewed" },
  ]);
});

it("drops the answer of a chat that has been begun anew", async () => {
  const { world, posts } = await chatAs("jane");
  await world.haveFaults({ route: `POST ${CHAT_ROUTES.message}`, delayMs: 300, times: 1 });
  void sendText("topics");
  // Gives "topics" time to leave, but not to be answered, before the chat begins anew. The three
  // posts awaited next are the first start, "topics" and the second start.
  await new Promise((resolve) => setTimeout(resolve, 100));
  await startChat();
  await expect.poll(() => posts(CHAT_ROUTES.message)).toHaveLength(3);
  await sendText("bill");
  expect(said()).not.toContain("What is your question about?");
  // The dropped answer must not stay counted as awaited, or the new chat would seem to wait for
  // something that never comes.
  expect(chatState().awaitedAnswers).toBe(0);
});

// A 504 leaves open whether the money moved, so the other pages must look again just as they do
// after a success.
it.each([
  { outcome: "was made", answer: { body: { agentResponse: { response: "Paid." } } } },
  { outcome: "may have been made", answer: { status: 504 } },
])(
  "tells the other pages of a payment that $outcome although its chat has been begun anew",
  async ({ answer }) => {
    const { world } = await chatAs("jane");
    const refresh = vi.spyOn(realTimeUpdateService, "invokeRefresh");
    onTestFinished(() => refresh.mockRestore());
    await world.haveFaults({ route: `POST ${CHAT_ROUTES.message}`, ...answer, delayMs: 300, times: 1 });
    // Not awaited, as the chat has to begin anew while the payment is still on its way. The
    // refresh is due exactly once, and the words "Paid." belong to a chat that is gone and stay
    // out of the new one.
    void onButtonClick({ text: "Pay now", formData: { amount: "20" }, payment: {} });
    await new Promise((resolve) => setTimeout(resolve, 100));
    await startChat();
    await expect.poll(() => refresh.mock.calls).toEqual([["BILL_PAY_STATUS_CHANGED"]]);
    expect(said()).not.toContain("Paid.");
  },
);

// Without a setting, both the history and the reset of an idle chat are on; with "none=on" neither
// is. The rest of each row is compared as one object, so its keys must match those built at the
// end.
it.each([
  { experiments: undefined, hasHistory: true, resetChat: true },
  { experiments: "none=on", hasHistory: false, resetChat: false },
])("loads history and gives up an idle chat: $hasHistory", async ({ experiments, ...expected }) => {
  await chatAs("jane", { experiments });
  await sendText("history");
  await sendText("idle");
  const { chatTranscript, resetChat } = chatState();
  // Looking at the first entry is enough, because history goes in front of what the chat has said
  // so far.
  expect({ hasHistory: !!chatTranscript[0]?.isChatHistory, resetChat }).toEqual(expected);
});

it("offers the earlier chats that were lost on the way, and none twice", async () => {
  const { world } = await chatAs("jane");
  const lost = { route: `GET ${CHAT_ROUTES.history}/*`, status: 503, times: 1 };
  const earlier = () => chatState().chatTranscript.filter(({ isChatHistory }) => isChatHistory).length;
  await world.haveFaults(lost);
  await sendText("history");
  expect(earlier()).toBe(0);
  // Asks more often than there are pages, so that all earlier chats are loaded and `all` is the
  // full number to compare with.
  for (let ask = 0; ask < 5; ask++) await fetchHistoryOnScroll();
  const all = earlier();
  expect(all).toBeGreaterThan(0);

  // History is asked for a second time and is lost again, now with everything already shown. The
  // scroll that makes up for the loss must add nothing.
  await world.haveFaults(lost);
  await sendText("history");
  await fetchHistoryOnScroll();
  expect(earlier()).toBe(all);
});

it("puts each older page in front, once, and asks again after a failure", async () => {
  const { world } = await chatAs("jane");
  await sendText("history");
  await world.haveFaults({ route: `GET ${CHAT_ROUTES.history}/*`, status: 503, times: 1 });
  // Ten asks in pairs make just three requests. The first pair shares the failing one for page 1,
  // the next pair gets page 1 after all, another gets page 2, and then there is nothing older to
  // ask for.
  for (let ask = 0; ask < 5; ask++) await Promise.all([fetchHistoryOnScroll(), fetchHistoryOnScroll()]);
  const pages = (await world.journal(CHAT_ROUTES.history)).map(({ query }) => query.page);
  expect(pages).toEqual([undefined, "1", "1", "2"]);
  const times = chatState().chatTranscript.map(({ timestamp }) => timestamp.getTime());
  // Rising times show that each older page was put in front of the newer ones and not behind them.
  expect(times).toEqual(times.toSorted((one, other) => one - other));
});

it("sends the agent what was typed offline, in order, and keeps what is refused again", async () => {
  const { world, posts } = await chatAs("jane");
  await reachAgent();
  const route = `POST ${CHAT_ROUTES.agent}`;
  await connectionHandler({ isConnected: false });
  // Every post fails until the next call of `haveFaults`. The three messages and the form use up
  // four posts, which is why the resent ones are counted from the fifth.
  await world.haveFaults({ route, status: 503 });
  for (const message of ["one", "two", "three"]) await sendText(message);
  // The form rejects to its caller and is not kept for later, so its security code is neither sent
  // again nor left in the state.
  await expect(submitFormDataToAgent({ cvv: "737" }, "form")).rejects.toThrow();

  // The refusal stands in the body, not in the HTTP status, and meets only "one". The other two
  // are still sent after it, so one refused message doesn't hold up the rest.
  await world.haveFaults({ route, body: { statusCode: 500 }, times: 1 });
  await connectionHandler({ isConnected: true });
  expect((await posts(CHAT_ROUTES.agent)).slice(4)).toMatchObject(
    ["one", "two", "three"].map((userMessage) => ({ userMessage })),
  );
  expect(failed()).toMatchObject([{ userMessage: "one" }]);
  expect(JSON.stringify(chatState())).not.toContain("cvv");
});

it.each([
  { how: "until they tell of it", isOver: false },
  { how: "when the chat ends before they have it", isOver: true },
])("counts a payment that was sent to an agent as open $how", async ({ isOver }) => {
  const { world } = await chatAs("dana");
  await reachAgent();
  await world.haveFaults(
    { route: `POST ${CHAT_ROUTES.agent}`, delayMs: 200 },
    {
      route: `GET ${CHAT_ROUTES.agent}`,
      body: { entries: [{ responseType: "agent", agentResponse: { response: "One moment, please" } }] },
      times: 1,
    },
  );
  // Left running so that the notice can be seen while the post takes its 200 ms. Once it has
  // arrived, the payment is "unknown": the agent has the form but hasn't told what came of it.
  void submitFormDataToAgent({ payment_amount: "20.00", card_number: "4242424242424242" }, "form");
  expect(paymentNotice()).toMatchObject({ kind: "underWay", payments: [{ amount: "20.00" }] });
  if (isOver) endChat();
  await expect.poll(() => paymentNotice()?.kind).toBe("unknown");
  if (isOver) return;
  // These words are the agent's, but say nothing of the payment, so they must not settle it. Only
  // the later message that it went through clears the notice.
  await expect.poll(said).toContain("One moment, please");
  expect(paymentNotice()?.kind).toBe("unknown");
  await expect.poll(() => paymentNotice(), { timeout: 5000 }).toBeUndefined();
  expect(said().join()).toContain("Your payment of $20.00 went through");
});

it("doesn't take a refused payment for made when the agent later changes the bill in another way", async () => {
  const { world } = await chatAs("dana");
  await reachAgent();
  const since = Date.now() - 1;
  // The same refresh follows a payment that was made. Here it comes from a credit, after the 422
  // has already settled the payment as refused, so the two must not be joined.
  const credited = { response: "I gave you a credit", refresh: "BILL_PAY_STATUS_CHANGED" };
  await world.haveFaults({ route: `POST ${CHAT_ROUTES.agent}`, status: 422, times: 1 });
  await expect(submitFormDataToAgent({ payment_amount: "20.00" }, "form")).rejects.toThrow();
  await world.haveFaults({
    route: `GET ${CHAT_ROUTES.agent}`,
    body: { entries: [{ responseType: "agent", agentResponse: credited }] },
    times: 1,
  });
  await expect.poll(said, { timeout: 5000 }).toContain("I gave you a credit");
  expect(paymentNotice(undefined, { since })).toBeUndefined();
});

it("tells only an agent that the app has gone to the background", async () => {
  const { posts } = await chatAs("jane");
  // Three changes of state lead to one post: this one comes before there is an agent, and
  // "inactive" is never told. Only the last counts.
  await appStateHandler("background");
  await reachAgent();
  await appStateHandler("inactive");
  await appStateHandler("background");
  expect(await posts(CHAT_ROUTES.agent)).toMatchObject([{ appState: "background", senderName: "LIVE" }]);
});

it("wakes a chat on hold with the next message, and returns to the bot when the agent has left", async () => {
  await chatAs("jane");
  await reachAgent();
  const last = () => chatState().chatTranscript.at(-1)?.responseType;
  await sendText("hold");
  await expect.poll(last).toBe("asyncAgentHold");
  // The agent has paused, yet "bye" must reach them and their leaving must be heard, so sending a
  // message has to set the polls going again. "topics" afterwards is answered by the bot.
  await sendText("bye");
  await expect.poll(last).toBe("agentExited");
  await sendText("topics");
  expect(said().at(-1)).toBe("What is your question about?");
});

it("hears an agent who comes back to a chat on hold once the chat is opened again", async () => {
  const { world } = await chatAs("jane");
  await reachAgent();
  // Its last words are long ago whenever the agent is heard.
  let now = Date.now();
  // Each reading of the clock is ten minutes after the one before, so the agent seems to have been
  // silent for long however soon the next poll comes.
  const clock = vi.spyOn(Date, "now").mockImplementation(() => (now += 10 * TimeInMs.MINUTE));
  await sendText("hold");
  await expect.poll(() => chatState().chatTranscript.at(-1)?.responseType).toBe("asyncAgentHold");
  clock.mockRestore();
  const polls = async () =>
    (await world.journal(CHAT_ROUTES.agent)).filter(({ method }) => method === "GET").length;
  const before = await polls();
  openChat();
  // One poll, as the last words are long ago: opening the chat takes a look without beginning to
  // listen steadily.
  await expect.poll(polls).toBe(before + 1);

  const news = (response: string) => ({
    route: `GET ${CHAT_ROUTES.agent}`,
    body: { entries: [{ responseType: "agent", agentResponse: { response } }] },
    times: 1,
  });
  const typing = { route: `GET ${CHAT_ROUTES.agent}`, body: { isTyping: true }, times: 1 };
  // The first poll finds the agent typing and no words yet. That has to be reason enough to ask
  // again, or neither message would be heard.
  await world.haveFaults(typing, news("I’m back."), news("Still there?"));
  await appStateHandler("active");
  await expect.poll(() => said().slice(-2), { timeout: 5000 }).toEqual(["I’m back.", "Still there?"]);
});

it.each([
  { what: "were on their way", delayMs: 2500 },
  { what: "had arrived", delayMs: 0 },
])("hears the answer to words that $what when it heard that the agent had paused", async ({ delayMs }) => {
  const { world } = await chatAs("jane");
  await reachAgent();
  const frame = (responseType: string, response: string) => ({
    route: `GET ${CHAT_ROUTES.agent}`,
    body: { entries: [{ responseType, agentResponse: { response } }] },
    times: 1,
  });
  await world.haveFaults(
    { route: `POST ${CHAT_ROUTES.agent}`, delayMs, times: 1 },
    frame("asyncAgentHold", "Back soon"),
    frame("agent", "Here I am."),
  );
  await sendText("One more thing");
  await expect.poll(said, { timeout: 5000 }).toContain("Back soon");
  await expect.poll(said, { timeout: 5000 }).toContain("Here I am.");
});

it("hears whom the agent passes the chat on to, and is heard by them", async () => {
  const { world, posts } = await chatAs("jane");
  await reachAgent();
  await sendText("transfer");
  await expect.poll(() => chatState().agentDetails.agentName, { timeout: 5000 }).toBe("Devon");
  // In a transfer somebody leaves as well, but the chat stays with an agent: "Hello Devon" must go
  // to the agent's route and not to the bot.
  const original = {
    messages: [
      { type: "ParticipantLeft" },
      { type: "Message", messageType: "chat", text: "Devon will help you", utcTime: "2026-12-31T10:00:00Z" },
    ],
  };
  // The same message with the same time is served by two polls and may be shown once only.
  await world.haveFaults({ route: `GET ${CHAT_ROUTES.agent}`, body: { original }, times: 2 });
  await sendText("Hello Devon");
  await expect.poll(said, { timeout: 7000 }).toContain("Thanks, I’m looking at your account now.");
  expect(said().filter((words) => words === "Devon will help you")).toHaveLength(1);
  expect((await posts(CHAT_ROUTES.agent)).at(-1)).toMatchObject({ userMessage: "Hello Devon" });
});

it("waits for another agent for a minute, or a minute longer than the customer is queued, while the bot has the chat", async () => {
  const { world } = await chatAs("jane");
  await reachAgent();
  const route = `GET ${CHAT_ROUTES.agent}`;
  const original = {
    messages: [{ type: "ParticipantLeft" }, { type: "Message", messageType: "chat", text: "Bye" }],
  };
  // One answer for each poll in turn: the agent leaves, no chat is found, nobody is free, the
  // customer is queued, the service fails, and from then on nothing is new.
  await world.haveFaults(
    { route, body: { entries: [{ responseType: "agentExited" }], original, isTyping: true }, times: 1 },
    { route, status: 404, times: 1 },
    { route, body: { statusCode: "803", isTyping: true, original }, times: 1 },
    { route, body: { state: "queued" }, times: 1 },
    { route, status: 503, times: 1 },
    { route, body: {} },
  );
  const polls = async () => (await world.journal(CHAT_ROUTES.agent)).filter(({ method }) => method === "GET");
  await expect.poll(() => chatState().agentExited, { timeout: 5000 }).toBe(true);
  const before = (await polls()).length;
  // The clock stands still from here on. Later values are added to the mocked one, so they lie 50,
  // 70 and 130 seconds after the agent left. At 50 the minute isn't over, and neither the 404 nor
  // the "803" may end the wait early.
  const clock = vi.spyOn(Date, "now").mockReturnValue(Date.now() + 50_000);
  onTestFinished(() => clock.mockRestore());
  await expect.poll(polls, { timeout: 5000 }).toHaveLength(before + 2);
  // More than a minute has passed since the agent left, but the queued answer begins a new one, so
  // the polls go on through the 503 and the empty answer.
  clock.mockReturnValue(Date.now() + 20_000);
  await expect.poll(polls, { timeout: 7000 }).toHaveLength(before + 5);
  // Now the minute after the queued answer is over too. One more poll still goes out, and the two
  // seconds of waiting below show that it was the last.
  clock.mockReturnValue(Date.now() + 60_000);
  await expect.poll(polls, { timeout: 5000 }).toHaveLength(before + 6);
  await new Promise((resolve) => setTimeout(resolve, 2000));
  expect(await polls()).toHaveLength(before + 6);
  expect(said().filter((words) => words === "Bye")).toHaveLength(1);
  // The polls after the exit repeated "Bye", a typing sign and the code "803". The bot has the
  // chat by then, so none of these may show.
  expect(chatState()).toMatchObject({ agentIsTyping: false, agentStatusCode: 0, agentEscalation: "false" });
});

it.each([
  { who: "the agent who was there", queueMs: 0, last: { responseType: "agentExited" } },
  { who: "an agent who won’t come", queueMs: 60_000, last: { agentResponse: { statusCode: "803" } } },
])("gives up $who once the polls have found no chat for half a minute", async ({ queueMs, last }) => {
  const { world } = await chatAs("jane", { queueMs });
  await sendText("agent");
  if (queueMs === 0) await expect.poll(() => chatState().agentDetails.agentName).toBe("Marisol");
  const route = `GET ${CHAT_ROUTES.agent}`;
  await world.haveFaults({ route, status: 404 });
  const refusals = async () =>
    (await world.journal(CHAT_ROUTES.agent)).filter(({ status }) => status === 404).length;
  // A single 404 may be a passing fault, so the chat still counts as with an agent after it.
  // Moving the clock on by 30 seconds makes the next refusal final.
  await expect.poll(refusals, { timeout: 5000 }).toBe(1);
  expect(chatState().agentEscalation).toBe("true");
  const clock = vi.spyOn(Date, "now").mockReturnValue(Date.now() + 30_000);
  onTestFinished(() => clock.mockRestore());
  await expect.poll(() => chatState().agentEscalation, { timeout: 5000 }).toBe("false");
  // An agent who was there is said to have left; one who never came is reported with the code for
  // nobody being there. In both cases the bot answers the next message.
  expect(chatState().chatTranscript.at(-1)).toMatchObject(last);
  await sendText("topics");
  expect(said().at(-1)).toBe("What is your question about?");
});

// Words that are too long can be shortened if they were typed, but a choice has fixed words and
// offers no edit. A 404 says instead that the chat itself may be gone, so editing wouldn't help.
it.each([
  { status: 413, what: "typed words", say: () => sendText("hotspot"), canEdit: true, isExpired: false },
  {
    status: 413,
    what: "a choice",
    say: () => optionButtonClickHandler({ text: "hotspot" }),
    canEdit: false,
    isExpired: false,
  },
  { status: 404, what: "typed words", say: () => sendText("hotspot"), canEdit: false, isExpired: true },
])("after a $status to $what: can be edited $canEdit, chat may be over $isExpired", async (row) => {
  const { world } = await chatAs("jane");
  const body = { errorTitle: "Too long", errorMessage: "Use fewer words." };
  await world.haveFaults({ route: `POST ${CHAT_ROUTES.message}`, status: row.status, body, times: 1 });
  await row.say();
  const { canEdit, isExpired } = row;
  // The reason joins title and message into sentences: "Too long" has no full stop of its own and
  // gets one.
  expect(failed()).toMatchObject([{ canEdit, isExpired, reason: "Too long. Use fewer words." }]);
});

it("says that nobody is there when a refused hand-over brings no words", async () => {
  const { world } = await chatAs("jane");
  // The text in `response` is a filler and not meant for the customer, so with this code it must
  // not appear in the transcript.
  const body = { statusCode: "803", response: "No message yet" };
  await world.haveFaults({ route: `POST ${CHAT_ROUTES.connect}`, body });
  await sendText("agent");
  await expect.poll(() => chatState().agentStatusCode).toBe("803");
  expect(said()).not.toContain("No message yet");
});

it("reports the first utterance, chosen topics and the first words after a return", async () => {
  const { events } = await chatAs("jane");
  await optionButtonClickHandler({ text: "More topics" });
  openChat();
  await sendText("bill");
  await sendText("bill");
  // A click on a link carries its code under `EventCode`, with a capital, so the lookup finds none
  // and falls back to the link's name. The two messages "bill" give one resume event, since only
  // the first after `openChat` is a return.
  expect(events.map((event) => event.eventCode ?? event.linkName)).toEqual([
    "Chat_System_TopicPicker_Display",
    "More topics_welcome_selection_googleva",
    "Chat_Dialogue_Start_Submit",
    "Chat_System_RoutingGuide_Display",
    "Chat_System_TopicPicker_Display",
    "Chat_Dialogue_Resume_Submit",
  ]);
  expect(events.at(-1)?.chatSessionId).toBe(chatState().conversationId);
});

it("tells the search which of its links was followed", async () => {
  const { left, posts } = await chatAs("jane");
  // The attribute is JSON text and reaches the search as an object. The second link has none, so
  // both links are followed but a single event is posted.
  handleHyperLinkClick("/support/esim", { "data-vozidiquerydata": '{"rank":1}' });
  handleHyperLinkClick("/support");
  await expect
    .poll(() => posts(CHAT_ROUTES.searchEvent))
    .toMatchObject([{ searchVozidiPayload: { rank: 1 } }]);
  expect(left.mock.calls).toEqual([["/support/esim"], ["/support"]]);
});
