/*
 * Covers the life of a support case: reporting it, cancelling half-way, answering the agent,
 * rating it, and opening it from the home's alert. The tests drive the screens by tap, which
 * passes through a list of buttons in order, and choose, which attaches a file. What was sent is
 * read from the app's journal, so a test can check the request as well as the screen.
 */
import type { Page } from "@playwright/test";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { type App, expect, test } from "../app";

const { caseSubmission, feedBackSubmit } = API_ROUTES.CASE_MANAGEMENT;

const PICTURE = Buffer.from(
  "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNkYPhfDwAChwGA60e6kgAAAABJRU5ErkJggg==",
  "base64",
);

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
const field = (page: Page, name: string) => page.getByRole("textbox", { name });
const heading = (page: Page, name: string) => page.getByRole("heading", { name });
/**
 * Screens beneath may keep the same words in the page, so hidden matches are dropped and the last
 * visible one is taken.
 */
const words = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).last();

/**
 * Each click waits for its button, so one list can run across several screens. A name that fits
 * two buttons at once fails, as Playwright refuses to choose between them.
 */
async function tap(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) await button(page, name).click();
}

async function choose(page: Page, source: string, file: { name: string; mimeType: string; buffer: Buffer }) {
  // The wait begins before the tap and is awaited after it; started later, it could miss the
  // event.
  const chooser = page.waitForEvent("filechooser");
  await tap(page, source);
  await (await chooser).setFiles(file);
  await expect(button(page, `Remove ${file.name}`)).toBeVisible();
}

async function openSupportTool(page: Page, name: string) {
  await page.getByRole("tab", { name: "Devices" }).click();
  await tap(page, "Gateway Online", name);
}

const submissions = async (app: App) =>
  (await app.journal(caseSubmission)).map(({ body }) => body as { payload: string; files: unknown[] });

test("jane reports a missing payment from her history, and finds the case on her home", async ({
  app,
  page,
}) => {
  await app.openAs("jane", { flagSet: "legacy" });
  await tap(page, /^Payment history/);
  await page.getByRole("link", { name: "Create a case" }).click();
  await tap(
    page,
    /^A payment/,
    /^Wireless/,
    "My payment is missing",
    "See more payments",
    "It isn't listed",
    "Another card",
  );
  // Typed key by key, unlike fill, so the field handles each digit as it would from a keyboard.
  await field(page, "Card number").pressSequentially("4242424242424242");
  await field(page, "Security code").fill("739");
  await tap(page, "Continue", "By phone");
  // The digits count as cents: 8437 arrives as an amount of 84.37 in the request checked below.
  await field(page, "Amount").pressSequentially("8437");
  await field(page, "Payment date").pressSequentially("03102025");
  await tap(
    page,
    /^Language for replies/,
    "Español",
    "Continue",
    /^Where/,
    "At a store",
    "Add a picture or document",
  );
  await choose(page, "Photo gallery", { name: "receipt.png", mimeType: "image/png", buffer: PICTURE });
  await tap(page, "Submit case");
  await expect(heading(page, "We've got your case")).toBeVisible();
  await app.expectTypedNumbersForgotten();

  // Anything in the rest would be a second submission, so an empty list proves the case was sent
  // once.
  const [sent, ...more] = await submissions(app);
  expect(more).toEqual([]);
  expect(sent?.files).toMatchObject([{ name: "receipt.png", type: "image/png", bytes: PICTURE.length }]);
  expect(JSON.parse(sent?.payload ?? "")).toMatchObject({
    contact: { language: "es" },
    customerNeed: {
      chargeInfo: { knownPayment: { channel: "STORE", existingPaymentMethod: { amount: 84.37 } } },
    },
  });

  await page.goBack();
  await expect(page.getByRole("link", { name: "Create a case" })).toBeVisible();
  await tap(page, /Back/, /My payment is missing/);
  await expect(words(page, "receipt.png")).toBeVisible();
});

