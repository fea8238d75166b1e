/*
 * Leads two customers through the dialogs that the assistant opens in answer to short typed words
 * such as "upgrade" or "pay". The helpers pick the last visible match, because older messages and
 * covered pages can hold the same texts. Each journey changes something in the chat, a visit's
 * time or an unpaid bill, then closes it and checks that home shows the change. The steps build on
 * each other, so their order matters.
 */
import { readFile } from "node:fs/promises";
import type { Page } from "@playwright/test";
import { expect, test } from "../app";

/**
 * With a string the whole name must match. For a regular expression Playwright ignores exact, so
 * the pattern itself has to be narrow enough.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last();
/**
 * Finds the text anywhere within an element, whereas tap below needs the element's full text, so
 * that "Plan" can't hit a longer sentence.
 */
const words = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();
const tap = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last().click();

async function ask(page: Page, question: string) {
  await page
    .getByRole("textbox", { name: "Ask Zelvo anything" })
    .filter({ visible: true })
    .last()
    .fill(question);
  await button(page, "Send").click();
}

async function closeSheet(page: Page) {
  await page.getByRole("dialog").getByRole("button", { name: "Close" }).last().click();
  // Waits until the sheet is gone, or the next tap could land on it or pick a text inside it.
  await expect(page.getByRole("dialog")).toHaveCount(0);
}

test("jane goes through the assistant's dialogs, and home and the visit's page show the visit that she moved", async ({
  app,
  page,
}) => {
  await app.openAs("jane");
  // Records the time before the move. The same place must read "Between 8 and 10 AM" at the end.
  await expect(words(page, "Between 1 and 3 PM")).toBeVisible();
  await page.getByRole("tab", { name: /^Chat/ }).click();

  await ask(page, "upgrade");
  await tap(page, "See terms");
  await expect(words(page, "36 equal parts")).toBeVisible();
  await closeSheet(page);
  await tap(page, "Get started");
  await tap(page, "Theo");
  await expect(words(page, "Choose a phone")).toBeVisible();
  await tap(page, "Lumo 11");
  // A phone alone isn't enough: the button stays disabled until the question of protection is
  // answered too.
  await expect(button(page, "Add these")).toBeDisabled();
  await tap(page, "Device Protection");
  await tap(page, "Add these");
  await expect(words(page, "$37.00 /mo.")).toBeVisible();

  await ask(page, "restart");
  await page.getByRole("textbox", { name: /Where can we text you/ }).fill("555 010 0142");
  await tap(page, "Restart now");
  await expect(words(page, "Your gateway is restarting")).toBeVisible();

  await ask(page, "lines");
  await expect(words(page, "Which line is it about?")).toBeVisible();
  await tap(page, "Jane");
  await tap(page, "Plan");
  await tap(page, "Continue");
  await expect(words(page, "Unlimited Premium")).toBeVisible();

  await ask(page, "topics");
  await tap(page, "Show More");
  await tap(page, "Hotspot");
  // The apostrophe is the curly one, since tap compares the exact text.
  await tap(page, "That’s all");
  await expect(words(page, "Glad I could help.")).toBeVisible();

  await ask(page, "appointment");
  await expect(words(page, "1 PM – 3 PM")).toBeVisible();
  await tap(page, "Choose a new day");
  // Takes the first day that can be chosen. Day buttons are told from the dialog's others by four
  // digits in a row in their names.
  await page.getByRole("dialog").getByRole("button", { name: /\d{4}/, disabled: false }).first().click();
  await page.getByRole("dialog").getByRole("button", { name: "Continue" }).click();
  await tap(page, "3 PM – 5 PM");
  // The first choice is refused as taken, and the dialog must then accept another time without
  // starting over.
  await expect(words(page, "That time was just taken.")).toBeVisible();
  await tap(page, "8 AM – 10 AM");
  await expect(words(page, "Your visit has been moved.")).toBeVisible();

  await button(page, "Close chat").click();
  await expect(words(page, "Between 8 and 10 AM")).toBeVisible();
  await button(page, /Show all \d alerts/).click();
  await words(page, "Between 8 and 10 AM").click();
  await expect(button(page, "Reschedule")).toBeVisible();
  // The visit's page writes the time as the chat does, not as home does, so this text comes from
  // the page just opened.
  await expect(words(page, "8 AM – 10 AM")).toBeVisible();
});

test("dana reads and downloads her bill, and pays it after one refusal", async ({ app, page }) => {
  await app.openAs("dana");
  await expect(words(page, /past due/i)).toBeVisible();
  await page.getByRole("tab", { name: /^Chat/ }).click();

  await ask(page, "bill");
  // The wait for the download starts before the tap, because a quick download could otherwise
  // begin unnoticed.
  const [file] = await Promise.all([page.waitForEvent("download"), tap(page, "Download bill (PDF)")]);
  expect(file.suggestedFilename()).toMatch(/^QUARVEL_Bill_\w+\.pdf$/);
  // latin1 turns each byte into one character, so a binary file can be read as text and its
  // opening %PDF compared.
  expect(await readFile(await file.path(), "latin1")).toMatch(/^%PDF/);
  await tap(page, "See all charges");
  await expect(words(page, "Dana: Unlimited")).toBeVisible();
  await closeSheet(page);
  await tap(page, "What changed?");
  await tap(page, "How to read your bill");
  await expect(words(page, "depend on where you live")).toBeVisible();
  await closeSheet(page);
  await tap(page, "Compare and save");
  await tap(page, "Can I pay in parts?");
  await expect(words(page, "Pay any amount now")).toBeVisible();
  await closeSheet(page);

  await ask(page, "pay");
  await tap(page, "Choose how to pay");
  await tap(page, "New card");
  // Keys are the form's labels. The date is typed as digits only: 1239 means month 12 of year 39.
  const typed = {
    "Name on card": "Dana Reyes",
    "Card number": "4000000000000002",
    "Expiration date (MM/YY)": "1239",
    "Security code": "123",
    "ZIP code": "78704",
  };
  for (const [label, value] of Object.entries(typed)) await page.getByLabel(label).fill(value);
  await button(page, "Pay now").click();
  await expect(words(page, "Nothing was charged.")).toBeVisible();
  // A refusal keeps what was typed, so only the card number has to be replaced.
  await expect(page.getByLabel("Name on card")).toHaveValue("Dana Reyes");
  await page.getByLabel("Card number").fill("4242424242424242");
  // The double click tries to pay twice. The journal below must show a single request with this
  // card number.
  await button(page, "Pay now").dblclick();
  await expect(words(page, "went through")).toBeVisible();
  // Searches the whole body as text, so the check doesn't depend on the field that carries the
  // number.
  const sent = (await app.journal("question")).filter(({ body }) =>
    JSON.stringify(body).includes("4242424242424242"),
  );
  expect(sent).toHaveLength(1);
  // Covers both card numbers, the refused one too, since they are gathered from all that the
  // journal holds.
  await app.expectTypedNumbersForgotten();

  await button(page, "Close chat").click();
  await expect(words(page, "You're all paid up.")).toBeVisible();
  await expect(page.getByText(/past due/i).filter({ visible: true })).toHaveCount(0);
});
