/*
 * Runs the account page, the settings and two of their cards inside a rendered app, and checks
 * what a customer or a guest sees and where a press leads. Most tests render a screen, set faults
 * or spies, act, and then wait for the outcome. Faults stay in force until haveFaults is called
 * without arguments, and this order matters: set too early, a fault would also hit the page's
 * first load.
 */
import { AnalyticsManager, AnalyticsMORVASK } from "@quarvel/core/analytics";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { SkeletonPageProvider } from "@quarvel/frame/pages/skeleton-page/context";
import { holdRequests, renderInApp, renderScreen, untilQuiet } from "@quarvel/testing/screens";
import type { ReactElement } from "react";
import { View } from "react-native";
import { afterEach, describe, expect, it, vi } from "vitest";
import AccountLanderBanInFocusCard from "./lander/AccountLanderBanInFocusCard";
import { AccountsSkeleton } from "./lander/AccountsSkeleton";
import AccountSettingsAndOptionsSectionCard from "./settings/AccountSettingsAndOptionsSectionCard";

// Spies sit on shared objects such as urlNavigationHandler, so one left in place would carry its
// replaced behaviour and its calls into the next test.
afterEach(() => vi.restoreAllMocks());

describe("the account page", () => {
  it("follows the service that is chosen, and offers the lock for a wireless one alone", async () => {
    const app = await renderScreen("accountLanderStackScreen", { customer: "jane" });
    await expect.element(app.getByText("Account 004417285").first()).toBeVisible();
    await expect.element(app.getByRole("button", { name: "Wireless account lock Unlocked" })).toBeVisible();

    await app.getByRole("button", { name: "Internet 1418 Alder Lane" }).click();
    await expect.element(app.getByText("Account 318820417").first()).toBeVisible();
    // This wait comes after the new account number is visible, so the lock's absence is judged on
    // the page for the chosen service.
    await expect.element(app.getByText("Wireless account lock")).not.toBeInTheDocument();
  });

  it("keeps the choice of services while the chosen one's cards do not come", async () => {
    const app = await renderScreen("accountLanderStackScreen", { customer: "jane" });
    const internet = app.getByRole("button", { name: "Internet 1418 Alder Lane" });
    await expect.element(internet).toBeVisible();
    // Set only once the services are on screen, so the first load succeeds and just the requests
    // that follow the choice are refused.
    await app.haveFaults({ route: "GET /msapi/*", status: 404 });
    await internet.click();
    await expect.element(app.getByText("Account 318820417")).toBeVisible();

    // Clears the faults, so choosing the wireless service again can bring back its cards, the lock
    // among them.
    await app.haveFaults();
    await app.getByRole("button", { name: "Wireless 3 lines" }).click();
    await expect.element(app.getByRole("button", { name: /Wireless account lock/ })).toBeVisible();
  });

  it("opens for the account that its link names, and hands that one to the lock", async () => {
    const app = await renderInApp(null, { customer: "cole" });
    // The number travels in pageParams and not in the address. The same object is compared again
    // at the end, to show that the lock gets the account the page was opened for.
    const pageParams = { accountNumber: "004436729" };
    urlNavigationHandler.navigateToURI({ url: "native://accountLander", pageParams });
    await expect.element(app.getByText("Account 004436729").first()).toBeVisible();

    // The empty implementation keeps the press from really navigating; only the arguments matter
    // here.
    const follow = vi.spyOn(urlNavigationHandler, "handleNavigate").mockImplementation(() => {});
    await app.getByRole("button", { name: /Wireless account lock/ }).click();
    // lastCall is the list of arguments, hence the array around the object. Further fields, such
    // as the link's type, may be present without failing the match.
    expect(follow.mock.lastCall).toMatchObject([{ url: "native://accountLock", pageParams }]);
  });

  it("stays when it is refused, for its gear is the way to signing out", async () => {
    const app = await renderInApp(null, { customer: "jane" });
    // The refusal must be in place before the link is opened, since the error page is what the
    // first load has to end in.
    await app.haveFaults({ route: "GET /msapi/*", status: 404 });
    await app.openLink("native://accountLander");
    await expect.element(app.getByRole("button", { name: "Try again" })).toBeVisible();
    await expect.element(app.getByRole("button", { name: "Settings" })).toBeVisible();

    await app.haveFaults();
    await app.getByRole("button", { name: "Try again" }).click();
    await expect.element(app.getByText("Account 004417285").first()).toBeVisible();
    // Checked after the retry has succeeded, to show that the refusal did not send the customer to
    // another screen.
    expect(app.route().name).toBe("accountLanderStackScreen");
  });

  it("is told to analytics as the page that the header's arrow leads back to", async () => {
    const app = await renderScreen("accountLanderStackScreen", { customer: "jane" });
    await app.getByRole("button", { name: "Settings" }).click();
    await expect.element(app.getByRole("button", { name: "Sign out" })).toBeVisible();

    // Placed after the way into the settings, so that only the press on the arrow can be counted.
    const back = vi.spyOn(AnalyticsMORVASK, "sendBackClick");
    await app.getByRole("button", { name: "Back" }).click();
    // The report may come a little after the press, so the count is retried until it holds; the
    // destination is read only then.
    await vi.waitFor(() => expect(back).toHaveBeenCalledOnce());
    expect(back.mock.lastCall?.[0].evtDetails.linkDestinationUrl).toBe("/myquarvelapp/virtual/account");
  });

  it("does not open for a link with more in it than its name", async () => {
    const app = await renderInApp(null, { customer: "jane" });
    await app.openLink("native://accountLander?accountNumber=318820417");
    // The app remains on its starting route; the same address without the query opens the page in
    // the tests around this one.
    expect(app.route().name).toBe("Start");
  });

  it("sends a guest who comes by its link to the main page", async () => {
    const app = await renderInApp(null);
    await app.openLink("native://accountLander");
    await expect.element(app.getByRole("tab", { name: "Shop" })).toBeVisible();
  });

  it("leads a member to their benefits", async () => {
    const app = await renderScreen("accountLanderStackScreen", { customer: "jane" });
    await app.getByRole("button", { name: /Kindrel/ }).click();
    // The route is a plain value and not an element, so it is polled until the navigation has
    // happened.
    await expect.poll(app.route).toMatchObject({ name: "KINDREL_BENEFITS_PAGE" });
  });

  // The same path is walked under three flag sets, because the way to signing out has to hold in
  // each of them.
  it.each(["newest", "new", "legacy"] as const)(
    "leads over the gear to signing out in %s",
    async (flagSet) => {
      const app = await renderScreen("accountLanderStackScreen", { customer: "jane", flagSet });
      await app.getByRole("button", { name: "Settings" }).click();
      // Waits for a row of the settings page before pressing, so the sign-out is looked for on a
      // page that has arrived.
      await expect.element(app.getByRole("button", { name: "Terms of use" })).toBeVisible();
      await app.getByRole("button", { name: "Sign out" }).click();
      await expect.element(app.getByRole("button", { name: "Sign out" })).not.toBeInTheDocument();
    },
  );
});

