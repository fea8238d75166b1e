/*
 * Follows Ravi as he pays with a card for one time and then stores bank accounts, one typed in and
 * one linked through the bank's own page. The two flag sets share the steps, and isNewest picks
 * the differing names and detours. A bank that fails comes between two that work, to show that it
 * leaves nothing behind. Twice the app helper checks that typed numbers have been forgotten.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "../app";

const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last();
const words = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();

/**
 * The names are pressed in order, each looked up only when its turn comes, so a later button may
 * appear through an earlier press.
 */
async function press(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) await button(page, name).click();
}

async function fill(page: Page, fields: Record<string, string>) {
  for (const [label, value] of Object.entries(fields))
    await page.getByLabel(label, { exact: true }).fill(value);
}

async function linkBank(page: Page, bank: string) {
  const webPage = page.frameLocator('iframe[title="Web page"]');
  await press(page, "Checking or savings account", "Sign in to your bank");
  await webPage.getByRole("button", { name: bank }).click();
  // Needs a frame with a src attribute, so it finds nothing until the bank's page has been loaded
  // by address in place of the list of banks.
  const signIn = page.frameLocator('iframe[title="Web page"][src]');
  await signIn.getByLabel("Username").fill("ravi");
  await signIn.getByLabel("Password").fill("harbor-days");
  await signIn.getByRole("button", { name: "Sign in" }).click();
}

for (const flagSet of ["newest", "legacy"] as const) {
  test(`ravi pays with a card that is not kept, then stores two bank accounts in ${flagSet}`, async ({
    app,
    page,
  }) => {
    const isNewest = flagSet === "newest";
    // The newest screen offers the kinds of method directly, while the legacy one needs a button
    // pressed first.
    const beginAdding = async () => {
      if (!isNewest) await press(page, /^Add (a )?payment method/);
    };

    await app.openAs("ravi", { flagSet });
    await page.getByRole("button", { name: "Make a payment" }).filter({ visible: true }).first().click();
    await press(page, /^Pay with/, "Credit or debit card");
    await fill(page, {
      "Card number": "4242424242424242",
      "Expiry (MM/YY)": "1239",
      "Security code": "737",
      "Billing ZIP code": "78704",
    });
    await press(page, "Save");
    await expect(button(page, /^Pay with/)).toContainText("•••• 4242");
    // The form has to be gone before the numbers are looked for, as its fields would still hold
    // them.
    await expect(page.getByLabel("Card number")).toHaveCount(0);
    await app.expectTypedNumbersForgotten();
    // The swipe control also has to work from the keyboard.
    await button(page, /^Swipe to/).press("Enter");
    await expect(words(page, isNewest ? "Thanks for your payment" : /Success! You paid/)).toBeVisible();
    await press(page, isNewest ? "Done" : "Close");
    if (isNewest) await app.openAccount();

    await press(page, /^Manage payment methods/);
    // The payment went through, yet the list is empty: the card was used without being stored.
    await expect(words(page, /No payment methods/i)).toBeVisible();
    await beginAdding();
    await press(page, "Checking or savings account", "Enter bank info");
    await fill(page, {
      "Routing number": "021000021",
      "Account number": "88123456",
      Nickname: "Rent account",
    });
    await press(page, "Save");
    await expect(words(page, "Rent account")).toBeVisible();

    await beginAdding();
    await linkBank(page, "Stillwater Savings");
    await expect(words(page, "Getting your account from your bank")).toBeVisible();
    // This bank signs the customer in and fails only afterwards, so the waiting text comes first.
    // Cancel then leads back to the list.
    await expect(words(page, "We couldn’t link your account")).toBeVisible();
    await press(page, "Cancel");

    await beginAdding();
    await linkBank(page, "Harbor Bank");
    await fill(page, { Nickname: "Harbor checking" });
    await press(page, isNewest ? "Save" : "Use this account");
    await expect(words(page, "Harbor checking")).toBeVisible();
    // The account typed in earlier must still be listed beside the linked one, despite the failed
    // attempt in between.
    await expect(words(page, "Rent account")).toBeVisible();
    await app.expectTypedNumbersForgotten();
  });
}
