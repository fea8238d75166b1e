/*
 * Tests the two setup screens from the outside, by what they show, post and report. setup renders
 * CSIPage, answering and showing make the service reply with a chosen body, and wordsOf gives
 * short names for pressing, looking and collecting posts. Calls of haveFaults in the middle of a
 * test change how the service answers from then on, so their place among the presses matters.
 * Without arguments the call brings the normal answers back; tests that need their own card for
 * longer pass its faults again.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { open } from "@quarvel/platform/links";
import { permission } from "@quarvel/platform/permissions";
import {
  type Bench,
  hurry,
  hurryUntil,
  renderScreen,
  type Situation,
  takeOverTimers,
} from "@quarvel/testing/screens";
import { afterEach, beforeEach, expect, it, vi } from "vitest";

// With spy the module keeps its exports and records the calls to them. The hook below then gives
// open an empty answer, so that no link is really opened.
vi.mock("@quarvel/platform/links", { spy: true });

const { activationStatus: STATUS, activationAction: ACTION } = API_ROUTES.ACTIVATION;
const NOOR = { customer: "noor", params: { ban: "318851163", flowType: "GATEWAY" } };
const EXTENDER = { customer: "jane", params: { ban: "318820417", flowType: "EXTENDER" } };

// The reset drops what an earlier test left, so the answer has to be set after it. void matters
// too: the chain returns the mock, which is a function, and Vitest would run a function returned
// from beforeEach as a cleanup.
beforeEach(() => void vi.mocked(open).mockReset().mockResolvedValue());
afterEach(() => void vi.restoreAllMocks());

const wordsOf = (app: Bench) => ({
  app,
  // Exact, because names overlap: "Go" would otherwise also match "Go back".
  press: (name: string) => app.getByRole("button", { name, exact: true }).click(),
  sees: (words: string | RegExp) => expect.element(app.getByText(words)).toBeVisible(),
  // Keeps the bodies alone, in the journal's order, so a test can compare the whole list and
  // thereby also prove that nothing else was posted.
  posts: async () => (await app.journal(ACTION)).map(({ body }) => body),
});

/**
 * What a test passes replaces NOOR's keys whole. params isn't merged, so a test that changes one
 * of them spreads NOOR.params itself.
 */
const setup = async (situation: Situation & { params?: (typeof NOOR)["params"] } = {}) =>
  wordsOf(await renderScreen("CSIPage", { ...NOOR, ...situation }));

/** The service always answers this. */
const answering = (body: object) => ({ faults: [{ route: `GET *${STATUS}`, status: 200, body }] });
/**
 * more goes beside the card, not into it: analytics, status and headerActionData are passed this
 * way.
 */
const showing = (items: unknown[], more?: object) =>
  answering({ adaptiveCard: { id: "step", body: [{ id: "body", type: "Container", items }] }, ...more });
/**
 * A row with the single button "Go", which submits the given data.
 */
const go = (data: object) => ({ type: "ActionSet", actions: [{ type: "Action.Submit", title: "Go", data }] });

// "Q12" breaks the serial field's rule, so that press shows a message and posts nothing. The full
// number is then sent while the field still has the focus, which shows that a value counts before
// the field is left.
it("posts a selection with its step alone, and text that is still being typed", async () => {
  const { app, press, sees, posts } = await setup();
  await press("Get started");
  await app.getByRole("radio", { name: /Ethernet/ }).click();
  await app.getByRole("radio", { name: /green plug/ }).click();
  await press("Continue");
  const serial = app.getByRole("textbox");
  await serial.fill("Q12");
  await press("Continue");
  await sees("Enter a Q and ten digits.");

  await serial.fill("Q3188511630");
  // As on a phone, the press leaves the focus in the field.
  (app.getByRole("button", { name: "Continue" }).element() as HTMLElement).click();
  await sees("Show us its light");
  // slice(1) leaves out the post of "Get started". The green plug replaced Ethernet, so fiber
  // stands alone, and the serial step carries no selectedItems because the choice ended with its
  // own step.
  expect((await posts()).slice(1)).toEqual([
    { step: "cable", event: "NEXT", selectedItems: ["fiber"] },
    { step: "serial", event: "NEXT", serialNumber: "Q3188511630" },
  ]);
});

