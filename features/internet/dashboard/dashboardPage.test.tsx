import { settings } from "@quarvel/core/config";
import { getAppDispatch } from "@quarvel/core/store";
import { selectedInternetAccount, setStatusByBan } from "@quarvel/features/support/state";
import { externalLink } from "@quarvel/frame/navigation/deep-links";
import { LinkType, NativeUrl } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { renderInApp, renderScreen, type Situation } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";

it("tells a customer without home internet, whom a link led here, that there is none", async () => {
  const app = await renderScreen("InternetDashboardPage", { customer: "luis" });
  await expect.element(app.getByRole("heading", { name: "No home internet yet" })).toBeVisible();
  await expect.element(app.getByText("We can’t load this right now")).not.toBeInTheDocument();
});

it("shows a customer without home internet the ended service that a link names", async () => {
  const params = { accountNumber: "541210093" };
  const app = await renderScreen("InternetDashboardPage", { customer: "wes", params });
  getAppDispatch()(selectedInternetAccount());
  await expect.element(app.getByText("This service has ended")).toBeVisible();
});

it("keeps to the home that it was opened for, though its cards don't name one", async () => {
  const params = { accountNumber: "318851157" };
  const faults = [{ route: "*/cards-v2", without: ["ban"] }];
  const app = await renderScreen("InternetDashboardPage", { customer: "noor", params, faults });
  await app.getByText("Data in the last 24 hours").click();
  await expect.poll(() => app.route()).toMatchObject({ params: { landerProps: { ban: "318851157" } } });
});

it.each([
  { letter: "about a home", names: "ban=318851157", home: "318851157" },
  { letter: "that masks the home", names: "accountNumber=****1157", home: "318851157" },
  { letter: "about a phone", names: "accountNumber=004433208", home: "318851140" },
])("a link in a letter $letter opens the home $home, and what leads on from it", async ({ names, home }) => {
  const app = await renderInApp(null, { customer: "noor" });
  await externalLink.open(`${settings.siteUrl}/acctmgmt/deeplink?action=internetDashboard&${names}`);
  await app.getByText("Data in the last 24 hours").click();
  await expect.poll(() => app.route()).toMatchObject({ params: { landerProps: { ban: home } } });
});

it.each([
  { names: "ban=318820417", home: "of somebody else" },
  { names: "accountNumber=****0417", home: "of somebody else, masked" },
  { names: "ban=****", home: "that may be any of theirs" },
])("opens none of the customer's homes by a letter about one $home", async ({ names }) => {
  const app = await renderInApp(null, { customer: "noor" });
  await externalLink.open(`${settings.siteUrl}/acctmgmt/deeplink?action=internetDashboard&${names}`);
  await expect.element(app.getByText("We can't find this home")).toBeVisible();
});

it("opens the first home from a phone's card", async () => {
  const app = await renderInApp(null, { customer: "noor" });
  const url = NativeUrl.INTERNET_DASHBOARD_PAGE;
  urlNavigationHandler.handleNavigate({ type: LinkType.NATIVE, url, inFocus: { ban: "004433208" } });
  await app.getByText("Data in the last 24 hours").click();
  await expect.poll(() => app.route()).toMatchObject({ params: { landerProps: { ban: "318851140" } } });
});

it.each([
  { when: "before its first day", days: 0, says: /It will be suspended from/ },
  { when: "while it lasts", days: 11, says: /Your service resumes on/ },
])("offers to end a suspension $when", async ({ days, says }) => {
  const prepare: Situation["prepare"] = (world) => world.moveClock(days * 24 * 60 * 60 * 1000);
  const followed = vi.spyOn(urlNavigationHandler, "handleNavigate");
  const params = { accountNumber: "541210086" };
  const app = await renderScreen("InternetDashboardPage", { customer: "wes", params, prepare });
  await expect.element(app.getByText(says)).toBeVisible();
  await app.getByRole("button", { name: "End the suspension" }).click();
  expect(followed.mock.lastCall?.[0]).toMatchObject({ url: "/acctmgmt/internet/suspension" });
  await expect.poll(() => app.route().name).toBe("InAppBrowser");
});

it("offers the speed test again once an outage is over that another page had read of", async () => {
  const ban = "318820417";
  const app = await renderScreen("InternetDashboardPage", {
    customer: "jane",
    params: { accountNumber: ban },
  });
  const run = app.getByRole("button", { name: "Run a speed test" });
  await expect.element(run).toBeVisible();
  getAppDispatch()(setStatusByBan({ ban, data: { status: "offline" } }));
  await expect.element(run).not.toBeInTheDocument();
  await app.getByText("Data in the last 24 hours").click();
  await expect.poll(() => app.route().name).not.toBe("InternetDashboardPage");
  await app.getByRole("button", { name: "Back" }).click();
  await expect.element(run).toBeVisible();
});
