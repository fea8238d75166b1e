/*
 * Holds a conversation of 100 turns with one of two chats, then measures scrolling and typing in
 * that same page. The two talking functions differ in how they find the field and wait for an
 * answer, but both hand over a page at rest. What follows is shared and gives two figures for each
 * chat.
 */
import type { Page } from "playwright";
import { CHAT_ROUTES } from "../../../core/config/routes";
import { type Figure, type Measures, middleOf } from "../figures.mts";
import { framesWhileScrolling, timeAfterKey } from "../stopwatch.mts";
import { button, closePages, openHome, rest, tab } from "../visits.mts";

/**
 * Asked in turn, so each comes up 20 times in 100 turns.
 */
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
    // The wait is set up before the press, or a quick answer could slip by. It is awaited after
    // the press, so that the next question does not overtake the answer.
    const answered = page.waitForResponse((answer) => answer.url().endsWith(CHAT_ROUTES.message));
    await button(page, "Send").click();
    await answered;
  }
  await rest(page);
  return page;
}

/** A conversation takes half a minute to have, so all is measured in one. */
async function measured(name: string, field: string, page: Page): Promise<Figure[]> {
  const frames: number[] = [];
  // Up, down and up again: each run can use the way that the one before has made. Going on in one
  // direction could leave the page still at its end, for which framesWhileScrolling throws.
  for (const y of [-150, 150, -150]) {
    frames.push(await framesWhileScrolling(page, { y }, { x: 195, y: 400 }));
    await rest(page);
  }
  await page.getByRole("textbox", { name: field }).last().click();
  const times: number[] = [];
  // Fifteen keys give fifteen times; the question is typed but not sent.
  for (const key of "Why is it slow?") times.push(await timeAfterKey(page, key));
  await closePages();
  return [
    {
      what: `Scrolling ${name}'s 200 messages`,
      value: middleOf(frames),
      unit: "frames/s",
      atLeast: 55,
    },
    { what: `A key below ${name}'s 200 messages`, value: middleOf(times), unit: "ms", atMost: 50 },
  ];
}

export const conversations: Measures = {
  // The talk is awaited before `measured` is called, so its half minute is in neither figure.
  assistant: async () => measured("the assistant", "Ask Zelvo anything", await talkToAssistant()),
  chat: async () => measured("the chat", "Message", await talkToChat()),
};
