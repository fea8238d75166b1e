/*
 * Browser tests of bills, payments and AutoPay, from an old bill's PDF to what the next customer
 * finds in the same browser. Each test opens the app through the `app` fixture, drives it by role
 * and text with the locator helpers below, and then checks the page, the downloaded file, the
 * request journal or the kept data. Pages of the app stand in the main document, while the web
 * pages it embeds are reached through an iframe.
 */
import { readFile } from "node:fs/promises";
import type { Page } from "@playwright/test";
import { expect, test } from "../app";
import { inStore } from "../keptData";

/**
 * Where several visible buttons match, the last in the document wins. Playwright ignores `exact`
 * when the name is a regular expression, so patterns need their own anchors.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last();
/**
 * A plain string matches any part of a text and ignores case; pass an anchored pattern where the
 * whole text counts.
 */
const words = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();
const webPage = (page: Page) => page.frameLocator("iframe").first();

test("jane goes from the history of her internet bills to a PDF, which she saves for want of a viewer", async ({
  app,
  page,
}) => {
  // Init scripts run before the page's own scripts, so this has to be registered before the app
  // opens.
  await page.addInitScript(() => Object.defineProperty(navigator, "pdfViewerEnabled", { value: false }));
  await app.openAs("jane");
  await app.openAccount();
  await words(page, "1418 Alder Lane").click();
  await button(page, /^Bill history.*\$80\.00/).click();
  // `nth` counts from zero, so this is the eleventh button of the group. A button added before it
  // would shift the choice to another bill, which the $70.00 below would reveal.
  await page.getByRole("group", { name: "Bill history" }).getByRole("button").nth(10).click();
  await expect(words(page, /bill is \$70\.00/)).toBeVisible();
  await button(page, "See bill breakdown").click();
  await expect(words(page, "Promotional credit")).toBeVisible();
  await button(page, /^Close/i).click();

  await button(page, "View bills").click();
  await webPage(page)
    .getByRole("button", { name: /\$80\.00 \(PDF\)/ })
    .first()
    .click();
  await expect(words(page, /^Bill for \d\d\/\d\d$/)).toBeVisible();
  expect(page.url(), "the bill is not in the address").not.toContain("JVBER");
  await expect(words(page, /Save it to read it in another app/)).toBeVisible();
  // The wait starts before the click; a download that began with nobody listening would be missed.
  const [file] = await Promise.all([page.waitForEvent("download"), button(page, "Share or save").click()]);
  expect(file.suggestedFilename()).toMatch(/^QUARVEL_BILL_\d\d_\d\d\.pdf$/);
  // Latin-1 turns each byte into one character, so the binary parts of the PDF cannot upset the
  // decoding. The `s` flag lets `.` run across line breaks between the header, the number and the
  // amount, which must come in this order.
  expect(await readFile(await file.path(), "latin1")).toMatch(/^%PDF.*318820417.*\$80\.00/s);

  await button(page, /^Close/i).click();
  await expect(webPage(page).getByRole("heading", { name: "Your bills" })).toBeVisible();
});

for (const [details, SVC_ENABLE_VOVOVAVAZ_BILL_DETAILS_PAGE_SKELETON] of [
  ["built-in", false],
  ["server's", true],
] as const) {
  test(`jane pays a bill from the More tab, and its ${details} details say so`, async ({ app, page }) => {
    await app.openAs("jane", { flagSet: "new", flags: { SVC_ENABLE_VOVOVAVAZ_BILL_DETAILS_PAGE_SKELETON } });
    await button(page, /^Billing has a new location/).click();
    await button(page, /318820417.*Payment due/).click();
    await button(page, "Make a payment").click();
    // Enter on the focused control does the work of the swipe, so no drag has to be imitated.
    await button(page, "Swipe to pay $80.00").press("Enter");

    const bill = page.getByTestId(/bill_details_modal/);
    await expect(bill.getByText("No payment is due.")).toBeVisible();
    await expect(bill.getByText("$0.00", { exact: true })).toBeVisible();
  });
}