// The two cases differ in what has already arrived. A failed post is sent again, which makes two
// posts and the flags 0 and 1. When just the next step fails to load, the answer is already in, so
// pressing "Get started" again loads the step without a second post or report.
it.each([
  {
    fails: "the post",
    route: `POST *${ACTION}`,
    says: "We couldn't send your answer.",
    by: "Try again",
    sent: 2,
    flags: [0, 1],
  },
  {
    fails: "the next step",
    route: `GET *${STATUS}`,
    says: "We couldn't load the next step.",
    by: "Get started",
    sent: 1,
    flags: [1],
  },
])("keeps the card when $fails fails, and goes on by $by", async ({ route, says, by, sent, flags }) => {
  const { app, press, sees, posts } = await setup();
  const reported = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  await sees("Let's set up your gateway");
  await app.haveFaults({ route, status: 500 });
  await press("Get started");
  await sees(says);
  await sees("Let's set up your gateway");

  // Lifts the fault before the second try. The card was still there up to this point, so the
  // customer loses nothing by the failure.
  await app.haveFaults();
  await app.getByText(by).click();
  await sees(/Which cable/);
  expect(await posts()).toHaveLength(sent);
  expect(reported.mock.calls.map(([event]) => event?.successFlag)).toEqual(flags);
});

// arrives makes the service take the post although the caller gets a 504. The screen has to find
// the next step by itself; sending again would show up as a second post.
it("goes on from an answer that arrived although its word was lost, and posts it once", async () => {
  const { app, press, sees, posts } = await setup();
  await sees("Let's set up your gateway");
  await app.haveFaults({ route: `POST *${ACTION}`, status: 504, arrives: true });
  await press("Get started");
  await sees(/Which cable/);
  expect(await posts()).toHaveLength(1);
});

// The refusal comes as an error object in a body for which no failing status is set. It must still
// count as a failure, and the field must take another answer afterwards.
it("tells why an answer is refused, also inside a success, and takes another one", async () => {
  const asking = showing([{ type: "Input.Text", id: "code", label: "Code" }, go({})]);
  const { app, press, sees, posts } = await setup(asking);
  const error = { errorId: "CODE", errorTitle: "We don't know this code", errorMessage: "It's on the box." };
  await app.haveFaults(...asking.faults, { route: `POST *${ACTION}`, body: { error } });
  await app.getByRole("textbox").fill("1");
  await press("Go");
  // Title and message are joined into one sentence after the other, with a full stop added after
  // the title, which has none.
  await sees("We don't know this code. It's on the box.");
  // A failure with a reason gets no link in SetupScreen: the same answer would be refused again.
  await expect.element(app.getByText("Try again")).not.toBeInTheDocument();
  await app.getByRole("textbox").fill("2");
  await press("Go");
  await expect.poll(posts).toEqual([{ code: "1" }, { code: "2" }]);
});

// Step remembers the button's data but not the values, so the second post must hold "right" and
// "Yellow" although the first, failed one held "mistyped" and "Green".
it("tries a failed post again with what is typed and chosen by then", async () => {
  // Under this id the actions come up as radio buttons and not as buttons that send. Their titles
  // are what selectedItems carries.
  const cables = {
    id: "cableSelection",
    type: "Container",
    items: [{ type: "ActionSet", actions: [{ title: "Green" }, { title: "Yellow" }] }],
  };
  const asking = showing([cables, { type: "Input.Text", id: "code", label: "Code" }, go({})]);
  const { app, press, sees, posts } = await setup(asking);
  await app.getByRole("textbox").fill("mistyped");
  await app.getByRole("radio", { name: "Green" }).click();
  await app.haveFaults(...asking.faults, { route: `POST *${ACTION}`, status: 500 });
  await press("Go");
  await sees("We couldn't send your answer.");
  await app.getByRole("textbox").fill("right");
  await app.getByRole("radio", { name: "Yellow" }).click();
  await app.getByText("Try again").click();
  await expect.poll(posts).toEqual([
    { code: "mistyped", selectedItems: ["Green"] },
    { code: "right", selectedItems: ["Yellow"] },
  ]);
});

