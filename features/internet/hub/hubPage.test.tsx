import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppDispatch } from "@quarvel/core/store";
import { setAccountServicesList, setSelectedInternetIndex } from "@quarvel/features/internet/details";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { renderScreen } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";

const accountNumber = "541210031";

const hubWith = (answer: { status: number; body?: string }) =>
  renderScreen("internetHubPage", {
    customer: "wes",
    faults: [{ route: "GET */feed", times: 1, ...answer }],
    async prepare() {
      const costLines = [{ lineName: "Velora", linePrice: 65 }];
      getAppDispatch()(setAccountServicesList([{ accountNumber, costLines }]));
      getAppDispatch()(setSelectedInternetIndex(0));
    },
  });

it("can change the plan without a feed, and has the rest on the next try", async () => {
  const followed = vi.spyOn(nativeFlowNavigationHandler, "navigate").mockImplementationOnce(vi.fn());
  const app = await hubWith({ status: 200, body: "{}" });
  await app.getByRole("button", { name: "Change plan" }).click();
  expect(followed.mock.lastCall?.[0]).toMatchObject({ accountNumber, url: "/acctmgmt/internet/plan" });
  await app.getByText("Try again").click();
  await expect.element(app.getByText("Monthly cost")).toBeVisible();
});

it("takes a null of the feed for a missing field", async () => {
  const body = JSON.stringify({ costEyebrow: "Cost", costModal: null, changePlanAction: null });
  const app = await hubWith({ status: 200, body });
  await expect.element(app.getByText("$65.00")).toBeVisible();
});

it("puts the home that is shown in focus for the site, which cancels that one", async () => {
  const app = await hubWith({ status: 200, body: "{}" });
  await app.getByRole("button", { name: "Cancel service" }).click();
  await expect.poll(() => app.route().name).toBe("InAppBrowser");
  expect(await app.journal(API_ROUTES.ACCOUNT_INFOCUS.webApi)).toMatchObject([{ body: { accountNumber } }]);
});
