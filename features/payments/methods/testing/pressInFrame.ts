import { page } from "vitest/browser";

/** For the pages of the card network and of Apple Pay. */
export async function pressInFrame(title: string, name: string | RegExp) {
  const frame = page.getByTitle(title);
  // Waits until it has stopped sliding in.
  await frame.hover();
  await page.frameLocator(frame).getByRole("button", { name }).click();
}
