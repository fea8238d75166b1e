/*
 * A browser test that takes one customer through a whole chat with an agent: the queue, eight
 * forms, messages typed offline, the goodbye, the survey and a fresh chat. The forms are data in
 * `FORMS`, and one loop opens, fills and sends each of them. After each form the test looks for
 * typed numbers left on the page, and the request journal shows what the agent was really sent.
 * The steps build on each other, so their order cannot be changed freely.
 */
import type { Locator } from "@playwright/test";
import { ANALYTICS_ROUTES, CHAT_ROUTES } from "@quarvel/core/config/routes";
import { TEST_CARDS } from "@quarvel/sandbox/data/ledger/testCards";
import { expect, test } from "../app";
import { typedNumbersOnPage } from "../secrets";

/**
 * Worked out at load time, so that the card and the licence are valid in whatever year the test
 * runs; in 2030 this is "2031".
 */
const NEXT_YEAR = String(new Date().getFullYear() + 1);

/** A field's title and what is typed into it; in a list, what is picked. */
type Entries = Record<string, string | [string]>;

/**
 * The keys are the exact titles of the fields. `fill` goes through them in the order written here.
 */
const CARD: Entries = {
  "Card type": ["Debit"],
  "Name on card": "Dana",
  "Card number": TEST_CARDS.pays,
  "Expiration month": ["03"],
  "Expiration year": [NEXT_YEAR],
  "Security code": "737",
  "Billing ZIP code": "74105",
};
const BANK: Entries = {
  "Name on account": "Dana",
  "Routing number": "021000021",
  "Account number": "7700123456",
};
const LICENCE: Entries = { "Driver’s license state": ["OK"], "Driver’s license number": "K44719025" };

/**
 * One row for each form, in the order of sending. `chip` is the chat button that opens it and
 * `answer` a text that must follow; `button` is given only where the form is not sent with Submit,
 * and `entries` only where there is something to fill in. The payments differ in amount, so the
 * answer to one cannot pass for the answer to another: "12.50" must come back as $12.50.
 */
const FORMS: { chip: string; entries?: Entries; button?: string; answer: string }[] = [
  {
    chip: "Make a payment",
    entries: { "Payment type": ["Debit or credit card"], ...CARD, Amount: "10" },
    answer: "Your payment of $10.00",
  },
  {
    chip: "Pay from my bank",
    entries: { "Account type": ["Savings account"], ...BANK, Amount: "11" },
    answer: "Your payment of $11.00",
  },
  { chip: "Pay by card", entries: { ...CARD, Amount: "12.50" }, answer: "Your payment of $12.50" },
  {
    chip: "Credit check",
    entries: {
      "Social security number": "219099999",
      "Date of birth": "07/04/1988",
      ...LICENCE,
      "License expiration date": `01/31/${NEXT_YEAR}`,
    },
    answer: "Your credit check passed",
  },
  {
    chip: "Credit for a new line",
    entries: {
      "Social security number": "219099999",
      "Month of birth": ["07"],
      "Day of birth": ["4"],
      "Year of birth": ["1988"],
      "Is this for wireless service?": ["Yes"],
      "Do you have a driver’s license?": ["No"],
    },
    answer: "Your credit check passed",
  },
  {
    chip: "Request a technician",
    entries: {
      "First name": "Dana",
      "Last name": "Lee",
      "Cell number": "5550100199",
      "What is the issue?": "No signal upstairs",
    },
    answer: "A technician will call you",
  },
  { chip: "Visit agreement", button: "I agree", answer: "your agreement is on file" },
  { chip: "Before the visit", button: "Got it", answer: "all set for the visit" },
];

/**
 * A string is typed into the field of that label. A one-element array is picked from a list:
 * `["Debit"]` under "Card type" presses the button "Card type, Select" and then the radio "Debit".
 */
async function fill(form: Locator, entries: Entries) {
  for (const [name, entry] of Object.entries(entries)) {
    if (typeof entry === "string") await form.getByLabel(name, { exact: true }).fill(entry);
    else {
      await form.getByRole("button", { name: `${name}, Select`, exact: true }).click();
      await form.getByRole("radio", { name: entry[0], exact: true }).click();
    }
  }
}

