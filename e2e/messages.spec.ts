/*
 * Exercises the inbox with messages opened, swiped, filtered, pulled down and failing, along with
 * the registration for push notifications. The bell tells by its name whether anything is unread,
 * and the journal of update-status requests tells what the server was told. Those counts grow
 * through a whole test and are polled, because a request may follow the screen with a delay. The
 * swipe uses the mouse, while the pull needs real touch events.
 */
import type { Locator, Page } from "@playwright/test";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { expect, test } from "./app";

/**
 * Without an exact match, "Messages" would also find the bell named "Messages, some unread", and
 * the two states could not be told apart.
 */
const bell = (page: Page, name = "Messages") => page.getByRole("button", { name, exact: true });
const litBell = (page: Page) => bell(page, "Messages, some unread");
/** Apart from the actions behind it, which also have its name. */
const row = (page: Page, name: RegExp) =>
  page.getByTestId("content_SwipeableWrapper").getByRole("button", { name });
const back = (page: Page) => page.getByRole("button", { name: /back/i }).last().click();

async function swipe(page: Page, target: Locator, direction: "left" | "right") {
  // Hovering scrolls the row into view, so the box must be measured after it and not before.
  await target.hover();
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  const ends = [x + 20, x + width - 20];
  // Both ends lie 20 pixels inside the row. For a row at x = 0 that is 390 wide, a swipe to the
  // right runs from 20 to 370, and one to the left from 370 to 20.
  const [from = 0, to = 0] = direction === "right" ? ends : ends.reverse();
  await page.mouse.move(from, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(to, y + height / 2, { steps: 20 });
  await page.mouse.up();
}

test("jane reads, swipes and filters her messages, and the dot stays out", async ({ app, page }) => {
  // A message that is left at once stays unread.
  const expectRead = (count: number) => expect.poll(() => app.journal("update-status")).toHaveLength(count);
  await app.openAs("jane");
  await litBell(page).click();
  await expect(page.getByRole("heading", { name: "Yesterday" })).toBeVisible();

  await row(page, /We’re upgrading/).click();
  // Given a list, the check wants exactly three links in this order: a web address, a phone number
  // and an e-mail address.
  await expect(page.getByRole("link")).toContainText([
    /\/support\/network$/,
    "800-555-0199",
    "care@quarvel.example",
  ]);
  // Waits until the reading has been reported before going back, since leaving too early would
  // keep the message unread.
  await expectRead(1);
  await back(page);
  await row(page, /New sign-in/).click();
  await expect(page.getByText(/change your password/)).toBeVisible();
  await expectRead(2);
  await back(page);
  await row(page, /Going abroad/).click();
  await expect(page.frameLocator("iframe").getByText("Hi Jane,")).toBeVisible();
  await expectRead(3);
  await back(page);

  const press = (name: RegExp) => page.getByRole("button", { name }).click();
  await swipe(page, row(page, /Don’t share/), "right");
  await press(/^Mark unread: Don’t share/);
  // However far it goes, a swipe deletes nothing by itself.
  await swipe(page, row(page, /New sign-in/), "left");
  await expect(page.getByText("All (27)")).toBeVisible();
  await press(/^Delete: New sign-in/);
  await expect(page.getByText("All (26)")).toBeVisible();
  // The one unread message is the one just marked by the swipe, so marking it read again has to
  // empty this filter.
  await page.getByRole("radio", { name: "Unread, 1 message" }).click();
  await swipe(page, row(page, /Don’t share/), "right");
  await press(/^Mark read: Don’t share/);
  await expect(page.getByText("You’re all caught up")).toBeVisible();
  await back(page);
  await expect(bell(page)).toBeVisible();

  // Three messages opened and three actions after a swipe make six updates.
  await expectRead(6);
  // The wait is set up before the page loads, or a quick answer could be missed. Once it has come,
  // an unlit bell reflects what the server says and not just a starting state.
  const poll = page.waitForResponse(/has-unread-messages/);
  await page.goto("/");
  await poll;
  await bell(page).click();
  await expect(page.getByText("All (26)")).toBeVisible();
  await back(page);
  await app.signOut();
  await expect(page.getByRole("button", { name: /^Messages/ })).toHaveCount(0);
});

test("an e-mail that fails stays unread; loaded, it runs no script and its link leaves it", async ({
  app,
  page,
}) => {
  await app.openAs("jane");
  // Two failures are set, and the later "Try again" has to succeed, so both must be used up by the
  // time the error shows.
  await app.haveFaults({ route: "GET /mail/*", status: 503, times: 2 });
  await litBell(page).click();
  await row(page, /Going abroad/).click();
  await expect(page.getByText("That didn’t load")).toBeVisible();
  expect(await app.journal("update-status")).toEqual([]);

  // Fetches the real e-mail and adds a script, a remote picture and a redirect to its end. Status
  // and headers stay as the server sent them, so the app handles it like any other mail.
  await page.route("**/mail/**", async (route) => {
    const response = await route.fetch();
    const trap = `<script>localStorage.setItem("stolen", "yes")</script><img src="https://elsewhere.example/read.png">
      <meta http-equiv="refresh" content="0;/deals">`;
    await route.fulfill({ response, body: (await response.text()) + trap });
  });
  let hasToldOthers = false;
  // Notes any attempt to load the picture and stops it, so the test never reaches out to another
  // host.
  await page.route("https://elsewhere.example/**", (route) => {
    hasToldOthers = true;
    return route.abort();
  });
  await page.getByRole("button", { name: "Try again" }).click();
  // The update is sent for an e-mail that has loaded. Checking before it would prove nothing, as
  // the added script would not yet have had its chance.
  await expect.poll(() => app.journal("update-status")).toHaveLength(1);
  expect(await page.evaluate(() => localStorage.getItem("stolen"))).toBeNull();
  expect(hasToldOthers).toBe(false);

  await page.frameLocator("iframe").getByRole("link", { name: "See travel options" }).click();
  await expect(page.getByRole("button", { name: "Close" })).toBeVisible();
  // The target opens in a frame, so the addresses of all frames are searched until one of them is
  // the travel page.
  await expect
    .poll(() => page.frames().map((frame) => frame.url()))
    .toContainEqual(expect.stringMatching(/\/plans\/international/));
});

test("pulling the inbox down brings what has arrived", async ({ app, page }) => {
  await app.openAs("nell", { flagSet: "new" });
  await bell(page).click();
  await expect(page.getByText("No messages yet")).toBeVisible();
  // The message arrives while the inbox is open, and the test makes the pull the way to bring it
  // in.
  await page.request.post("/sandbox/messages", { data: { letter: "bill" } });
  await page.getByText("No messages yet").hover();

  // Playwright's touchscreen can only tap, so the drag is sent through the DevTools protocol,
  // which ties this test to Chromium.
  const browser = await page.context().newCDPSession(page);
  // Called without heights, it sends an empty list of touch points, which is what a touchEnd
  // needs.
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...heights: number[]) =>
    browser.send("Input.dispatchTouchEvent", { type, touchPoints: heights.map((y) => ({ x: 200, y })) });
  await touch("touchStart", 300);
  for (const y of [320, 380, 450]) await touch("touchMove", y);
  // The finger is still down after a pull of 150 pixels, from 300 to 450; the text has to show
  // before it lets go.
  await expect(page.getByText(/^Last updated \d/)).toBeVisible();
  await touch("touchEnd");

  await expect(row(page, /^Unread Your bill is ready/)).toBeVisible();
  await back(page);
  await expect(litBell(page)).toBeVisible();
});

test("a guest who allows notifications is registered, and again at the sign-in", async ({ app, page }) => {
  const log: string[] = [];
  // Listening starts before the app opens, so the log covers the first registration as well.
  page.on("console", (line) => log.push(line.text()));
  const registrations = () => app.journal(API_ROUTES.PUSH_NOTIFICATIONS.pushTokenUrl);
  const registration = { body: { deviceToken: "push-token-of-this-browser", notificationEnabled: true } };

  await page.context().grantPermissions(["notifications"]);
  await app.open();
  // An array must match in length too: exactly one registration as a guest, and exactly two after
  // the sign-in.
  await expect.poll(registrations).toMatchObject([registration]);
  await expect(page.getByRole("button", { name: /^Messages/ })).toHaveCount(0);
  await app.signIn("jane");
  await expect(litBell(page)).toBeVisible();
  await expect.poll(registrations).toMatchObject([registration, registration]);
  expect(log.join("\n")).not.toContain("push-token-of-this-browser");
});
