/*
 * Drives case creation through its rendered screens and checks what is shown, what is sent and
 * what stays in the store. Each test opens the flow, most often follows a shared walk to some
 * step, and then acts by the visible labels. Faults replace or delay the answer of a route, and
 * with "times" only for that many requests, after which the regular answer is back. The requests
 * that were made are read from the bench's journal, which is how the tests count submissions.
 */
import { AnalyticsManager, AnalyticsMORVASK } from "@quarvel/core/analytics";
import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { fetchSuppportCaseList, submitCase } from "@quarvel/features/support/case-service";
import { rootNavigation, rootNavigationRef } from "@quarvel/frame/navigation/root";
import { type Bench, holdRequests, renderScreen, type Situation } from "@quarvel/testing/screens";
import { CommonActions } from "@react-navigation/native";
import { expect, it, vi } from "vitest";
import { fill, tap, toPaymentDetails, toPayments, toSummary } from "./walks";

const FLOW = API_EXPERIENCE + API_ROUTES.CASE_MANAGEMENT.caseCreation;
const CASES = API_EXPERIENCE + API_ROUTES.CASE_MANAGEMENT.caseList;
const SUBMIT = API_EXPERIENCE + API_ROUTES.CASE_MANAGEMENT.caseSubmission;

/**
 * The situation is spread last, so a test can add faults or name another customer.
 */
const open = (situation?: Situation) => renderScreen("CaseCreation", { customer: "jane", ...situation });
const heading = (app: Bench, name: string) =>
  expect.element(app.getByRole("heading", { name })).toBeVisible();
const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name });
/**
 * The whole store as one string, so that a number is found wherever in the state it may be kept.
 */
const stored = () => JSON.stringify(getAppSelector((state) => state));

/**
 * The case travels as a JSON string inside the request's body, hence a parse of its own for the
 * payload.
 */
const submitted = async (app: Bench) =>
  (await app.journal(SUBMIT)).map(({ body }) => JSON.parse((body as { payload: string }).payload));

/**
 * Waits for the confirmation before it reads the journal, so that the last entry is the case just
 * sent.
 */
async function submit(app: Bench) {
  await tap(app, "Submit case");
  await heading(app, "We've got your case");
  return (await submitted(app)).at(-1);
}

it("asks before it throws away what was written, and only then", async () => {
  const app = await open();
  await toSummary(app);
  await fill(app, { "Anything else?": "It left my account." });
  await tap(app, "Cancel", "Keep writing");
  await expect.element(app.getByLabelText("Anything else?")).toHaveValue("It left my account.");
  await tap(app, "Cancel", "Discard");
  await expect.poll(() => app.route()?.name).not.toBe("caseSummary");

  // Opened anew, the flow holds nothing written, so a single Cancel has to leave without a
  // question.
  rootNavigation.navigate("CaseCreation");
  await expect.element(button(app, "Cancel")).toBeVisible();
  await tap(app, "Cancel");
  await expect.element(button(app, "Cancel")).not.toBeInTheDocument();
});

it("sends what was typed, changed from the summary, and shows of the card only its end", async () => {
  const responses = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  const backClicks = vi.spyOn(AnalyticsMORVASK, "sendBackClick");
  const app = await open();
  await toSummary(app);
  await expect.element(button(app, /^Card/)).toHaveTextContent("Card•••• •••• •••• 4242");
  await fill(app, { "Anything else?": "It left my account." });

  await tap(app, /^Date.*Mar 10, 2025/);
  // The field shows the amount formatted, although the store was filled by plain typing.
  await expect.element(app.getByRole("textbox", { name: "Amount" })).toHaveValue("$1,234.50");
  // Typed digits count as cents: "1250" becomes $12.50 in the summary and 12.5 in the case.
  await fill(app, { Amount: "1250" });
  // Each change leads straight back to the summary, where the next row can be tapped at once.
  await tap(app, "Continue", /^Where/, "At a store");
  await expect.element(button(app, /^Amount.*\$12\.50/)).toBeVisible();
  // Returning to a step by way of the summary's rows must not be reported as a click on Back.
  expect(backClicks).not.toHaveBeenCalled();

  // Compares the whole case, so a value at a wrong path or one too many fails the test. The full
  // card number is sent, though the summary shows only its last four digits.
  expect(await submit(app)).toEqual({
    ban: "004417285",
    accountType: "WIRELESS",
    description: "It left my account.",
    contact: { language: "en" },
    customerNeed: {
      topic: "Payment",
      issue: "PAYMENT_MISSING",
      chargeInfo: {
        knownPayment: {
          channel: "STORE",
          date: "2025-03-10",
          existingPaymentMethod: {
            amount: 12.5,
            method: "CARD",
            cardNumber: "4242424242424242",
            securityCode: "739",
          },
        },
      },
    },
  });
  expect(responses.mock.lastCall?.[0]).toMatchObject({
    statusCode: "0",
    successFlag: 1,
    optionalData: { issueType: "My payment is missing" },
  });
  // Polled, because the answers leave the store only some time after the confirmation has
  // appeared.
  await expect.poll(stored).not.toContain("4242424242424242");
});

