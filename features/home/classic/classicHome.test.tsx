import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config";
import { realTimeUpdateService } from "@quarvel/frame/pages/real-time-updates";
import { renderCard, renderInApp, type Situation } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import announceWirelessLogin from "./announceWirelessLogin";

const card = (name: string, situation?: Situation) =>
  renderCard(name, { customer: "jane", flagSet: "legacy", page: "home-skeleton", ...situation });

it("a dismissed message stays away when the messages are loaded again, and the rest are counted anew", async () => {
  const app = await card("welcomeCenterCard");
  await expect.element(app.getByRole("heading", { name: "Jane" })).toBeVisible();
  await app.getByRole("button", { name: /^Dismiss: Your technician/ }).click();
  await expect.element(app.getByText("1 of 2")).toBeVisible();

  await realTimeUpdateService.invokeRefresh("BILL_PAY_STATUS_CHANGED");
  await expect.poll(() => app.journal("/wccards")).toHaveLength(2);
  await expect.element(app.getByText("Updated just now")).toBeVisible();
  expect(app.getByText(/Your technician/).elements()).toEqual([]);
});

it("a past-due bill cannot be dismissed", async () => {
  const app = await card("welcomeCenterCard", { customer: "dana" });
  await expect.element(app.getByRole("button", { name: "Pay now" })).toBeVisible();
  expect(app.getByRole("button", { name: /^Dismiss.*past due/ }).elements()).toEqual([]);
});

it("the greeting stands alone when the messages do not load", async () => {
  const app = await card("welcomeCenterCard", { faults: [{ route: "GET */wccards", status: 404 }] });
  await expect.element(app.getByText("Updated just now")).toBeVisible();
  await expect.element(app.getByRole("heading", { name: "Jane" })).toBeVisible();
});

it("each recommendation is reported once, when it is first in view, and its link opens one page", async () => {
  const sent = vi.spyOn(AnalyticsManager, "sendRNImpression");
  const reported = () =>
    sent.mock.calls
      .filter(([seen]) => seen?.componentName === "For You Card")
      .map(([seen]) => seen?.slotOrder);
  const app = await card("SMR_FOR_YOU_CARD");
  for (const [title, slots] of [
    ["Going abroad?", [1]],
    ["Wi-Fi in every room", [1, 2]],
    ["Going abroad?", [1, 2]],
    ["Bring a friend", [1, 2, 3]],
  ] as const) {
    (await app.getByText(title).findElement()).scrollIntoView({ inline: "center" });
    await expect.poll(reported).toEqual(slots);
  }
  await app.getByRole("button", { name: "Refer a friend" }).click();
  await expect.poll(app.links).toMatchObject([{ url: `${location.origin}/deals/refer` }]);
});

it.each([
  { customer: "jane", bodies: [{ accountNumber: "004417285" }] },
  { customer: "ravi", bodies: [] },
  { customer: "omar", bodies: [] },
])("the sign-in of $customer is announced with $bodies", async ({ customer, bodies }) => {
  const app = await renderInApp(null, { customer, flagSet: "legacy" });
  await announceWirelessLogin();
  expect((await app.journal(API_ROUTES.WEB_MGMT.init)).map(({ body }) => body)).toEqual(bodies);
});