// The press on the settings button comes between the failure and "Try again". Were it remembered
// as the last press, the link would repeat it and the second post would not come.
it("tries the answer again that wasn't sent, though the phone's settings were opened since", async () => {
  const settings = {
    type: "Action.Submit",
    title: "Open settings",
    data: { uiData: { buttonType: "settings" } },
  };
  const asking = showing([go({ event: "NEXT" }), { type: "ActionSet", actions: [settings] }]);
  const { app, press, sees, posts } = await setup(asking);
  await app.haveFaults(...asking.faults, { route: `POST *${ACTION}`, status: 500 });
  await press("Go");
  await sees("We couldn't send your answer.");
  await press("Open settings");
  await app.getByText("Try again").click();
  await expect.poll(posts).toHaveLength(2);
});

// Three turns show that the tray checks its own inputs. "abc" is refused and posts nothing, the
// closed tray then doesn't hold up "Go", and "123" is finally posted together with the event of
// the tray's button.
it("keeps a tray open while its own field is wrong, which holds up nothing once it is closed", async () => {
  const code = { type: "Input.Text", id: "code", label: "Code", isRequired: true, regex: "^\\d+$" };
  const send = { type: "Action.Submit", title: "Send", data: { event: "CODE" } };
  const card = {
    body: [
      { ...code, errorMessage: "Digits only." },
      { type: "ActionSet", actions: [send] },
    ],
  };
  const help = { type: "ActionSet", actions: [{ type: "Action.ShowCard", title: "I have a code", card }] };
  const { app, press, sees, posts } = await setup(showing([help, go({ event: "NEXT" })]));
  await press("I have a code");
  await app.getByRole("textbox").fill("abc");
  await press("Send");
  await sees("Digits only.");
  await press("Close");
  await press("Go");
  await expect.poll(posts).toEqual([{ event: "NEXT" }]);

  await press("I have a code");
  await app.getByRole("textbox").fill("123");
  await press("Send");
  await expect.poll(posts).toEqual([{ event: "NEXT" }, { event: "CODE", code: "123" }]);
});

// The counterpart of the test before: here the wrong field lies on the step. The tray's action
// passes it by and posts HELP, while "Go" has to stop at it.
it("gives help from a tray while a field beneath it is wrong, which still holds up the step", async () => {
  const serial = {
    type: "Input.Text",
    id: "serial",
    label: "Serial number",
    isRequired: true,
    regex: "^\\d+$",
  };
  const callMe = { type: "Action.Submit", title: "Call me", data: { event: "HELP" } };
  const card = { body: [{ type: "ActionSet", actions: [callMe] }] };
  const help = { type: "ActionSet", actions: [{ type: "Action.ShowCard", title: "I can't find it", card }] };
  const { app, press, posts } = await setup(
    showing([{ ...serial, errorMessage: "Digits only." }, help, go({ event: "NEXT" })]),
  );
  await app.getByRole("textbox").fill("abc");
  await press("I can't find it");
  await press("Call me");
  await expect.poll(posts).toEqual([{ event: "HELP" }]);
  await app.getByRole("textbox").fill("abc");
  await press("Go");
  // Waits for the message first. It proves that the press was handled, so the count after it can't
  // be taken too early.
  await expect.element(app.getByText("Digits only.")).toBeVisible();
  expect(await posts()).toHaveLength(1);
});

it("posts once for two quick presses", async () => {
  const { app, sees, posts } = await setup();
  await sees("Get started");
  // Clicked on the element itself and without an await between, so that the second press comes
  // before the first has been answered.
  const button = app.getByRole("button", { name: "Get started" }).element() as HTMLElement;
  button.click();
  button.click();
  await sees(/Which cable/);
  expect(await posts()).toHaveLength(1);
});

