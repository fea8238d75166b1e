/*
 * Runs the support screens against a simulated service and checks what the customer sees and what
 * was really sent. Most of the tests open a screen for one customer, make chosen routes fail, lag
 * or answer otherwise, act through buttons and fields, and then read the page or the journal of
 * requests. The hard cases are about lost answers, where a reply or a rating may have arrived
 * although its request failed. Where waiting would take long, the timers are taken over after the
 * page is set up and hurried until something shows.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { fetchSuppportCaseList } from "@quarvel/features/support/case-service";
import type { SupportCase } from "@quarvel/features/support/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  type Bench,
  comeBackAfter,
  hurryUntil,
  pressBeside,
  renderScreen,
  type Situation,
  takeOverTimers,
} from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";

/**
 * The same full path serves to set a fault on a route and to look it up in the journal.
 */
const path = (route: keyof typeof API_ROUTES.CASE_MANAGEMENT) =>
  API_EXPERIENCE + API_ROUTES.CASE_MANAGEMENT[route];
const [WAITING, FULL, CLOSED] = ["CM2048117", "CM2046950", "CM2039482"];

/**
 * The situation is spread last, so a test can add faults and can also replace the customer or the
 * params.
 */
const open = (
  screen: "supportCaseDetails" | "supportCaseActivity",
  caseNumber: string,
  situation?: Situation,
) => renderScreen(screen, { customer: "jane", params: { caseNumber }, ...situation });
/**
 * An exact name keeps a short one such as "Send" from matching a longer label that contains it.
 */
const button = (app: Bench, name: string) => app.getByRole("button", { name, exact: true });
const message = (app: Bench) => app.getByRole("textbox", { name: "Your message" });
/**
 * The journal holds failed requests too, so its length counts the tries and not the successes.
 */
const bodies = async (app: Bench, route: Parameters<typeof path>[0]) =>
  (await app.journal(path(route))).map(({ body }) => body);

/** Answers the browser's file dialog. */
async function upload(app: Bench, name: string, bytes: number) {
  // Replaces one click only, the one that would open the file dialog. It has to be a plain
  // function, because "this" is the input that gets the file and tells of the change.
  vi.spyOn(HTMLInputElement.prototype, "click").mockImplementationOnce(function (this: HTMLInputElement) {
    const chosen = new DataTransfer();
    chosen.items.add(new File([new Uint8Array(bytes)], name, { type: "application/pdf" }));
    this.files = chosen.files;
    this.dispatchEvent(new Event("change"));
  });
  await button(app, "Upload a file").click();
  await button(app, "Documents").click();
  // The file is attached only some time after the change event, so a test that went on at once
  // might send without it.
  await expect.element(button(app, `Remove ${name}`)).toBeVisible();
}

it("a document answers the agent's request, and is still attached after a failure", async () => {
  // Only the first request fails, so the retry from the toast gets through.
  const faults = [{ route: `POST ${path("caseAdditionalInfoUpdateForm")}`, status: 503, times: 1 }];
  const app = await open("supportCaseActivity", WAITING, { faults });
  // One byte less than the 5,000,000 that are refused in the test of the limit.
  await upload(app, "scan.final.pdf", 4_999_999);
  await message(app).fill("The receipt");
  await button(app, "Send").click();
  await button(app, "Try again").click();
  await expect.element(message(app)).toHaveValue("");

  // The first body belongs to the try that failed; the second one must still carry the whole file.
  const [, sent] = (await bodies(app, "caseAdditionalInfoUpdateForm")) as {
    payload: string;
    files: unknown;
  }[];
  expect(sent?.files).toEqual([
    { field: "attachment", name: "scan.final.pdf", type: "application/pdf", bytes: 4_999_999 },
  ]);
  // The payload travels as JSON text beside the file. Its task is the request whose card was
  // pressed, and its title is the file's name up to the first dot.
  expect(JSON.parse(sent?.payload ?? "")).toMatchObject({
    ban: "318820417",
    caseNumber: WAITING,
    taskId: `${WAITING}-2`,
    title: "scan",
    comments: "The receipt",
  });
});

