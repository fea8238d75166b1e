/*
 * Opens line pages through links that name no line and checks who is asked to choose one. Dana
 * stands for a customer with a single line, Jane for one with several.
 */
import { renderInApp } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

it.each([
  { link: "wirelessDeviceDetailsPage", shows: "Lumo" },
  { link: "devicePlanOverviewPage", shows: "Unlimited" },
])(
  "$link without a line opens for the customer's only one, and lets others choose",
  async ({ link, shows }) => {
    // Nothing is pressed here: the page must show its content straight after the link.
    const dana = await renderInApp(null, { customer: "dana" });
    await dana.openLink(`native://${link}`);
    await expect.element(dana.getByText(new RegExp(shows)).first()).toBeVisible();

    const jane = await renderInApp(null, { customer: "jane" });
    await jane.openLink(`native://${link}`);
    // Jane has to pick a number before the same content appears.
    await jane.getByRole("button", { name: "(555) 010-0143" }).click();
    await expect.element(jane.getByText(new RegExp(shows)).first()).toBeVisible();
  },
);

// The line chosen on the overview must travel on to the details page, or that page would ask
// again.
it("shows the details of the plan whose line was chosen, without asking again", async () => {
  const app = await renderInApp(null, { customer: "jane" });
  await app.openLink("native://devicePlanOverviewPage");
  await app.getByRole("button", { name: "(555) 010-0143" }).click();
  await app.getByRole("button", { name: "View plan details" }).click();
  await expect.poll(() => app.route().name).toBe("devicePlanDetailsScreen");
  // `last()` takes the latest match, as an earlier screen may still be in the tree.
  await expect.element(app.getByText("Which line?").last()).not.toBeInTheDocument();
  await expect.element(app.getByText(/Unlimited/).last()).toBeVisible();
});