it("another branch, taken from the summary, leaves the first one's answers out", async () => {
  const app = await open();
  await toSummary(app);
  // The first branch is fully answered by now, card included, before the issue is changed.
  await tap(app, /^Issue/, "I need a refund");
  await button(app, /\$\d/).first().click();
  await tap(app, "To a bank account");
  await fill(app, { "Bank name": "First Bank", "Routing number": "111000025", "Account number": "99887766" });
  await tap(app, "Continue");
  // Only the end of the account number is shown: 99887766 becomes 7766.
  await expect.element(button(app, /^Refund to.*Bank account.*•••• 7766/)).toBeVisible();
  await expect.element(button(app, /^Card/)).not.toBeInTheDocument();

  // The exact comparison proves that the card, the date and the channel of the first branch are
  // gone.
  expect((await submit(app)).customerNeed).toEqual({
    topic: "Payment",
    issue: "REFUND",
    refundMethod: "BANK",
    chargeInfo: { knownPayment: { paymentId: expect.stringMatching(/^Q7285/) } },
    bank: { name: "First Bank", routingNumber: "111000025", bankAccountNumber: "99887766" },
  });
});

it("another account, chosen from the summary, asks again for what depends on it", async () => {
  const app = await open();
  await toPayments(app);
  await button(app, /\$\d/).first().click();
  await tap(app, "Continue", /^Account/, /^Internet/, "My payment is missing");
  await heading(app, "Which payment is it?");
  // The payment picked for the wireless account must not stay chosen once the account is another.
  await expect.element(button(app, /\$\d/).first()).toHaveAttribute("aria-pressed", "false");
  // The last request for the flow has to carry the new account's number, so that its payments and
  // not the old ones are listed.
  expect(JSON.stringify((await app.journal(FLOW)).at(-1))).toContain("318820417");
});

it("the account that was chosen is the case's, also where the answer has no more than its number", async () => {
  // Takes the facts out of the flow's answer, which leaves the account's type to be found by its
  // number.
  const app = await open({ faults: [{ route: `GET ${FLOW}`, without: ["facts"] }] });
  await tap(app, /^A payment/, /^Internet/, "I paid the wrong account");
  await button(app, /\$\d/).first().click();
  // Wireless is picked here as a later answer. The case must still belong to the Internet account
  // that was chosen first.
  await tap(app, /^Wireless/, "Continue");
  expect(await submit(app)).toMatchObject({ ban: "318820417", accountType: "BROADBAND" });
});

it("lists three payments until more are asked for, and always the way on without one", async () => {
  const app = await open();
  await toPayments(app);
  await expect.element(button(app, "It isn't listed")).toBeVisible();
  // Payments are recognised by a dollar amount in their label, so the button for an unlisted one
  // isn't counted.
  expect(button(app, /\$\d/).elements()).toHaveLength(3);
  await tap(app, "See more payments");
  expect(button(app, /\$\d/).elements().length).toBeGreaterThan(3);
  await tap(app, "See fewer payments");
  expect(button(app, /\$\d/).elements()).toHaveLength(3);
});