it("what a case is about, and what was written on it, stays out of recorded sessions", async () => {
  const app = await open("supportCaseDetails", WAITING);
  // Both searches start inside the marked elements, so the same text elsewhere on the page
  // wouldn't satisfy them.
  const hidden = app.getByTestId("hiddenFromReplay");
  await expect.element(hidden.getByText("$60.00, paid at a store")).toBeVisible();
  await expect.element(hidden.getByText(/receipt/).last()).toBeVisible();
});

it("a document at the size limit is refused, and stays chosen", async () => {
  const app = await open("supportCaseActivity", WAITING);
  // Exactly at the limit, which is already too much.
  await upload(app, "large.pdf", 5_000_000);
  await button(app, "Send").click();
  await expect.element(app.getByText("This file is too large")).toBeVisible();
  await expect.element(button(app, "Remove large.pdf")).toBeVisible();
  // The size is checked before anything is sent, so the journal stays empty.
  expect(await bodies(app, "caseAdditionalInfoUpdateForm")).toEqual([]);
});

it("a note that is half written outlasts a look at the case", async () => {
  const app = await open("supportCaseDetails", WAITING);
  await button(app, "Reply to agent").click();
  await message(app).fill("The order number is");
  // Going back takes the form off the screen; the text can return only from the drafts of the
  // session.
  rootNavigation.goBack();
  await button(app, "Reply to agent").click();
  await expect.element(message(app)).toHaveValue("The order number is");
});

it("a note that has arrived leaves the next one alone, which was begun in the case opened anew", async () => {
  // The delay leaves time to open the case again and begin another note before the first one is
  // answered.
  const faults = [{ route: `POST ${path("caseAddNote")}`, delayMs: 3000, times: 1 }];
  const app = await open("supportCaseActivity", WAITING, { faults });
  await message(app).fill("Any news?");
  await button(app, "Send").click();
  // A second screen of the same case, which shares its draft with the first one below it.
  rootNavigation.push("supportCaseActivity", { caseNumber: WAITING });
  await message(app).fill("And the date?");
  await expect.element(app.getByText("Any news?").last()).toBeVisible();
  // The first note is through by now, and clearing it must not touch a draft with other words.
  await expect.element(message(app)).toHaveValue("And the date?");
});

it("a note stands in its case, also before the carrier shows it there", async () => {
  const app = await open("supportCaseActivity", WAITING);
  await expect.element(message(app)).toBeVisible();
  // The lag begins only after the case is shown. For ten minutes the service takes notes but its
  // list doesn't show them.
  await app.control("lag", { seconds: 600 });
  await message(app).fill("Any news?");
  await button(app, "Send").click();
  await expect.element(message(app)).toHaveValue("");
  // The list can't have it yet, so this is the copy that was laid into the case on success.
  await expect.element(app.getByText("Any news?")).toBeVisible();

  await app.control("lag", { seconds: 0 });
  await getAppDispatch()(fetchSuppportCaseList());
  await expect.element(app.getByText("Any news?")).toBeVisible();
  // The list now brings the note itself, and the copy has to give way to it: two matches would
  // mean that it stands there twice.
  expect(app.getByText("Any news?").elements()).toHaveLength(1);
});

it("a note that is sent again by hand takes the toast's retry away", async () => {
  const faults = [{ route: `POST ${path("caseAddNote")}`, status: 503, times: 1 }];
  const app = await open("supportCaseActivity", WAITING, { faults });
  await message(app).fill("Any news?");
  await button(app, "Send").click();
  await expect.element(button(app, "Try again")).toBeVisible();
  // Uses the form's own button and not the one in the toast, which by then offers to repeat
  // something already done.
  await button(app, "Send").click();
  await expect.element(message(app)).toHaveValue("");
  // Sooner than a toast goes by itself.
  await expect.element(button(app, "Try again"), { timeout: 4000 }).not.toBeInTheDocument();
  // The first try never arrived, so the case has the note once.
  expect(app.getByText("Any news?").elements()).toHaveLength(1);
});

