/*
 * Loads the usage scene anew for each measure, so that the calculations start cold, and reads off
 * the time that the page itself has taken.
 */
import { type Measures, within } from "../figures.mts";
import { newPage, scenes } from "../visits.mts";

const timeOfAnswer = (kind: "wireless" | "internet") => async () => {
  const page = await newPage();
  await page.goto(`${scenes}/?usage`);
  // Waits for the element to turn up, which covers the loading of the lazy scene.
  return Number(await page.getByTestId(kind).textContent());
};

export const activity: Measures = {
  wireless: within(50, "Working out 10 lines with 5,000 calls and texts", timeOfAnswer("wireless")),
  internet: within(50, "Working out 31 days of 100 devices", timeOfAnswer("internet")),
};
