/*
 * Renders the activity page for sample customers and checks where its quick links lead and when
 * they are missing. The customer decides which homes there are and what state they are in. Absence
 * is asserted only after something else has become visible, since a page that has not been drawn
 * yet would pass as well.
 */
import { renderScreen } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

/**
 * The `ban` of 23 Heron Point Road; a link that ignored the switch of home would carry another
 * one.
 */
const SECOND_HOME = "318851157";

it.each([
  { link: "Speed test", screen: "speedTestLander" },
  { link: "Restart", screen: "RestartRouterScreen" },
  { link: "Groups", screen: "ManageDeviceGroups" },
])("the quick link $link opens its screen for the chosen home", async ({ link, screen }) => {
  const app = await renderScreen("ActivityLanderDashboard", { customer: "noor" });
  await expect.element(app.getByText("See account usage")).toBeVisible();
  await app.getByRole("button", { name: /^907 Larkspur Avenue.*Account/ }).click();
  await app.getByRole("radio", { name: /^23 Heron Point Road/ }).click();

  // Exact, because a name given as a string otherwise matches any button that contains it.
  await app.getByRole("button", { name: link, exact: true }).click();
  await expect.poll(() => app.route()).toMatchObject({ name: screen, params: { ban: SECOND_HOME } });
});

it("names the home once over a page that cannot be loaded", async () => {
  const faults = [{ route: "GET *skeleton-page*", status: 503 }];
  const app = await renderScreen("ActivityLanderDashboard", { customer: "noor", faults });
  await expect.element(app.getByRole("button", { name: "Try again" })).toBeVisible();
  expect(app.getByRole("button", { name: /Account \d+$/ }).elements()).toHaveLength(1);
});

it("has no switcher and nothing to restart for a customer without a home", async () => {
  const app = await renderScreen("ActivityLanderDashboard", { customer: "studio" });
  await expect.element(app.getByRole("button", { name: "Speed test" })).toBeVisible();
  await expect
    .element(app.getByRole("button", { name: /^(Restart|.*Account \d+)$/ }))
    .not.toBeInTheDocument();
});

it("comes back from the speed test to where it was started", async () => {
  const app = await renderScreen("ActivityLanderDashboard", { customer: "jane" });
  await app.getByRole("button", { name: "Speed test" }).click();
  await expect.poll(() => app.route()?.name).toBe("speedTestLander");
  await app.getByRole("button", { name: "Back" }).click();
  await expect.element(app.getByText("See account usage")).toBeVisible();
  // Read once without polling, since the text awaited above already belongs to this page.
  expect(app.route()?.name).toBe("ActivityLanderDashboard");
});

it.each([
  { when: "in an outage", customer: "otto", says: /outage in your area/ },
  { when: "for a suspended home", customer: "wes", home: /^44 Orchard Bend/, says: /internet is suspended/ },
])("says why nothing works, and offers no test or restart $when", async ({ customer, home, says }) => {
  const app = await renderScreen("ActivityLanderDashboard", { customer });
  await expect.element(app.getByText("See account usage")).toBeVisible();
  // Only the row with a `home` switches: wes starts at 310 Mesa Drive, so the suspended home has
  // to be picked first.
  if (home) {
    await app.getByRole("button", { name: /^310 Mesa Drive.*Account/ }).click();
    await app.getByRole("radio", { name: home }).click();
  }
  await expect.element(app.getByText(says)).toBeVisible();
  // Groups has to stay, which also shows that the links are drawn before the other two are found
  // missing.
  await expect.element(app.getByRole("button", { name: "Groups", exact: true })).toBeVisible();
  await expect.element(app.getByRole("button", { name: /^(Speed test|Restart)$/ })).not.toBeInTheDocument();
});