it("a note whose answer was lost is found under any name, and sent again only as a new one", async () => {
  const app = await open("supportCaseActivity", WAITING);
  // The service keeps the note but answers with 504, as when an answer is lost on its way back.
  const lost = { route: `POST ${path("caseAddNote")}`, status: 504, arrives: true };
  await message(app).fill("Any news?");
  await app.haveFaults(lost);
  await button(app, "Send").click();
  // The list can still be read here, so the look finds the note and the form is cleared as after a
  // success.
  await expect.element(message(app)).toHaveValue("");

  await message(app).fill("Hello?");
  // Now the look fails as well, and it stays open whether the note has arrived.
  await app.haveFaults(lost, { route: `GET ${path("caseList")}`, status: 503 });
  // Taken over only now, because the steps before need the timers to run by themselves.
  takeOverTimers();
  await button(app, "Send").click();
  await hurryUntil(() => app.getByText("We don't know if that was sent").query());
  await expect.element(message(app)).toHaveValue("Hello?");
  // A retry isn't offered while the note may already be there.
  await expect.element(button(app, "Try again")).not.toBeInTheDocument();

  // Once the list shows it, it has been sent: the same words are then another note.
  await app.haveFaults();
  // Nobody presses anything: loading the case is enough to settle the note and to empty the field.
  await getAppDispatch()(fetchSuppportCaseList());
  await expect.element(message(app)).toHaveValue("");
  await message(app).fill("Hello?");
  await button(app, "Send").click();
  // One "Any news?" and two of "Hello?", the second of which was meant as a new note.
  await expect.poll(() => bodies(app, "caseAddNote")).toHaveLength(3);
  await expect.element(app.getByText("Hello?").nth(1)).toBeVisible();
});

it("a file that the case doesn't show yet isn't told as not sent, and not sent twice", async () => {
  const app = await open("supportCaseActivity", WAITING);
  // Kept from before the upload, to be served later as a list that doesn't show the file yet.
  const asBefore = await (await fetch(path("caseList"))).json();
  await upload(app, "scan.pdf", 4000);
  await app.haveFaults(
    { route: `POST ${path("caseAdditionalInfoUpdateForm")}`, status: 504, arrives: true },
    { route: `GET ${path("caseList")}`, body: asBefore },
  );
  takeOverTimers();
  await button(app, "Send").click();
  // Waits for either message, so that a wrong one fails at the next line and not by running out of
  // time.
  await hurryUntil(() => app.getByText(/^(We don't know if that was|That wasn't) sent$/).query());
  await expect.element(app.getByText("We don't know if that was sent")).toBeVisible();

  await app.haveFaults();
  // The list is up to date again. This press has to find the document there and finish without
  // another upload.
  await button(app, "Send").click();
  await expect.element(button(app, "Remove scan.pdf")).not.toBeInTheDocument();
  expect(await bodies(app, "caseAdditionalInfoUpdateForm")).toHaveLength(1);
});

it("a file that never arrived isn't taken for the one before it, which the case shows late", async () => {
  const app = await open("supportCaseActivity", WAITING);
  const asBefore = await (await fetch(path("caseList"))).json();
  const lost = { route: `POST ${path("caseAdditionalInfoUpdateForm")}`, status: 504 };
  await upload(app, "receipt.pdf", 4000);
  // The receipt arrives, but neither its answer nor the list says so.
  await app.haveFaults({ ...lost, arrives: true }, { route: `GET ${path("caseList")}`, body: asBefore });
  takeOverTimers();
  await button(app, "Send").click();
  await hurryUntil(() => button(app, "Remove receipt.pdf").query());

  await button(app, "Remove receipt.pdf").click();
  await upload(app, "letter.pdf", 4000);
  // The letter doesn't arrive, while the list now shows the receipt. Both were sent without words,
  // and the receipt wasn't known when the letter was begun, so only the file's name tells them
  // apart.
  await app.haveFaults(lost);
  // The second round shows that the letter is really sent again and not taken as done.
  for (let tries = 0; tries < 2; tries++) {
    await button(app, "Send").click();
    await hurryUntil(() => button(app, "Remove letter.pdf").query());
  }
  // The receipt once and the letter twice.
  expect(await bodies(app, "caseAdditionalInfoUpdateForm")).toHaveLength(3);
});

