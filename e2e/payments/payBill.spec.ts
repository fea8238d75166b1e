/*
 * Drives the payment page in a browser, from opening it to the booked payment, and checks both
 * what the customer reads and what was posted. Small helpers open the page, swipe and choose a
 * method; the tests pay through them and compare the balance, the history or the journal of posts
 * afterwards. Jane starts with $184.37, and the sums expected later are what remains of it.
 * Clocks, faults and held requests are set up before the page load or swipe that they are meant to
 * affect.
 */
import type { Page } from "@playwright/test";
import { type App, expect, test } from "../app";

const DAY_MS = 86_400_000;

/**
 * Of several visible matches the last in the document is taken. So these two helpers can show that
 * something is absent, but can't count its copies. Playwright ignores exact when the name is a
 * pattern.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last();
const words = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();

/**
 * Other methods on the same path are dropped, so the list's length is the number of payments
 * posted.
 */
const payments = async (app: App) =>
  (await app.journal("one-click-payment")).filter(({ method }) => method === "POST").map(({ body }) => body);

/**
 * The amount is typed as bare digits, which the field takes as cents: "10000" is $100.00 and
 * leaves $84.37 of $184.37. Without an amount the full balance stays offered.
 */
async function openPayment(page: Page, amount?: string) {
  await page.getByRole("button", { name: "Make a payment" }).filter({ visible: true }).first().click();
  await expect(button(page, /^Swipe to/)).toBeVisible();
  if (!amount) return;
  await button(page, "Edit amount").click();
  const field = page.getByRole("textbox", { name: "Payment amount" });
  // The old amount is selected a tick after the focus, and a robot's keys can be quicker than that.
  await expect(field).toBeFocused();
  // Once the selection runs from 0 to the value's length, the first key replaces the whole old
  // amount instead of adding a digit to it.
  await expect(field).toHaveJSProperty("selectionStart", 0);
  await expect(field).toHaveJSProperty("selectionEnd", (await field.inputValue()).length);
  await field.pressSequentially(amount);
}

/**
 * hover waits until the knob has stopped moving, so the box read next is where the mouse presses.
 * The 340 pixels count from the knob's left edge, and eight steps give the drag moves to follow
 * instead of one jump.
 */
async function swipe(page: Page) {
  const knob = button(page, /^Swipe to/);
  await knob.hover();
  const { x, y, height } = (await knob.boundingBox())!;
  await page.mouse.down();
  await page.mouse.move(x + 340, y + height / 2, { steps: 8 });
  await page.mouse.up();
}

async function payAndClose(page: Page, left: string) {
  await swipe(page);
  await expect(words(page, left)).toBeVisible();
  await button(page, "Done").click();
}

async function chooseMethod(page: Page, name: RegExp) {
  await button(page, /^Pay with/).click();
  await page.getByRole("radio", { name }).click();
}

