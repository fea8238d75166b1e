/*
 * Browser tests of the chat: its scripted answers, payments and appointments made in it, the pages
 * it opens or is opened from, and the change from one customer to the next. `chatOn` gives each
 * test the same few actions, which act on the newest entry because that stands first in the
 * document. What the page cannot show, such as analytics events, history loading and polling for
 * the agent, is read from the request journal. In the last test the sandbox's clock is moved by
 * hand, so that the agent speaks just when the chat is closed or the customer has gone.
 */
import type { Page } from "@playwright/test";
import { ANALYTICS_ROUTES, CHAT_ROUTES } from "@quarvel/core/config/routes";
import { expect, test } from "../app";

/**
 * Only locators and functions are returned, and they look things up at each use, so the result
 * stays good while the chat is closed and reopened.
 */
function chatOn(page: Page) {
  // The newest entry stands first in the document.
  const press = (name: string | RegExp) => page.getByRole("button", { name, exact: true }).first().click();
  const input = page.getByRole("textbox", { name: "Message" });
  const transcript = page.getByTestId("chat-transcript");
  return {
    press,
    input,
    transcript,
    // Passes for an older entry with the same words too, so choose words that are new at that
    // point of the talk.
    sees: (words: string | RegExp) => expect(transcript.getByText(words).first()).toBeVisible(),
    async open() {
      // The button's name changes while a message is unread; both names are accepted here.
      await press(/^Chat(, new message)?$/);
      await expect(transcript).toBeVisible();
    },
    async say(message: string) {
      await input.fill(message);
      await input.press("Enter");
    },
  };
}

/**
 * What the customer types, and the words that the answer must show. `topics` stands last because
 * the test goes on from its answer by pressing "Internet".
 */
const FIRST_CARDS = {
  slow: "Where is it slow?",
  bill: "Download PDF",
  pay: "Make a payment",
  appointment: "Technician visit",
  upgrade: "Which phone would you like?",
  lines: "Which lines is this about?",
  order: "Find your order",
  topics: "What is your question about?",
};

for (const flagSet of ["new", "legacy"] as const)
  test(`${flagSet}: every script answers, and a chat that is closed goes on where it stood`, async ({
    app,
    page,
  }) => {
    const { open, press, say, sees, input, transcript } = chatOn(page);
    await app.openAs("jane", { flagSet });
    await open();
    for (const [script, card] of Object.entries(FIRST_CARDS)) {
      await say(script);
      await sees(card);
    }

    // Left unsent on purpose: the draft has to outlast the closed chat, whose transcript leaves
    // the document.
    await input.fill("Half a thought");
    await press("Close");
    await expect(transcript).toHaveCount(0);
    await open();
    await expect(input).toHaveValue("Half a thought");
    await press("Internet");
    await sees("Which of these comes closest?");
    // An event names its code in two fields.
    const codes = async () =>
      new Set(
        JSON.stringify(await app.journal(ANALYTICS_ROUTES.events)).match(/Chat_\w*(Request|Resume)_Submit/g),
      );
    // The set removes the repeats and keeps the order of first appearance, so this checks the
    // sequence as well. Before any event `match` gives null, which makes an empty set, and the
    // poll goes on.
    await expect
      .poll(async () => [...(await codes())])
      .toEqual(["Chat_Request_Submit", "Chat_Resume_Submit", "Chat_Dialogue_Resume_Submit"]);

    await say("idle");
    await expect(transcript).not.toContainText("Which of these comes closest?");
    await say("history");
    await sees("Your earlier chats are above");
    // Each round scrolls on and then counts, since scrolling is what calls for older chats. "At
    // least" three, because one more may load between two rounds.
    await expect
      .poll(async () => {
        await transcript.evaluate((list) => list.scrollBy(0, 1000));
        return (await app.journal(CHAT_ROUTES.history)).length;
      })
      .toBeGreaterThanOrEqual(3);
  });

for (const flagSet of ["new", "legacy"] as const)
  test(`${flagSet}: what jane pays and moves in the chat is paid and moved on the pages behind it`, async ({
    app,
    page,
  }) => {
    const { open, press, say, sees, transcript } = chatOn(page);
    await app.openAs("jane", { flagSet });
    const visit = page.getByText(/^(Between|Your technician comes on) /).first();
    // Kept from before the chat, to compare with the page once the visit has been moved.
    const oldVisit = await visit.innerText();
    await expect(page.getByText(/\$184\.37/).first()).toBeVisible();
    await open();
    // AutoPay pays for her lines, so the chat begins with the internet.
    const payments = [
      { account: "Internet", amount: "80" },
      { account: "Wireless", amount: "100" },
    ];
    // `paid` counts from 0, so one receipt is expected after the first payment and two after the
    // second; the receipt of the first cannot pass for that of the second.
    for (const [paid, { account, amount }] of payments.entries()) {
      await say("pay");
      await sees(new RegExp(`for ${account}(, due)? on`));
      for (const [label, value] of Object.entries({
        Amount: amount,
        "Card number": "4242424242424242",
        "Expiration date (MM/YY)": "1239",
        "Security code": "123",
        "ZIP code": "78704",
      }))
        await page.getByRole("textbox", { name: label }).fill(value);
      await press("Pay now");
      await expect(transcript.getByText("Your receipt")).toHaveCount(paid + 1);
    }

    await say("appointment");
    await press("Move it");
    await press("Select Time");
    await page
      .getByText(/10 AM – 12 PM$/)
      .last()
      .click();
    await sees("Done, your visit is moved.");

    await press("Close");
    // $184.37 less the $100 paid for wireless. The pattern cannot match the old amount, where a 1
    // follows the dollar sign.
    await expect(page.getByText(/\$84\.37/).first()).toBeVisible();
    await expect(page.getByText(/\$184\.37/)).toHaveCount(0);
    await expect(visit).not.toHaveText(oldVisit);
  });

