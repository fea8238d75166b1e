/*
 * Drives the lander and the step-by-step flow of the account lock in a browser against a test back
 * end, and checks what the customer sees, what is sent and what is reported. A test opens a screen
 * in a situation (customer, flags, faulty answers), acts on it and may then read the journal of
 * requests. Faults given at the opening also meet the first load, while those added by haveFaults
 * meet only what comes later. Spies and the phone's own number sit on objects that the tests
 * share, so they are cleared or restored where it matters.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES, PAGE_TREES_PATH } from "@quarvel/core/config/routes";
import { getAppSelector } from "@quarvel/core/store";
import { kobrixService } from "@quarvel/frame/login/line-number";
import { loginModule } from "@quarvel/frame/login/module";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { realTimeUpdateService } from "@quarvel/frame/pages/real-time-updates";
import {
  type Bench,
  holdRequests,
  loseConnection,
  renderInApp,
  renderScreen,
  type Situation,
  untilQuiet,
} from "@quarvel/testing/screens";
import { describe, expect, it, onTestFinished, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { selectWirelessAccountLockInfo } from "./state";

/**
 * The bare path, as the journal and holdRequests take it; a fault's route has the method in front.
 */
const UPDATE = API_ROUTES.PEMBERLO.updateSafeguardStatus;
const [JANES, COLES_FIRST, COLES_SECOND, COLES_THIRD] = ["004417285", "004436712", "004436729", "880152046"];
/**
 * The back end turns the customer down here, which leaves the decision to the app's own checks.
 */
const NOT_ELIGIBLE = { route: "GET /msapi/*/wal-intro", body: { isEligible: false, title: "The lock" } };

const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name });
/**
 * Holds the requests that reached the test back end. A swipe made offline leaves no entry, so the
 * length counts the changes that really went out.
 */
const sent = async (app: Bench) => (await app.journal(UPDATE)).map(({ body }) => body);

/** Opens a screen on a phone whose own number is known. */
async function withOwnNumber(ctn: string, situation: Situation, open: () => void) {
  // The app starts without a screen, so that the number is in place before the screen opens and
  // first looks for it.
  const app = await renderInApp(null, situation);
  kobrixService.ctn = ctn;
  // The service outlives the test, and a number left in it would let later tests pass the line
  // check.
  onTestFinished(() => {
    kobrixService.ctn = "";
  });
  open();
  return app;
}