// At these hours the customer's day is not the day in UTC.
for (const { timezoneId, time } of [
  { timezoneId: "America/Los_Angeles", time: "23:30:00-08:00" },
  { timezoneId: "Asia/Tokyo", time: "00:30:00+09:00" },
]) {
  test.describe(timezoneId, () => {
    // 23:30 on Jan 12 in Los Angeles is 07:30 on Jan 13 in UTC, and 00:30 in Tokyo is 15:30 on Jan
    // 11. A date taken from UTC would be a day late or a day early.
    test.use({ timezoneId });

    const today = `${new Date().getFullYear() + 1}-01-12`;
    // A date without a time is parsed as midnight UTC and written back in UTC, so the runner's
    // time zone can't shift it: 1 gives Jan 13, 13 gives Jan 25, 14 gives Jan 26.
    const inDays = (count: number) => new Date(Date.parse(today) + count * DAY_MS).toISOString().slice(0, 10);

    // The sandbox and the browser must agree on which day is today, so both are set before a test
    // opens the app.
    test.beforeEach(async ({ page }) => {
      const to = `${today}T${time}`;
      await page.request.post("/sandbox/clock", { data: { to } });
      await page.clock.setSystemTime(to);
    });

    test("jane pays a part, keeps the card on file, and every page knows", async ({ app, page }) => {
      await app.openAs("jane");
      await openPayment(page, "10000");
      await expect(words(page, "Payment due Jan 24")).toBeVisible();
      await words(page, "terms of service").click();
      await button(page, "Got it").click();
      await swipe(page);

      await expect(words(page, "$84.37")).toBeVisible();
      await expect(words(page, "Add a line")).toBeVisible();
      await words(page, "card on file terms").click();
      // The wait has to start before the click, or a quick download could be missed.
      const download = page.waitForEvent("download");
      await button(page, /Share/).click();
      expect((await download).suggestedFilename()).toContain("Payment Terms and Conditions");
      await page.keyboard.press("Escape");
      await button(page, "Keep this card on file").click();
      await expect(words(page, "Your card is on file.")).toBeVisible();
      await button(page, "Done").click();
      await expect(words(page, /84\.37/)).toBeVisible();

      await app.openAccount();
      await expect(page.getByRole("heading", { name: "Account", exact: true })).toBeVisible();
      await expect(words(page, /84\.37/)).toBeVisible();
      await button(page, /^Payment history/).click();
      // Jan 12 is the customer's day; by UTC it would be Jan 13 in one zone and Jan 11 in the
      // other.
      await expect(button(page, /\$100\.00/)).toContainText("Jan 12");

      await page.goto("/acctmgmt/deeplink?action=oneClickPayment");
      // By key: a mouse can miss the knob while the page still slides in.
      await button(page, /^Swipe to/).press("Enter");
      await expect(words(page, "You're all paid up.")).toBeVisible();
      await expect(page.getByText("Keep this card on file")).toHaveCount(0);
      // Lists match only at equal length, so this also says that exactly two payments were posted.
      expect(await payments(app)).toMatchObject([{ paymentDate: "" }, { paymentDate: "" }]);
    });

    test("a day that was left by the browser's back button does not come back with forward", async ({
      app,
      page,
    }) => {
      await app.openAs("jane");
      await openPayment(page);
      await button(page, /^Payment date/).click();
      await button(page, /January 13\b/).click();
      await button(page, "Save").click();
      await expect(button(page, "Payment date Tomorrow")).toBeVisible();
      await page.goBack();
      await expect(page.getByText(/^Swipe to/)).toHaveCount(0);
      await page.goForward();
      await expect(button(page, "Payment date Today")).toBeVisible();
    });

    for (const flagSet of ["newest", "legacy"] as const) {
      test(`jane schedules her payment for tomorrow in ${flagSet}`, async ({ app, page }) => {
        await app.openAs("jane", { flagSet });
        await openPayment(page);
        await button(page, /^Payment date/).click();
        await button(page, /January 13\b/).click();
        await button(page, "Save").click();
        await expect(words(page, "AutoPay will pause for this bill")).toBeVisible();
        await expect(button(page, "Payment date Tomorrow")).toBeVisible();
        await swipe(page);

        if (flagSet === "newest") await button(page, "Done").click();
        else await expect(words(page, "Your payment of $184.37 is scheduled for Jan 13")).toBeVisible();
        await expect(words(page, /A payment of .* is scheduled for Jan\s13/)).toBeVisible();
        // Tomorrow is Jan 13. AutoPay moves to Jan 25, one day after the due date of Jan 24 that
        // the first test reads.
        expect(await payments(app)).toMatchObject([
          { paymentDate: inDays(1), pauseAutopayIndicator: true, autopayDate: inDays(13) },
        ]);
      });

      test(`dana arranges the last day that she may in ${flagSet}`, async ({ app, page }) => {
        await app.openAs("dana", { flagSet });
        await openPayment(page);
        await button(page, /^Payment date/).click();
        // The last possible day stands there already.
        await page.getByRole("textbox").fill("");
        // Month, day and year without separators. Jan 27 is 15 days from today, one more than she
        // may take.
        await page.getByRole("textbox").pressSequentially(`0127${today.slice(0, 4)}`);
        await button(page, "Continue").click();
        await expect(words(page, "Choose a day up to Jan 26.")).toBeVisible();
        await button(page, "Use this date").click();
        // Back asks before it leaves, and after Stay the chosen date must still be there to
        // confirm.
        if (flagSet === "newest") {
          await button(page, /Back/).click();
          await button(page, "Stay").click();
        }
        await button(page, "Confirm date").click();
        await swipe(page);
        await expect(words(page, /^Your payment of .* is scheduled for Jan 26/)).toBeVisible();
        expect(await payments(app)).toMatchObject([{ paymentDate: inDays(14) }]);
      });
    }
  });
}

for (const { road, isInModal } of [
  { road: "its modal", isInModal: true },
  { road: "its web page", isInModal: false },
]) {
  // Each payment starts from what the last one left: $184.37 less $20.00 is $164.37, less $30.00
  // is $134.37, less $40.00 is $94.37. The $5.00 in points are part of the first $20.00.
  test(`jane pays with points, Apple Pay and click-to-pay by ${road}, and the history names each`, async ({
    app,
    page,
  }) => {
    await app.openAs("jane", { flags: { SVC_BP_CLICK_TO_PAY_MODAL: isInModal } });
    await openPayment(page, "2000");
    await button(page, /^Reward points/).click();
    await page.getByRole("textbox", { name: "Amount in points" }).fill("5.00");
    await button(page, "Apply").click();
    await payAndClose(page, "$164.37");

    await openPayment(page, "3000");
    await chooseMethod(page, /Apple Pay/);
    const wallet = page.frameLocator('iframe[title="Apple Pay"]');
    await swipe(page);
    await wallet.getByRole("button", { name: "Cancel" }).click();
    await expect(button(page, /^Swipe to/)).toHaveAttribute("aria-busy", "false");
    await swipe(page);
    await wallet.getByRole("button", { name: "Pay" }).click();
    await expect(words(page, "$134.37")).toBeVisible();
    await button(page, "Done").click();

    await openPayment(page, "4000");
    await chooseMethod(page, /Click to Pay/);
    // Playwright refuses to act in a frame locator that matches several frames, so Apple Pay's
    // must be gone by now.
    await page.frameLocator("iframe").getByRole("button", { name: /6411/ }).click();
    await swipe(page);
    await expect(words(page, "$94.37")).toBeVisible();
    // Four swipes but three posts: the cancelled wallet has sent none.
    expect(await payments(app)).toHaveLength(3);

    await button(page, "Payment history").click();
    for (const method of [/points/i, /Apple Pay/, /Click to Pay/])
      await expect(words(page, method)).toBeVisible();
  });
}

