/*
 * Checks the data usage screens in two ways. The first tests go from the gateway's totals to a
 * device and on to its own usage, and expect the chosen range to come along. The others read three
 * totals on the gateway's page, switch the flags, and expect the same figures on the activity tab,
 * in time zones where the local date differs from the UTC date.
 */
import { expect, test } from "../app";

for (const { customer, flagSet, device } of [
  { customer: "jane", flagSet: "new", device: "Work laptop" },
  { customer: "ravi", flagSet: "legacy", device: "Laptop" },
] as const) {
  test(`in ${flagSet} the lander's usage leads to a device, and on to that device's usage`, async ({
    app,
    page,
  }) => {
    const press = (name: string | RegExp) => page.getByRole("button", { name }).last().click();
    await app.openAs(customer, { flagSet });
    await page.getByRole("tab", { name: "Devices" }).click();
    await press("Gateway Online");
    await press("See usage details");
    await page.getByRole("radio", { name: "Last 7 days" }).last().click();
    await press(`Open ${device}`);
    // The old page has a "See usage details" button too, so it must be out of sight before the
    // next press.
    await expect(page.getByRole("button", { name: `Open ${device}` })).toBeHidden();
    await press("See usage details");

    await expect(page.getByRole("heading", { name: device, exact: true }).last()).toBeVisible();
    // The range was chosen once, on the gateway's page, and must still hold here.
    await expect(page.getByRole("radio", { name: "Last 7 days" }).last()).toBeChecked();
  });
}

// At these hours the customer's day is not the day in UTC.
for (const { timezoneId, time } of [
  { timezoneId: "America/Los_Angeles", time: "22:30:00-08:00" },
  { timezoneId: "Asia/Tokyo", time: "06:30:00+09:00" },
]) {
  // 22:30 in Los Angeles is 06:30 UTC on the next day, and 06:30 in Tokyo is 21:30 UTC on the day
  // before. A total cut at UTC midnight would thus cover another day.
  test.describe(timezoneId, () => {
    test.use({ timezoneId });

    test("the gateway's page has the totals of the activity tab", async ({ app, page }) => {
      const press = (name: string | RegExp) => page.getByRole("button", { name }).last().click();
      const choose = (name: string) => page.getByRole("radio", { name }).last().click();
      const shown = (testId: string | RegExp) => page.getByTestId(testId).filter({ visible: true }).last();
      async function onGatewayPage() {
        const total = shown(/totalUsage/);
        await expect(total).toHaveText(/^[\d.]+ [MGT]B$/);
        // The other tab may write the unit without a space, so "1.2 GB" becomes a pattern that
        // also accepts "1.2GB".
        return new RegExp(`^${(await total.innerText()).replace(" ", " ?")}$`);
      }
      const to = `${new Date().getFullYear() + 1}-01-12T${time}`;
      // The sandbox and the browser get the same moment before the app opens; if they differed,
      // they would disagree on what today is.
      await page.request.post("/sandbox/clock", { data: { to } });
      await page.clock.setSystemTime(to);
      await app.openAs("jane", { flagSet: "new" });

      await page.getByRole("tab", { name: "Devices" }).click();
      await press("Gateway Online");
      await press("See usage details");
      await expect(page.getByRole("heading", { name: "By device" })).toBeVisible();
      const week = await onGatewayPage();
      await choose("Billing cycle");
      const cycle = await onGatewayPage();
      await press("Select dates");
      await page.getByRole("checkbox", { name: /Today$/ }).click();
      await press("Save");
      const today = await onGatewayPage();

      // The activity tab takes the place of the devices tab.
      await app.haveFlags({ flagSet: "newest" });
      await page.goto("/");
      await page.getByRole("tab", { name: "Controls" }).click();
      await press(/^Internet.* in 7 days/);
      await expect(shown("dataUsageTotal")).toHaveText(week);
      // Pairs the activity tab's name for a range with the total read earlier: Current bill goes
      // with Billing cycle.
      for (const [range, total] of Object.entries({ "Current bill": cycle, Today: today })) {
        await press(/^Time range/);
        await choose(range);
        await press("Save");
        await expect(shown("dataUsageTotal")).toHaveText(total);
      }
    });
  });
}
