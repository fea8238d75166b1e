/*
 * Drives the doorway, the conversation and dictation in a browser and checks what the customer
 * sees, what is requested and what is reported. A test opens a screen through doorway or
 * conversation, steers the backend with faults and control, and acts through roles and visible
 * words. The journal gives back the requests, and spies stand in for analytics, sign-in and
 * speech. Spies and stubs are undone after each test, so every test sets up its own.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { ASSISTANT_ROUTES } from "@quarvel/core/config/routes";
import {
  addConversation,
  addGreeting,
  getUserConversation,
  vozidiDispatch,
} from "@quarvel/features/assistant/conversation";
import { onChatPress } from "@quarvel/features/assistant/entry";
import { loginModule } from "@quarvel/frame/login/module";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { host } from "@quarvel/platform/host";
import { type SpeechEvents, speech } from "@quarvel/platform/speech";
import { type Bench, holdRequests, renderScreen, type Situation, untilQuiet } from "@quarvel/testing/screens";
import { afterEach, describe, expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { SystemBubble } from "./conversation/SystemBubble";
import { UserBubble } from "./conversation/UserBubble";

// With spy set, the bubbles still draw as usual but record their calls, which the test on
// redrawing counts. Vitest lifts these lines above the imports, so the bubbles imported above are
// the recorded ones.
vi.mock("./conversation/SystemBubble", { spy: true });
vi.mock("./conversation/UserBubble", { spy: true });

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

const doorway = (situation?: Situation) =>
  renderScreen("VOZIDI_NAVIGATOR", { customer: "jane", ...situation });
/**
 * Opens the chat inside the navigator directly, without passing through the doorway.
 */
const conversation = (situation?: Situation) =>
  renderScreen("VOZIDI_NAVIGATOR", { customer: "jane", params: { screen: "VOZIDI_CHAT" }, ...situation });

const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name });
/**
 * Matches part of a text and takes the last hit, since the same words can stand on the page more
 * than once.
 */
const see = (app: Bench, words: string | RegExp) =>
  expect.element(app.getByText(words, { exact: false }).last()).toBeVisible();

async function write(app: Bench, words: string) {
  await app.getByRole("textbox").fill(words);
  // The key goes to whatever has the focus, which fill leaves in the field. Sending thus runs
  // through the field's own key handler and not through the button.
  await userEvent.keyboard("{Enter}");
}

const questions = async (app: Bench) =>
  (await app.journal(ASSISTANT_ROUTES.question)).map(({ body }) => body);

