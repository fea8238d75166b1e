/*
 * Drives the home page in a browser against the sandbox, which the tests steer by posts to its
 * `/sandbox` addresses. The checks follow what a customer sees, and where the screen can't tell
 * which data was fetched, the journal of requests does. The failing card is set up before signing
 * in, since the first load must already meet it.
 */
import { expect, test } from "./app";

test("each customer's home page has cards of its own, and a guest sees none of them", async ({
  app,
  page,
}) => {
  const homes = [
    { userId: "jane", shown: ["Welcome, Jane", "Technician visit tomorrow", "184.37", "Last 7 days"] },
    { userId: "omar", shown: ["Welcome, Omar", "Your line is suspended", "110.12"] },
    { userId: "nell", shown: ["Welcome, Nell", "Your first bill is on its way"] },
  ];
  await app.open();
  for (const { userId, shown } of homes) {
    await app.signIn(userId);
    // Uses `first()` because a text may stand in more than one place, and a visibility check fails
    // on several matches.
    for (const text of shown) await expect(page.getByText(text).first()).toBeVisible();

    await app.signOut();
    await expect(page.getByText("Welcome to myQuarvel")).toBeVisible();
    for (const text of shown) await expect(page.getByText(text)).toHaveCount(0);
  }
});

test("a card that fails leaves the others alone and comes back", async ({ app, page }) => {
  await page.request.post("/sandbox/failing-cards", { data: { BILL_AND_PAYMENT_CARD: 503 } });
  await app.openAs("jane", { flagSet: "legacy" });
  await expect(page.getByText("Order on its way")).toBeVisible();
  await expect(page.getByText("We can’t load this right now")).toBeVisible();

  // An empty object clears the failure; otherwise the retry would meet the same 503.
  await page.request.post("/sandbox/failing-cards", { data: {} });
  await page.getByText("Try again").click();
  await expect(page.getByText("184.37")).toBeVisible();
});

test("closing a bill's web page refreshes what depends on the bill and nothing else", async ({
  app,
  page,
}) => {
  await app.openAs("omar");
  await page.goto("/acctmgmt/deeplink?action=BillPayment");
  await expect(page.frameLocator("iframe").getByRole("heading", { name: "Pay your bill" })).toBeVisible();
  await expect(page.getByText("See bill details")).toBeAttached();
  // The card's name is the third part of an id split at colons, so "a:b:NAME" gives "NAME".
  // Sorting makes the order in which the requests arrive irrelevant.
  const refreshed = async () =>
    (await app.journal("/pages/card")).map(({ query }) => query.cardId?.split(":")[2]).sort();
  const pagesRead = async () =>
    (await app.journal("/pages/page")).filter(({ query }) => query.pageIndex === "0").length;
  const readBefore = await pagesRead();

  await page.getByRole("button", { name: "Close" }).click();
  // A payment may end a suspension, which the usage and the devices show.
  const dependent = ["HOME_BILL_AND_PAYMENT_SUMMARY_CARD", "HOME_DEVICE_GROUPS_CARD", "HOME_USAGE_WIDGET"];
  await expect.poll(refreshed).toEqual(["ALERTS_CARD", ...dependent]);
  expect(await pagesRead()).toBe(readBefore);
});
