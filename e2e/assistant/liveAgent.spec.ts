/*
 * Covers chats with a live agent: waiting in the queue, transfer, reconnection and ending in the
 * first test, and a sign-out in mid-chat in the second. setPace tells the sandbox how long
 * queueing and typing take, and the long waits pass by moving its clock instead of really waiting.
 * Counts of connect and transcript requests show when the app talks to the agent's side and when
 * it must be silent.
 */
import type { Page } from "@playwright/test";
import { ASSISTANT_ROUTES } from "@quarvel/core/config/routes";
import { expect, test } from "../app";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole("tab", { name, exact: true });
const conversation = (page: Page) => page.getByRole("log");

// Longer than any journey: what takes time happens when the sandbox's clock is moved.
const SLOW_MS = 600_000;
const setPace = (page: Page, data: object) => page.request.post("/sandbox/chat", { data });

async function write(page: Page, words: string) {
  // The field's name changes once an agent has taken over, and either name will do here.
  const input = page.getByRole("textbox", { name: /^(Ask Zelvo anything|Message the agent)$/ });
  await input.fill(words);
  await button(page, "Send").click();
}

test("jane waits for an agent elsewhere in the app, talks, ends the chat and finds it again", async ({
  app,
  page,
}) => {
  test.slow();
  await app.openAs("jane");
  await setPace(page, { queueMs: SLOW_MS, typingMs: 0 });
  await tab(page, "Chat").click();
  await write(page, "I need an agent for my roaming");
  // SLOW_MS is 600,000 ms, which is 10 minutes.
  await expect(page.getByRole("timer")).toHaveText("About 10 min to go");

  await button(page, "Close chat").click();
  // Closing a chat with an agent asks whether to minimize or end it. The pattern accepts both
  // spellings.
  await button(page, /^Minimi[sz]e/).click();
  await expect(tab(page, "Chat, open")).toBeVisible();
  // Moves the clock by the whole wait, so jane's turn comes while the chat is minimized. A queue
  // of 0 lets the later transfer and reconnection go through at once.
  await setPace(page, { advanceMs: SLOW_MS, queueMs: 0 });
  await tab(page, "Chat, new message").click();
  await expect(conversation(page)).toContainText("Hi Jane, I’m Marisol");
  await expect(page.getByRole("timer")).toHaveCount(0);
  await button(page, "Close chat").click();
  await button(page, /^Minimi[sz]e/).click();
  // The name is back to "Chat, open", as the message has been read.
  await tab(page, "Chat, open").click();

  await write(page, "transfer");
  await expect(conversation(page)).toContainText("We’re transferring your chat");
  await expect(conversation(page)).toContainText("I’m Devon");
  await write(page, "bye");
  await expect(conversation(page)).toContainText("The agent has left the chat.");
  await button(page, "Connect me again").click();
  await expect(page.getByRole("textbox", { name: "Message the agent" })).toBeVisible();
  // One request for the first connection and one for "Connect me again": the transfer needs none.
  await expect.poll(() => app.journal(ASSISTANT_ROUTES.connect)).toHaveLength(2);
  await button(page, "Close chat").click();
  await button(page, "End chat").click();
  // Taken after the chat has ended. The count must be the same at the end, as reading an old
  // conversation asks for no new messages.
  const countPolls = async () => (await app.journal(ASSISTANT_ROUTES.transcript)).length;
  const polls = await countPolls();

  // A past chat is listed under the first words the customer wrote in it.
  const thread = button(page, /^I need an agent for my roaming/);
  await tab(page, "Chat").click();
  await thread.click();
  await expect(conversation(page)).toContainText("I’m Devon");
  await expect(conversation(page).getByRole("heading", { name: "Marisol" }).first()).toBeVisible();
  await button(page, "More options").click();
  await button(page, "New chat").click();
  await expect(conversation(page)).toContainText("Hi Jane, how can I help you?");
  await expect(conversation(page)).not.toContainText("Devon");

  await button(page, "More options").click();
  await expect(thread).toBeVisible();
  await button(page, "View all").click();
  await expect(page.getByRole("heading", { name: "Your chats" })).toBeVisible();
  await expect(button(page, /\d\d\.\d\d\.\d{4}/)).toHaveCount(6);
  await thread.click();
  await expect(conversation(page)).toContainText("I’m Devon");
  expect(await countPolls()).toBe(polls);
});

test("jane signs out while an agent types, and ravi gets nothing of it", async ({ app, page }) => {
  // The page's timers can be driven only if the clock is installed before the app loads and sets
  // them.
  await page.clock.install();
  await app.openAs("jane");
  // The agent is still typing when jane signs out, so a message for her is outstanding.
  await setPace(page, { queueMs: 0, typingMs: SLOW_MS });
  await tab(page, "Chat").click();
  await write(page, "I need an agent for my roaming");
  await expect(page.getByText("Agent is Typing")).toBeVisible();
  await button(page, "Close chat").click();
  await button(page, /^Minimi[sz]e/).click();
  await app.signOut();

  const polls: string[] = [];
  // Listens only from here on, since jane's own requests before the sign-out are expected.
  page.on("request", (request) => {
    if (request.url().includes(ASSISTANT_ROUTES.transcript)) polls.push(request.url());
  });
  // Makes the agent's message due before ravi arrives, so it would show if the app still asked for
  // it.
  await app.moveClock(SLOW_MS);
  await app.signIn("ravi");
  await tab(page, "Chat").click();
  await expect(page.getByText("Hi Ravi, how can I help you?")).toBeVisible();
  // Lets timers left over from jane's chat fire, so that a poll that had outlived her would be
  // caught.
  await page.clock.fastForward(10_000);
  await write(page, "hello");
  await expect(conversation(page)).toContainText("I didn’t get that");
  await expect(page.getByText(/my roaming|Marisol|Agent is Typing/)).toHaveCount(0);
  // Ravi's question must start a conversation of its own and not continue jane's.
  expect((await app.journal(ASSISTANT_ROUTES.question)).at(-1)?.body).not.toHaveProperty("conversationId");
  expect(polls).toEqual([]);
});
