/*
 * Schedules $50.00 of a $184.37 bill for tomorrow, then follows that payment until it is
 * cancelled. The offered sum is the thread: it falls to $134.37 once the part is scheduled and
 * must be back at $184.37 after the cancellation. The steps build on each other, and each visit by
 * link loads the page anew, so the sum can't be left over from the screen before.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "../app";

const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last();
const words = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();

async function openPayment(page: Page, offered: string) {
  await page.goto("/acctmgmt/deeplink?action=oneClickPayment");
  await expect(button(page, `Swipe to pay ${offered}`)).toBeEnabled();
}

/**
 * The newest page takes the amount in place. The others ask for it in a form of their own, and the
 * last line waits until that form is gone, so the swipe button is not pressed beneath it.
 */
async function typeAmount(page: Page, isNewest: boolean) {
  await button(page, "Edit amount").click();
  if (isNewest) return page.getByRole("textbox", { name: "Payment amount" }).fill("50.00");
  await page.getByRole("radio", { name: /Other amount/ }).click();
  await page.getByRole("textbox").fill("50.00");
  await button(page, "Save").click();
  await expect(page.getByRole("textbox")).toHaveCount(0);
}

for (const flagSet of ["newest", "new", "legacy"] as const) {
  test(`jane schedules a part of her bill, is offered the rest, and takes it back from Home in ${flagSet}`, async ({
    app,
    page,
  }) => {
    const isNewest = flagSet === "newest";
    const to = `${new Date().getFullYear() + 1}-01-12T18:00:00Z`;
    await page.request.post("/sandbox/clock", { data: { to } });
    await page.clock.setSystemTime(to);
    await app.openAs("jane", { flagSet });
    await openPayment(page, "$184.37");
    await button(page, /^Payment date/).click();
    await button(page, /January 13\b/).click();
    await button(page, "Save").click();
    await typeAmount(page, isNewest);
    await button(page, "Swipe to schedule $50.00").press("Enter");
    await expect(
      words(page, isNewest ? "The rest is due Jan 24." : /^Your payment of \$50\.00 is scheduled/),
    ).toBeVisible();
    await openPayment(page, "$134.37");

    await page.goto("/");
    const way = button(page, flagSet === "legacy" ? "Manage payment" : /^Payment scheduled for Jan/);
    await way.click();
    if (isNewest) {
      // The first press has unfolded what needs her today.
      await expect(button(page, "Show less")).toBeVisible();
      await way.click();
    }
    const site = page.frameLocator('iframe[title="Web page"]');
    await site.getByRole("button", { name: /^Cancel payment/ }).click();
    await expect(site.getByText("nothing will be charged")).toBeVisible();
    await button(page, "Close").click();
    await expect(page.locator("iframe")).toHaveCount(0);
    // Without its first letter the pattern finds "Payment scheduled" as well as "payment of $50.00
    // is scheduled", so neither wording may be left on the page.
    await expect(page.getByText(/ayment (of \$50.00 is )?scheduled/)).toHaveCount(0);
    await openPayment(page, "$184.37");
  });
}
