/*
 * Pays the bill of a suspended home from that home's own card and expects the same card to read as
 * connected. The card is found by its address, since its status changes during the test.
 */
import { expect, test } from "../app";

test("a home that is suspended for its bill works again once that is paid from its card", async ({
  app,
  page,
}) => {
  await app.openAs("wes");
  await page.getByRole("tab", { name: "Services" }).click();
  const home = page.getByTestId("container_servicesCardContainer").filter({ hasText: "44 Orchard Bend" });
  await expect(home.getByText("Suspended")).toBeVisible();

  await home.getByRole("button", { name: "Make a payment" }).click();
  await page.getByRole("button", { name: /^Swipe to/ }).press("Enter");
  await page.getByRole("button", { name: "Done" }).click();

  await expect(home.getByRole("button", { name: /connected$/ })).toBeVisible();
  await expect(home.getByText("Suspended")).toHaveCount(0);
});