// Both bodies come with status 200 but hold no card. The screen must treat them like a failed load
// and offer its retry, not wait on.
it.each(["[]", {}])("offers another try when the first step is %j", async (body) => {
  const { app, press, sees } = await setup({
    faults: [{ route: `GET *${STATUS}`, status: 200, body }],
  });
  await sees("We couldn't load the next step.");
  await app.haveFaults();
  await press("Try again");
  await sees("Let's set up your gateway");
});

it("draws what it can of a broken card, and posts its inputs", async () => {
  // The pattern can't be compiled, since its brackets are never closed. The field must take "x"
  // all the same, or the customer could not get past this step.
  const broken = { type: "Input.Text", id: "code", label: "Code", isRequired: true, regex: "([" };
  // Not required, so isValidData doesn't look at the pattern: "words" passes although the pattern
  // asks for digits.
  const optional = { type: "Input.Text", id: "note", label: "Note", regex: "^\\d+$" };
  // A null, two types that can't be drawn here, and a column set with a text where its list
  // belongs. None of them may keep the rest of the card from being drawn.
  const odd = [null, { type: "Carousel" }, { type: "FactSet" }, { type: "ColumnSet", columns: "no" }];
  const { app, press, sees, posts } = await setup(showing([...odd, broken, optional, go({})]));
  await sees('"Carousel" is not supported');
  await sees('"FactSet" - Container type is not supported');
  await app.getByRole("textbox", { name: "Code" }).fill("x");
  await app.getByRole("textbox", { name: "Note" }).fill("words");
  await press("Go");
  await expect.poll(posts).toEqual([{ code: "x", note: "words" }]);
});

// Both actions go straight back to the start, without the exit question. The one with callAction
// false is still reported, because its analyticsId names the entry "go" in the step's analytics.
it.each([
  { action: "is done", data: { event: "DONE" }, reports: 0 },
  { action: "is not to be posted", data: { uiData: { callAction: false, analyticsId: "go" } }, reports: 1 },
])("leaves without question or post when the action $action", async ({ data, reports }) => {
  const analytics = { go: { type: "formResponse", data: { linkName: "Go" } } };
  const { app, press, posts } = await setup(showing([go(data)], { analytics }));
  const reported = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  await press("Go");
  // Start lies beneath the setup on the bench, so reaching it shows that the flow was left.
  await expect.poll(() => app.route().name).toBe("Start");
  expect(await posts()).toEqual([]);
  expect(reported).toHaveBeenCalledTimes(reports);
});

// Pressing "Go" dials at once but holds the post of CALL back. On leaving, the step's
// headerActionData is posted in its place, so the journal ends with EXIT alone.
it("asks before every way out, and then posts the step's own farewell in place of a held call", async () => {
  const call = go({ event: "CALL", uiData: { buttonType: "call", supportNumber: "800-555-0100" } });
  const analytics = { exitModalPageLoad: { type: "pageLoad", data: { friendlyPageName: "Exit" } } };
  const { app, press, sees, posts } = await setup(
    showing([call], { analytics, headerActionData: { event: "EXIT" } }),
  );
  const pageLoads = vi.spyOn(AnalyticsManager, "sendRNPageLoad");
  await press("Go");
  // The dashes are taken out of the number for the link.
  expect(open).toHaveBeenCalledWith("tel:8005550100");

  // Goes back without the Cancel button, to show that this way out is asked about too. "Continue
  // setup" then stays, and Cancel brings the same question up again.
  rootNavigation.goBack();
  await sees("Leave the setup?");
  await press("Continue setup");
  await press("Cancel");
  await press("Leave setup");
  await expect.poll(() => app.route().name).toBe("Start");
  await expect.poll(posts).toEqual([{ event: "EXIT" }]);
  // The question came up twice but is reported once, with the flow type added to the data of the
  // step's entry.
  expect(pageLoads.mock.calls.map(([event]) => event)).toEqual([
    { friendlyPageName: "Exit", optionalData: { flowType: "GATEWAY" } },
  ]);
});

