/*
 * Measures scrolling through three long lists: cards on the home page, and the list and carousel
 * scenes, which hold nothing else.
 */
import { type Measures, smooth } from "../figures.mts";
import { framesWhileScrolling } from "../stopwatch.mts";
import { newPage, openHome, scenes } from "../visits.mts";

async function openScene(name: string, firstItem: string) {
  const page = await newPage();
  await page.goto(`${scenes}/?${name}`);
  // Exact, as "Device 1" also begins "Device 10" and "Device 100", and waitFor throws when several
  // elements match.
  await page.getByText(firstItem, { exact: true }).waitFor();
  return page;
}

export const lists: Measures = {
  // Filler cards stand on skeleton pages, such as the classic home.
  cards: smooth("Scrolling a page of 200 cards", async () =>
    framesWhileScrolling(await openHome({ flagSet: "legacy", fillers: { cards: 200 } }), { y: 150 }),
  ),
  rows: smooth("Scrolling a list of 1000 items", async () =>
    framesWhileScrolling(await openScene("list", "Device 1"), { y: 150 }),
  ),
  carousel: smooth("Scrolling a carousel of 1000 items", async () =>
    framesWhileScrolling(await openScene("carousel", "Offer 1"), { x: 150 }),
  ),
};
