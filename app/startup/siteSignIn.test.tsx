import { appConfig } from "@quarvel/core/config";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { SESSION_COOKIE, type SessionClaims } from "@quarvel/core/config/session";
import { cookieService, network } from "@quarvel/core/network";
import { onSessionEnd } from "@quarvel/core/session";
import { loginModule } from "@quarvel/frame/login/module";
import type { UserProfileAccounts } from "@quarvel/frame/login/types";
import { LinkType } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { webNavigation } from "@quarvel/frame/web/web-navigation";
import { jar } from "@quarvel/platform/cookies";
import { host } from "@quarvel/platform/host";
import {
  type Bench,
  holdRequests,
  hurry,
  hurryUntil,
  renderInApp,
  renderScreen,
  takeOverTimers,
  untilQuiet,
} from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";
import { page } from "vitest/browser";

const site = () => page.frameLocator(page.getByTitle("Web page"));
const openSite = (url: string) =>
  webNavigation.navigateToWebView({ link: { type: LinkType.URL, url, redirectionType: "BRENLOW" } });

const ASSOCIATIONS = API_ROUTES.USER_PROFILE.userProfileAccountAssociations;

async function whoAmI() {
  const answer = await network.sendRequest<UserProfileAccounts>(appConfig.brenlowBaseUrl, ASSOCIATIONS, {
    outlivesSession: true,
  });
  return answer.payload.profile?.firstName;
}

it.each([
  {
    when: "closes it",
    leave: () => rootNavigation.goBack(),
    faults: [{ route: "GET *user-accounts-info*", delayMs: 1500, times: 1 }],
  },
  {
    when: "goes on to a page of the app",
    leave: () => rootNavigation.navigate("MessageCenterMainScreen"),
    faults: [],
  },
  {
    when: "closes it while the accounts can't be told",
    leave: () => rootNavigation.goBack(),
    faults: [{ route: "GET *user-accounts-info*", status: 503, times: 2 }],
  },
  {
    when: "closes it while the accounts' answer is cut off",
    leave: () => rootNavigation.goBack(),
    faults: [{ route: "GET *user-accounts-info*", body: '{"firstName": "Lu', times: 2 }],
  },
])(
  "has the customer's own session back once somebody else has signed in on a page of the site and $when",
  async ({ leave, faults }) => {
    const app = await renderInApp(null, { customer: "jane" });
    await signInOnSite(app, "/support/understand-your-bill", "See your bill");
    const forget = vi.fn();
    onTestFinished(onSessionEnd(forget));
    await app.haveFaults(...faults);
    leave();
    const show = vi.fn();
    network.sendRequest(appConfig.brenlowBaseUrl, ASSOCIATIONS).then(show, () => {});
    network.sendRequest(appConfig.brenlowBaseUrl, "msapi/change", { requestMethod: "POST" }).catch(() => {});
    await expect.poll(whoAmI, { timeout: 30_000 }).toBe("Jane");
    await expect.poll(loginModule.isLoggedIn).toBe(true);
    expect(loginModule.getAccountInfo()?.firstName).toBe("Jane");
    // What was loaded in between was Luis's: nobody saw it, and nothing of his was changed.
    expect(forget).toHaveBeenCalledOnce();
    expect(show).not.toHaveBeenCalled();
    expect(await app.journal("msapi/change")).toEqual([]);
  },
);

it("takes the session back from the next page of the site, too, opened before the accounts had told whose it is", async () => {
  const app = await renderInApp(null, { customer: "jane" });
  await signInOnSite(app, "/support/understand-your-bill", "See your bill");
  const answer = holdRequests("user-accounts-info");
  rootNavigation.goBack();
  openSite("/support/internet");
  await expect.element(site().getByText(/^Signed in as Luis/)).toBeVisible();
  answer();
  await expect.poll(whoAmI, { timeout: 30_000 }).toBe("Jane");
  await expect.poll(loginModule.isLoggedIn).toBe(true);
  expect(app.route().name).toBe("Start");
});