it("calls support, and can be left, while the step after an answer doesn't load", async () => {
  const call = go({ event: "CALL", uiData: { buttonType: "call", supportNumber: "800-555-0100" } });
  // Builds two rows that differ in title and data: "Next" posts its event, while "Leave" has
  // callAction false and so goes without a post.
  const [next, leave] = [{ event: "NEXT" }, { uiData: { callAction: false } }].map((data, index) => ({
    type: "ActionSet",
    actions: [{ type: "Action.Submit", title: ["Next", "Leave"][index], data }],
  }));
  const { app, press, sees, posts } = await setup(showing([call, next, leave]));
  await sees("Next");
  await app.haveFaults({ route: `GET *${STATUS}`, status: 500 });
  await press("Next");
  await sees("We couldn't load the next step.");
  await press("Go");
  expect(open).toHaveBeenCalledWith("tel:8005550100");
  await press("Leave");
  await expect.poll(() => app.route().name).toBe("Start");
  // The call made before leaving isn't posted on this way out, so NEXT stays the single entry.
  expect(await posts()).toEqual([{ event: "NEXT" }]);
});

// Here headerActionData is empty, so there is no farewell to take the place of the held call: CALL
// is posted on leaving, after the NEXT that was sent in between. The first question finds no
// exitModalPageLoad entry and reports nothing, which must not use up the report for the second.
it("keeps a held call through later answers, and reports the exit page as soon as a step brings its entry", async () => {
  const call = go({ event: "CALL", uiData: { buttonType: "call", supportNumber: "800-555-0100" } });
  const next = {
    type: "ActionSet",
    actions: [{ type: "Action.Submit", title: "Next", data: { event: "NEXT" } }],
  };
  const { app, press, posts } = await setup(showing([call, next], { headerActionData: {} }));
  const pageLoads = vi.spyOn(AnalyticsManager, "sendRNPageLoad");
  await press("Go");
  await press("Cancel");
  await press("Continue setup");

  const analytics = { exitModalPageLoad: { type: "pageLoad", data: { friendlyPageName: "Exit" } } };
  // Set before "Next" is pressed, so that the step which follows brings the analytics entry that
  // the first one lacked.
  await app.haveFaults(...showing([{ type: "TextBlock", text: "Second step" }, next], { analytics }).faults);
  await press("Next");
  await expect.element(app.getByText("Second step")).toBeVisible();
  await press("Cancel");
  await press("Leave setup");
  await expect.poll(posts).toEqual([{ event: "NEXT" }, { event: "CALL" }]);
  expect(pageLoads.mock.calls.map(([event]) => event?.friendlyPageName)).toEqual(["Exit"]);
});

it("lets a sign-out pass, and polls no more", async () => {
  // Called before the screen is rendered, so that the timers of its polling already run on the
  // test's clock.
  takeOverTimers();
  const { app, sees } = await setup(showing([{ type: "TextBlock", text: "Wait" }]));
  await sees("Wait");
  await app.signOut();
  // Counted after the sign-out. Moving the clock on must leave the count as it is, which proves
  // that the polling has stopped. A screen that still asked its exit question would then fail the
  // last check.
  const asked = (await app.journal(STATUS)).length;
  await hurry(10_000);
  expect(await app.journal(STATUS)).toHaveLength(asked);
  // The main page, which clears the stack after a sign-out, is not on the bench.
  rootNavigation.goBack();
  await expect.poll(() => app.route().name).toBe("Start");
});

