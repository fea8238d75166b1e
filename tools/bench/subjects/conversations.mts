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

export const conversations: Measures = {
  assistant: smooth("Scrolling the assistant's 200 messages", async () =>
    framesWhileScrolling(await talkToAssistant(), { y: -150 }, { x: 195, y: 400 }),
  ),
  key: within(50, "A key in a question below 200 messages", async () => {
    const page = await talkToAssistant();
    await page.getByRole("textbox", { name: "Ask Zelvo anything" }).last().click();
    const times: number[] = [];
    for (const key of "Why is it slow?") times.push(await timeAfterKey(page, key));
    return middleOf(times);
  }),
};
