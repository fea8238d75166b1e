import { expect, test } from "./app";

test("each customer's home page has cards of its own, and a guest sees none of them", async ({
  app,
  page,
}) => {
  const homes = [
    { userId: "jane", shown: ["Welcome, Jane", "Technician visit tomorrow", "184.37", "Last 7 days"] },
    { userId: "omar", shown: ["Welcome, Omar", "Your line is suspended", "128.90"] },
    { userId: "nell", shown: ["Welcome, Nell", "Your first bill is on its way"] },
  ];
  await app.open();
  for (const { userId, shown } of homes) {
    await app.signIn(userId);
    for (const text of shown) await expect(page.getByText(text)).toBeVisible();

    await app.signOut();
    await expect(page.getByText("Welcome to myQuarvel")).toBeVisible();
    for (const text of shown) await expect(page.getByText(text)).toHaveCount(0);
  }
});

test("a card that fails leaves the others alone and comes back", async ({ app, page }) => {
  await page.request.post("/sandbox/failing-cards", { data: { BILL_SUMMARY_CARD: 503 } });
  await app.open();
  await app.signIn("jane");
  await expect(page.getByText("Technician visit tomorrow")).toBeVisible();
  await expect(page.getByText("We can’t load this right now")).toBeVisible();

  await page.request.post("/sandbox/failing-cards", { data: {} });
  await page.getByText("Try again").click();
  await expect(page.getByText("184.37")).toBeVisible();
});

test("closing a bill's web page refreshes the bill and nothing else", async ({ app, page }) => {
  await app.open();
  await app.signIn("jane");
  await expect(page.getByText("184.37")).toBeVisible();
  const requestsFor = async (cardName: string) =>
    (await app.journal("skeleton-page/feed/cards")).filter(({ query }) => query.cardNames === cardName)
      .length;

  await page.getByRole("button", { name: "Make a payment" }).click();
  await expect(page.frameLocator("iframe").getByText("Pay your bill")).toBeVisible();
  await page.getByRole("button", { name: "Close" }).click();
  await expect.poll(() => requestsFor("BILL_SUMMARY_CARD")).toBe(2);
  expect(await requestsFor("TECHNICIAN_VISIT_CARD")).toBe(1);
});
