/*
 * Plays whole conversations against a simulated service and checks them from two sides: what the
 * store holds for the customer, and what the service's journal says was requested. A test begins
 * with startAs, whose world can be given faults for a route, settings for the agent chat and a
 * clock that is moved on. Messages then go through the same functions that the app calls. What
 * arrives by polling has no promise to await, so those expectations poll the store or the journal
 * until it is there.
 */
import { ASSISTANT_ROUTES as ROUTES } from "@quarvel/core/config/routes";
import { network } from "@quarvel/core/network";
import { store } from "@quarvel/core/store";
import { startAs } from "@quarvel/testing/services";
import { describe, expect, it, onTestFinished, vi } from "vitest";
import { fetchForYouItems } from "./assistantService";
import {
  checkChatSessionTimeout,
  draft,
  endChat,
  fetchStaticCMSData,
  fetchThreadsHistory,
  forgetChat,
  openThread,
} from "./chatSession";
import type { SystemItem, UserItem } from "./items";
import { connectRequest } from "./request";
import { editAgain, sendAgain, sendMessage, sendText } from "./sendMessage";
import {
  currentChat,
  getVozidiSelector,
  selectStaticCMSData,
  selectThreadsHistoryHasError,
  selectThreadsHistoryItems,
  setIsVozidiResumed,
  vozidiDispatch,
} from "./state";

/**
 * The types in the order of the conversation: a question and its answer give ["USER", "SYSTEM"].
 */
const kinds = () => currentChat().items.map(({ type }) => type);
/**
 * The cast is unchecked: the caller names the type of item that it expects at the end.
 */
const last = <Item>() => currentChat().items.at(-1) as Item;
const failing = (route: string, status = 503) => ({ route, status });

/**
 * With no time in the queue the agent is there as soon as a poll reports it. Waiting for
 * AGENT_CONNECTED matters, as text sent earlier would meet a chat that is still being connected.
 */
async function withAgent() {
  const world = await startAs("jane");
  await world.control("chat", { queueMs: 0, typingMs: 0 });
  await sendMessage(connectRequest());
  await expect.poll(() => currentChat().agentStatus).toBe("AGENT_CONNECTED");
  return world;
}

