/*
 * Manages payment methods and AutoPay from end to end: turning it on, changing its card, renewing,
 * deleting and undoing. The screen is checked after each step, and the journal of POST bodies
 * shows what was really sent, in order. Swipes are made with the mouse through drag. Deletions are
 * polled, since the request can come later than the change on the screen.
 */
import type { Locator, Page } from "@playwright/test";
import { type App, expect, test } from "../app";

/**
 * Hidden pages may hold a button of the same name, so hidden matches are dropped and the last
 * visible one is taken.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last();
const words = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last();
const field = (page: Page, name: string) =>
  page.getByLabel(name, { exact: true }).filter({ visible: true }).last();

/**
 * Returns the bodies alone, in the order of the journal, so that a whole sequence can be compared
 * at once.
 */
const posts = async (app: App, path: string) =>
  (await app.journal(path)).filter(({ method }) => method === "POST").map(({ body }) => body);

async function drag(page: Page, handle: Locator, byX: number) {
  await handle.hover();
  // Measured after the hover, which scrolls the handle into view and puts the pointer at its
  // center. The drag is counted from there: at x = 20 and a width of 350, -300 ends at 20 + 175 -
  // 300 = -105, beyond the left edge.
  const { x, y, width, height } = (await handle.boundingBox())!;
  await page.mouse.down();
  await page.mouse.move(x + width / 2 + byX, y + height / 2, { steps: 10 });
  await page.mouse.up();
}

async function addCard(page: Page, number: string, nickname: string) {
  await button(page, /^Credit or debit card/).click();
  await field(page, "Card number").fill(number);
  await field(page, "Expiry (MM/YY)").fill("1239");
  await field(page, "Security code").fill("737");
  await field(page, "Billing ZIP code").fill("78704");
  await field(page, "Nickname").fill(nickname);
  await button(page, "Save").click();
  // Saving leads back to the payment with the new card chosen. The nickname goes into the pattern
  // as it is, so it must hold no special characters.
  await expect(button(page, new RegExp(`^Pay with.*${nickname}`))).toBeVisible();
}

for (const flagSet of ["newest", "legacy"] as const) {
  test(`ravi turns autopay on, changes its card and turns it off in ${flagSet}`, async ({ app, page }) => {
    const isNewest = flagSet === "newest";
    const openAutopay = (name: RegExp) => button(page, name).click();
    await app.openAs("ravi", { flagSet });
    if (isNewest) await app.openAccount();

    await openAutopay(isNewest ? /^AutoPay.*never miss/ : /^Set up AutoPay/);
    await expect(words(page, "Save $10 a month with AutoPay")).toBeVisible();
    await button(page, /See offer/).click();
    await expect(words(page, "AutoPay from your bank")).toBeVisible();
    await button(page, "Close").click();
    // On the legacy screen AutoPay has to be switched on before a method can be chosen.
    if (!isNewest) await page.getByRole("switch", { name: "AutoPay" }).click();
    await button(page, /^Pay with/).click();
    await addCard(page, "4539148803436467", "First card");
    // Choosing a card must not raise an error before the swipe confirms anything.
    await expect(page.getByRole("alert")).toHaveCount(0);
    await drag(page, button(page, /^Swipe to/), 300);
    await expect(words(page, "You're all set")).toBeVisible();
    await page.getByRole("button", { name: "Close", exact: true }).first().click();

    // The newest button shows the last four digits of the first card, 6467, and the legacy one has
    // a fixed name.
    const enrolled = isNewest ? /^AutoPay.*6467/ : /^Manage AutoPay/;
    await openAutopay(enrolled);
    await button(page, /^Pay with/).click();
    await button(page, /Add a payment method/).click();
    await addCard(page, "5425233430109903", "Second card");
    // On the legacy screen the new card takes effect only when it is saved; the newest needs no
    // further press.
    if (!isNewest) await button(page, "Save").click();
    await expect(words(page, "Your payment method has been updated.")).toBeVisible();

    if (isNewest) {
      await button(page, "Turn off AutoPay").click();
      await button(page, "Turn off").click();
    } else {
      await openAutopay(enrolled);
      await page.getByRole("switch", { name: "AutoPay" }).click();
      await button(page, "Save").click();
    }
    await expect(button(page, isNewest ? /^AutoPay.*never miss/ : /^Set up AutoPay/)).toBeVisible();
    // Exactly three changes in this order: on with the first card, on with the second, then off.
    // Fields that are not named here may be present.
    expect(await posts(app, "manage-auto-pay-data")).toMatchObject([
      { toggle: true, paymentMethod: { profile: { methodName: "First card" } } },
      { toggle: true, paymentMethod: { profile: { methodName: "Second card" } } },
      { toggle: false },
    ]);
    await app.expectTypedNumbersForgotten();
  });
}

