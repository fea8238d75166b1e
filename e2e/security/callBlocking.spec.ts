/*
 * Changes what happens to a son's spam calls in two generations of the app, then looks for the
 * change on other pages. In the first test a radio saves at once and is read again after a swipe
 * and a reload; in the second a sheet needs its own Save.
 */
import { type App, expect, test } from "../app";

const button = ({ page }: App, name: string | RegExp) => page.getByRole("button", { name, exact: true });

async function openTheosPhone(app: App) {
  await app.openAccount();
  await app.page.getByText("Mobile security", { exact: true }).click();
  await button(app, /^Theo/).click();
}

test("a son's spam calls go to voicemail: the choice survives a swipe and a reload, and the account page follows", async ({
  app,
  page,
}) => {
  await app.openAs("jane");
  await openTheosPhone(app);
  const voicemail = page.getByRole("radio", { name: "Voicemail" });
  await voicemail.click();
  await expect(page.getByText("Your choice is saved")).toBeVisible();
  await page.getByRole("tab", { name: /^Jane/ }).click();
  // Jane's line still blocks, so the choice went to Theo's alone. More than one radio can bear
  // this name, hence first().
  await expect(page.getByRole("radio", { name: "Block" }).first()).toBeChecked();
  await page.getByRole("tab", { name: /^Theo/ }).click();
  await expect(voicemail).toBeChecked();

  await button(app, "Back").last().click();
  await button(app, "Back").last().click();
  await expect(page.getByText(/Advanced protection is off$/)).toBeVisible();
  // A reload drops what the page held in memory, so the choice must come back from elsewhere.
  await page.reload();
  await openTheosPhone(app);
  await expect(voicemail).toBeChecked();
});

test("in the older dashboard a sheet blocks a son's spam calls, and the home page's card follows", async ({
  app,
  page,
}) => {
  await app.openAs("jane", { flagSet: "legacy" });
  await button(app, "Manage security").click();
  // The arrow key moves the carousel on from the line it opens with.
  await page.getByTestId("carousel_Container").getByRole("group").press("ArrowRight");
  await button(app, /^Spam calls Allow/).click();
  await page.getByRole("radio", { name: /^Block/ }).click();
  await button(app, "Save").click();
  await expect(button(app, /^Spam calls Block/)).toBeVisible();
  await button(app, "Back").last().click();
  await expect(page.getByText("Spam and fraud calls are blocked on all your lines.")).toBeVisible();
});
