/*
 * Runs the internet page in a browser against a network whose answers can be spoilt, and checks
 * that it stays useful when the feed or the account data lag behind. Each test opens the page
 * through hubWith, then changes the store or the answers to play out a later moment.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppDispatch } from "@quarvel/core/store";
import {
  type InternetService,
  setAccountServicesList,
  setSelectedInternetIndex,
} from "@quarvel/features/internet/details";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { renderScreen } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import { page } from "vitest/browser";

const accountNumber = "541210031";

/**
 * Without an answer no fault is set and the feed comes as usual. With one, only the first feed
 * request gets it, so a retry meets the normal feed. Fields in service replace the default number
 * and cost lines.
 */
const hubWith = (answer?: { status: number; body?: string }, service: InternetService = {}) =>
  renderScreen("internetHubPage", {
    customer: "wes",
    faults: answer && [{ route: "GET */feed", times: 1, ...answer }],
    // The line has no type, which is enough here: the total counts it whatever its group.
    async prepare() {
      const costLines = [{ lineName: "Velora", linePrice: 65 }];
      getAppDispatch()(setAccountServicesList([{ accountNumber, costLines, ...service }]));
      getAppDispatch()(setSelectedInternetIndex(0));
    },
  });

it("can change the plan without a feed, and has the rest on the next try", async () => {
  // Only the first navigation is swallowed, which keeps the test on the page after the button is
  // pressed.
  const followed = vi.spyOn(nativeFlowNavigationHandler, "navigate").mockImplementationOnce(vi.fn());
  // An empty object counts as a failed feed even with status 200, so the page shows its warning
  // and the link to try again.
  const app = await hubWith({ status: 200, body: "{}" });
  await app.getByRole("button", { name: "Change plan" }).click();
  expect(followed.mock.lastCall?.[0]).toMatchObject({ accountNumber, url: "/acctmgmt/internet/plan" });
  await app.getByText("Try again").click();
  await expect.element(app.getByText("Monthly cost")).toBeVisible();
});

it("takes a null of the feed for a missing field", async () => {
  // Default values in the components step in for undefined but not for null, so this would break
  // if nulls reached them.
  const body = JSON.stringify({ costEyebrow: "Cost", costModal: null, changePlanAction: null });
  const app = await hubWith({ status: 200, body });
  await expect.element(app.getByText("$65.00")).toBeVisible();
});

it("opens the site for the home that is shown, which it cancels there, once the site knows it", async () => {
  const app = await hubWith({ status: 200, body: "{}" });
  // Swaps the account after the page has opened, so the site has to get the one now shown and not
  // the one from the start.
  getAppDispatch()(setAccountServicesList([{ accountNumber: "541210055" }]));
  getAppDispatch()(setSelectedInternetIndex(0));
  const route = `POST ${API_ROUTES.ACCOUNT_INFOCUS.webApi}`;
  // Spoils the request that tells the site which account is in focus: 503 for two requests, and a
  // delay of 1.5 seconds. The first press therefore ends in an offer to try again.
  await app.haveFaults({ route, status: 503, times: 2 }, { route, delayMs: 1500 });
  await app.getByRole("button", { name: "Cancel service" }).click();
  await app.getByRole("button", { name: "Try again" }).click();
  const site = page.frameLocator(page.getByTitle("Web page"));
  await expect.element(site.getByText(/Account 541210055/)).toBeVisible();
});

it("offers no second suspension while the account doesn't tell of the first, and does after it has ended", async () => {
  const service = { accountNumber, internetType: "WBB" as const };
  const app = await hubWith(undefined, service);
  const press = (name: string | RegExp) => app.getByRole("button", { name }).last().click();
  // A locator looks the button up anew at each use, so it can serve before, during and after the
  // suspension.
  const offer = app.getByRole("button", { name: "Suspend service" });
  await offer.click();
  await app.getByRole("radio", { name: /Vacation/ }).click();
  await press("Continue");
  await expect.element(app.getByText("How long will you be away?")).toBeVisible();
  await press("Continue");
  await app.getByRole("checkbox", { name: /^I agree/ }).click();
  await press("Suspend service");
  await expect.element(app.getByRole("button", { name: "Add to calendar" })).toBeVisible();
  rootNavigation.navigate("internetHubPage");
  // Has to be awaited first, because the query after it looks just once and would also find
  // nothing on a page not yet drawn.
  await expect.element(app.getByText("It can take a while to show.")).toBeVisible();
  expect(offer.query()).toBeNull();

  // The account now tells of the suspension itself, and its own text takes the place of the
  // interim message. Once the details are gone again, the offer returns.
  const told = { status: "SUSPENDED" as const, isVoluntary: true, description: "Until March 5" };
  getAppDispatch()(setAccountServicesList([{ ...service, statusDetails: told }]));
  await expect.element(app.getByText("Until March 5")).toBeVisible();
  getAppDispatch()(setAccountServicesList([service]));
  await expect.element(offer).toBeVisible();
});