describe("the doorway", () => {
  it("lets each list fail and be fetched again by itself", async () => {
    const faults = [ASSISTANT_ROUTES.forYou, ASSISTANT_ROUTES.threads].map((path) => ({
      route: `GET ${path}`,
      status: 404,
    }));
    const app = await doorway({ faults });
    const failure = (name: string) => app.getByRole("alert", { name, exact: false });
    await expect.element(failure("your topics")).toBeVisible();
    await expect.element(failure("your chats")).toBeVisible();
    await expect.element(button(app, "More options")).not.toBeInTheDocument();

    // Called without faults, it lets later requests succeed. The lists still show their failures
    // until each is pressed.
    await app.haveFaults();
    await failure("your chats").getByText("Please try again.").click();
    await expect.element(button(app, /What is an eSIM/)).toBeVisible();
    // The failure of the topics is still there to be pressed after the chats have come back, so
    // one retry has not fetched both.
    await failure("your topics").getByText("Please try again.").click();
    await expect.element(button(app, "Explain my bill")).toBeVisible();
  });

  it("reports its topics as seen on the doorway, however early they come", async () => {
    // Page loads and impressions go into one array, so that their order can be compared.
    const reports: (string | undefined)[] = [];
    vi.spyOn(AnalyticsManager, "sendRNPageLoad").mockImplementation((page) => {
      reports.push(page?.friendlyPageName);
    });
    vi.spyOn(AnalyticsManager, "sendRNImpression").mockImplementation((impression) => {
      reports.push(impression?.componentName);
    });
    let settle = () => {};
    // The promise runs its function at once, so settle already holds the real resolve when the
    // stub below is put in place.
    const isSettled = new Promise<void>((resolve) => {
      settle = resolve;
    });
    // Holds idle work back until settle is called. The topics are then on the screen before any
    // such task has run, which is the early arrival this test is about.
    vi.stubGlobal("requestIdleCallback", (task: () => void) => void isSettled.then(task));

    const app = await doorway();
    await expect.element(button(app, "Explain my bill")).toBeVisible();
    settle();
    // Keeps the first two reports that concern the assistant: the page has to come before its
    // topics.
    const ofAssistant = () => reports.filter((name) => name?.includes("Vozidi")).slice(0, 2);
    await expect.poll(ofAssistant).toEqual(["myQuarvel Native Vozidi Doorway Pg", "Vozidi_ForYou"]);
  });

  it("keeps its chats after the list of all was open, and stays when one does not load", async () => {
    const app = await doorway();
    // Each is titled with the customer's own question.
    const rows = app.getByTestId("hiddenFromReplay").getByRole("button", { name: /\d\d\.\d\d\.\d{4}/ });
    await button(app, "View all").click();
    await expect.element(rows).toHaveLength(5);
    await button(app, "Back").click();
    // Waits until the list of all has gone, since its rows match the same locator as those of the
    // doorway.
    await expect.element(app.getByText("Your chats")).not.toBeInTheDocument();
    // Both screens share one history. The doorway asks again when it comes to the front, and the
    // list's cleanup must then leave the store alone because it was not the last to ask. Without
    // that check it could wipe these rows.
    await expect.element(rows).toHaveLength(3);

    // The pattern covers a single thread below the path, so opening one fails while the list
    // itself still loads.
    await app.haveFaults({ route: `GET ${ASSISTANT_ROUTES.threads}/*`, status: 404 });
    const report = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
    await rows.first().click();
    await see(app, "We couldn’t open that chat");
    // The row at index 0 is reported as 1, by its place and not by its title.
    expect(report.mock.lastCall?.[0]).toMatchObject({ linkName: "History_1_Vozidi" });
    expect(app.route().name).toBe("VOZIDI_DOORWAY");
  });

  it("lets the keyboard go on with the next question", async () => {
    const app = await doorway();
    await write(app, "Explain my bill");
    await see(app, "Your bill");
    // The focus carries over because a field that finds a textarea active on its first draw takes
    // the focus itself.
    await expect.element(app.getByRole("textbox")).toHaveFocus();
  });

  it("invites a guest to sign in, and asks for no history", async () => {
    const app = await doorway({ customer: undefined });
    await see(app, "Hi, how can I help you?");
    await expect.element(button(app, "Sign in")).toBeVisible();
    expect(await app.journal(ASSISTANT_ROUTES.threads)).toEqual([]);

    await app.signIn("nell");
    await see(app, "Hi Nell, how can I help you?");
    // The empty message needs a finished request, as the hook reports loading until it has asked.
    // Seeing it shows that the history was fetched after the sign-in.
    await expect.element(app.getByTestId(/ConversationHistoryEmpty/)).toBeVisible();
  });
});