it("a form with a wrong field says so and stays", async () => {
  const app = await open();
  await toPaymentDetails(app);
  // Has all its digits but names February 31, so a check of the length alone would let it pass.
  await fill(app, { "Payment date": "02312025" });
  await tap(app, "Continue");
  await expect.element(app.getByText("Enter a date as MM/DD/YYYY.")).toBeVisible();
  // The other message belongs to a field that was left empty: one press shows the problems of all
  // fields, not just the first.
  await expect.element(app.getByText("Fill in this field.")).toBeVisible();
});

it("a form that was left by the way back still holds what was typed", async () => {
  const app = await open();
  await toPayments(app);
  await tap(app, "It isn't listed", "Another card");
  await fill(app, { "Card number": "4242424242424242" });
  // Choosing the same option again opens the form a second time, so its text must come from what
  // was kept.
  await tap(app, "Back", "Another card");
  await expect.element(app.getByRole("textbox", { name: "Card number" })).toHaveValue("4242 4242 4242 4242");
});

it("a failed submission keeps the text and offers one retry; a double tap then sends one case", async () => {
  const route = `POST ${SUBMIT}`;
  // The first request fails with a 503 and the second gets an empty answer, which counts as a
  // failure, too.
  const app = await open({
    faults: [
      { route, status: 503, times: 1 },
      { route, body: {}, times: 1 },
    ],
  });
  await toSummary(app);
  await fill(app, { "Anything else?": "Please hurry." });
  await tap(app, "Submit case", "Try again");
  await expect.element(app.getByText("We can't take your case right now")).toBeVisible();
  await expect.element(button(app, "Try again")).not.toBeInTheDocument();

  // The element's own click is used, since both clicks have to land before the page can render a
  // disabled button. Awaited taps would leave time for that.
  const submitButton = button(app, "Submit case").element() as HTMLElement;
  // Keeps the request open, so that the disabled Cancel can be seen before the answer ends the
  // step.
  const letThrough = holdRequests(SUBMIT);
  submitButton.click();
  submitButton.click();
  await expect.element(button(app, "Cancel")).toBeDisabled();
  letThrough();
  await heading(app, "We've got your case");
  // Three requests in all: the first try, its retry and one for the double tap. A fourth would
  // mean that both clicks were sent.
  expect((await submitted(app)).map(({ description }) => description)).toEqual(
    Array(3).fill("Please hurry."),
  );
});

it("a case whose answer was lost is found in the list, and not sent again", async () => {
  // With "arrives" the case is created even though the customer's side only sees a 504.
  const app = await open({ faults: [{ route: `POST ${SUBMIT}`, status: 504, arrives: true }] });
  await toSummary(app);
  await tap(app, "Submit case");
  await heading(app, "We've got your case");
  await expect.element(button(app, "View case")).toBeVisible();
  // The confirmation has to come from finding the case in the list, as a second request would
  // create a second case.
  expect(await app.journal(SUBMIT)).toHaveLength(1);
});

it("a case that the list doesn't show yet is on its way, and opens once it does", async () => {
  const app = await open();
  await toSummary(app);
  // Holds a new case back from the list for a while, so that it can't be opened at once.
  await app.control("lag", { seconds: 5 });
  await submit(app);
  await tap(app, "View case");
  // This heading belongs to the page that waits for the case; the next one is the case itself,
  // once the list has it.
  await heading(app, "We have your case");
  await heading(app, "My payment is missing");
});

it("a case that couldn't be looked for either is shown at the next press, and not sent again", async () => {
  const app = await open();
  // Loads the list while its route still answers in full, before the faults below are set.
  await getAppDispatch()(fetchSuppportCaseList());
  await toSummary(app);
  // The case arrives but its answer is lost, and the list comes back without any cases. So the app
  // can tell neither that it was sent nor that it wasn't.
  await app.haveFaults(
    { route: `POST ${SUBMIT}`, status: 504, arrives: true },
    { route: `GET ${CASES}`, body: { status: "OK" } },
  );
  await tap(app, "Submit case");
  await expect.element(app.getByText("We don't know if that was sent")).toBeVisible();
  // Called without arguments, it lifts the faults, and the list can be read again.
  await app.haveFaults();
  await tap(app, "Submit case");
  await expect.element(app.getByText(/^Case CM\d+ is new$/)).toBeVisible();
  // The second press only looked the case up; nothing more was sent.
  expect(await app.journal(SUBMIT)).toHaveLength(1);
  await tap(app, "View case");
  await expect.poll(() => rootNavigation.getCurrentRouteName()).toBe("supportCaseDetails");
});

