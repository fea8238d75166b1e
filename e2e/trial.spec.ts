/*
 * Three browser journeys take a trial from the first offer to the dashboard: for a visitor, for a
 * visitor with the legacy flags, and for a signed-in customer. They share the form step in
 * register, which expects the form to be in front already and leaves the app after Continue. The
 * last journey also reads the app's journal of requests, then what the page has stored, to see
 * what is left after signing out.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { type App, expect, test } from "./app";
import { found, inStorage, inStore } from "./keptData";

/**
 * The name must match whole and in the same case, so "Next" does not hit a longer label. Where
 * several buttons fit, the last in the document is taken.
 */
const press = ({ page }: App, name: string) => page.getByRole("button", { name, exact: true }).last().click();
/**
 * Without exact, the name is matched as a part of the label and regardless of case.
 */
const fill = ({ page }: App, name: string, text: string) =>
  page.getByRole("textbox", { name }).last().fill(text);

async function register(app: App) {
  await fill(app, "First name", "Maya");
  await fill(app, "Last name", "Torres");
  await fill(app, "Phone number", "(555) 010-0199");
  await fill(app, "Email", "maya@mail.example");
  // A beginning is enough here: the full address is then chosen from a suggestion, which is a
  // button named with street, city and code.
  await fill(app, "Street address", "88 map");
  await press(app, "88 Maple Row, Raleigh, NC 27608");
  await press(app, "Continue");
  await expect(app.page.getByText("Raleigh, NC 27608")).toBeVisible();
}

test("a visitor tries the network, and after a restart the dashboard stands in the home tab's place", async ({
  app,
  page,
}) => {
  await app.open();
  await page.getByText("Start your trial").click();
  await press(app, "Start your trial");
  await press(app, "Which phones can join?");
  await expect(page.getByText(/^Any unlocked phone/)).toBeVisible();
  await press(app, "Close");
  await press(app, "Continue");
  await register(app);
  await page.getByRole("link", { name: "terms of the trial" }).click();
  await expect(page.frameLocator("iframe").getByRole("heading", { name: "Network trial" })).toBeVisible();
  await press(app, "Close");
  await press(app, "Confirm");
  // "Next" stands twice because two steps follow one another with the same label; the presses are
  // awaited in turn.
  for (const label of ["Next", "Next", "Install the eSIM"]) await press(app, label);
  await expect(page.getByText("You're on our network")).toBeVisible();
  await press(app, "Go to your trial");
  await expect(page.getByRole("heading", { name: "30 days left" })).toBeVisible();

  await page.getByRole("tab", { name: "Home" }).click();
  await expect(page.getByText("Your Quarvel trial")).toBeVisible();
  await page.reload();
  await expect(page.getByRole("heading", { name: "30 days left" })).toBeVisible();
  // This is not the number typed in register, which ends in 0199.
  await expect(page.getByText("(555) 010-0377")).toBeVisible();
});

test("a visitor of the older look pauses before the last step and goes on there", async ({ app, page }) => {
  // Flags and the skipped first run are set before the first page load, so that the app starts
  // with them.
  await app.haveFlags({ flagSet: "legacy" });
  await app.skipFirstRun();
  await page.goto("/");
  await press(app, "Try Quarvel");
  await press(app, "Start your trial");
  await register(app);
  for (const label of ["Confirm", "Show me", "Next"]) await press(app, label);
  await expect(page.getByText("Let your phone add the line")).toBeVisible();
  await press(app, "Back");
  await expect(page.getByText("Stay on Wi-Fi")).toBeVisible();
  await press(app, "Close");

  await press(app, "Try Quarvel");
  // The journey was closed before its last step, and the same entry now leads to that step instead
  // of the form.
  await expect(page.getByText("One step left")).toBeVisible();
  await press(app, "Install the eSIM");
  await press(app, "Go to your trial");
  await expect(page.getByText("30 days left")).toBeVisible();
  await page.reload();
  await expect(page.getByText("30 days left")).toBeVisible();
  await press(app, "Profile");
  await expect(page.getByRole("button", { name: "Sign in" })).toBeVisible();
});

test("a customer without wireless begins a trial in the shop, and it stays on the phone when they leave", async ({
  app,
  page,
}) => {
  await app.openAs("ravi");
  await page.getByRole("tab", { name: "Shop" }).click();
  await page.getByTestId("PromoCard_ShopLanderV2PromoCarousel").first().click();
  await press(app, "Start your trial");
  await press(app, "Continue");
  await register(app);
  for (const label of ["Confirm", "Next", "Next", "Install the eSIM"]) await press(app, label);
  await expect(page.getByText("You're on our network")).toBeVisible();
  const accountRequests = await app.journal(API_ROUTES.USER_ACCOUNTS_INFO.userAccountsInfoApiV2);
  // at(-1) takes the latest request. Had there been none, the value would be undefined, which
  // toMatch rejects, so an empty journal fails too.
  expect(accountRequests.at(-1)?.headers["tryquarvel-ban"]).toMatch(/^\d{9}$/);
  await press(app, "Close");

  await app.signOut();
  // \D* allows any non-digits or none between the groups, so both "(555) 010-0199" and
  // "5550100199" would be found.
  const typed = [/Maya/, /Torres/, /555\D*010\D*0199/, /maya@mail/, /Maple Row/];
  expect(found(typed, [...(await inStore(page)), ...(await inStorage(page))])).toEqual([]);
  await expect(page.getByText("30 days left")).toBeVisible();
});