describe("questions", () => {
  // The questions go one after another because each needs the conversation that the answer before
  // it has brought. The return is marked between "three" and "four" and shows in one request:
  // "five" is a plain FOLLOW_UP again.
  it("stay in one conversation, and tell the first follow-up and the first after a return", async () => {
    const world = await startAs("jane");
    for (const text of ["one", "two", "three"]) await sendText(text);
    vozidiDispatch(setIsVozidiResumed());
    for (const text of ["four", "five"]) await sendText(text);

    const { conversationId } = currentChat().meta ?? {};
    expect((await world.journal(ROUTES.question)).map(({ body }) => body)).toMatchObject([
      { requestType: "QUESTION" },
      { requestType: "FIRST_FOLLOW_UP", conversationId },
      { requestType: "FOLLOW_UP", conversationId },
      { requestType: "FIRST_RESUME_FOLLOW_UP", conversationId },
      { requestType: "FOLLOW_UP", conversationId },
    ]);
  });

  // Two ways to fail: a refusal by status, and a successful answer of {} which askQuestion rejects
  // because it holds neither agentResponse nor isEscalation. Either fault strikes once, so the
  // repetition gets through.
  it.each([
    { how: "failed", fault: { status: 503 } },
    { how: "got an empty answer", fault: { body: {} } },
  ])("that $how are sent again once, however often that is asked for", async ({ fault }) => {
    const world = await startAs("jane", { faults: [{ route: ROUTES.question, ...fault, times: 1 }] });
    await sendText("hello");
    const failure = last<SystemItem>();
    expect(failure.response.errorMessage).toMatch(/ask that again/);

    // Both calls hold the same failed item, as after a double tap. The journal may then show two
    // requests, the failed one and a single repetition, and the answer takes the place of the
    // failure instead of adding a row.
    await Promise.all([sendAgain(failure), sendAgain(failure)]);
    expect(kinds()).toEqual(["USER", "SYSTEM"]);
    expect(last<SystemItem>().response.errorMessage).toBeUndefined();
    expect(await world.journal(ROUTES.question)).toHaveLength(2);
  });

  // The 400 sends the form's own data back as its body, so a failure that kept the raw answer
  // would put it into the store. The search covers the serialized state as a whole, not just the
  // conversation.
  it.each([200, 400])("leave nothing of a form in the store after a %i", async (status) => {
    const payload = { cardNumber: "4242424242424242" };
    await startAs("jane", {
      faults: status === 200 ? [] : [{ route: ROUTES.question, status, body: payload }],
    });
    await sendMessage({ searchTerm: "Pay", requestType: "BLOCK_ANSWER", payload });
    expect(kinds()).toEqual(["USER", "SYSTEM"]);
    expect(JSON.stringify(store.getState())).not.toContain(payload.cardNumber);
  });

  // The answer takes 500 ms while the default timeout is set to 100. It arrives only because
  // askQuestion passes a timeout of its own; without that the last item would carry an error.
  it("are given more time than other requests", async () => {
    await startAs("jane", { faults: [{ route: ROUTES.question, delayMs: 500 }] });
    const timeout = vi.spyOn(network.networkConfig!, "getDefaultTimeout").mockReturnValue(100);
    onTestFinished(() => timeout.mockRestore());
    await sendText("hello");
    expect(last<SystemItem>().response.errorMessage).toBeUndefined();
  });

  // The refused words go above the newer draft, divided by a line break, and the question leaves
  // the conversation together with its failure. The second editAgain has to change nothing, or
  // "hello" would stand in the field twice.
  it("that are refused for their words return to the field, before what was typed since", async () => {
    const body = { errorTitle: "That is too long." };
    await startAs("jane", { faults: [{ route: ROUTES.question, status: 413, body, times: 1 }] });
    await sendText("hello");
    const refused = last<SystemItem>();
    expect(refused).toMatchObject({ canEdit: true, response: { errorMessage: "That is too long." } });
    draft.value = "my bill";
    editAgain(refused);
    editAgain(refused);
    expect([draft.value, kinds()]).toEqual(["hello\nmy bill", []]);
  });

  // The chat ends while the question is still on its way. Awaiting it afterwards gives a late
  // answer the chance to do harm before the store is checked.
  it("of an ended chat leave nothing in the next one", async () => {
    await startAs("jane");
    const sent = sendText("agent");
    endChat();
    await sent;
    expect(currentChat()).toMatchObject({ items: [], isActive: false });
    expect(currentChat().meta).toBeUndefined();
  });

  // The first question opens a conversation and the 410 says that it is gone. The last entry in
  // the journal is the repetition, which must leave the old id out: with it, the service would be
  // asked for the lost conversation again.
  it("begin a new conversation when the service has lost theirs", async () => {
    const world = await startAs("jane");
    await sendText("one");
    await world.haveFaults({ ...failing(ROUTES.question, 410), times: 1 });
    await sendText("two");
    await sendAgain(last());
    expect((await world.journal(ROUTES.question)).at(-1)?.body).not.toHaveProperty("conversationId");
  });
});