test("ravi cancels a case half-way, and the second holds nothing of the first", async ({ app, page }) => {
  await app.openAs("ravi", { flagSet: "new" });
  await openSupportTool(page, "Create a case");
  await tap(page, /^A device/, /^Gateway.*QG/, "It is damaged");
  await field(page, "First noticed on").fill("01022025");
  await field(page, "Error message or light").fill("Red light");
  await tap(page, "Continue");
  await field(page, "Anything else").fill("The cat did it");
  await tap(
    page,
    "Cancel",
    "Discard",
    "Create a case",
    /^A device/,
    /^Gateway.*QG/,
    "The connection keeps dropping",
  );
  await expect(field(page, "Error message or light")).toHaveValue("");
  await field(page, "First noticed on").fill("03042025");
  await tap(page, "Continue", "Submit case", "Done", "Your support cases");
  await expect(button(page, /The connection keeps dropping/)).toBeVisible();

  // Looks through both payload and files for the first case's light, note, date and damage choice.
  // The date typed as 01022025 would show up as 2025-01-02.
  expect(JSON.stringify(await submissions(app))).not.toMatch(/Red light|cat did it|2025-01-02|DAMAGED/);
});

test("jane answers the agent with a receipt and a note, and the case asks no more", async ({ app, page }) => {
  await app.openAs("jane", { flagSet: "new" });
  await expect(words(page, "Your case needs a reply")).toBeVisible();
  await openSupportTool(page, "Your support cases");
  await tap(page, /Action required/, "Reply to agent", "Upload a file");
  await choose(page, "Documents", {
    name: "receipt.pdf",
    mimeType: "application/pdf",
    buffer: Buffer.from("%PDF-1.4"),
  });
  await tap(page, "Send");
  await expect(button(page, "Remove receipt.pdf")).toHaveCount(0);
  // Waits until another file could be added, so the message isn't sent while the first upload is
  // still busy.
  await expect(button(page, "Add a file")).toBeEnabled();
  await field(page, "Your message").fill("It was the store on Main Street.");
  await tap(page, "Send");
  await expect(field(page, "Your message")).toHaveValue("");
  // The thanks in the list below comes from the agent's side, and moving the clock five seconds
  // gives it time to arrive.
  await app.moveClock(5000);
  for (const text of ["receipt.pdf", "It was the store on Main Street.", "Thanks, we have it."]) {
    await expect(words(page, text)).toBeVisible();
  }

  await tap(page, /Back/);
  await expect(words(page, "In progress")).toBeVisible();
  await page.getByRole("tab", { name: "Home" }).click();
  await expect(page.getByText("Your case needs a reply")).toHaveCount(0);
});

test("a rated case has no stars, also after a restart", async ({ app, page }) => {
  await app.openAs("jane", { flagSet: "new" });
  await openSupportTool(page, "Your support cases");
  await tap(page, /I need a refund/, "2 of 5 stars", "It took too long");
  await field(page, "Your comment").fill("Twelve days is long.");
  await tap(page, "Submit");
  await expect(button(page, "2 of 5 stars")).toHaveCount(0);

  // A full page load drops what was held in memory, so the stars can stay away only through
  // something that was kept.
  await page.goto("/");
  await openSupportTool(page, "Your support cases");
  await tap(page, /I need a refund/);
  await expect(words(page, "This case is resolved.")).toBeVisible();
  await expect(button(page, "2 of 5 stars")).toHaveCount(0);
  await tap(page, /Back/, /It doesn't turn on/, "5 of 5 stars", "Submit");
  await expect(words(page, "Thanks for your feedback")).toBeVisible();
  // Ratings go out as strings, and in the order given. The second has no typed comment, yet must
  // carry an empty one.
  expect((await app.journal(feedBackSubmit)).map(({ body }) => body)).toMatchObject([
    { rating: "2" },
    { rating: "5", customerComments: "" },
  ]);
});

test("the home's alert opens its case, of which a sign-out leaves nothing", async ({ app, page }) => {
  await app.openAs("jane");
  await tap(page, /Show all/, /Your case needs a reply/);
  await expect(words(page, "Please send us the receipt")).toBeVisible();
  await tap(page, /Back/);
  await app.signOut();
});
