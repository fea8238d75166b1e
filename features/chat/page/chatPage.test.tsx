import { AnalyticsManager, PageName, PageUrl } from "@quarvel/core/analytics";
import { API_ROUTES, CHAT_ROUTES } from "@quarvel/core/config/routes";
import { getAppSelector } from "@quarvel/core/store";
import { NativeUrl } from "@quarvel/core/types";
import {
  chatAction,
  chatDispatch,
  setChatHost,
  type TranscriptEntry,
} from "@quarvel/features/chat/conversation";
import {
  ChatLocation,
  hostServices,
  requestChat,
  selectIsChatRefused,
  selectZelvoChatState,
} from "@quarvel/features/chat/entry";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  type Bench,
  holdRequests,
  renderInApp,
  renderScreen,
  type Situation,
} from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";
import { page } from "vitest/browser";
import { DevToolsButton } from "./DevToolsModal";
import { GreetingMessage } from "./transcript/GreetingMessage";
import { spokenWordsOf } from "./transcript/Message";
import { UserMessage } from "./transcript/UserMessage";

vi.mock("./transcript/UserMessage", { spy: true });

const MESSAGE = `POST ${CHAT_ROUTES.message}`;

const chat = (situation?: Situation) =>
  renderScreen("ZELVO_CHAT_STACK", {
    customer: "jane",
    flagSet: "new",
    prepare: (world) => world.control("chat", { queueMs: 0, typingMs: 0 }),
    ...situation,
  });
const input = (app: Bench) => app.getByRole("textbox", { name: "Message" });
const press = (app: Bench, name: string) => app.getByRole("button", { name, exact: true }).click();
const sees = (app: Bench, words: string | RegExp) =>
  expect.element(app.getByText(words).first()).toBeVisible();

async function say(app: Bench, message: string) {
  await input(app).fill(message);
  await press(app, "Send");
}

it("shows a welcome that is higher than the screen from its beginning", async () => {
  await page.viewport(390, 420);
  onTestFinished(() => page.viewport(390, 844));
  const app = await chat();
  await expect.element(app.getByText(/I’m Zelvo/)).toBeInViewport({ ratio: 1 });
});

it("offers another try when the first message or the hand-over fails", async () => {
  const faults = [MESSAGE, `POST ${CHAT_ROUTES.connect}`].map((route) => ({ route, status: 503, times: 1 }));
  const app = await chat({ faults });
  await sees(app, "Oops… Something went wrong!");
  await press(app, "Try again");
  await press(app, "Talk to an agent");
  await press(app, "Try again");
  await sees(app, "Marisol joined the chat");
});

it("keeps a failed message and sends it again, and says so when nobody is at the desk", async () => {
  const app = await chat();
  await sees(app, /I’m Zelvo/);
  await app.haveFaults({ route: MESSAGE, status: 503, times: 1 });
  await say(app, "closed");
  await sees(app, "This may not have been sent.");
  await press(app, "Send again");
  await sees(app, "Let me see who is there.");
  expect(app.getByText("closed", { exact: true }).elements()).toHaveLength(1);
  await expect.poll(() => app.journal(CHAT_ROUTES.connect)).toHaveLength(1);
  await say(app, "topics");
  await sees(app, "What is your question about?");
});

it("says that the customer is offline only while they are", async () => {
  const entry: TranscriptEntry = {
    responseId: "1",
    responseType: "user",
    timestamp: new Date(),
    userMessage: "bill",
    hasError: true,
    networkIssue: true,
  };
  const app = await renderInApp(<UserMessage entry={entry} />);
  await sees(app, "Not sent.");
  chatDispatch(chatAction.setIsNetworkConnected(false));
  onTestFinished(() => void chatDispatch(chatAction.setIsNetworkConnected(true)));
  await sees(app, "Not sent: you're offline.");
});

it("begins an expired chat anew and hands the refused message back", async () => {
  const app = await chat();
  await say(app, "topics");
  await sees(app, "What is your question about?");
  await say(app, "I have been idle");
  await sees(app, /had expired/);
  await sees(app, /I’m Zelvo/);
  await expect.element(input(app)).toHaveValue("I have been idle");
  await expect.element(app.getByText("What is your question about?")).not.toBeInTheDocument();
});

