/*
 * Measures Jane's support cases: scrolling a long timeline, and typing into a form and into a
 * note. The measures share one walk through the app, which takes the names of the buttons to
 * press, and the two lists of names below say where it ends. Typing then focuses a field there and
 * times key by key.
 */
import { type Measures, middleOf, smooth, within } from "../figures.mts";
import { framesWhileScrolling, timeAfterKey } from "../stopwatch.mts";
import { button, openApp, rest, signIn } from "../visits.mts";

/** Taps its way on from Jane's support tools. Her newest case has 200 activities. */
async function openFromSupportTools(...names: (string | RegExp)[]) {
  const page = await openApp({ flagSet: "new", fillers: { activities: 200 } });
  await signIn(page);
  await page.getByRole("tab", { name: "Devices" }).click();
  // The names are pressed strictly in order, each click waiting for its button to come up.
  for (const name of ["Gateway Online", ...names]) await button(page, name).click();
  await rest(page);
  return page;
}

const TO_TIMELINE = ["Your support cases", /Action required/, "Reply to agent"];
const TO_CARD_FORM = [
  "Create a case",
  /^A payment/,
  /^Wireless/,
  "My payment is missing",
  "It isn't listed",
  "Another card",
];

async function typing(way: (string | RegExp)[], field: string, keys: string) {
  const page = await openFromSupportTools(...way);
  await page.getByRole("textbox", { name: field }).click();
  const times: number[] = [];
  // One key at a time, as timeAfterKey resolves only after the frame that shows it: "Any news?"
  // gives 9 times, the card number 12.
  for (const key of keys) times.push(await timeAfterKey(page, key));
  return middleOf(times);
}

export const cases: Measures = {
  timeline: smooth("Scrolling a case's 200 activities", async () =>
    framesWhileScrolling(await openFromSupportTools(...TO_TIMELINE), { y: 100 }, { x: 195, y: 600 }),
  ),
  form: within(50, "A key in a case's card form", () => typing(TO_CARD_FORM, "Card number", "424242424242")),
  note: within(50, "A key in a note over 200 activities", () =>
    typing(TO_TIMELINE, "Your message", "Any news?"),
  ),
};