describe("a live agent", () => {
  // Two calls at once must end in one row and one request. The id is compared throughout, because
  // a row that was replaced on a change of status would look right by its content alone.
  it("comes in one row that goes from connecting over the queue to connected", async () => {
    const world = await startAs("jane");
    const connected = Promise.all([sendMessage(connectRequest()), sendMessage(connectRequest())]);
    // Read before the calls are awaited, so the row has to be in the store as soon as sendMessage
    // is called.
    const [row] = currentChat().items;
    await connected;
    expect(currentChat().items).toMatchObject([{ id: row?.id, response: { status: "AGENT_QUEUED" } }]);

    await world.moveClock(6000);
    await expect
      .poll(() => currentChat().items[0])
      .toMatchObject({ id: row?.id, response: { status: "AGENT_CONNECTED" } });
    expect(await world.journal(ROUTES.connect)).toHaveLength(1);
  });

  // The call arrives but its answer has no body, which requestAgent turns into {}; the polls then
  // have to bring the agent. As a question was asked before, the reference is fetched for that
  // conversation, and the agent can see what was said in it.
  it("gets the conversation so far, and comes although the contact centre answers with silence", async () => {
    const world = await startAs("jane");
    await world.control("chat", { queueMs: 0, typingMs: 0 });
    await sendText("hello");
    await world.haveFaults({ route: ROUTES.connect, body: "", arrives: true });
    await sendMessage(connectRequest());
    await expect.poll(() => currentChat().agentStatus, { timeout: 5000 }).toBe("AGENT_CONNECTED");
    const { conversationId } = currentChat().meta ?? {};
    expect(await world.journal(ROUTES.meta)).toMatchObject([{ body: { conversationId } }]);
  });

  // The 504 reaches the app although the service has taken the call. The polls must find the
  // agent, and one entry in the journal shows that the customer was not put in the queue a second
  // time.
  it("is found although the answer to the call was lost", async () => {
    const world = await startAs("jane", { faults: [{ route: ROUTES.connect, status: 504, arrives: true }] });
    await sendMessage(connectRequest());
    await world.moveClock(6000);
    await expect.poll(() => currentChat().agentStatus, { timeout: 5000 }).toBe("AGENT_CONNECTED");
    expect(await world.journal(ROUTES.connect)).toHaveLength(1);
  });

  // The counterpart of a lost answer: here the 503 means that the call itself never arrived. The
  // transcript is stripped of its state, so the second attempt can't learn from it that an agent
  // is coming and has to call again.
  it("is called again after a call that never arrived, although the transcript names no state", async () => {
    const world = await startAs("jane", {
      faults: [
        { route: ROUTES.connect, status: 503, times: 1 },
        { route: ROUTES.transcript, without: ["state"] },
      ],
    });
    await sendMessage(connectRequest());
    await sendMessage(connectRequest());
    expect(currentChat().agentStatus).toBe("AGENT_QUEUED");
    expect(await world.journal(ROUTES.connect)).toHaveLength(2);
  });

  // A 404 soon after a lost call is no proof that the call failed, so the second attempt must not
  // place another. Once 30 seconds have passed the same 404 counts, and of the two attempts that
  // follow just one reaches the service as a new call.
  it("is called in a new conversation once the service has forgotten the one of a lost call", async () => {
    const world = await startAs("jane", {
      faults: [
        { route: ROUTES.connect, status: 504, times: 1 },
        { route: ROUTES.transcript, status: 404 },
      ],
    });
    await sendMessage(connectRequest());
    await sendMessage(connectRequest());
    expect(await world.journal(ROUTES.connect)).toHaveLength(1);

    // It may only not have heard of the call. Now it has had its time.
    const clock = vi.spyOn(Date, "now").mockReturnValue(Date.now() + 30_000);
    onTestFinished(() => clock.mockRestore());
    await sendMessage(connectRequest());
    await sendMessage(connectRequest());
    expect(await world.journal(ROUTES.connect)).toMatchObject([{ status: 504 }, { status: 200 }]);
  });

  // Two 404s come before the transcript can be read, once after a call that was answered and once
  // after one whose answer was lost. Neither may end the chat or lead to another call, which would
  // cost the customer the place in the queue.
  it.each([
    { when: "the first polls", faults: [] },
    {
      when: "the first look after a lost call",
      faults: [{ route: ROUTES.connect, status: 504, arrives: true }],
    },
  ])("keeps the customer's place when $when can't find the conversation yet", async ({ faults }) => {
    const world = await startAs("jane", {
      faults: [...faults, { route: ROUTES.transcript, status: 404, times: 2 }],
    });
    await sendMessage(connectRequest());
    // More than two requests mean that both 404s are used up. The clock is moved after that, so
    // the agent comes when the transcript can be read again.
    await expect
      .poll(async () => (await world.journal(ROUTES.transcript)).length, { timeout: 7000 })
      .toBeGreaterThan(2);
    await world.moveClock(6000);
    await expect.poll(() => currentChat().agentStatus, { timeout: 5000 }).toBe("AGENT_CONNECTED");
    expect(JSON.stringify(currentChat().items)).not.toMatch(/has left/);
    expect(await world.journal(ROUTES.connect)).toHaveLength(1);
  });

  // The first fault is a notice with the state AGENT_ERROR inside its values, the second a plain
  // response without a state. That the second text appears proves that polling went on after the
  // error, and the status must still be that of a connected agent.
  it("goes on after a notice of an error", async () => {
    const world = await withAgent();
    const error = { state: "AGENT_ERROR", message: "That file did not arrive" };
    const agentResponse = { components: [{ 0: "Notification" }], values: [{ 0: [error] }] };
    const route = ROUTES.transcript;
    await world.haveFaults(
      { route, body: { agentResponse }, times: 1 },
      { route, body: { response: "Please try again" }, times: 1 },
    );
    await expect
      .poll(() => JSON.stringify(currentChat().items), { timeout: 7000 })
      .toMatch("Please try again");
    expect(currentChat().agentStatus).toBe("AGENT_CONNECTED");
  });

  // The rows break one step after another on the way to an agent: routing ids, choice of team,
  // conversation reference, its id, and the call itself. Whichever fails, the outcome is the same.
  it.each([
    { when: "the routing ids do not load", faults: [failing(ROUTES.aggregateInfo)] },
    { when: "no team serves the line of business", lob: "tv" },
    { when: "no conversation can be begun", faults: [failing(ROUTES.meta)] },
    { when: "the conversation has no id", faults: [{ route: ROUTES.meta, body: {} }] },
    { when: "the contact centre fails", faults: [failing(ROUTES.connect)] },
  ])("is not waited for when $when", async ({ faults, lob }) => {
    await startAs("jane", { faults });
    // The text is sent while the call is under way, so it waits for an agent who won't come. It
    // must be marked "unsent" and not vanish, and the failure keeps the request so that it can be
    // tried again. Two items are expected in all, so no connecting row may be left over.
    await Promise.all([sendMessage(connectRequest(lob)), sendText("Hello?")]);
    expect(currentChat()).toMatchObject({
      agentStatus: "SYSTEM_ERROR",
      items: [
        { response: "Hello?", failure: "unsent" },
        { type: "SYSTEM", failedRequest: { requestType: "CONNECT_TO_AGENT" } },
      ],
    });
  });

  // Both rows end with the same team in both calls. The first customer names no line of business
  // at all; the second names it once, and the later call without one has to remember it.
  it.each([
    { customer: "ravi", how: "who serves homes, for a customer who has nothing else", lob: undefined },
    { customer: "jane", how: "of the same team as before, when one is wanted again", lob: "internet" },
  ])("is one $how", async ({ customer, lob }) => {
    const world = await startAs(customer);
    await world.control("chat", { queueMs: 0, typingMs: 0 });
    await sendMessage(connectRequest(lob));
    // Closes the first chat with a single poll, since a new agent can be wanted only after the
    // former one has gone.
    await world.haveFaults({ route: ROUTES.transcript, body: { state: "CLOSED" }, times: 1 });
    await expect.poll(() => currentChat().agentStatus, { timeout: 5000 }).toBe("AGENT_CLOSED");
    await sendMessage(connectRequest());
    const forHomes = { body: { agentDetails: { agentType: "tech" } } };
    expect(await world.journal(ROUTES.connect)).toMatchObject([forHomes, forHomes]);
  });

  // The first message fails after 100 ms, time enough for the second to overtake it if the two
  // were sent side by side. The journal shows "one" before "two", and the failure of the first
  // does not hold back the second.
  it("gets quick messages in their order, and a failed one when it is sent again", async () => {
    const world = await withAgent();
    await world.haveFaults({ route: ROUTES.agentMessage, status: 503, delayMs: 100, times: 1 });
    await Promise.all([sendText("one"), sendText("two")]);
    const failed = currentChat().items.filter((item): item is UserItem => "failure" in item);
    expect(failed).toMatchObject([{ response: "one" }]);

    await sendAgain(failed[0] as UserItem);
    const { messageID = "" } = failed[0] ?? {};
    expect(await world.journal(ROUTES.agentMessage)).toMatchObject([
      { status: 503, body: { searchTerm: "one", messageID } },
      { status: 200, body: { searchTerm: "two", messageID: expect.not.stringContaining(messageID) } },
      // By its id the agent gets it once.
      { status: 200, body: { searchTerm: "one", messageID } },
    ]);
  });

  // An agent can go in two ways: the transcript says CLOSED, or the service no longer knows the
  // conversation. In both the last item has to offer a new connection.
  it.each([
    { how: "without a notice", fault: { body: { state: "CLOSED", response: "Bye now" } }, words: /Bye now/ },
    { how: "and leaves a conversation that is forgotten", fault: { status: 410 }, words: /has left/ },
  ])("who goes $how is offered again", async ({ fault, words }) => {
    const world = await withAgent();
    await world.haveFaults({ route: ROUTES.transcript, ...fault });
    if ("status" in fault) {
      const polls = async () => (await world.journal(ROUTES.transcript)).at(-1)?.status;
      // Waits until a poll has really met the 410; otherwise the check that the agent is still
      // connected would pass before anything had happened.
      await expect.poll(polls, { timeout: 5000 }).toBe(410);
      // For some seconds, as while the chat changes hands, that means nothing.
      expect(currentChat()).toMatchObject({ agentStatus: "AGENT_CONNECTED", meta: expect.anything() });
      const clock = vi.spyOn(Date, "now").mockReturnValue(Date.now() + 30_000);
      onTestFinished(() => clock.mockRestore());
    }
    await expect.poll(() => currentChat().agentStatus, { timeout: 5000 }).toBe("AGENT_CLOSED");
    expect(JSON.stringify(currentChat().items)).toMatch(words);
    expect(last()).toMatchObject({ response: { connectMeLabel: "Connect me" } });
  });

  // The queue keeps its normal length here, so CLOSED arrives before an agent does. The app's own
  // sentence is for a chat that is closed without a word; what the contact centre says takes its
  // place.
  it.each([
    {
      how: "without a word",
      response: "",
      words: ["No agent can take your chat right now."],
      label: "Connect me",
    },
    { how: "with the contact centre's words", response: "We open at 7", words: ["We open at 7"], label: "" },
  ])("who has never come hasn't left: the queue ends $how", async ({ response, words, label }) => {
    const world = await startAs("jane");
    await sendMessage(connectRequest());
    await world.haveFaults({ route: ROUTES.transcript, body: { state: "CLOSED", response } });
    await expect.poll(() => currentChat().agentStatus, { timeout: 5000 }).toBe("AGENT_CLOSED");
    // Items of other types give an empty list instead of being dropped. The comparison with
    // [words] therefore also demands that the conversation holds one row, that of the agent.
    const told = currentChat().items.map((item) =>
      item.type === "AGENT"
        ? [...item.response.summary, ...item.response.notifications.map((note) => note.message)]
        : [],
    );
    expect(told).toEqual([words]);
    expect(last()).toMatchObject({ response: { connectMeLabel: label } });
  });

  // The end of the app is played by forgetChat, which clears the conversation here without telling
  // the service; endChat would end it there as well. Opening the thread has to bring back the
  // agent's status from the service alone, with no new call.
  it.each([
    { who: "is on the way", queueMs: 6000, status: "AGENT_QUEUED" },
    { who: "is there", queueMs: 0, status: "AGENT_CONNECTED" },
  ])("who $who still has the chat once the app was ended and it is opened again", async (row) => {
    const world = await startAs("jane");
    await world.control("chat", { queueMs: row.queueMs, typingMs: 0 });
    await sendText("hello");
    await sendMessage(connectRequest());
    await expect.poll(() => currentChat().agentStatus, { timeout: 5000 }).toBe(row.status);
    const { conversationId = "" } = currentChat().meta ?? {};
    forgetChat();
    await openThread(conversationId);
    expect(currentChat().agentStatus).toBe(row.status);

    await sendText("I’m here!");
    // Lets the queue run out for the agent who is still on the way; for the one who is there it
    // moves nothing.
    await world.moveClock(row.queueMs);
    const said = () => JSON.stringify(currentChat().items);
    await expect.poll(said, { timeout: 9000 }).toMatch("looking at your account");
    // The transcript is read again after the return, so a greeting that was shown once could come
    // a second time.
    expect(said().match(/I’m Marisol/g)).toHaveLength(1);
    expect(await world.journal(ROUTES.connect)).toHaveLength(1);
  });

  // The limit is 30 minutes since the last item. At 29 the chat stays and at 31 it ends, unless an
  // agent is there: then the same 31 minutes change nothing.
  it.each([
    { agent: true, minutes: 31, isActive: true },
    { agent: false, minutes: 29, isActive: true },
    { agent: false, minutes: 31, isActive: false },
  ])("there: $agent, silent for $minutes minutes, open: $isActive", async ({ agent, minutes, isActive }) => {
    await (agent ? withAgent() : startAs("jane").then(() => sendText("hello")));
    const clock = vi.spyOn(Date, "now").mockReturnValue(Date.now() + minutes * 60_000);
    onTestFinished(() => clock.mockRestore());
    checkChatSessionTimeout();
    expect(currentChat().isActive).toBe(isActive);
  });
});