// Three ways in which a spot can't be approved: the signal is too strong, the topology lists no
// extender, or the request for it fails. Each has words of its own. The one post counted at the
// end is that of "Get started".
it.each([
  {
    when: "is close",
    // A reading nearer to 0 dBm is stronger: -35 is too close here, while -55 in the next test
    // makes a great spot.
    prepare: (app: Bench) => app.control("signal", { extenderDbm: -35 }),
    says: "Too close to your gateway",
  },
  {
    when: "is not listed",
    prepare: (app: Bench) => app.haveFaults({ route: "/QUARVEL/topology", status: 200, body: "type=client" }),
    says: "We can't see your extender yet",
  },
  {
    when: "cannot be asked for",
    prepare: (app: Bench) => app.haveFaults({ route: "/QUARVEL/topology", status: 404 }),
    says: "We can't reach your gateway",
  },
])("says so when the extender $when, and posts nothing meanwhile", async ({ prepare, says }) => {
  const { app, press, sees, posts } = await setup(EXTENDER);
  await press("Get started");
  await sees("Plug it in");
  await prepare(app);
  await press("Check this spot");
  await sees("Checking this spot…");
  await expect.element(app.getByText(says)).toBeVisible();
  expect(await posts()).toHaveLength(1);
});

// The scan's result must outlive the failed post. It stays on the screen beside the message, and
// "Try again" sends the same placement without another scan.
it("keeps what the scan found while its answer has not arrived, and sends it again", async () => {
  const { app, press, sees, posts } = await setup(EXTENDER);
  await press("Get started");
  await sees("Plug it in");
  await app.control("signal", { extenderDbm: -55 });
  await press("Check this spot");
  await sees("This is a great spot");
  await app.haveFaults({ route: `POST *${ACTION}`, status: 502 });
  await press("Continue");
  await sees("We couldn't send your answer.");
  await sees("This is a great spot");

  await app.haveFaults();
  await app.getByText("Try again").click();
  // The result goes away with its step, so its absence shows that the second post was taken.
  await expect.element(app.getByText("This is a great spot")).not.toBeInTheDocument();
  expect((await posts()).slice(1)).toMatchObject([{ placement: "great" }, { placement: "great" }]);
});

// The status is complete and there is no card, so the setup shows the network at once. The other
// ban makes sure that the network belongs to that home.
it("ends on the network of its own home, with the password hidden", async () => {
  const { app, press, sees } = await setup({
    ...answering({ status: { complete: true } }),
    params: { ...NOOR.params, ban: "318851157" },
  });
  await sees("NoorHome157");
  // query answers at once and gives null without a match. That is enough here, since the network's
  // name has already appeared.
  expect(app.getByText("harbor-lantern-1157").query()).toBeNull();
  await press("Show password");
  await sees("harbor-lantern-1157");
});

// The step has a card besides its complete status, so the Wi-Fi details come up after "Go".
it("shows the password that the gateway took, though it refused the name, and still offers to read the rest", async () => {
  const { app, press, sees } = await setup({
    ...showing([go({})], { status: { complete: true } }),
    params: { ...NOOR.params, ban: "318851157" },
  });
  const { routerStatus, ssidUpdate } = API_ROUTES.DOMIVO;
  await sees("Go");
  // Waits until the router has been asked once, so that the faults set next meet the later
  // requests and not this one.
  await expect.poll(async () => (await app.journal(routerStatus)).length).toBeGreaterThan(0);
  // Reading the status and changing the name are refused, while changing the password is left to
  // work. That is how one half of a single "Save" succeeds.
  await app.haveFaults(
    ...[routerStatus, ssidUpdate].map((route) => ({ route: `GET *${route}`, status: 400 })),
  );
  await press("Go");
  await sees("We couldn't read your Wi-Fi details.");
  await press("Edit");
  await app.getByLabelText("Wi-Fi name").fill("Harbor");
  await app.getByLabelText("Wi-Fi password").fill("new-lantern-2027");
  await press("Save");
  await sees(/Only the new password was saved/);
  // More than one Cancel button can be on the screen; the last is the one that closes the editor.
  await app.getByRole("button", { name: "Cancel" }).last().click();
  await press("Show password");
  await sees("new-lantern-2027");
  await sees("Try again");
});

