import type { Page } from "playwright";
import { CHAT_ROUTES } from "../../../core/config/routes";
import { type Measures, middleOf, smooth, within } from "../figures.mts";
import { framesWhileScrolling, timeAfterKey } from "../stopwatch.mts";
import { button, openHome, rest, tab } from "../visits.mts";

const QUESTIONS = ["slow", "lines", "topics", "bill", "upgrade"];
const TURNS = 100;

/** 200 messages: questions, and answers with links, lists, chips, cards and pictures. */
async function talkToAssistant() {
  const page = await openHome();
  await tab(page, "Chat").click();
  for (let turn = 0; turn < TURNS; turn++) {
    const field = page.getByRole("textbox", { name: "Ask Zelvo anything" }).filter({ visible: true }).last();
    await field.fill(QUESTIONS[turn % QUESTIONS.length] ?? "");
    // It waits for the answer before.
    await button(page, "Send").click();
  }
  await rest(page);
  return page;
}

/** The same with the chat of the older generations. */
async function talkToChat() {
  const page = await openHome({ flagSet: "new" });
  await button(page, "Chat").click();
  for (let turn = 0; turn < TURNS; turn++) {
    await page.getByRole("textbox", { name: "Message" }).fill(QUESTIONS[turn % QUESTIONS.length] ?? "");
    const answered = page.waitForResponse((answer) => answer.url().endsWith(CHAT_ROUTES.message));
    await button(page, "Send").click();
    await answered;
  }
  await rest(page);
  return page;
}

async function timeAfterKeys(page: Page, field: string) {
  await page.getByRole("textbox", { name: field }).last().click();
  const times: number[] = [];
  for (const key of "Why is it slow?") times.push(await timeAfterKey(page, key));
  return middleOf(times);
}

export const conversations: Measures = {
  assistant: smooth("Scrolling the assistant's 200 messages", async () =>
    framesWhileScrolling(await talkToAssistant(), { y: -150 }, { x: 195, y: 400 }),
  ),
  key: within(50, "A key in a question below 200 messages", async () =>
    timeAfterKeys(await talkToAssistant(), "Ask Zelvo anything"),
  ),
  chat: smooth("Scrolling the chat's 200 messages", async () =>
    framesWhileScrolling(await talkToChat(), { y: -150 }, { x: 195, y: 400 }),
  ),
  chatKey: within(50, "A key in the chat's input below 200 messages", async () =>
    timeAfterKeys(await talkToChat(), "Message"),
  ),
};