for (const flagSet of ["newest", "new", "legacy"] as const) {
  test(`an autopay link that is opened signed out ends on autopay in ${flagSet}, once`, async ({
    app,
    page,
  }) => {
    // Flags and first run are settled before the navigation, because this test enters by the link
    // and not through `app.openAs`.
    await app.haveFlags({ flagSet });
    await app.skipFirstRun();
    await page.goto("/acctmgmt/deeplink?action=autopay");
    await app.fillSignIn("jane");
    await expect(button(page, /^Pay with/)).toBeVisible();
    // One request, although a sign-in came between opening the link and reaching its page.
    expect(await app.journal("manage-auto-pay-data")).toHaveLength(1);
  });
}

const NEW_CARD = {
  "Card number": "4242424242424242",
  "Expiry (MM/YY)": "1239",
  "Security code": "737",
  "Billing ZIP code": "78704",
};

test("nothing of jane's bills and payments is left for ravi", async ({ app, page }) => {
  await app.openAs("jane");
  await app.openAccount();
  // Goes back the given number of pages. The handle stays bound to the very button that was
  // clicked, so the wait ends when that one is gone; a locator would be looked up again and could
  // find the Back button of the page beneath.
  const leave = async (pages = 1) => {
    for (let left = 0; left < pages; left++) {
      const way = await button(page, /^(Back|Cancel)/).elementHandle();
      await way?.click();
      await way?.waitForElementState("hidden");
    }
  };
  // Each text is seen here first, so that its absence for the next customer means something.
  for (const [way, shows] of [
    [/^AutoPay/, /Everyday card/],
    [/^Bill history/, /bill is \$184\.37/],
    ["Payment history", /\$180\.38/],
  ] as const) {
    await button(page, way).click();
    await expect(words(page, shows)).toBeVisible();
    await leave();
  }

  await button(page, "Manage payment methods").click();
  await expect(words(page, /Household checking/)).toBeVisible();
  await button(page, "Edit Travel card").click();
  await page.getByLabel("Expiration date", { exact: true }).fill("122039");
  await leave(2);

  await button(page, "Make a payment").click();
  await button(page, /^Pay with/).click();
  await button(page, "Add a payment method").click();
  await button(page, "Credit or debit card").click();
  for (const [label, value] of Object.entries(NEW_CARD))
    await page.getByLabel(label, { exact: true }).fill(value);
  await button(page, "Save").click();
  await expect(button(page, /^Pay with/)).toContainText("•••• 4242");
  await button(page, /^Payment date/).click();
  await words(page, "Need more time to pay?").click();
  // Emptied first, then typed key by key, so that the field handles every keystroke as it would a
  // person's.
  await page.getByRole("textbox", { name: /^Date/ }).fill("");
  await page.getByRole("textbox", { name: /^Date/ }).pressSequentially("0101");
  await leave(2);
  await expect(page.getByRole("heading", { name: "Account", exact: true })).toBeVisible();
  await app.signOut();

  // Holds only what the second customer does not have himself: $80.00 is left out, since his own
  // bill shows it too.
  const hers =
    /184\.37|180\.38|•••• 4821|•••• 7730|•••• 4242|Travel card|Everyday card|Household checking|004417285/;
  await page.getByRole("button", { name: "Sign in" }).click();
  await app.fillSignIn("ravi");
  await app.openAccount();
  await button(page, /^Bill history/).click();
  await expect(words(page, /bill is \$80\.00/)).toBeVisible();
  await button(page, /^Back/).click();
  await button(page, "Make a payment").click();
  await expect(words(page, /^Swipe to pay/)).toBeVisible();
  // `textContent` also covers elements that are in the document but hidden.
  expect(await page.locator("body").textContent()).not.toMatch(hers);
  expect(JSON.stringify(await inStore(page))).not.toMatch(hers);
});

test("pia's credit shows with one currency sign", async ({ app, page }) => {
  await app.open();
  await app.signIn("pia");
  await webPage(page).getByLabel("Passcode").fill("4321");
  await webPage(page).getByRole("button", { name: "Continue" }).click();
  // The anchors demand the whole text, so "$$12.50" would fail.
  await expect(words(page, /^\$12\.50$/)).toBeVisible();
  await expect(words(page, /^Credit$/)).toBeVisible();
});