it("a file that can't be read is not sent, and another one asked for", async () => {
  // Records the address that the page makes for the chosen file, so that the test can take it
  // away.
  const addresses = vi.spyOn(URL, "createObjectURL");
  const app = await open("supportCaseActivity", WAITING);
  await upload(app, "gateway.pdf", 4000);
  // With its address revoked the file still looks attached, but its content can't be read any
  // more.
  URL.revokeObjectURL(addresses.mock.results[0]?.value);
  await button(app, "Send").click();
  await expect.element(app.getByText("We can't read this file")).toBeVisible();
  expect(await bodies(app, "caseAdditionalInfoUpdateForm")).toEqual([]);
});

it("what was typed for a case that is closed meanwhile stays to be copied", async () => {
  const app = await open("supportCaseActivity", WAITING);
  await message(app).fill("Here is my receipt number: 4471");
  const list = await (await fetch(path("caseList"))).json();
  // Every case in the list is closed, so the refresh after the refusal brings the new status.
  const caseList = list.caseList.map((each: SupportCase) => ({ ...each, status: "closed" }));
  await app.haveFaults(
    { route: `POST ${path("caseAddNote")}`, status: 409 },
    { route: `GET ${path("caseList")}`, body: { ...list, caseList } },
  );
  // The 409 refuses the note, and the list loaded after it turns the form into the view for closed
  // cases.
  await button(app, "Send").click();
  await expect.element(app.getByText(/This case is closed/)).toBeVisible();
  await expect.element(app.getByText("Here is my receipt number: 4471")).toBeVisible();
  // On Android its text can't be copied.
  await expect.element(message(app)).not.toBeInTheDocument();
  await expect.element(button(app, "Send")).not.toBeInTheDocument();
});

it("a case at its message limit sends nothing, and says why", async () => {
  // Watches the reports, since the flag for the limit isn't visible on the page.
  const responses = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  const app = await open("supportCaseActivity", FULL);
  await message(app).fill("Once more");
  await button(app, "Send").click();
  await expect.element(app.getByText("This case takes no more messages")).toBeVisible();
  expect(responses.mock.lastCall?.[0]?.optionalData).toMatchObject({ maxNumberMessagesFlag: 1 });
  // The limit is known from the case itself, so the note isn't even tried.
  expect(await bodies(app, "caseAddNote")).toEqual([]);
});

it("a low rating needs a reason and a comment, which outlast a press beside them and a failure", async () => {
  // Each of the two routes answers once with an empty body, which has to count as a failure
  // although the request went through.
  const faults = [
    { route: `GET ${path("feedbackCodes")}`, body: {}, times: 1 },
    { route: `POST ${path("feedBackSubmit")}`, body: {}, times: 1 },
  ];
  const app = await open("supportCaseDetails", CLOSED, { faults });
  await button(app, "2 of 5 stars").click();
  await app.getByText("Try again").click();
  await button(app, "It took too long").click();
  // The reason is chosen but the comment is still missing.
  await expect.element(button(app, "Submit")).toBeDisabled();
  await app.getByRole("textbox").fill("Twelve days");
  // A press beside the fields must not throw away what was entered.
  await pressBeside();
  await button(app, "Submit").click();
  await app.getByText("Try again").click();

  await expect.element(app.getByText("How did we handle your case?")).not.toBeInTheDocument();
  const body = {
    caseNumber: CLOSED,
    ban: "318820417",
    rating: "2",
    reasonForLowRating: "It took too long",
    customerComments: "Twelve days",
  };
  // Two equal bodies: the failure lost neither the reason nor the comment.
  expect(await bodies(app, "feedBackSubmit")).toEqual([body, body]);
});

it("a rating whose answer was lost is looked for, and sent once", async () => {
  // The rating is stored although its answer is a 504.
  const faults = [{ route: `POST ${path("feedBackSubmit")}`, status: 504, arrives: true }];
  const app = await open("supportCaseDetails", CLOSED, { faults });
  await button(app, "5 of 5 stars").click();
  await button(app, "Submit").click();
  await expect.element(app.getByText("Thanks for your feedback")).toBeVisible();
  // The thanks came from finding the rating in the list and not from sending it again.
  expect(await bodies(app, "feedBackSubmit")).toHaveLength(1);
});

