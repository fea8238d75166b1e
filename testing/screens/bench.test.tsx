import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { templateRegistry } from "@quarvel/frame/pages/page-builder/registry";
import { announce } from "@quarvel/platform/accessibility";
import { Text } from "react-native";
import { expect, it } from "vitest";
import { renderBuilderCard, renderCard, renderInApp, renderScreen } from ".";

it("shows a screen under its header, to one customer after the other", async () => {
  const app = await renderScreen("accountLanderStackScreen", { customer: "jane" });
  await expect.element(app.getByRole("heading", { name: "Account" })).toBeVisible();
  await expect.element(app.getByText(/004417285/).first()).toBeVisible();

  await app.signIn("ravi");
  await expect.element(app.getByText(/318845902/).first()).toBeVisible();
  expect(app.getByText(/004417285/).query()).toBeNull();

  await app.getByRole("button", { name: "Back" }).click();
  expect(app.route().name).toBe("Start");
});

it("leaves nothing of a test to the next one", async () => {
  const Flag = () => <Text>{useFeatureFlagEnabled("SVC_NEW_NOTIFICATIONS_SCREEN") ? "On" : "Off"}</Text>;
  const first = await renderInApp(<Flag />, {
    customer: "jane",
    flags: { SVC_NEW_NOTIFICATIONS_SCREEN: false },
    faults: [{ route: "GET /signin", status: 503 }],
  });
  await expect.element(first.getByText("Off", { exact: true })).toBeVisible();
  expect((await fetch("/signin")).status).toBe(503);

  const second = await renderInApp(<Flag />);
  await expect.element(second.getByText("On", { exact: true })).toBeVisible();
  expect(await second.journal("/signin")).toEqual([]);
  expect((await fetch("/signin")).status).toBe(200);
});

it("finds things also when words have gone that a former test left with the screen reader", async () => {
  announce("Two addresses");
  await expect.poll(() => document.body.textContent).toContain("Two addresses");
  const app = await renderInApp(<Text>Hello</Text>);
  announce("");
  await expect.element(app.getByText("Hello")).toBeVisible();
});

it("draws a card of a skeleton page alone, and tells where it leads", async () => {
  const app = await renderCard("SHOP_ENTRY_CARD", { page: "home-unauth-skeleton" });
  await app.getByRole("button").first().click();
  expect(app.links()).toHaveLength(1);
  expect((await app.journal("/cards")).map(({ query }) => query.cardNames)).toEqual(["SHOP_ENTRY_CARD"]);
});

it("draws a card of the page builder with the sandbox's data", async () => {
  templateRegistry.registerCard("DATA_PACK_CARD", ({ template }: { template: string }) => (
    <Text>{template}</Text>
  ));
  const app = await renderBuilderCard("DATA_PACK_CARD", { customer: "jane" });
  await expect.element(app.getByText("server_driven_ui")).toBeVisible();
});
