/*
 * Lets Kim, who is not the owner, try to turn off AutoPay. The refusal must be explained, and the
 * button must stay.
 */
import { expect, test } from "../app";

test("an authorized user reads why she may not turn off AutoPay, and it stays on", async ({ app, page }) => {
  await app.openAs("kim");
  await app.openAccount();
  const button = (name: string | RegExp) =>
    page.getByRole("button", { name }).filter({ visible: true }).last();
  await button(/^AutoPay.*7302/).click();
  await button("Turn off AutoPay").click();
  await button(/^Turn off$/).click();
  await expect(page.getByText("Only the account owner can do this")).toBeVisible();
  await expect(page.getByText("Ask them to do it, or to give your user ID more rights.")).toBeVisible();
  await expect(button("Turn off AutoPay")).toBeEnabled();
  // The same path also serves reads, so only POST requests count. A single 403 shows one attempt,
  // without a repeat.
  const changes = (await app.journal("manage-auto-pay-data")).filter(({ method }) => method === "POST");
  expect(changes.map(({ status }) => status)).toEqual([403]);
});