it("hands refused words back for editing, and begins a chat anew that is no longer known", async () => {
  const app = await chat();
  await sees(app, /I’m Zelvo/);
  const body = { errorTitle: "That is too long." };
  await app.haveFaults(
    { route: MESSAGE, status: 413, body, times: 1 },
    { route: MESSAGE, status: 404, times: 1 },
  );
  await say(app, "My bill and more");
  await sees(app, "Not sent. That is too long.");
  await input(app).fill("please");
  await press(app, "Edit");
  await expect.element(input(app)).toHaveValue("My bill and more\nplease");
  await expect.element(input(app)).toHaveFocus();
  await expect.element(app.getByText("My bill and more", { exact: true })).not.toBeInTheDocument();

  await say(app, "My bill");
  await press(app, "Start a new chat");
  await sees(app, /had expired/);
  await expect.element(input(app)).toHaveValue("My bill");
});

it("says so when all that an answer has is newer than the app", async () => {
  const app = await chat();
  await sees(app, /I’m Zelvo/);
  const components = [{ componentType: "Hologram", 0: "HologramCard" }];
  const agentResponse = { components, values: [{ 0: { value: [{ name: "Lumo" }] } }] };
  await app.haveFaults(
    { route: MESSAGE, body: { agentResponse: { ...agentResponse, response: "Look" } }, times: 1 },
    { route: MESSAGE, body: { agentResponse }, times: 1 },
  );
  await say(app, "one");
  await sees(app, "Look");
  await expect.element(app.getByText(/I can't show that here/)).not.toBeInTheDocument();
  await say(app, "two");
  await sees(app, /I can't show that here/);
});

it("tests the phone's own speed for who has no home internet, and leads back to the chat", async () => {
  const app = await chat({ customer: "dana" });
  await sees(app, /I’m Zelvo/);
  const response = `<a href="${NativeUrl.SPEED_TEST}">Run a speed test</a>`;
  await app.haveFaults({ route: MESSAGE, body: { agentResponse: { response } }, times: 1 });
  await say(app, "slow");
  await app.getByRole("link", { name: "Run a speed test" }).click();
  await expect.poll(() => app.route().name).toBe("speedTestLander");
  rootNavigation.goBack();
  await sees(app, "Run a speed test");
});

it.each(["agentConnected", "agentExited", "asyncAgentHold"] as const)(
  "reads no markup out in the line %s",
  (responseType) => {
    const response = "You&#39;re chatting with <b>Maya</b>.";
    const entry = { responseType, agentResponse: { response } } as TranscriptEntry;
    expect(spokenWordsOf(entry)).toBe("You're chatting with Maya.");
  },
);

it("has screen readers pause after a heading and each point of a list", () => {
  const response = "<h3>AutoPay</h3>You can<ul><li>turn it <b>off</b></li><li>choose a card</li></ul>";
  const words = spokenWordsOf({ responseType: "agent", agentResponse: { response } } as TranscriptEntry);
  expect(words?.trim().split(/\n+/)).toEqual(["AutoPay", "You can", "turn it off", "choose a card"]);
});

it("draws no bubble again for a keystroke or an empty poll", async () => {
  const app = await chat();
  await say(app, "agent");
  await sees(app, /I’m Marisol/);
  const polls = async () => (await app.journal(CHAT_ROUTES.agent)).length;
  const before = await polls();
  vi.mocked(UserMessage).mockClear();
  await input(app).fill("My bill");
  await expect.poll(polls).toBeGreaterThan(before + 1);
  expect(UserMessage).not.toHaveBeenCalled();
});

it("takes the survey with its two ratings, keeps it as sent through a refusal, and ends the chat also without an answer", async () => {
  const app = await chat();
  const star = (question: RegExp, name: string) =>
    app.getByRole("radiogroup", { name: question }).getByRole("radio", { name });
  await say(app, "topics");
  await sees(app, "What is your question about?");
  await expect
    .element(app.getByTestId("hiddenFromReplay").getByText("topics", { exact: true }))
    .toBeVisible();
  await press(app, "End chat");
  await press(app, "Exit anyway");
  await star(/How easy/, "3 of 5").click();
  await press(app, "Submit feedback");
  expect(app.getByText("Please choose a rating.").elements()).toHaveLength(1);

  await star(/How satisfied/, "4 of 5").click();
  const route = `POST ${CHAT_ROUTES.survey}`;
  await app.haveFaults({ route, status: 422, times: 1 }, { route, status: 504, arrives: true });
  const answer = holdRequests(CHAT_ROUTES.survey);
  await press(app, "Submit feedback");
  await star(/How satisfied/, "1 of 5").click({ force: true });
  answer();
  await sees(app, /couldn't send your feedback/);
  await star(/How easy/, "2 of 5").click();
  await press(app, "Submit feedback");
  await sees(app, "Thank you for your feedback.");
  const surveyResponse = [{ Rating: 4 }, { Rating: 2 }, { Rating: "No" }, { Rating: 0 }];
  expect(await app.journal(CHAT_ROUTES.survey)).toMatchObject([{}, {}, { body: { surveyResponse } }]);
  expect(getAppSelector(selectZelvoChatState).keepAlive).toBe(false);
});

it("reports a start, then a resume, each with its place's page, and to which page the customer leaves", async () => {
  const responses = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  const app = await renderInApp(<GreetingMessage />, { customer: "jane" });
  requestChat(ChatLocation.HEADER);
  await sees(app, /I’m Zelvo/);
  requestChat(ChatLocation.FOOTER);
  expect(responses.mock.calls.flat()).toMatchObject([
    {
      eventCode: "Chat_Request_Submit",
      linkPosition: "Header",
      optionalData: { "page.location.url": expect.any(String) },
    },
    { eventCode: "Chat_Resume_Submit", linkPosition: "Footer", optionalData: { pageName: "Support" } },
  ]);

  await press(app, "End chat");
  await press(app, "Exit anyway");
  const linkDestinationUrl = PageUrl[PageName.HEADER];
  expect(responses.mock.lastCall).toMatchObject([{ eventCode: "Chat_Terminate_Submit", linkDestinationUrl }]);
});

it("asks at each sign-in whether the customer may chat", async () => {
  const route = `GET ${API_ROUTES.ZELVO_CHAT_ELIGIBILITY.eligibility}/eligibility`;
  const app = await chat({ faults: [{ route, body: { isEligible: false }, times: 1 }] });
  await expect.poll(() => getAppSelector(selectIsChatRefused)).toBe(true);
  await app.signIn("ravi");
  await expect.poll(() => app.journal(route.slice(4))).toHaveLength(2);
  expect(getAppSelector(selectIsChatRefused)).toBe(false);
});

it.each([
  ["11:59", "Good morning!"],
  ["12:00", "Good afternoon!"],
  ["18:00", "Good evening!"],
])("at %s it says %s", async (time, greeting) => {
  vi.setSystemTime(`2027-03-10T${time}`);
  onTestFinished(() => void vi.useRealTimers());
  await sees(await renderInApp(<GreetingMessage />), greeting);
});

it("shows testers the session of a test environment", async () => {
  const app = await renderInApp(<DevToolsButton />, { customer: "jane" });
  setChatHost({ ...hostServices, domain: "https://test2.quarvel.example", navigateToPage() {} });
  await press(app, "Devtools");
  await expect
    .element(app.getByTestId("env-configuration"))
    .toHaveValue(
      "Environment: test2\nAPI Domain: https://test2.quarvel.example\nConversation ID: \nPackage Version: 26.1.0",
    );
});

it("searches for help in the customer's language", async () => {
  const languages = vi.spyOn(navigator, "languages", "get").mockReturnValue(["es-US"]);
  onTestFinished(() => languages.mockRestore());
  const app = await renderScreen("ZELVO_CHAT_STACK", {
    customer: "jane",
    flagSet: "new",
    params: { screen: "ZELVO_CHAT_MODAL", params: { vozidiSearch: true, query: "roaming" } },
  });
  await expect
    .poll(() => app.journal("/support/contact-us"))
    .toMatchObject([{ path: "/es-us/support/contact-us/", query: { query: "roaming" } }]);
});
