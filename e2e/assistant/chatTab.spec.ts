import { AxeBuilder } from "@axe-core/playwright";
import type { Page } from "@playwright/test";
import { ASSISTANT_ROUTES } from "@quarvel/core/config/routes";
import { expect, test } from "../app";

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
/**
 * Exact names matter, since the tab is called "Chat" before a conversation and "Chat, open" while
 * one is kept.
 */
const tab = (page: Page, name: string) => page.getByRole("tab", { name, exact: true });

async function expectNoBarriers(page: Page) {
  const { violations } = await new AxeBuilder({ page }).exclude("iframe").analyze();
  const barriers = violations.filter(({ impact }) => impact === "serious" || impact === "critical");
  // A soft expectation fails the test but lets the journey go on. Each entry shows the rule's id
  // and the first element that broke it.
  expect.soft(barriers.map(({ id, nodes }) => `${id}: ${nodes[0]?.html}`)).toEqual([]);
}

test("jane asks why her internet is slow, reads on, and finds the conversation behind the tab", async ({
  app,
  page,
}) => {
  test.slow();
  await app.openAs("jane");
  await tab(page, "Chat").click();
  await expect(page.getByRole("heading", { name: "Hi Jane, how can I help you?" })).toBeVisible();
  await button(page, "Why is my internet slow?").click();
  await expect(page.getByRole("log")).toContainText("devices share your Wi-Fi");
  await expectNoBarriers(page);
  // The send button waits beyond the edge; a browser that scrolls to it would push the whole app aside.
  await page
    .getByTestId("SendButtonArrow_VozidiCommon")
    .last()
    .evaluate((one) => one.scrollIntoView({ inline: "center" }));
  // A ratio of 1 asks for the whole button, so even a slight sideways shift of the app fails.
  await expect(button(page, "Close chat")).toBeInViewport({ ratio: 1 });

  await button(page, "Where should I place an extender?").click();
  const guide = page.getByRole("link", { name: "Our guide" });
  await expect(guide).toBeInViewport();
  await guide.click();
  const site = page.frameLocator("iframe").last();
  await expect(site.getByRole("heading", { name: "Place your extender" })).toBeVisible();
  await site.getByRole("button", { name: "Back to the app" }).click();

  await button(page, "Close chat").click();
  await expect(tab(page, "Home")).toHaveAttribute("aria-selected", "true");
  await tab(page, "Chat, open").click();
  // The same link is in view again, so the scroll position survived closing the chat.
  await expect(guide).toBeInViewport();
  // One request for each question asked: opening the conversation again sends nothing.
  expect(await app.journal(ASSISTANT_ROUTES.question)).toHaveLength(2);
});

/** The browser hears these words whenever it listens. */
const saying = (page: Page, words: string) =>
  page.addInitScript((transcript) => {
    class SpeechRecognition {
      onresult?: (event: object) => void;
      onend?: () => void;
      /**
       * The timeout lets start return before the first, interim result is heard.
       */
      start = () => setTimeout(() => this.hear(false));
      stop() {
        // The final result has to come before onend, as a listener may stop taking results once it
        // has ended.
        this.hear(true);
        this.onend?.();
      }
      abort = () => this.onend?.();
      /**
       * Has the shape of the browser's event: the text is at results[0][0].transcript, and isFinal
       * is on results[0].
       */
      hear = (isFinal: boolean) => this.onresult?.({ results: [{ isFinal, 0: { transcript } }] });
    }
    Object.assign(window, { SpeechRecognition });
  }, words);

test("a guest dictates a question about the bill, and has it answered after signing in", async ({
  app,
  page,
}) => {
  await saying(page, "bill");
  await app.haveFlags({ flags: { SVC_ENABLE_VOZIDI_ANIMATED_TEXT_LOADER: false } });
  await app.open();
  await tab(page, "Chat").click();
  await button(page, "Dictate your question").click();
  await expect(page.getByRole("textbox")).toHaveValue("bill");
  await button(page, "Stop dictating").click();

  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // The question waits until answer is called, so the progress bar stays long enough to be seen.
  await page.route(`**${ASSISTANT_ROUTES.question}`, (route) => isAnswered.then(() => route.continue()));
  await button(page, "Send").click();
  await expect(page.getByRole("progressbar").getByTestId(/loadingLottie/)).toBeVisible();
  answer();

  await page.getByRole("log").getByRole("button", { name: "Sign in" }).click();
  // The button in the conversation has already opened the form, so signIn, which presses such a
  // button first, isn't used.
  await app.fillSignIn("nell");
  await expect(page.getByRole("log")).toContainText(/You have no bill yet|Here is your latest bill/);
  await button(page, "More options").click();
  await expect(page.getByTestId(/ConversationHistoryEmpty/)).toBeVisible();
});
