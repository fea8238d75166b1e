/*
 * Opens links from outside and addresses inside web pages, and checks whether they end in a tab of
 * the app or in a web page within a frame. Every test starts signed in as Jane, so the address is
 * then loaded into a session that exists already. The `/web-test` page serves as the sender of
 * native addresses and of messages to the app. The last test answers for another company's site
 * itself and records what that site is asked.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./app";

/**
 * A function, since the project's settings can be read only while a test runs.
 */
const site = () => test.info().project.use.baseURL ?? "";
const webPage = (page: Page) => page.frameLocator('iframe[title="Web page"]').last();

/** As the strip "Open in the app" over the mobile web site sends somebody here. */
const linkInto = (path: string) => {
  // The path is encoded here and the whole banner address again below, so a slash in the path ends
  // up as %252F and survives both readings.
  const banner = `${site()}/myquarvel/native/smartBanner.html?url=${encodeURIComponent(site() + path)}`;
  return `/?link=${encodeURIComponent(banner)}`;
};

test.beforeEach(async ({ app, page }) => {
  await app.open();
  await app.signIn("jane");
  await expect(page.getByText("Welcome, Jane")).toBeVisible();
});

for (const form of ["/acctmgmt/deeplink", "/myquarvel/native/deepLink.html"]) {
  test(`a deep link of the form ${form} opens its page`, async ({ page }) => {
    await page.goto(`${form}?action=BillPayment`);
    await expect(webPage(page).getByRole("heading", { name: "Pay your bill" })).toBeVisible();
    await expect(webPage(page).getByText("Signed in as Jane")).toBeVisible();
  });
}

test("a native address in a page opens its place in the app", async ({ page }) => {
  await page.goto(linkInto("/web-test"));
  await webPage(page).getByRole("link", { name: "Native URL: app feedback" }).click();
  await expect(webPage(page).getByRole("heading", { name: "How do you like the app?" })).toBeVisible();
});

test("a native flow opens its tab and not the address beside it", async ({ page }) => {
  await page.goto(linkInto("/web-test"));
  await webPage(page).getByRole("link", { name: "Native URL: a choice" }).click();
  await page.getByRole("button", { name: "Home" }).click();
  await expect(page.getByText("Welcome, Jane")).toBeVisible();
  // With no frame left, neither the test page nor the address sent along with the flow is open.
  await expect(page.locator("iframe")).toHaveCount(0);
});

test("a deep link to the account leaves the page for the home tab", async ({ page }) => {
  await page.goto(linkInto("/web-test"));
  await webPage(page).getByRole("link", { name: "Native deep link: account overview" }).click();
  await expect(page.getByText("Welcome, Jane")).toBeVisible();
  await expect(page.locator("iframe")).toHaveCount(0);
});

test("a page of the site that the app knows opens there", async ({ page }) => {
  await page.goto(linkInto("/acctmgmt/profile"));
  await expect(webPage(page).getByText("Your contact details")).toBeVisible();
});

test("a page of the site that the app has no screen for opens as it is", async ({ page }) => {
  await page.goto(linkInto("/buy/accessories"));
  await expect(webPage(page).getByRole("heading", { name: "Accessories" })).toBeVisible();
});

test("a page signs the customer out, and takes all that was theirs with it", async ({ page }) => {
  await page.goto(linkInto("/web-test"));
  await webPage(page).getByRole("button", { name: "logout" }).click();
  await expect(page.getByRole("button", { name: "Sign in" })).toBeEnabled();
  await expect(page.locator("iframe")).toHaveCount(0);
  await expect(page.getByText("Jane")).toHaveCount(0);
});

test("another company's page says whose it is, learns nothing of the customer and stays in its frame", async ({
  page,
}) => {
  const asked: string[] = [];
  // Requests to the other site end here, so the list holds the addresses asked of it, and the
  // page's content is known.
  await page.route("https://partner.example/**", (route) => {
    asked.push(route.request().url());
    return route.fulfill({
      contentType: "text/html",
      body: `<h1>Partner offer</h1><a href="/whole" target="_top">Take over</a><button onclick="this.remove()">Done</button>`,
    });
  });
  await page.goto(linkInto("/web-test"));
  const button = webPage(page).getByRole("button", { name: "MfetoBRENLOWRedirect" });
  const isHeard = () => button.evaluate(() => "ReactNativeWebView" in window);
  // The object through which a page talks to the app may come after the button is drawn; a message
  // posted before that would be dropped silently.
  await expect.poll(isHeard).toBe(true);
  await button.evaluate(() => {
    const data = { url: "https://partner.example/offer", handoffString: "OSKADEL" };
    const message = JSON.stringify({ module: "MfetoBRENLOWRedirect", data });
    (window as { ReactNativeWebView?: { postMessage(text: string): void } }).ReactNativeWebView?.postMessage(
      message,
    );
  });
  await expect(webPage(page).getByRole("heading", { name: "Partner offer" })).toBeVisible();
  await webPage(page).getByRole("link", { name: "Take over" }).click();
  // Pressing a button of the offer shows that the link aimed at the whole window hasn't replaced
  // the page.
  await webPage(page).getByRole("button", { name: "Done" }).click();
  await expect(page.getByRole("note")).toContainText("partner.example");
  // The list must match exactly: `/whole` was never asked for, and "OSKADEL" from the message
  // wasn't added to the address.
  expect(asked).toEqual(["https://partner.example/offer"]);
});
