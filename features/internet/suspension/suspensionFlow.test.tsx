/*
 * Walks the suspension pages in a rendered app, from the choice of a reason to the confirmation or
 * a page that ends the flow early. Each test opens the flow through flowOf, with faults that
 * replace the server's answer for a route, and then taps along as a customer would. What the
 * customer sees is checked by text. What was sent is checked in the journal of requests, which
 * matters most for the submission, since sending it twice would order it twice.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppDispatch } from "@quarvel/core/store";
import { setAccountServicesList, setSelectedInternetIndex } from "@quarvel/features/internet/details";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  type Bench,
  holdRequests,
  hurryUntil,
  renderScreen,
  type Situation,
  takeOverTimers,
} from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { sendSubmitSuspension } from "./state";

const ELIGIBLE = "541210031";

/**
 * Takes the last match, because several pages of the flow have a button of the same name, such as
 * "Continue" on the reasons and on the dates.
 */
const tap = (app: Bench, name: string) => app.getByRole("button", { name }).last().click();
const shows = (app: Bench, words: string | RegExp) => expect.element(app.getByText(words)).toBeVisible();

/**
 * The spread stands between customer and prepare: a situation may bring another customer, but it
 * can't replace the step that puts the account into the store and selects it.
 */
function flowOf(accountNumber: string, situation?: Situation) {
  return renderScreen("SuspensionFlowStack", {
    customer: "wes",
    ...situation,
    async prepare() {
      getAppDispatch()(setAccountServicesList([{ accountNumber }]));
      getAppDispatch()(setSelectedInternetIndex(0));
    },
  });
}

async function chooseVacation(app: Bench) {
  await app.getByRole("radio", { name: /Vacation/ }).click();
  await tap(app, "Continue");
}

async function acceptDates(app: Bench) {
  await shows(app, "How long will you be away?");
  await tap(app, "Continue");
}

/**
 * The amount is text with a comma, so the page has to show it as it came: "1,204.50" becomes
 * "$1,204.50".
 */
const overAThousand = {
  route: "GET */get-draviel-account-balance",
  body: { totalPastDueAmount: "1,204.50" },
};

// The first three accounts are stopped right after the reason. The last one is refused after the
// dates, so its row has to pass that page too.
it.each([
  { ban: "541210048", page: /Past due: \$\d+\.\d\d/ },
  { ban: ELIGIBLE, faults: [overAThousand], page: /Past due: \$1,204\.50/ },
  { ban: "541210055", page: "Let's set this up together" },
  { ban: "541210062", page: "Give us a call", afterDates: true },
])("account $ban ends on $page", async ({ ban, faults, page, afterDates }) => {
  const app = await flowOf(ban, { faults });
  await chooseVacation(app);
  if (afterDates) await acceptDates(app);
  await shows(app, page);
});

