/*
 * Suspends fixed wireless service from its hub and follows the hub's other ways out: the site's
 * pages, a payment, the payment history and the devices. `openHub` signs in and picks a service by
 * its street, and `chooseVacation` goes on from there to the point where accounts differ: one gets
 * a date to choose, the one past due a payment to make. Where the screen isn't proof enough, the
 * sandbox's journal tells what was really sent.
 */
import { readFile } from "node:fs/promises";
import { type App, expect, test } from "../app";

const button = ({ page }: App, name: string | RegExp) =>
  page.getByRole("button", { name }).filter({ visible: true }).last();
const words = ({ page }: App, text: string | RegExp) => page.getByText(text).filter({ visible: true });

async function openHub(app: App, street: RegExp) {
  await app.openAs("wes", { flagSet: "new" });
  await app.page.getByRole("tab", { name: /Services/ }).click();
  await button(app, street).click();
}

async function chooseVacation(app: App) {
  await button(app, "Suspend service").click();
  await app.page.getByRole("radio", { name: /Vacation/ }).click();
  await button(app, "Continue").click();
}

test("fixed wireless is suspended from its hub once, and hub and row show it", async ({ app, page }) => {
  // The street number may be spelled digit by digit in the button's accessible name, so both forms
  // are accepted.
  await openHub(app, /310 Mesa Drive|3 1 0 Mesa Drive/);
  await button(app, "See cost details").click();
  await expect(page.getByRole("dialog")).toContainText(/Total per month\s*\$50\.00/);
  await button(app, "Close").click();

  await chooseVacation(app);
  await button(app, /Service comes back/).click();
  // Disabled days are passed over, which leaves the last day that the dialog lets the customer
  // choose.
  await page
    .getByRole("dialog")
    .getByRole("button", { name: /day, \w+ \d+/, disabled: false })
    .last()
    .click();
  await button(app, "Continue").click();
  await button(app, "Suspension terms").click();
  await expect(words(app, /pay no monthly charge/)).toBeVisible();
  await button(app, "Close").click();
  await expect(button(app, "Suspend service")).toBeDisabled();
  await page.getByRole("checkbox").click();
  // The account itself tells then.
  await app.haveFaults({ route: "POST */submit-suspension", status: 504, arrives: true });
  await button(app, "Suspend service").click();

  // The download is awaited from before the press, as its event could otherwise be missed.
  const download = page.waitForEvent("download");
  await button(app, "Add to calendar").click();
  const calendar = await readFile(await (await download).path(), "utf8");
  await button(app, "Done").click();
  await expect(words(app, "Suspension scheduled")).toBeVisible();
  await expect(page.getByRole("button", { name: "Suspend service" })).toHaveCount(0);
  await button(app, /^Back$/).click();
  await expect(words(app, /will be suspended from/)).toHaveCount(2);

  const sent = await app.journal("submit-suspension");
  // The request arrived although its answer was a 504, and a second attempt would show here as a
  // second entry.
  expect(sent).toHaveLength(1);
  const [{ requestedDate }] = sent.map(({ body }) => body) as [{ requestedDate: string }];
  // The calendar file has its date without dashes: "2031-05-07T00:00" is cut to "2031-05-07" and
  // becomes "20310507".
  expect(calendar).toContain(`DTSTART;VALUE=DATE:${requestedDate.slice(0, 10).replaceAll("-", "")}`);
});

test("the hub's buttons open the site, and a past-due account is led to its payment", async ({
  app,
  page,
}) => {
  await openHub(app, /312 Mesa Drive|3 1 2 Mesa Drive/);
  for (const [name, path] of [
    ["Change plan", "plan"],
    ["Cancel service", "cancel"],
  ] as const) {
    await button(app, name).click();
    await expect(page.locator(`iframe[src*="${path}"]`)).toBeVisible();
    await button(app, "Close").click();
    // Waiting for the frame to go keeps the next turn from starting over a page that is still
    // closing.
    await expect(page.locator("iframe")).toHaveCount(0);
  }
  await chooseVacation(app);
  await button(app, "Make a payment").click();
  await expect(button(app, /^Swipe to pay/)).toBeVisible();
});

test("the hub's links lead to the account's payments and to the devices", async ({ app, page }) => {
  await openHub(app, /312 Mesa Drive|3 1 2 Mesa Drive/);
  await button(app, "Payment history").click();
  await expect.poll(async () => JSON.stringify(await app.journal("history"))).toContain("541210048");
  await button(app, /^(Back|Close)$/).click();
  await button(app, "Wi-Fi and devices").click();
  await expect(page.getByRole("tab", { name: /Devices/, selected: true })).toBeVisible();
  await expect(button(app, /312 Mesa Drive|3 1 2 Mesa Drive/)).toBeVisible();
});