it("a case that an agent opens after a failed try doesn't pass for the customer's", async () => {
  const app = await open({ faults: [{ route: `POST ${SUBMIT}`, status: 503, times: 1 }] });
  await toSummary(app);
  await fill(app, { "Anything else?": "Please hurry." });
  await tap(app, "Submit case");
  await expect.element(app.getByText("That wasn't sent")).toBeVisible();
  // Sent past the screen, as an agent would open it: same account, but another description and
  // issue.
  await submitCase({ ban: "004417285", description: "By phone", customerNeed: { issue: "REFUND" } });
  await tap(app, "Submit case");
  // The second press brings up the agent's case as a new one and stays on the summary. The
  // customer's own goes out with the press after that.
  await expect.element(app.getByText(/^Case CM\d+ is new$/)).toBeVisible();
  expect((await submit(app)).description).toBe("Please hurry.");
});

it("a summary that was left while its case is under way does not send a second one", async () => {
  const app = await open();
  await toSummary(app);
  const letThrough = holdRequests(SUBMIT);
  await tap(app, "Submit case");
  // As a browser's back button does it, which no page can hold up.
  rootNavigationRef.dispatch((state) =>
    CommonActions.reset({ ...state, routes: state.routes.slice(0, -1), index: state.index - 1 }),
  );
  // The summary must be gone before the answer is let through, or the test wouldn't cover a screen
  // that was left.
  await expect.element(app.getByLabelText("Anything else?")).not.toBeInTheDocument();
  letThrough();
  await heading(app, "We've got your case");
  expect(await submitted(app)).toHaveLength(1);
});

it("a page that is opened while the case is under way stays, with the confirmation beneath it", async () => {
  // The delay leaves time to open another page before the answer comes.
  const app = await open({ faults: [{ route: `POST ${SUBMIT}`, delayMs: 1500 }] });
  await toSummary(app);
  await tap(app, "Submit case");
  rootNavigation.navigate("supportCaseList");
  await expect.element(button(app, /My payment is missing.*CM205/)).toBeVisible();
  // Going back has to lead to the confirmation, which took its place under the open page without
  // pushing it away.
  rootNavigation.goBack();
  await heading(app, "We've got your case");
});

it("of two answers in quick succession the first counts, whose step follows", async () => {
  const app = await open();
  await tap(app, /^A payment/, /^Wireless/, "I need a refund");
  await button(app, /\$\d/).first().click();
  await expect.element(button(app, "To a bank account")).toBeVisible();
  // Both elements are looked up before the first click, because that click may already replace the
  // page.
  const answers = ["Back the way I paid", "To a bank account"].map((name) => button(app, name).element());
  for (const answer of answers) (answer as HTMLElement).click();
  await tap(app, "Continue");
  // The case holds the first answer, in line with the step that was opened for it.
  expect((await submit(app)).customerNeed.refundMethod).toBe("ORIGINAL");
});

it("a form fetches the step that follows it, and says so when it names a screen that the app lacks", async () => {
  // Title, description and fields are null, as an answer may hold null where there is nothing to
  // show.
  const form = (destination: object) => ({ title: null, description: null, fields: null, destination });
  // Names no firstStep, so "start" opens as the first of the steps. Its two options lead to forms
  // without fields, whose Continue goes on to a destination of their own.
  const body = {
    steps: {
      start: {
        maxOptions: null,
        footerMessage: null,
        options: ["unknown", "dynamic"].map((key) => ({
          title: key,
          destination: { screen: "caseStepForm", paramsKey: key },
        })),
      },
      unknown: form({ screen: "caseStepVideoCall" }),
      dynamic: form({ screen: "caseStepOptions", paramsKey: "device", isDynamic: true }),
    },
  };
  const app = await open({ faults: [{ route: `GET ${FLOW}`, body, times: 1 }] });
  await tap(app, "unknown", "Continue");
  await expect.element(app.getByText("We couldn't load the next step.", { exact: false })).toBeVisible();
  (button(app, "Back").element() as HTMLElement).click();
  // Marked as dynamic, the next step isn't in this flow and is fetched. The fault held for one
  // request only, so the regular answer supplies it.
  await tap(app, "dynamic", "Continue");
  await heading(app, "Which device is it?");
});

