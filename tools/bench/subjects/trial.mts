/*
 * Measures the way into a trial: turning the pages of its conditions, typing into its form and
 * stepping through its tutorial. The helpers build on each other, the filled form starting from
 * the conditions' page, so a change of the early steps touches all three measures.
 */
import type { Page } from "playwright";
import { type Measures, middleOf, smooth, within } from "../figures.mts";
import { framesAfterPress, framesWhileScrolling, timeAfterKey } from "../stopwatch.mts";
import { button, openApp, rest, words } from "../visits.mts";

/**
 * The keys are the names by which the form's text boxes are found, so they must follow the labels
 * on the page.
 */
const DETAILS = {
  "First name": "Maya",
  "Last name": "Torres",
  "Phone number": "(555) 010-0199",
  Email: "maya@mail.example",
  "Street address": "1 Main Street",
  City: "Austin",
  State: "TX",
  "ZIP code": "78704",
};

async function openEligibility(): Promise<Page> {
  const page = await openApp();
  await words(page, /^Start your trial$/).click();
  // The same words a second time: the first press was on a text, this one is on the button of that
  // name.
  await button(page, "Start your trial").click();
  await button(page, "Which phones can join?").waitFor();
  await rest(page);
  return page;
}

async function openFilledForm(): Promise<Page> {
  const page = await openEligibility();
  await button(page, "Continue").click();
  for (const [name, text] of Object.entries(DETAILS)) await page.getByRole("textbox", { name }).fill(text);
  await rest(page);
  return page;
}

export const trial: Measures = {
  carousel: smooth("Turning the pages of what a trial needs", async () =>
    framesWhileScrolling(await openEligibility(), { x: 12 }, { x: 195, y: 400 }),
  ),

  form: within(50, "A letter in the trial's filled form", async () => {
    const page = await openFilledForm();
    await page.getByRole("textbox", { name: "Last name" }).click();
    const times: number[] = [];
    // The letters go to whatever has the focus, hence the click before. Ten letters give ten
    // times, and a single slow one does not decide the middle.
    for (const key of "Montgomery") times.push(await timeAfterKey(page, key));
    return middleOf(times);
  }),

  steps: smooth("From one step of the trial's tutorial to the next", async () => {
    const page = await openFilledForm();
    await button(page, "Continue").click();
    await button(page, "Confirm").click();
    await words(page, "Stay on Wi-Fi").waitFor();
    await rest(page);
    return framesAfterPress(button(page, "Next"), 400);
  }),
};