describe("the conversation", () => {
  it("of a guest is none of the customer's who signs in elsewhere", async () => {
    const app = await conversation({ customer: undefined });
    await write(app, "My gate code is 7788");
    await see(app, "I didn’t get that");
    // Looked for inside the wrapper that keeps its content out of replays, since a question may
    // hold something private.
    await expect.element(app.getByTestId("hiddenFromReplay").getByText("My gate code is 7788")).toBeVisible();
    // Left unsent on purpose. The draft lives outside the field and outlasts the screen, so a
    // change of customer has to empty it as well.
    await app.getByRole("textbox").fill("The key is under the mat");
    rootNavigation.navigate("MainPage");
    await app.signIn("nell");
    onChatPress();
    await see(app, "Hi Nell, how can I help you?");
    await expect.element(app.getByTestId(/ConversationHistoryEmpty/)).toBeVisible();
    await expect.element(app.getByRole("textbox")).toHaveValue("");
  });

  it("shows a customer their bill after the press on its sign-in, where their session had ended", async () => {
    const app = await conversation();
    // Stands in for the native sign-in and answers with the credentials already in use, so the
    // same customer returns.
    vi.spyOn(host.bridge, "performGetUserInfoForUser").mockResolvedValue({
      status: "SUCCESS",
      raduzaDredentials: loginModule.getCredentials(),
    });
    // Any other request would renew the session, and the question meet no end.
    await untilQuiet();
    await app.control("session-end");
    await write(app, "Explain my bill");
    await button(app, "Sign in").click();
    await see(app, "Here is your latest bill");
  });

  it("keeps what was typed while it is closed, until a new chat begins", async () => {
    const app = await doorway();
    await write(app, "slow");
    await see(app, "Related questions");
    const field = app.getByRole("textbox");
    await field.fill("Would an extender help");
    await button(app, "Close chat").click();
    // The field has to be gone first. Only then does the text seen after reopening come from the
    // draft and not from a field that stayed mounted.
    await expect.element(field).not.toBeInTheDocument();
    onChatPress();
    await expect.element(field).toHaveValue("Would an extender help");

    await button(app, "More options").click();
    await button(app, "New chat").click();
    await expect.element(field).toHaveValue("");
  });

  it("sends a related question, follows a link in an answer, and reports both by their place", async () => {
    const app = await conversation();
    const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
    // The spaces must not reach the request, because the message is trimmed before it is sent.
    await write(app, " slow ");
    await button(app, "Where should I place an extender?").click();
    await app.getByRole("link", { name: "Our guide" }).click();

    // Matching an array also compares its length, so a third request would fail the test.
    expect(await questions(app)).toMatchObject([
      { searchTerm: "slow", requestType: "QUESTION" },
      { searchTerm: "Where should I place an extender?", requestType: "RELATED_QUESTION" },
    ]);
    expect(app.links().at(-1)?.url).toMatch(/place-your-extender$/);
    expect(clicks.mock.calls.map(([click]) => click)).toMatchObject([
      { linkPosition: "Vozidi | RelatedQuestion | 2" },
      { linkName: "Our guide_Vozidi" },
    ]);
  });

  it("holds the next question back while one is open, and repeats one that failed", async () => {
    const app = await conversation({
      faults: [{ route: `POST ${ASSISTANT_ROUTES.question}`, status: 500 }],
    });
    // Keeps the first question pending while the second is written. Enter then meets a busy input,
    // which sends nothing and leaves "speed test" in the field.
    const letThrough = holdRequests(ASSISTANT_ROUTES.question);
    await write(app, "slow");
    await write(app, "speed test");
    letThrough();
    await see(app, "Looks like something went wrong on my end.");
    await expect.element(app.getByRole("textbox")).toHaveValue("speed test");

    await app.haveFaults();
    await button(app, "Try again").click();
    await see(app, "Related questions");
    // Both requests carry "slow", the first try and its repeat. The question held back was never
    // sent.
    expect(await questions(app)).toMatchObject([{ searchTerm: "slow" }, { searchTerm: "slow" }]);
  });

  it("leads whoever changes a refused question back to the field", async () => {
    const app = await conversation({
      faults: [{ route: `POST ${ASSISTANT_ROUTES.question}`, status: 413, times: 1 }],
    });
    await write(app, "slow, and much more");
    // editMessage first puts the refused text back into the draft and then focuses the field, and
    // the two checks below follow these two steps.
    await button(app, "Edit").click();
    await expect.element(app.getByRole("textbox")).toHaveValue("slow, and much more");
    await expect.element(app.getByRole("textbox")).toHaveFocus();
  });

  it("draws no bubble again for a keystroke, an empty poll or a tick of the countdown", async () => {
    const app = await conversation();
    await app.control("chat", { queueMs: 60_000 });
    await write(app, "slow");
    await see(app, "Related questions");
    await write(app, "agent");
    const countdown = app.getByRole("timer");
    await expect.element(countdown).toBeVisible();
    const polls = async () => (await app.journal(ASSISTANT_ROUTES.transcript)).length;
    // The baseline is taken only after polling has begun, so that the later count measures polls
    // and not their start.
    await expect.poll(polls).toBeGreaterThan(0);

    // One call is one drawing of a bubble, counted separately for the two kinds.
    const drawn = () => [SystemBubble, UserBubble].map((bubble) => vi.mocked(bubble).mock.calls.length);
    const before = { drawn: drawn(), polls: await polls(), countdown: countdown.element().textContent };
    await userEvent.type(app.getByRole("textbox"), "Hello?");
    // Asks for at least two more polls. One might have been under way when the baseline was read,
    // but the second falls within the time watched.
    await expect.poll(polls).toBeGreaterThan(before.polls + 1);
    expect(countdown.element().textContent).not.toBe(before.countdown);
    // A count of 0 would mean that a spy saw nothing, and the comparison after it would then hold
    // without proving anything.
    expect(before.drawn).not.toContain(0);
    expect(drawn()).toEqual(before.drawn);
  });

  it("opens a long conversation at its end, without drawing all of it", async () => {
    const app = await conversation({
      async prepare() {
        // Each turn adds a question and an answer, 200 entries in all, far more than fit on the
        // screen.
        for (let turn = 1; turn <= 100; turn++) {
          vozidiDispatch(addConversation(getUserConversation(`Question ${turn}`, "FOLLOW_UP")));
          addGreeting(`Answer ${turn}`);
        }
      },
    });
    await expect.element(app.getByText("Answer 100")).toBeInViewport();
    // This answer lies 70 turns above the end. It must be missing from the document altogether,
    // not merely scrolled out of view.
    await expect.element(app.getByText("Answer 30")).not.toBeInTheDocument();
  });

  it.each([{ closes: true }, { closes: false }])(
    "asks before a new chat takes the place of one with an agent, whether one can close it: $closes",
    async ({ closes }) => {
      const app = await doorway({ flags: { SVC_ENABLE_VOZIDI_CHAT_CLOSE: closes } });
      await button(app, "Chat with a live agent").click();
      await button(app, "More options").click();
      await button(app, "New chat").click();
      // The wording depends on whether the agent has joined yet, and either is fine here.
      await button(app, /^Keep (waiting|chatting)/).click();
      // The field's name shows that the chat with the agent goes on after the customer declined.
      await expect.element(app.getByRole("textbox", { name: "Message the agent" })).toBeVisible();
      await expect.element(button(app, "New chat")).not.toBeInTheDocument();
    },
  );

  it.each([
    { flags: {}, route: "VOZIDI_CHAT" },
    { flags: { SVC_ENABLE_VOZIDI_CHAT_CLOSE: false }, route: "Start" },
  ])("is at $route after Close with an agent and the flags $flags", async ({ flags, route }) => {
    const app = await doorway({ flags });
    await button(app, "Chat with a live agent").click();
    await button(app, "More options").click();
    // Pressing an earlier chat during an agent session stops at the check in useOpenThread, which
    // shows this toast instead of loading the thread.
    await button(app, /What is an eSIM/).click();
    await see(app, "End your chat with the agent first.");

    await button(app, "Close chat").click();
    await expect.element(button(app, "New chat")).not.toBeInTheDocument();
    expect(app.route().name).toBe(route);
    // With closing switched off, Close leaves the assistant and no dialog is open. Otherwise the
    // customer stays in the chat and one dialog asks.
    await expect.element(app.getByRole("dialog")).toHaveLength(route === "Start" ? 0 : 1);
  });
});

