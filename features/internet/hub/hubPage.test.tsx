import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppDispatch } from "@quarvel/core/store";
import { setAccountServicesList, setSelectedInternetIndex } from "@quarvel/features/internet/details";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { renderScreen } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import { page } from "vitest/browser";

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

it("opens the site for the home that is shown, which it cancels there, once the site knows it", async () => {
  const app = await hubWith({ status: 200, body: "{}" });
  getAppDispatch()(setAccountServicesList([{ accountNumber: "541210055" }]));
  getAppDispatch()(setSelectedInternetIndex(0));
  const route = `POST ${API_ROUTES.ACCOUNT_INFOCUS.webApi}`;
  await app.haveFaults({ route, status: 503, times: 1 }, { route, delayMs: 1500 });
  await app.getByRole("button", { name: "Cancel service" }).click();
  await app.getByRole("button", { name: "Try again" }).click();
  const site = page.frameLocator(page.getByTitle("Web page"));
  await expect.element(site.getByText(/Account 541210055/)).toBeVisible();
});