describe("the settings", () => {
  it("show a guest the sign-in, and a customer's rows only after it", async () => {
    const app = await renderScreen("accountSettingsPage");
    await expect.element(app.getByRole("button", { name: "Privacy notice" })).toBeVisible();
    await expect.element(app.getByRole("button", { name: "Sign in", exact: true })).toBeEnabled();
    // query looks once and does not wait, so this absence means something only because the guest's
    // rows were awaited first.
    expect(app.getByRole("button", { name: "Notifications" }).query()).toBeNull();

    await app.signIn("jane");
    await expect.element(app.getByRole("button", { name: "Notifications" })).toBeVisible();
  });

  it("offer no sign-out where the rows are about to come", async () => {
    const app = await renderInApp(null, { customer: "jane" });
    // Holds the settings' skeleton request open until letThrough is called, which makes the moment
    // before the rows last long enough to look at.
    const letThrough = holdRequests("application-settings-skeleton");
    // Not awaited, as the request behind it is being held; untilQuiet does the waiting instead.
    app.openLink("native://accountSettings");
    await untilQuiet();
    const signOut = app.getByRole("button", { name: "Sign out" });
    // The same locator is used before and after the release: absent while the request is held,
    // visible once it is let through.
    expect(signOut.query()).toBeNull();
    letThrough();
    await expect.element(signOut).toBeVisible();
  });

  it("let a customer sign out when they do not load", async () => {
    const faults = [{ route: "GET /msapi/*", status: 404 }];
    const app = await renderInApp(null, { customer: "jane" });
    await app.haveFaults(...faults);
    app.openLink("native://accountSettings");
    await expect.element(app.getByRole("button", { name: "Try again" })).toBeVisible();
    // A failed load differs from a pending one: here the sign-out has to be offered beside the
    // retry.
    await expect.element(app.getByRole("button", { name: "Sign out" })).toBeVisible();
  });

  it("run an entry's actions instead of its address, and report nothing for an entry that leads nowhere", async () => {
    const actions = [{ action: "WEB" }];
    const ctaAnalytics = { linkName: "The server's", linkPosition: "Body" };
    // The first entry has analytics but no cta, the second both actions and a url, so each half of
    // the rule has its own entry.
    const items = [
      { id: 1, title: "Nowhere", ctaAnalytics },
      { id: 2, title: "Both", cta: { actions, url: "/deals" }, ctaAnalytics },
    ];
    const app = await renderInApp(<AccountSettingsAndOptionsSectionCard items={items} />);
    const run = vi.spyOn(urlNavigationHandler, "handleNavigationActions");
    const follow = vi.spyOn(urlNavigationHandler, "navigateToURI");
    const report = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
    await app.getByRole("button", { name: "Nowhere" }).click();
    await app.getByRole("button", { name: "Both" }).click();

    // One call with one argument, the very list of actions. An entry without a cta must not add a
    // call.
    expect(run.mock.calls).toEqual([[actions]]);
    expect(follow).not.toHaveBeenCalled();
    // Exactly one report, from the second entry: its name is the title "Both" and not the linkName
    // given in ctaAnalytics, the position is the given "Body", and the destination is the cta's
    // url although the actions ran.
    expect(report.mock.calls).toEqual([
      [{ linkName: "Both", linkPosition: "Body", linkDestinationUrl: "/deals" }],
    ]);
  });
});

it("keeps room for every account while they load: the page below would jump", async () => {
  // Renders the card in an app of its own and measures the wrapping view, so the two heights do
  // not influence each other.
  async function heightOf(card: ReactElement) {
    const app = await renderInApp(<View testID="card">{card}</View>, { customer: "jane" });
    return (await app.getByTestId("card").findElement()).clientHeight;
  }
  // Name, number and text are the same word, so accountNumber "Internet" brings the second service
  // into focus.
  const services = ["Wireless", "Internet"].map((name) => ({ name, accountNumber: name, accountText: name }));
  const card = (
    <SkeletonPageProvider id="account">
      <AccountLanderBanInFocusCard
        title="Wireless and Internet"
        accountNumber="Internet"
        services={services}
      />
    </SkeletonPageProvider>
  );
  const jump = (await heightOf(card)) - (await heightOf(<AccountsSkeleton />));
  // The difference counts in both directions: 210 against 206 pixels passes with 4, while 210
  // against 205 fails with 5.
  expect(Math.abs(jump)).toBeLessThan(5);
});