describe("dictation", () => {
  async function dictating(typed: string) {
    const app = await conversation();
    let recognizer: SpeechEvents = {};
    const cancel = vi.spyOn(speech, "cancel").mockResolvedValue();
    vi.spyOn(speech, "isAvailable").mockResolvedValue(true);
    // Keeps the handlers so that a test can speak for the recogniser. The function given back
    // drops them, after which a late event reaches nobody.
    vi.spyOn(speech, "start").mockImplementation(async (_, events) => {
      recognizer = events;
      return () => {
        recognizer = {};
      };
    });
    await app.getByRole("textbox").fill(typed);
    await button(app, "Dictate your question").click();
    await expect.element(button(app, "Stop dictating")).toBeVisible();
    // Handed over as a function because the variable is assigned anew when listening ends. The
    // plain object would go on offering the old handlers.
    return { app, cancel, recognizer: () => recognizer };
  }

  it("adds what is heard to what was typed, until the customer types again", async () => {
    const { app, cancel, recognizer } = await dictating("Why is");
    recognizer().onPartialResult?.("my");
    // Each partial result holds everything heard so far and is joined to the text from before
    // dictation. So "my" and then "my bill" give "Why is my bill", without a second "my".
    recognizer().onPartialResult?.("my bill");
    await expect.element(app.getByRole("textbox")).toHaveValue("Why is my bill");

    await app.getByRole("textbox").fill("Why is my internet");
    // A result that comes after the customer typed. Whether or not a handler is still there to
    // take it, the typed text must stay.
    recognizer().onResult?.("my bill so high");
    await expect.element(button(app, "Dictate your question")).toBeVisible();
    await expect.element(app.getByRole("textbox")).toHaveValue("Why is my internet");
    expect(cancel).toHaveBeenCalledOnce();
  });

  it("stops listening when the assistant is closed", async () => {
    const { app, cancel } = await dictating("");
    await button(app, "Close chat").click();
    // Polled because the cancelling follows the press through an effect or the unmounting, not
    // within the click itself.
    await expect.poll(() => cancel).toHaveBeenCalledOnce();
  });

  it.each([
    { code: "not-allowed", words: "Enable microphone access in Settings to use voice input." },
    { code: "network", words: "Oops! Something went wrong." },
  ])("says what is wrong after the recogniser's $code, and keeps the text", async ({ code, words }) => {
    // Three line breaks make four lines, the most the field grows to, so the toast has to clear
    // the field at its full height.
    const typed = "Why is my bill so high\nthis month,\nand where can I see\nwhat has changed?";
    const { app, recognizer } = await dictating(typed);
    // The words shown are chosen by the code. The message given here is not meant for the
    // customer.
    recognizer().onError?.({ code, message: "For developers" });
    await see(app, words);
    await expect.element(button(app, "Dictate your question")).toBeVisible();
    const field = app.getByRole("textbox");
    await expect.element(field).toHaveValue(typed);
    const { top } = field.element().getBoundingClientRect();
    const toast = app.getByText(words).last();
    // Distances count from the top of the page, so a smaller bottom edge means that the toast ends
    // above the field. It is polled because the toast may still be moving into place.
    await expect.poll(() => toast.element().getBoundingClientRect().bottom).toBeLessThan(top);
  });
});