it("reads anew what was held back until the accounts told that the customer has signed in on the site herself", async () => {
  takeOverTimers();
  const app = await renderInApp(null, { customer: "jane" });
  openSite("/support/understand-your-bill");
  await expect.element(site().getByRole("link", { name: "See your bill" })).toBeVisible();
  await changeClaims({ sid: "another" });
  await app.haveFaults({ route: "GET *user-accounts-info*", status: 503 });
  rootNavigation.goBack();
  rootNavigation.navigate("NotificationSettings");
  await expect.element(app.getByRole("button", { name: "Try again" })).toBeVisible();
  await app.haveFaults();
  await hurryUntil(() => app.getByRole("switch").elements().length > 0);
});

it.each([
  { session: "has written the session anew", claims: { iat: 1 }, asksAgain: false },
  { session: "doesn't tell which sign-in the session came of", claims: { sid: undefined }, asksAgain: true },
])("nobody waits for the accounts where the site $session", async ({ claims, asksAgain }) => {
  takeOverTimers();
  const app = await renderInApp(null, { customer: "jane" });
  webNavigation.navigateToWebView({ link: { type: LinkType.URL, url: "/support/understand-your-bill" } });
  await expect.element(site().getByRole("link", { name: "See your bill" })).toBeVisible();
  await changeClaims(claims);
  await app.haveFaults({ route: "GET *user-accounts-info*", status: 503 });
  const questions = async () => (await app.journal("user-accounts-info")).length;
  const before = await questions();
  rootNavigation.goBack();
  await expect.poll(questions).toBeGreaterThan(before);
  network.sendRequest(appConfig.brenlowBaseUrl, "msapi/change", { requestMethod: "POST" }).catch(() => {});
  await expect.poll(() => app.journal("msapi/change")).toHaveLength(1);
  await hurry(5000);
  const afterFirst = await questions();
  await hurry(20_000);
  expect((await questions()) > afterFirst).toBe(asksAgain);
});

it("whoever pays on a page of the site in another customer's app keeps that page, and their bill doesn't show behind it", async () => {
  const app = await renderScreen("MainPage", { customer: "jane" });
  await expect.element(app.getByText("$184.37")).toBeVisible();
  await signInOnSite(app, "/prepaid", "Add money");
  await site()
    .getByRole("button", { name: /^Refill for a month/ })
    .click();
  const thanks = site().getByText(/next month is paid/);
  await expect.element(thanks).toBeVisible();
  await untilQuiet();
  await expect.element(thanks).toBeVisible();

  await app.haveFaults({ route: "GET *user-accounts-info*", status: 503 });
  rootNavigation.goBack();
  await expect.element(app.getByText("$184.37")).toBeVisible();
  expect(app.getByText(/902114377/).elements()).toEqual([]);
});

it("whoever signs in on a later page of the site keeps it where the cookies don't tell of it", async () => {
  const app = await renderInApp(null, { customer: "jane" });
  openSite("/support/internet");
  await expect.element(site().getByText(/^Signed in as Jane/)).toBeVisible();
  rootNavigation.goBack();
  await untilQuiet();
  await signInOnSite(app, "/prepaid", "Add money");
  await changeClaims({ sid: undefined });
  await loginModule.refreshAccountInfo();
  await untilQuiet();
  await expect.element(site().getByText(/^Signed in as Luis/)).toBeVisible();
});

/** Luis signs in where Jane's session has ended. */
async function signInOnSite(app: Bench, url: string, wayOn: string) {
  // The phone keeps her sign-in, as if it had been typed.
  await host.bridge.refresh(loginModule.getCredentials());
  openSite(url);
  const leadOn = site().getByRole("link", { name: wayOn });
  await expect.element(leadOn).toBeVisible();
  await app.control("session-end");
  await leadOn.click();
  await site().getByLabelText("User ID").fill("luis");
  await site().getByLabelText("Password").fill("quarvel");
  await site().getByRole("button", { name: "Sign in" }).click();
  await expect.element(site().getByText(/^Signed in as Luis/)).toBeVisible();
}

async function changeClaims(changes: Partial<SessionClaims>) {
  const url = appConfig.brenlowBaseUrl;
  const [claims = "", secret] = (await cookieService.get(SESSION_COOKIE, url)).split(".");
  const value = `${btoa(JSON.stringify({ ...JSON.parse(atob(claims)), ...changes }))}.${secret}`;
  await jar.set(url, { name: SESSION_COOKIE, value });
}