// The gateway takes the new password but its answer is lost, and the check by reading fails as
// well, so the screen can't know the outcome. Once the faults are gone, the new password must come
// from a fresh read, as the edit itself was cancelled.
it("reads the Wi-Fi again where nobody knew whether the gateway took its new password", async () => {
  takeOverTimers();
  const { app, press, sees } = await setup({
    ...answering({ status: { complete: true } }),
    params: { ...NOOR.params, ban: "318851157" },
  });
  const { routerStatus, passphraseUpdate } = API_ROUTES.DOMIVO;
  await press("Edit");
  await app.getByLabelText("Wi-Fi password").fill("new-lantern-2027");
  await app.haveFaults(
    { route: `GET *${passphraseUpdate}`, status: 504, arrives: true },
    { route: `GET *${routerStatus}`, status: 504 },
  );
  await press("Save");
  // The words come after some waiting on timers, so the clock is moved on until they show.
  await hurryUntil(() => app.getByText(/can't tell yet/).query());
  await app.haveFaults();
  await app.getByRole("button", { name: "Cancel" }).last().click();
  await press("Show password");
  await sees("new-lantern-2027");
});

// The labels fail to load at first. By the time the spot is checked they must have been fetched
// again, or the expected words would be missing.
it("asks for its words again when they did not come at sign-in", async () => {
  const { app, press, sees } = await setup({
    ...EXTENDER,
    faults: [{ route: `GET *${API_ROUTES.SUPPORT.labels}`, status: 500 }],
  });
  await press("Get started");
  await app.haveFaults();
  await press("Check this spot");
  // Accepts either text, since the scan may already be over when this looks.
  await sees(/^(Checking this spot…|Too far from your gateway)$/);
});

it("shows no placeholder and shares nothing when the networks cannot be read", async () => {
  const { faults } = answering({ status: { complete: true } });
  const { app, sees } = await setup({
    faults: [...faults, { route: `GET *${API_ROUTES.DOMIVO.routerStatus}`, status: 500 }],
  });
  await sees("We couldn't read your Wi-Fi details.");
  // Looks for a placeholder name or for the dots of a hidden password: neither may stand where
  // nothing was read.
  expect(app.getByText(/SSID|•/).query()).toBeNull();
  await expect.element(app.getByRole("button", { name: "Share" })).toBeDisabled();
});

// A blocked camera leads to an explanation, "Go back" returns to the step, and skipping from there
// goes on as usual.
it("explains a refused camera, which can be left", async () => {
  vi.spyOn(permission, "request").mockResolvedValue("blocked");
  const { press, sees } = await setup({ params: { ...NOOR.params, flowType: "ONT" } });
  await press("Open camera");
  await sees("Allow the camera");
  await press("Go back");
  await press("Skip this step");
  await sees("Film its lights");
});

// Refuses the microphone alone. The camera must still open, and ask for no sound.
it("films without sound when the microphone was refused", async () => {
  vi.spyOn(permission, "request").mockImplementation(async (kind) =>
    kind === "microphone" ? "blocked" : "granted",
  );
  const opened = vi.spyOn(navigator.mediaDevices, "getUserMedia");
  const { press } = await setup({ params: { ...NOOR.params, flowType: "ONT" } });
  await press("Skip this step");
  await press("Tall and slim");
  // The outer list holds the calls and the inner one their arguments, so this also proves that the
  // camera was opened exactly once.
  await expect.poll(() => opened.mock.calls).toMatchObject([[{ audio: false }]]);
});

// Rendered without setup, which opens CSIPage. The older screen calls its parameter type where the
// newer one has flowType, and the post must carry both type and ban in its query.
it("the older screen names its type in every post, and knows no progress bar", async () => {
  const params = { ban: NOOR.params.ban, type: "ONT" };
  const situation = {
    customer: "noor",
    params,
    ...showing([{ type: "ProgressBar" }, go({ event: "NEXT" })]),
  };
  const { app, press, sees } = wordsOf(await renderScreen("CSIModal", situation));
  await sees('"ProgressBar" is not supported');
  await press("Go");
  await expect.poll(() => app.journal(ACTION)).toMatchObject([{ query: params }]);
});
