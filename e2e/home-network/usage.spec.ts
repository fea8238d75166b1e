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
    await expect(page.getByRole("button", { name: `Open ${device}` })).toBeHidden();
    await press("See usage details");

    await expect(page.getByRole("heading", { name: device, exact: true }).last()).toBeVisible();
    await expect(page.getByRole("radio", { name: "Last 7 days" }).last()).toBeChecked();
  });
}