describe("the doorway's data", () => {
  // The service has five threads for this customer, which the row with isAll shows because no page
  // size is sent. The flag for "view all" shortens the first page from four to three. An open chat
  // raises the page by one, as it is listed but takes no row, hence four again in the last case.
  it.each([
    { viewAll: true, isAll: false, count: 3 },
    { viewAll: false, isAll: false, count: 4 },
    { viewAll: true, isAll: true, count: 5 },
    { viewAll: true, isAll: false, isChatOpen: true, count: 4 },
  ])("lists $count threads, the open one among them: $isChatOpen", async (row) => {
    const { viewAll, isAll, isChatOpen, count } = row;
    await startAs("jane", { flags: { SVC_ENABLE_VOZIDI_CONVERSATION_HISTORY_VIEW_ALL: viewAll } });
    if (isChatOpen) await sendText("hello");
    // The first load is called off by the second, which is no failure.
    await Promise.all([
      fetchThreadsHistory({ userId: "jane" }),
      fetchThreadsHistory({ userId: "jane", isAll }),
    ]);
    expect(getVozidiSelector(selectThreadsHistoryItems)).toHaveLength(count);
    expect(getVozidiSelector(selectThreadsHistoryHasError)).toBe(false);
  });

  // The first thread fails to load. The second does load, but openThread noted the customer's last
  // words before "slow" was sent and finds others when the thread arrives, so it gives way. All
  // four items of the open conversation remain.
  it("keeps the open conversation when a thread does not load, or comes after a question", async () => {
    await startAs("jane");
    await sendText("hello");
    expect(await openThread("somebody-elses")).toBe(false);
    const [isOpen] = await Promise.all([openThread("thread-1"), sendText("slow")]);
    expect(isOpen).toBe(false);
    expect(kinds()).toEqual(["USER", "SYSTEM", "USER", "SYSTEM"]);
  });

  // A text that the service does send wins over the app's own; the default steps in for the other.
  it("fills in the texts that the content service leaves out", async () => {
    await startAs("jane", {
      faults: [{ route: ROUTES.staticContent, body: { closeVozidiText: "", legalDisclaimer: "Beta" } }],
    });
    await fetchStaticCMSData();
    expect(getVozidiSelector(selectStaticCMSData)).toMatchObject({
      closeVozidiText: "Close",
      legalDisclaimer: "Beta",
    });
  });

  // The list is not the answer itself but stands under threads, where listIn looks after the bare
  // form and data. The row's title comes from the thread's summary.
  it("takes threads from a record, too", async () => {
    const threads = [{ asyncId: "1", summary: "Slow Wi-Fi" }];
    await startAs("jane", { faults: [{ route: ROUTES.threads, body: { threads } }] });
    await fetchThreadsHistory({ userId: "jane" });
    expect(getVozidiSelector(selectThreadsHistoryItems)).toMatchObject([{ title: "Slow Wi-Fi" }]);
  });

  // The second topic has index 1, which gives the id "1-B" and the link order 2. In the record
  // that follows a list is found but it is empty, and that rejects just as a failed request does.
  it("takes topics from a bare list, and none for a failure", async () => {
    const world = await startAs("jane", {
      faults: [{ route: ROUTES.forYou, body: [{ title: "A" }, { title: "B" }] }],
    });
    expect((await fetchForYouItems())[1]).toMatchObject({ id: "1-B", analyticsData: { linkOrder: 2 } });
    await world.haveFaults({ route: ROUTES.forYou, body: { data: [] } });
    await expect(fetchForYouItems()).rejects.toThrow("No valid data");
  });
});