describe("the lander", () => {
  // The account is an argument of its own, because params inside a situation would replace the
  // whole object here, device number included.
  const openLander = (situation?: Situation, ban = JANES) =>
    renderScreen("WAL_STACK_NAVIGATOR", {
      customer: "jane",
      params: { ban, deviceCTN: "5550100142" },
      ...situation,
    });

  // Plays the swipe from the keyboard, since the knob is also a button that Enter sets off. It
  // must be enabled and focused first, or the keys would have no effect. Enter is pressed twice,
  // so tests that use this try a double swipe as well.
  async function swipe(app: Bench, name: RegExp) {
    await expect.element(button(app, name)).toBeEnabled();
    button(app, name).element().focus();
    await userEvent.keyboard("{Enter}{Enter}");
  }

  it("locks once for a double swipe, reports it, and then unlocks", async () => {
    const reports = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
    const app = await openLander();
    // The delay keeps the first change under way while the second Enter arrives; without it the
    // second one could come too late to show that it is ignored.
    await app.haveFaults({ route: `POST ${UPDATE}`, delayMs: 300 });
    await swipe(app, /^Swipe to lock/);

    await expect.element(app.getByRole("heading", { name: "Your account is locked" })).toBeVisible();
    // "Y" asks for the lock. The list is compared as a whole, so a second request would fail the
    // test.
    expect(await sent(app)).toEqual([{ bans: [{ ban: JANES, status: "Y" }] }]);
    expect(reports.mock.lastCall?.[0]).toMatchObject({
      statusCode: "0",
      successFlag: 1,
      optionalData: { deviceCTN: "5550100142", statusMessage: "SUCCESS" },
    });

    await swipe(app, /^Swipe to unlock/);
    await expect.element(app.getByRole("heading", { name: "Your account is unlocked" })).toBeVisible();
  });

  it("stays locked, though the service still answers as before", async () => {
    const app = await openLander();
    // For 60 seconds after a change the back end goes on giving the old state, so a reload after
    // the swipe brings "unlocked".
    await app.control("lag", { seconds: 60 });
    await swipe(app, /^Swipe to lock/);
    await expect.element(app.getByText(/is locked/).first()).toBeVisible();
    // Lets the reloads finish, so that an old answer has had its chance to overwrite the lock
    // before the last checks.
    await untilQuiet();
    await expect.element(app.getByRole("heading", { name: "Your account is locked" })).toBeVisible();
    await expect.element(button(app, /^Swipe to unlock/)).toBeVisible();
  });

  // A 409 is a refusal and a 503 a breakdown, and lockFailureToast has a separate pair of labels
  // for each.
  it.each([
    { status: 409, toast: "We can't change the lock", advice: /Call 611/ },
    { status: 503, toast: "Something went wrong on our side", advice: /Try again in a moment/ },
  ])(
    "after a $status it shows the server's words, puts the knob back and tells no page",
    async ({ status, toast, advice }) => {
      // Spying again on the same method gives back the existing spy with its earlier calls, which
      // would break the check below that there were none.
      const triggers = vi.spyOn(realTimeUpdateService, "invokeRefresh").mockClear();
      const reports = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
      const app = await openLander();
      await app.haveFaults({ route: `POST ${UPDATE}`, status });
      // The request is held until both Enters are through and is then let go, so the second one
      // surely falls into the waiting time.
      const answer = holdRequests(UPDATE);
      await swipe(app, /^Swipe to lock/);
      answer();

      await expect.element(app.getByText(toast)).toBeVisible();
      await expect.element(app.getByText(advice)).toBeVisible();
      await expect.element(button(app, /^Swipe to lock/)).toHaveAttribute("aria-busy", "false");
      expect(await sent(app)).toHaveLength(1);
      // After these answers it is clear that nothing has changed, so there is nothing for other
      // pages to load again. An unknown outcome is different and does trigger them.
      expect(triggers).not.toHaveBeenCalled();
      expect(reports.mock.lastCall?.[0]).toMatchObject({ statusCode: String(status), successFlag: 0 });
    },
  );

  it("says that there is no connection, and locks at the next swipe", async () => {
    const app = await openLander();
    // The page must have loaded before the connection goes, or the test would meet a failed page
    // instead of a failed swipe.
    await expect.element(button(app, /^Swipe to lock/)).toBeEnabled();
    const reconnect = loseConnection();
    await swipe(app, /^Swipe to lock/);
    await expect.element(app.getByText("You're offline")).toBeVisible();
    reconnect();
    await swipe(app, /^Swipe to lock/);
    await expect.element(app.getByRole("heading", { name: "Your account is locked" })).toBeVisible();
    // The one entry is the second swipe; the first never left the phone.
    expect(await sent(app)).toHaveLength(1);
  });

  it("locks without a word of terms that didn't come", async () => {
    // Strips the terms from the answers to GET requests and leaves the rest of them as it was.
    const app = await openLander({ faults: [{ route: "GET *", without: ["terms"] }] });
    await expect.element(button(app, /^Swipe to lock/)).toBeEnabled();
    expect(app.getByText(/terms/).elements()).toEqual([]);
    await swipe(app, /^Swipe to lock/);
    await expect.element(app.getByRole("heading", { name: "Your account is locked" })).toBeVisible();
  });

  it("looks at the lock when a change has no answer", async () => {
    // The change takes effect at the back end, but its answer is a 504. The app has to read the
    // lock, find it set and report success, and it must not send the change again.
    const app = await openLander({ faults: [{ route: `POST ${UPDATE}`, status: 504, arrives: true }] });
    await swipe(app, /^Swipe to lock/);
    await expect.element(app.getByRole("heading", { name: "Your account is locked" })).toBeVisible();
    expect(await sent(app)).toHaveLength(1);
  });

  // A 200 alone doesn't prove a change: a sign-in page in place of data, or a body whose status is
  // ERROR, has to count as a failure.
  it.each(["<!doctype html><p>Sign in</p>", { status: "ERROR" }])("takes %o for no lock", async (body) => {
    const app = await openLander({ faults: [{ route: `POST ${UPDATE}`, status: 200, body }] });
    await swipe(app, /^Swipe to lock/);
    await expect.element(app.getByText(/Try again in a moment/)).toBeVisible();
    await expect.element(button(app, /^Swipe to lock/)).toBeEnabled();
  });

  it("takes a refusal inside a success for no lock", async () => {
    // An error object in the body counts as a refusal, so the toast is the same as after a 409,
    // not the advice to try again.
    const body = { error: { errorId: "PEMBERLO_7" } };
    const app = await openLander({ faults: [{ route: `POST ${UPDATE}`, body }] });
    await swipe(app, /^Swipe to lock/);
    await expect.element(app.getByText("We can't change the lock")).toBeVisible();
    await expect.element(button(app, /^Swipe to lock/)).toBeEnabled();
  });

  it("believes the lock over a page that was made before the swipe", async () => {
    const words = { Y: { title: "Now locked" }, N: { title: "Still unlocked" } };
    // The card keeps saying "N" even after the lock is set. "Now locked" can therefore only appear
    // if the lock remembered from the swipe picks the words, and not the card's own status.
    const cards = [{ id: 1, name: "WAL_TOP_SECTION_TITLE_CARD", data: { ban: JANES, status: "N", words } }];
    const body = { sections: [{ id: 1, subSections: [{ id: 1, cards }] }] };
    const app = await openLander({ faults: [{ route: `GET ${PAGE_TREES_PATH}*`, body }] });
    await swipe(app, /^Swipe to lock/);
    await expect.element(app.getByText("Now locked")).toBeVisible();
  });

  it("offers the way back when its card does not load again after a change", async () => {
    const app = await openLander();
    await expect.element(button(app, /^Swipe to lock/)).toBeEnabled();
    // Added once the knob is usable, so the first load succeeds and only the reload after the
    // change fails.
    await app.haveFaults({ route: `GET ${API_ROUTES.SKELETON_PAGE.feed}/*`, status: 503 });
    await swipe(app, /^Swipe to lock/);
    await expect.element(button(app, /^Swipe to unlock/)).toBeEnabled();
  });

  it.each([{ status: 503 }, { body: { accounts: [{ ban: JANES, status: "UNKNOWN" }] } }])(
    "does not say that nothing changed when the locks are answered with %o, and has other pages look",
    async (answer) => {
      const triggers = vi.spyOn(realTimeUpdateService, "invokeRefresh").mockClear();
      const app = await openLander();
      await expect.element(button(app, /^Swipe to lock/)).toBeEnabled();
      // The change arrives without a proper answer, and the look at the lock that follows brings
      // nothing either: a 503 in one case, the status UNKNOWN in the other. Whether the account is
      // locked can't be told, and the toast has to say so.
      await app.haveFaults(
        { route: `POST ${UPDATE}`, status: 504, arrives: true },
        { route: "GET /msapi/*/wal-status", ...answer },
      );
      await swipe(app, /^Swipe to lock/);
      await expect.element(app.getByText("We couldn't confirm the change")).toBeVisible();
      // The lock may have changed after all, so the other pages are told once to look for
      // themselves.
      expect(triggers.mock.calls).toEqual([["ACCOUNT_STATUS_CHANGED_EVENT"]]);
    },
  );

  it("tells a lost connection once, and loads page and swipe with one press", async () => {
    // Page and card feed both fail, yet only the page's message may show; the feed's own would
    // tell the same trouble twice.
    const app = await openLander({
      faults: [
        { route: `GET ${PAGE_TREES_PATH}*`, status: 503 },
        { route: `GET ${API_ROUTES.SKELETON_PAGE.feed}/*`, status: 503 },
      ],
    });
    await expect.element(app.getByText("We can’t load this page right now")).toBeVisible();
    await expect.element(app.getByText("We couldn't load the lock")).not.toBeInTheDocument();

    // These faults take the place of the earlier ones: the page loads again, while the feed takes
    // 1.5 seconds.
    await app.haveFaults({ route: `GET ${API_ROUTES.SKELETON_PAGE.feed}/*`, delayMs: 1500 });
    await app.getByText("Try again").click();
    await expect.element(app.getByRole("heading", { name: "Your account is unlocked" })).toBeVisible();
    // Looks once, without waiting, because the moment of interest is the one in which the page is
    // there and the swipe is still loading. A waiting check could pass after an old failure
    // message had come and gone.
    expect(app.getByText("We couldn't load the lock").query()).toBeNull();
    await expect.element(button(app, /^Swipe to lock/)).toBeVisible();
  });

  it("without an account takes that of the phone's own line, and follows a link to another", async () => {
    // No account is given, so it has to be found from the number, which is a line of the third
    // account.
    const app = await withOwnNumber("5550100194", { customer: "cole" }, () =>
      rootNavigation.navigate("WAL_STACK_NAVIGATOR"),
    );
    await expect.element(button(app, `Swipe to lock account ${COLES_THIRD}`)).toBeVisible();

    // The screen is already open here, so new params alone have to move it to the other account.
    rootNavigation.navigate("WAL_STACK_NAVIGATOR", { ban: COLES_SECOND });
    await expect.element(button(app, `Swipe to lock account ${COLES_SECOND}`)).toBeVisible();
    await expect.element(app.getByText("Gran")).toBeInTheDocument();
  });

  it("says that no line of a prepaid account can be locked", async () => {
    const app = await openLander({ customer: "luis" }, "902114377");
    await expect.element(app.getByText("No line can be locked here")).toBeVisible();
    await expect.element(button(app, /^Swipe/)).not.toBeInTheDocument();
  });

  // Being barred from changing the lock must not hide its state: the heading stays, and a hint
  // takes the place of the swipe.
  it("tells whoever owes a bill how the lock stands, and where it asks for the proof to change it", async () => {
    const app = await openLander({ customer: "dana" }, "004419930");
    await expect.element(app.getByRole("heading", { name: "Your account is unlocked" })).toBeVisible();
    await expect.element(app.getByText(/open Mobile security/)).toBeVisible();
    await expect.element(button(app, /^Swipe/)).not.toBeInTheDocument();
  });

  it.each([
    { what: "no account and no own line", ban: "", shown: /Why lock it/ },
    { what: "another customer's account", ban: COLES_FIRST, shown: /Try again|went wrong|unavailable/i },
  ])("has no swipe for $what", async ({ ban, shown }) => {
    const app = await openLander({}, ban);
    await expect.element(app.getByText(shown).first()).toBeInTheDocument();
    // A missing swipe proves nothing while the page is still loading. The test therefore waits
    // until the name of the swipe's card turns up in the journal, and only then checks that no
    // swipe is shown.
    await expect
      .poll(async () => JSON.stringify(await app.journal("")))
      .toContain("WAL_CONFIRMATION_SWIPE_TO_CARD");
    await expect.element(button(app, /^Swipe/)).not.toBeInTheDocument();
    await expect.element(app.getByText("Robin")).not.toBeInTheDocument();
  });
});