test("a payment whose answer comes too late is booked once, and the page leads to it", async ({
  app,
  page,
}) => {
  await app.openAs("jane");
  await openPayment(page, "10000");
  await app.haveFaults({ route: "POST */one-click-payment", delayMs: 17_000 });
  const sent = page.waitForRequest(
    (request) => request.method() === "POST" && request.url().includes("one-click-payment"),
  );
  await swipe(page);
  await sent;
  await expect(words(page, "Your payment may have gone through")).toBeVisible();
  await expect(button(page, /^Swipe to/)).toHaveCount(0);

  // The history is opened only when the journal holds the post, since an earlier look could come
  // before the booking.
  await expect(async () => {
    const answer = await page.request.get("/sandbox/journal?path=one-click-payment");
    expect(await answer.text()).toContain("POST");
  }).toPass();
  await button(page, "See payment history").click();
  // The button helper won't do here: its last() would count two bookings as one.
  await expect(page.getByRole("button", { name: /\$100\.00/ })).toHaveCount(1);
});

test("who closes the app while a payment is on its way isn't offered the same one at the next start", async ({
  app,
  page,
}) => {
  await app.openAs("jane");
  await openPayment(page);
  await app.haveFaults({ route: "POST */one-click-payment", delayMs: 5_000 });
  const sent = page.waitForRequest(
    (request) => request.method() === "POST" && /one-click-pay/.test(request.url()),
  );
  await swipe(page);
  await sent;
  // The fresh load comes while the answer is held back for five seconds, so the page that waited
  // for it is gone.
  await page.goto("/");
  await page.getByRole("button", { name: "Make a payment" }).filter({ visible: true }).first().click();
  await expect(words(page, /confirmation for \$184\.37/)).toBeVisible();
  await expect(button(page, /^Swipe to/)).toHaveCount(0);
});

for (const flagSet of ["newest", "legacy"] as const) {
  test(`the browser's buttons neither leave a payment nor bring its old balance back in ${flagSet}`, async ({
    app,
    page,
  }) => {
    await app.openAs("jane", { flagSet });
    await openPayment(page);
    // Holds the post until the test has gone back and seen the knob still busy, so the order
    // doesn't hang on speed. Other methods pass at once.
    const isSeenBusy = Promise.withResolvers<void>();
    await page.route("**/one-click-payment", async (route) => {
      if (route.request().method() === "POST") await isSeenBusy.promise;
      await route.continue();
    });
    await swipe(page);
    await page.goBack();
    await expect(button(page, /^Swipe to/)).toHaveAttribute("aria-busy", "true");
    isSeenBusy.resolve();

    if (flagSet === "newest") await button(page, "Done").click();
    else await expect(words(page, "Success! You paid $184.37")).toBeVisible();
    await expect(button(page, "Cancel")).toHaveCount(0);
    // A step forward can come too early, so step and look are repeated together. The short timeout
    // ends a vain look soon enough for another try.
    await expect(async () => {
      await page.goForward();
      await expect(words(page, /You're all paid up|You have nothing to pay right now/)).toBeVisible({
        timeout: 2_000,
      });
    }).toPass();
    await expect(button(page, "Swipe to pay $184.37")).toHaveCount(0);
    expect(await payments(app)).toHaveLength(1);
  });
}

test("omar pays in full and his service is back", async ({ app, page }) => {
  await app.openAs("omar", { flagSet: "legacy" });
  const suspension = page.getByText("Your service is not active");
  await expect(suspension).toBeVisible();
  await openPayment(page);
  await swipe(page);
  await expect(words(page, /^Success! You paid/)).toBeVisible();
  await expect(suspension).toHaveCount(0);
});

for (const flagSet of ["newest", "new", "legacy"] as const) {
  test(`a payment link that is opened signed out ends on the payment page in ${flagSet}`, async ({
    app,
    page,
  }) => {
    // Flags and first run are settled before the page loads. The link is opened before the
    // sign-in, so its target has to outlast it.
    await app.haveFlags({ flagSet });
    await app.skipFirstRun();
    await page.goto("/acctmgmt/deeplink?action=oneClickPayment");
    await app.fillSignIn("jane");
    await expect(button(page, "Swipe to pay $184.37")).toBeVisible();
  });
}
