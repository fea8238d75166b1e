import type { Page } from "@playwright/test";
import { expect, test } from "../app";
import { inStore } from "../keptData";

const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last();
const words = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();
const webPage = (page: Page) => page.frameLocator("iframe").first();

test("jane goes from the history of her internet bills to one of them as PDF", async ({ app, page }) => {
  await app.openAs("jane");
  await app.openAccount();
  await page.getByText("1418 Alder Lane").last().click();
  await button(page, /^Bill history.*\$80\.00/).click();
  await page.getByRole("group", { name: "Bill history" }).getByRole("button").nth(10).click();
  await expect(words(page, /bill is \$70\.00/)).toBeVisible();
  await button(page, "See bill breakdown").click();
  await expect(words(page, "Promotional credit")).toBeVisible();
  await button(page, /^Close/i).click();

  await button(page, "View bills").click();
  const answer = page.waitForResponse(/bill-pdf/);
  await webPage(page)
    .getByRole("button", { name: /\$80\.00 \(PDF\)/ })
    .first()
    .click();
  const file = Buffer.from((await (await answer).json()).pdfData, "base64").toString("latin1");
  expect(file).toMatch(/^%PDF.*318820417.*\$80\.00/s);
  await expect(words(page, /^Bill for \d\d\/\d\d$/)).toBeVisible();
  expect(page.url(), "the bill is not in the address").not.toContain("JVBER");

  await button(page, /^Close/i).click();
  await expect(webPage(page).getByRole("heading", { name: "Your bills" })).toBeVisible();
});

test("jane finds her bills on the More tab, pays one, and its details say so", async ({ app, page }) => {
  await app.openAs("jane", { flagSet: "new" });
  await button(page, /^Billing has a new location/).click();
  await button(page, /318820417.*Payment due/).click();
  await button(page, "Make a payment").click();

  const knob = button(page, "Swipe to pay $80.00");
  await knob.hover();
  const { x, y, height } = (await knob.boundingBox())!;
  await page.mouse.down();
  await page.mouse.move(x + 340, y + height / 2, { steps: 8 });
  await page.mouse.up();
  await expect(words(page, "No payment is due.")).toBeVisible({ timeout: 10_000 });
});

for (const flagSet of ["newest", "new", "legacy"] as const) {
  test(`an autopay link that is opened signed out ends on autopay in ${flagSet}, once`, async ({
    app,
    page,
  }) => {
    await app.haveFlags({ flagSet });
    await app.skipFirstRun();
    await page.goto("/acctmgmt/deeplink?action=autopay");
    await app.fillSignIn("jane");
    await expect(button(page, /^Pay with/)).toBeVisible();
    expect(await app.journal("manage-auto-pay-data")).toHaveLength(1);
  });
}

test("nothing of jane's bills and payments is left for ravi", async ({ app, page }) => {
  await app.openAs("jane");
  await app.openAccount();
  for (const [way, shows] of [
    ["Make a payment", /^Swipe to pay/],
    [/^AutoPay/, /Everyday card/],
    [/^Bill history/, /bill is \$184\.37/],
    ["Manage payment methods", /Household checking/],
    ["Payment history", /\$172\.25/],
  ] as const) {
    await button(page, way).click();
    await expect(words(page, shows)).toBeVisible();
    await button(page, /^(Back|Cancel)/).click();
    await expect(page.getByRole("heading", { name: "Account", exact: true })).toBeVisible();
  }
  await app.signOut();

  const hers = /184\.37|172\.25|•••• 4821|•••• 7730|Everyday card|Household checking|004417285/;
  await page.getByRole("button", { name: "Sign in" }).click();
  await app.fillSignIn("ravi");
  await app.openAccount();
  await button(page, /^Bill history/).click();
  await expect(words(page, /bill is \$80\.00/)).toBeVisible();
  await button(page, /^Back/).click();
  await button(page, "Make a payment").click();
  await expect(words(page, /^Swipe to pay/)).toBeVisible();
  expect(await page.locator("body").textContent()).not.toMatch(hers);
  expect(JSON.stringify(await inStore(page))).not.toMatch(hers);
});

test("pia's credit shows with one currency sign", async ({ app, page }) => {
  await app.open();
  await app.signIn("pia");
  await webPage(page).getByLabel("Passcode").fill("4321");
  await webPage(page).getByRole("button", { name: "Continue" }).click();
  await expect(words(page, /^\$12\.50$/)).toBeVisible();
  await expect(words(page, /^Credit$/)).toBeVisible();
});