test("jane renews her expired card and pays with it, deletes her bank account, undoes it, and deletes it for good", async ({
  app,
  page,
}) => {
  const openPaymentMethods = async () => {
    await button(page, "Make a payment").click();
    await button(page, /^Pay with/).click();
  };
  const swipeAway = () => drag(page, words(page, "Household checking"), -300);
  await app.openAs("jane");
  await app.openAccount();
  await button(page, /^Manage payment methods/).click();
  await button(page, "Edit Travel card").click();
  // Month and four-digit year, unlike the two-digit year in the form for a new card.
  await field(page, "Expiration date").fill("122039");
  await field(page, "Security code").fill("737");
  await button(page, "Save").click();
  await expect(words(page, "Payment method updated")).toBeVisible();
  await expect(button(page, "Edit Travel card")).toBeVisible();
  // The button above shows the list is drawn, so the missing label means that the card is no
  // longer expired.
  await expect(page.getByText("Expired", { exact: true })).toHaveCount(0);

  // First round: the account is swiped away and must come back through Undo.
  await swipeAway();
  await button(page, "Undo").click();
  await expect(button(page, "Edit Household checking")).toBeVisible();

  // Second round: the same swipe without Undo, so this deletion has to become final.
  await swipeAway();
  await expect(button(page, "Edit Household checking")).toBeHidden();
  await button(page, /Back/).click();
  await openPaymentMethods();
  await expect(page.getByRole("radio", { name: /Everyday card/ })).toBeVisible();
  await expect(page.getByRole("radio", { name: /Household checking/ })).toHaveCount(0);
  await page.getByRole("radio", { name: /Travel card/ }).click();
  // The account is gone from the choice before the server is told, so the request is awaited and
  // not read at once.
  await expect.poll(() => posts(app, "delete-method")).toHaveLength(1);

  await drag(page, button(page, /^Swipe to/), 300);
  await expect(words(page, "Thanks for your payment")).toBeVisible();
  // One request for two swipes: the deletion that was undone never reached the server, not even by
  // the end of the payment.
  expect(await posts(app, "delete-method")).toEqual([
    { selectedAcct: "004417285", paymentMethodId: "004417285-2" },
  ]);
});

test("jane goes from the classic card to her payments, their help, and her methods", async ({
  app,
  page,
}) => {
  // Opens the chat from a link, checks that it covers the payment's details, and closes it so that
  // the page below can be used again.
  const help = async (name: string) => {
    await page.getByRole("link", { name }).click();
    await expect(page.getByRole("textbox", { name: "Ask Zelvo anything" })).toBeVisible();
    await expect(page.getByText("Payment details")).toHaveCount(0);
    await button(page, "Close chat").click();
  };
  await app.openAs("jane", { flagSet: "legacy" });
  await button(page, /^Payment history/).click();
  await button(page, "See more payments").click();
  await button(page, /Returned unpaid$/).click();
  await expect(words(page, "Checking •••• 7730")).toBeVisible();
  await help("Contact us");
  await page.getByRole("link", { name: "Create a case" }).click();
  await expect(page.getByRole("heading", { name: "What do you need help with?" })).toBeVisible();
  await button(page, "Cancel").click();
  await button(page, /Back/).click();

  await button(page, /^Manage payment methods/).click();
  await button(page, "Options: Travel card").click();
  await button(page, "Edit").click();
  // The sheet holds the keyboard's focus until it has gone.
  await expect(button(page, "Delete")).toBeHidden();
  await field(page, "Expiration date").fill("122039");
  // This code gets the card declined, and 737 is accepted. Only the code is typed again, so the
  // form has to keep the new date after the refusal.
  await field(page, "Security code").fill("000");
  await button(page, "Save").click();
  await expect(words(page, "Your bank declined this card")).toBeVisible();
  await field(page, "Security code").fill("737");
  await button(page, "Save").click();
  // The date typed as 122039 is shown as 12/2039.
  await expect(words(page, "Exp. 12/2039")).toBeVisible();

  await button(page, /^Travel card/).click();
  await button(page, "Delete payment method").click();
  // Waits for the request itself before looking for the card's button, which must then be gone
  // from the list.
  await expect.poll(() => posts(app, "delete-method")).toHaveLength(1);
  await expect(button(page, "Options: Travel card")).toBeHidden();
  await app.expectTypedNumbersForgotten();
});