describe("the flow", () => {
  const openIntro = (situation?: Situation, ownNumber = "") =>
    withOwnNumber(ownNumber, { customer: "cole", ...situation }, () =>
      rootNavigation.navigate("WalStackNavigator"),
    );

  // Each step needs the screen that the one before it leads to, so the order is fixed.
  const STEPS = [
    (app: Bench) => button(app, "Continue").click(),
    (app: Bench) => button(app, new RegExp(COLES_SECOND)).click(),
    (app: Bench) => app.getByRole("link", { name: "terms and conditions" }).click(),
  ];

  // A count of 0 stays on the intro, 1 ends at the accounts, 2 at the confirmation and 3 at the
  // terms.
  async function openStep(count: number, situation?: Situation) {
    const app = await openIntro(situation);
    for (const step of STEPS.slice(0, count)) await step(app);
    return app;
  }

  it.each([0, 1, 2, 3])("Cancel returns to the opener after %i steps", async (count) => {
    const app = await openStep(count);
    // Screens further down may still be in the document with a Cancel of their own; the last one
    // belongs to the screen on top.
    await button(app, "Cancel").last().click();
    await expect.poll(() => app.route().name).toBe("Start");
  });

  it("sends nothing before the terms are agreed to, stays after a refusal, and sends a double tap once", async () => {
    const app = await openStep(2);
    // Without exact, the name would also match "Unlock account", since parts of a name count and
    // case doesn't.
    const lock = app.getByRole("button", { name: "Lock account", exact: true });
    await expect.element(lock).toBeDisabled();
    await app.getByRole("checkbox").click();

    // The first fault is used up by one request, so the first tap is refused. The next request
    // meets the second fault, whose delay leaves it open while the other half of the double tap
    // arrives.
    await app.haveFaults(
      { route: `POST ${UPDATE}`, status: 400, times: 1 },
      { route: `POST ${UPDATE}`, delayMs: 300 },
    );
    await lock.click();
    await expect.element(app.getByText("We can't change the lock")).toBeVisible();
    await lock.dblClick();

    await expect.element(button(app, new RegExp(`${COLES_SECOND} Locked`))).toBeVisible();
    await expect.element(button(app, new RegExp(`${COLES_FIRST} Unlocked`))).toBeVisible();
    // Three taps make two requests: the refused one, and one for the double tap.
    expect(await sent(app)).toEqual(Array(2).fill({ bans: [{ ban: COLES_SECOND, status: "Y" }] }));
  });

  it("offers no change for an account of unknown state, and a placeholder for a broken picture", async () => {
    const accounts = [
      {
        ban: COLES_FIRST,
        status: "UNKNOWN",
        devices: [{ ctn: "5550100191", imageUrl: "/content/devices/gone.svg" }],
      },
    ];
    const app = await openStep(1, { faults: [{ route: "GET /msapi/*/wal-status", body: { accounts } }] });
    await expect.element(app.getByTestId("devicePlaceholder")).toBeVisible();
    await expect.element(app.getByText("Status unavailable")).toBeVisible();
    // The account is still listed, but not as a button, so it can't be chosen for a change.
    await expect.element(button(app, new RegExp(COLES_FIRST))).not.toBeInTheDocument();
  });

  it("goes through with answers that write null for what they lack", async () => {
    // A default value steps in for undefined but not for null, so these answers reach places where
    // a default alone wouldn't help.
    const items = [{ title: "What it stops", texts: [{ body: "Much", bulletPoints: null }] }];
    const accounts = [{ ban: COLES_SECOND, status: "N", devices: null }];
    const app = await openStep(2, {
      faults: [
        { route: "GET /msapi/*/wal-intro", body: { isEligible: true, items } },
        { route: "GET /msapi/*/wal-status", body: { accounts, terms: null, labels: null } },
        { route: `POST ${UPDATE}`, status: 503 },
      ],
    });
    // No terms came, so there is no box to tick and the button can be pressed at once.
    await app.getByRole("button", { name: "Lock account", exact: true }).click();
    await expect.element(app.getByText("We couldn't change the lock")).toBeVisible();
    expect(app.getByText(/terms|What the lock covers/).elements()).toEqual([]);
  });

  // The back end says no in all rows. The customer's own line overrules it only if its number is
  // known, it is on a suitable account of theirs and the line check is switched on; the skip flag
  // lets them through regardless.
  it.each([
    { who: "on a line of theirs", ownNumber: "5550100193", mayGoOn: true },
    { who: "without a known number", ownNumber: "", mayGoOn: false },
    { who: "on somebody else's line", ownNumber: "5550100142", mayGoOn: false },
    { who: "on a line of their bapwireless account", ownNumber: "5550100194", mayGoOn: false },
    {
      who: "while the line check is off",
      ownNumber: "5550100193",
      flags: { SVC_ENABLE_SAFEGUARD_EAP: false },
      mayGoOn: false,
    },
    {
      who: "while all checks are skipped",
      ownNumber: "",
      flags: { SVC_WAL_SKIP_ELIGIBILITY_CHECK: true },
      mayGoOn: true,
    },
  ])(
    "a customer whom the back end turns down, $who, may go on: $mayGoOn",
    async ({ ownNumber, flags, mayGoOn }) => {
      const app = await openIntro({ faults: [NOT_ELIGIBLE], flags }, ownNumber);
      if (mayGoOn) return expect.element(button(app, "Continue")).toBeEnabled();
      await expect.element(app.getByText("We couldn't confirm it's you")).toBeVisible();
      await expect.element(button(app, "Continue")).toBeDisabled();
    },
  );

  it("checks again for whoever has opened the app over mobile data since", async () => {
    const app = await openIntro({ faults: [NOT_ELIGIBLE] });
    await expect.element(app.getByText(/^Open the app over mobile data/)).toBeVisible();
    // Plays a number that becomes known while the screen is open. openIntro has already arranged
    // for it to be blanked after the test.
    kobrixService.ctn = "5550100193";
    // Exact, because the message "We couldn't confirm it's you" contains the same words.
    await app.getByText("Confirm it's you", { exact: true }).click();
    await expect.element(button(app, "Continue")).toBeEnabled();
  });

  it("finds the back end's verdict beside the accounts, too", async () => {
    // The intro leaves the verdict out, and it stands in the answer with the accounts instead; an
    // empty list of accounts doesn't stop it from counting.
    const faults = [
      { route: "GET /msapi/*/wal-intro", body: { title: "The lock" } },
      { route: "GET /msapi/*/wal-status", body: { isEligible: true, accounts: [] } },
    ];
    await expect.element(button(await openIntro({ faults }), "Continue")).toBeEnabled();
  });

  it("forgets a passed line check at sign-out", async () => {
    const app = await openIntro({ customer: "dana" }, "5550100127");
    // Polled, because the check runs after the screen opens. Its trace is the number that passed,
    // and sign-out has to remove it.
    await expect.poll(() => getAppSelector(selectWirelessAccountLockInfo)).toEqual({ ctn: "5550100127" });
    await app.signOut();
    expect(getAppSelector(selectWirelessAccountLockInfo)).toEqual({});
  });

  it("asks for the password three times, and counts anew after a check that broke down", async () => {
    const ask = vi.spyOn(loginModule, "performThirdPartAuthentication");
    onTestFinished(() => ask.mockRestore());
    // The answers given once are used first: call 1 fails, call 2 breaks down, and calls 3 to 5
    // fail by the default. If the breakdown didn't reset the count, call 4 would be the third
    // failure and call 5 would never come.
    ask
      .mockResolvedValue(undefined)
      .mockResolvedValueOnce(undefined)
      .mockRejectedValueOnce(new Error("No answer"));
    const app = await openIntro({ customer: "dana", flags: { SVC_ENABLE_WAL_KOBRIX_AUTH: false } });
    // Four presses make five calls, as the first check runs without a press.
    for (let asked = 1; asked < 5; asked++) await app.getByText("Confirm it's you", { exact: true }).click();

    await expect.element(app.getByText(/call 611/)).toBeVisible();
    await expect.element(button(app, "Continue")).toBeDisabled();
    expect(ask).toHaveBeenCalledTimes(5);
  });
});