test("the speed test that the chat opened leads back to it", async ({ app, page }) => {
  const { open, press, say, sees, transcript } = chatOn(page);
  await app.openAs("jane", { flagSet: "new" });
  await open();
  await say("slow");
  await press(/^Where is it slow/);
  await page.getByRole("radio", { name: "In one room" }).click();
  await press("Get advice");
  await transcript.getByText("run a speed test").click();
  // The chat has to be out of the way first; otherwise the advice seen at the end would not prove
  // that anything led back to it.
  await expect(transcript).toHaveCount(0);
  await press(/^(Back|Close|Cancel)$/);
  await sees("Place an extender halfway to that room.");
});

test("a web page opens the chat, and a search link its contact-us page", async ({ app, page, baseURL }) => {
  const { press, sees } = chatOn(page);
  const testPage = page.frameLocator('iframe[title="Web page"]').last();
  const contactUs = page.frameLocator('iframe[title="Contact us"]');
  const title = contactUs.getByRole("heading", { name: "Contact us" });
  // The page behind the chat loads anew, and in browsers the app hears of its links only then.
  const search = () =>
    expect(async () => {
      // A retry may find the page already open, and then the link must not be clicked again. The
      // short timeouts make a failed attempt end soon, so that `toPass` can start another.
      if (!(await title.isVisible()))
        await testPage.getByRole("link", { name: "Chat: a search" }).click({ timeout: 2000 });
      await expect(title).toBeVisible({ timeout: 5000 });
    }).toPass();
  const banner = `${baseURL}/myquarvel/native/smartBanner.html?url=${encodeURIComponent(`${baseURL}/web-test`)}`;
  await app.openAs("jane", { flagSet: "new" });
  await page.goto(`/?link=${encodeURIComponent(banner)}`);
  await testPage.getByRole("button", { name: "openChat" }).click();
  await sees(/I’m Zelvo/);
  await press("Close");

  await search();
  await expect(contactUs.getByText("You searched for “roaming & travel”.")).toBeVisible();
  await contactUs.getByRole("button", { name: "Chat with us" }).click();
  await sees(/I’m Zelvo/);
  await press("Close");

  await search();
  await press("Close");
  await expect(page.getByRole("searchbox").or(page.getByPlaceholder(/Search/))).toBeVisible();
});

test("an agent's words mark the closed chat, and the next customer gets nothing of them", async ({
  app,
  page,
}) => {
  const { open, press, say, sees, input } = chatOn(page);
  const pace = (data: object) => page.request.post("/sandbox/chat", { data });
  const polls = async () => (await app.journal(CHAT_ROUTES.agent)).length;
  // Ten minutes in the queue, so that the customer is surely still waiting when the chat is
  // closed.
  await pace({ queueMs: 600_000, typingMs: 0 });
  await app.openAs("jane", { flagSet: "new" });
  await open();
  await say("agent");
  await sees("You’re next in line");
  await press("Close");
  // Ends the queue while the chat is closed, which is what marks the button with a new message.
  // The long typing time keeps the agent's answer to the next question pending.
  await pace({ advanceMs: 600_000, typingMs: 600_000 });
  await press("Chat, new message");
  await sees("Marisol joined the chat");
  await say("My secret question");
  await sees("Marisol is typing");
  await input.fill("Not sent yet");
  await press("Close");
  // The plain name is back, so the messages count as read.
  await expect(page.getByRole("button", { name: "Chat", exact: true })).toBeVisible();

  await app.signOut();
  // Taken after the sign-out. The clock then passes the typing time, so an answer falls due with
  // the first customer gone; an equal count at the end shows that nobody went on asking for it.
  const pollsOfJane = await polls();
  await pace({ advanceMs: 600_000 });
  await app.signIn("ravi");
  await open();
  await sees(/Ravi/);
  await expect(input).toHaveValue("");
  // The wait task lasts as long as the pause between two polls.
  await say("slow");
  await sees("Where is it slow?");
  await expect(page.getByText(/Marisol|secret question|Jane/)).toHaveCount(0);
  expect(await polls()).toBe(pollsOfJane);
});