test("an agent gets all eight forms and what was typed offline, and nobody else gets the numbers", async ({
  app,
  page,
  context,
}) => {
  test.slow();
  const button = (name: string) => page.getByRole("button", { name, exact: true }).last();
  async function write(message: string) {
    await page.getByRole("textbox", { name: "Message" }).fill(message);
    await button("Send").click();
  }
  // Reads the journal afresh at each call and keeps the posts alone, dropping requests made to the
  // route by other methods.
  const toAgent = async () =>
    (await app.journal(CHAT_ROUTES.agent)).flatMap(({ method, body }) =>
      method === "POST" ? [body as { userMessage: string; formData?: object }] : [],
    );

  // Set before the chat opens. A queue of ten minutes holds the customer in line long enough for
  // the test to see it; moving the clock by the same 600,000 ms then ends the wait.
  await page.request.post("/sandbox/chat", { data: { queueMs: 600_000, typingMs: 0 } });
  await app.openAs("dana", { flagSet: "new" });
  await button("Chat").click();
  await expect(button("Talk to an agent")).toBeVisible();
  await write("agent");
  await expect(page.getByText("You’re next in line")).toBeVisible();
  await app.moveClock(600_000);
  await expect(page.getByText("Marisol joined the chat")).toBeVisible();

  // The defaults serve the rows that leave fields out: no entries means that nothing is filled in,
  // and no button means Submit.
  for (const { chip, entries = {}, button: send = "Submit", answer } of FORMS) {
    await button(chip).click();
    // Recognised by its close button, so another open dialog would not be mistaken for the form.
    const form = page
      .getByRole("dialog")
      .filter({ has: page.getByRole("button", { name: "Close the form" }) });
    await fill(form, entries);
    await form.getByRole("button", { name: send }).click();
    await expect(form).toHaveCount(0);
    await expect(button(chip)).toBeVisible();
    await expect(page.getByText(answer).first()).toBeVisible();
    // Checked within the loop, so that a number left behind fails in the round of the form it came
    // from.
    expect(await typedNumbersOnPage(page, await app.journal())).toEqual([]);
  }
  // Each form reached the agent exactly once: a lost or doubled one would change the count.
  expect((await toAgent()).filter(({ formData }) => formData)).toHaveLength(FORMS.length);
  await app.expectTypedNumbersForgotten();

  const typedOffline = ["One more thing", "It can wait a day"];
  await context.setOffline(true);
  for (const message of typedOffline) await write(message);
  // Both messages are marked as waiting before the connection returns, which proves that they were
  // held back and not sent.
  await expect(page.getByText("Will be sent when you're back online.")).toHaveCount(2);
  await context.setOffline(false);
  await expect(page.getByText("I’ve added that to my notes")).toBeVisible();

  await write("bye");
  await expect(page.getByText("Marisol left the chat")).toBeVisible();
  // The empty message belongs to the last form. After it the offline messages must arrive once
  // each and in the order typed, ahead of "bye".
  expect((await toAgent()).map(({ userMessage }) => userMessage).slice(-4)).toEqual([
    "",
    ...typedOffline,
    "bye",
  ]);

  await button("End chat").click();
  await button("Exit anyway").click();
  for (const question of [/How satisfied/, /How easy/])
    await page.getByRole("radiogroup", { name: question }).getByRole("radio", { name: "5 of 5" }).click();
  await button("Submit feedback").click();
  await expect(page.getByText("Thank you for your feedback.")).toBeVisible();
  // If no survey was sent, `at(-1)` gives undefined and the match fails.
  expect((await app.journal(CHAT_ROUTES.survey)).at(-1)?.body).toMatchObject({ surveyStatus: "Taken" });

  await button("Chat").click();
  await expect(button("Talk to an agent")).toBeVisible();
  await expect(page.getByText("Marisol")).toHaveCount(0);
  // The lookbehind accepts a code only in the `evtCode` field, so an event that repeats its code
  // elsewhere counts once. Two requests and no resume mean that the second chat began anew.
  const openings = async () =>
    JSON.stringify(await app.journal(ANALYTICS_ROUTES.events)).match(
      /(?<="evtCode":")Chat_(Request|Resume)_Submit/g,
    );
  await expect.poll(openings).toEqual(["Chat_Request_Submit", "Chat_Request_Submit"]);
});