it("a flow that names its steps alone leads to a case with all that was answered", async () => {
  const toStep = (screen: string, paramsKey: string, isDynamic?: boolean) => ({
    destination: { screen, paramsKey, isDynamic },
  });
  // The summary is reached through a step that is fetched in between, so the answers of both
  // sources have to come together in one case.
  const body = {
    steps: {
      start: {
        description: { text: "How we answer", webURL: "/support" },
        contactNumberInternet: "800-555-0120",
        options: [{ title: "Device", ...toStep("caseStepOptions", "device", true) }],
      },
      deviceIssue: {
        options: [{ id: "issue", issue: "DROPS", title: "It drops", ...toStep("caseSummary", "summary") }],
      },
      summary: { title: "Review" },
    },
  };
  // An answer without a case number is enough for the confirmation.
  const answer = { route: `POST ${SUBMIT}`, body: { received: true } };
  const app = await open({ faults: [{ route: `GET ${FLOW}`, body, times: 1 }, answer] });
  await expect.element(app.getByRole("link", { name: "How we answer" })).toBeVisible();
  await expect.element(app.getByRole("link", { name: "Call 800-555-0120" })).toBeVisible();
  await tap(app, "Device");
  await heading(app, "Which device is it?");
  await app
    .getByRole("button", { name: /Gateway/ })
    .first()
    .click();
  await tap(app, "It drops");
  await fill(app, { "Anything else?": "Every night." });
  // The issue isn't given a path in this flow, so it is sent under its field's id and not within
  // customerNeed. No step asks for the account, yet the case names one.
  expect(await submit(app)).toEqual({
    ban: "318820417",
    accountType: "BROADBAND",
    reportedDevice: expect.any(String),
    issue: "DROPS",
    issueDescription: "Every night.",
  });
});

it("an empty flow and a failed step can be tried again", async () => {
  // An answer without steps counts as a failed load, although the request itself went through.
  const app = await open({ faults: [{ route: `GET ${FLOW}`, body: {}, times: 1 }] });
  await tap(app, "Try again");
  await heading(app, "What do you need help with?");
  await app.haveFaults({ route: `GET ${FLOW}`, body: { steps: {} }, times: 1 });
  await tap(app, /^A device/);
  await expect.element(app.getByText("We couldn't load the next step.", { exact: false })).toBeVisible();
  // Tapping the same option once more is the retry for a step that couldn't be loaded.
  await tap(app, /^A device/);
  await heading(app, "Which device is it?");
});

it("a sign-out half-way leaves nothing that was typed", async () => {
  const app = await open();
  await toSummary(app);
  await heading(app, "Review your case");
  // Shows that the number was in the store at all; without this, the check after the sign-out
  // would prove nothing.
  expect(stored()).toContain("4242424242424242");
  await app.signOut();
  await app.signIn("ravi");
  // Looks for both the card and the first customer's account, now that another customer is signed
  // in.
  expect(stored()).not.toMatch(/4242424242424242|004417285/);
});

it("a case that is refused says why, and offers no retry that would be refused, too", async () => {
  // The refusal comes as an error object in the body, with no failing status set for the route.
  const body = {
    error: { errorId: "E17", errorTitle: "You have a case for this", errorMessage: "Add to it." },
  };
  const app = await open({ faults: [{ route: `POST ${SUBMIT}`, body }] });
  await toSummary(app);
  await tap(app, "Submit case");
  await expect.element(app.getByText("You have a case for this")).toBeVisible();
  await expect.element(button(app, "Try again")).not.toBeInTheDocument();
});