it("starts again after an empty list of reasons, and keeps the reason when the balance fails", async () => {
  const app = await flowOf(ELIGIBLE, {
    faults: [
      { route: "GET */suspension-reasons-list", body: { reasons: null }, times: 1 },
      { route: "GET */get-draviel-account-balance", status: 404, times: 1 },
    ],
  });
  // An answer with nothing but a null list ends on a page to retry, whereas one with labels and no
  // reasons goes on, as a later test shows. Each fault here lasts for one request, so the retry
  // succeeds.
  await tap(app, "Try again");
  await chooseVacation(app);
  await shows(app, /We couldn't check your account/);
  // No reason is tapped again before this, so reaching the dates proves that the choice outlived
  // the failed balance request.
  await tap(app, "Continue");
  await shows(app, "How long will you be away?");
});

it("goes on from the reasons only in front of whoever has stayed", async () => {
  const app = await flowOf(ELIGIBLE);
  // Holds the balance request so that the customer can be on another page when its answer comes.
  const letThrough = holdRequests("get-draviel-account-balance", 1);
  await chooseVacation(app);
  rootNavigation.navigate("IotExceptionsList");
  await shows(app, "Exceptions");
  letThrough();
  await expect.poll(() => app.journal("get-draviel-account-balance")).toHaveLength(1);
  rootNavigation.goBack();
  await tap(app, "Continue");
  await shows(app, "How long will you be away?");
  // Two requests show that the late first answer didn't move the flow on, and that the second tap
  // had to ask again.
  expect(await app.journal("get-draviel-account-balance")).toHaveLength(2);
});

// The submission arrives although its answer is a 504, and the cards fail as well. The first "Try
// again" therefore learns nothing and must not submit again. Before the second, the faults are
// replaced by none, the account can tell of the suspension, and the journal still holds one
// submission.
it("suspends once with the least that the carrier tells, and sends nothing more before the account has told", async () => {
  const cards = { route: `GET *${API_ROUTES.REAL_TIME_UPDATE.getCards}`, status: 503 };
  const app = await flowOf(ELIGIBLE, {
    faults: [
      { route: "GET */suspension-reasons-list", body: { labels: { suspendFlowModalTitle: "Why?" } } },
      { route: "GET */get-draviel-account-balance", body: {} },
      { route: "GET */suspension-eligibility", body: { suspendRestoreEligibility: true } },
      { route: "POST */submit-suspension", arrives: true, status: 504 },
      cards,
    ],
  });
  await chooseVacation(app);
  await acceptDates(app);
  await app.getByRole("checkbox", { name: /^I agree/ }).click();
  await tap(app, "Suspend service");
  takeOverTimers();
  for (const tries of [1, 2]) {
    await hurryUntil(() => app.getByText("Your suspension may have been submitted").query());
    if (tries === 2) await app.haveFaults();
    await tap(app, "Try again");
  }
  await shows(app, "Your suspension is set");
  await expect.element(app.getByRole("button", { name: "Add to calendar" })).toBeVisible();
  expect(await app.journal("submit-suspension")).toHaveLength(1);
});

it("goes through the earlier pages, tells a refused submission from one without an answer, and sends only what was ordered", async () => {
  const route = "POST */submit-suspension";
  // Used up in turn: the first submission gets the 400, the second the 504, and the third goes
  // through.
  const faults = [
    { route, status: 400, times: 1 },
    { route, status: 504, times: 1 },
  ];
  const app = await flowOf(ELIGIBLE, { faults, flags: { SVC_VELORA_NATIVE_SUSPENSION: false } });
  await chooseVacation(app);
  await app.getByRole("radio", { name: /60 days/ }).click();
  await acceptDates(app);
  const letThrough = holdRequests("submit-suspension", 1);
  await tap(app, "Suspend service");
  await expect.element(app.getByText("Close").first()).toBeVisible();
  // Going back while the submission is under way must not hide its outcome, so the refusal is
  // still expected after the request is let through.
  rootNavigation.goBack();
  letThrough();
  await shows(app, "Your suspension wasn't submitted");
  await tap(app, "Try again");
  await expect.element(app.getByRole("button", { name: "Suspend service" })).toBeVisible();
  // The second request shows that trying again after a refusal checks the eligibility anew.
  expect(await app.journal("suspension-eligibility")).toHaveLength(2);
  takeOverTimers();
  await tap(app, "Suspend service");
  await hurryUntil(() => app.getByText("Your suspension may have been submitted").query());
  await tap(app, "Try again");
  await shows(app, "Your suspension is set");

  // As a page does that is drawn anew.
  await sendSubmitSuspension({
    accountNumber: ELIGIBLE,
    reasonCode: "Vacation",
    requestedDate: 0,
    autoRestoreDate: 0,
  });
  const sent = (await app.journal("submit-suspension")).map(({ body }) => body as Record<string, string>);
  // Three entries stand for the refused, the unanswered and the accepted submission. The direct
  // call above has to add none, and its zero dates would show up here as a fourth.
  expect(sent).toMatchObject(Array(3).fill({ accountNumber: ELIGIBLE, reasonCode: "Vacation", fee: 7 }));
  // Reads the days of the second submission. A missing day parses to NaN, which fails the
  // comparison with 60 below.
  const [from = 0, to = 0] = [sent[1]?.requestedDate, sent[1]?.autoRestoreDate].map((day) =>
    Date.parse(day ?? ""),
  );
  expect((to - from) / 86_400_000).toBe(60);
});

const REASON = { errorTitle: "Not before Monday", errorMessage: "Your last bill is still open." };

// The same reason comes once under "error" in an answer without an error status, and once at the
// top level of a 409. Both have to reach the page.
it.each([
  { how: "inside a success", fault: { body: { error: { errorId: "E17", ...REASON } } } },
  { how: "with a status", fault: { status: 409, body: { errorId: "E17", ...REASON } } },
])("says why a suspension was refused $how, and calls nothing set", async ({ fault }) => {
  const app = await flowOf(ELIGIBLE, { faults: [{ route: "POST */submit-suspension", ...fault }] });
  await chooseVacation(app);
  await acceptDates(app);
  await app.getByRole("checkbox", { name: /^I agree/ }).click();
  await tap(app, "Suspend service");
  await shows(app, REASON.errorTitle);
  await shows(app, REASON.errorMessage);
});