it("a rating that no list tells of is sent again at the next press", async () => {
  const app = await open("supportCaseDetails", CLOSED);
  const list = await (await fetch(path("caseList"))).json();
  // Without this field a case doesn't say whether it was rated, so a look at the list can't settle
  // the matter.
  for (const { caseDetails } of list.caseList) delete caseDetails.showFeedback;
  await app.haveFaults(
    { route: `GET ${path("caseList")}`, body: list },
    { route: `POST ${path("feedBackSubmit")}`, status: 503, times: 1 },
  );
  // The page needs the changed list before the stars are pressed.
  await getAppDispatch()(fetchSuppportCaseList());
  await button(app, "5 of 5 stars").click();
  await button(app, "Submit").click();
  await app.getByText("Try again").click();
  await expect.element(app.getByText("Thanks for your feedback")).toBeVisible();
  // The failed try and the one after it.
  expect(await bodies(app, "feedBackSubmit")).toHaveLength(2);
});

it("a rating that was closed begins again at the reason", async () => {
  const app = await open("supportCaseDetails", CLOSED);
  await button(app, "1 of 5 stars").click();
  await button(app, "Something else").click();
  // Closed after a reason was chosen, so the next stars must not carry on from there.
  await app.getByRole("dialog").getByRole("button", { name: /close/i }).last().click();
  await button(app, "3 of 5 stars").click();
  await expect.element(app.getByRole("heading", { name: "What went wrong?" })).toBeVisible();
});

it("what an agent has done meanwhile shows when the customer comes back to the app", async () => {
  const app = await open("supportCaseDetails", WAITING);
  await expect.element(button(app, "Reply to agent")).toBeVisible();
  const list = await (await fetch(path("caseList"))).json();
  // Only the status differs from the case that is on the screen.
  const closed = {
    ...list.caseList.find((each: SupportCase) => each.caseNumber === WAITING),
    status: "closed",
  };
  await app.haveFaults({ route: `GET ${path("caseList")}`, body: { ...list, caseList: [closed] } });
  // The test loads nothing itself; the new status can come only from the refresh on coming back.
  comeBackAfter(20);
  await expect.element(button(app, "Reply to agent")).not.toBeInTheDocument();
});

it("a broken list is a failure with another try, and not an unknown case", async () => {
  // The request succeeds but the body has no list. Taken as an empty one, it would claim that the
  // case doesn't exist.
  const faults = [{ route: `GET ${path("caseList")}`, body: { status: "OK" }, times: 1 }];
  const app = await open("supportCaseDetails", WAITING, { faults });
  await button(app, "Try again").click();
  await expect.element(app.getByText("ACTION REQUIRED")).toBeVisible();
});

it("a case whose fields are null still shows", async () => {
  // The title and the number are all that the service gives here, and the labels are null as well.
  const caseList = [{ caseNumber: WAITING, title: "A payment is missing", status: null, caseDetails: null }];
  const faults = [{ route: `GET ${path("caseList")}`, body: { caseList, pageLabels: null } }];
  const app = await open("supportCaseDetails", WAITING, { faults });
  await expect.element(app.getByRole("heading", { name: "A payment is missing" })).toBeVisible();
  await expect.element(button(app, "1 of 5 stars")).toBeVisible();
  await button(app, "Reply to agent").click();
  // The field is found by "Your message", so its label has to come from somewhere else than the
  // answer.
  await expect.element(message(app)).toBeVisible();
});

it("the next customer has none of the cases, and is told so of one that they name", async () => {
  const app = await open("supportCaseDetails", WAITING);
  await expect.element(app.getByText("ACTION REQUIRED")).toBeVisible();
  await app.signOut();
  await app.signIn("ravi");
  // Searches the whole stored state as text, so the number would be found at any depth.
  expect(JSON.stringify(getAppSelector((state) => state.supportReducer))).not.toContain(WAITING);
  // The link names a case of the customer who was signed in before.
  await app.openLink(`native://caseDetails?caseNumber=${WAITING}`);
  await expect.element(app.getByRole("heading", { name: "We can't find this case" })).toBeVisible();
});
