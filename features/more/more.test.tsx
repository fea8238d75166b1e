/*
 * Drives the More pages inside a running app, from the press of a row to the screen it opens and
 * the report it sends. Requests can be made to fail, wait or answer with a given body, which
 * brings out the error, loading and empty states. Spies on analytics, login and window.open watch
 * what leaves the pages.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { loginModule } from "@quarvel/frame/login/module";
import { type Bench, holdRequests, renderScreen, type Situation } from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";

const { GENERAL } = API_ROUTES;
const jane = { customer: "jane", flagSet: "new" } satisfies Situation;

/**
 * The given situation is spread after jane's, so an explicit customer of undefined removes her and
 * makes a guest.
 */
const openMore = (situation?: Situation) => renderScreen("MoreTabScreen", { ...jane, ...situation });
/**
 * Takes the last match in the document, since a click on a locator with several matches would
 * fail.
 */
const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name }).last();

// Patterns without a closing $ leave room for more words after the title in a row's accessible
// name.
it.each([
  { row: /^Settings$/, screen: "MoreTabSettings", destination: "native://moreTabSettings" },
  {
    row: /^Policies and permissions/,
    screen: "PolciesAndPermissions",
    destination: "native://policiesAndPermissions",
  },
  { row: /^More Quarvel apps/, screen: "MyQuarvelRnMoreApps", destination: "native://more-apps" },
  { row: /^License agreement/, screen: "MyQuarvelRnEulaWebView", destination: "native://licenseAgreement" },
  { row: /^Kindrel benefits/, screen: /BENEFITS_HUB/, destination: "/myquarvelapp/virtual/benefitshub" },
  { row: /CCPA.*Your privacy choices/, screen: "InAppBrowser", destination: "/legal/privacy-choices" },
])("the row $row opens $screen and is reported", async ({ row, screen, destination }) => {
  // Spying again on a method that is already spied on returns the same mock, so the calls of the
  // previous row have to be cleared.
  const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick").mockClear();
  const app = await openMore();
  // One element must match both the test id and the name, which keeps a header button called
  // Settings from being taken for the row.
  await app
    .getByTestId(/TextButtonWithStyle|BenefitsHubLink_MoreTabProfile$/)
    .and(app.getByRole("button", { name: row }))
    .click();
  await expect.poll(() => app.route().name).toMatch(screen);
  expect(clicks).toHaveBeenCalledWith(
    expect.objectContaining({ linkPosition: "body", linkDestinationUrl: destination }),
  );
});

it("shows each customer the links of their own accounts, and nothing of the one before", async () => {
  // Both customers use the same running app, so anything kept from cole's visit would still be
  // there for ravi.
  const app = await openMore({ customer: "cole" });
  await expect.element(button(app, "Manage Tellira")).toBeVisible();
  await app.signOut();
  await app.signIn("ravi");
  await app.getByRole("tab", { name: "More" }).click();
  // Waiting for the new name comes first; the absence checked next would prove nothing on a page
  // that had not loaded.
  await expect.element(app.getByRole("heading", { name: "Ravi", exact: true })).toBeVisible();
  await expect.element(app.getByText(/Manage Tellira|benefits$/)).not.toBeInTheDocument();
});

it("a guest reaches their options by the gear, and the tab becomes theirs when they sign in", async () => {
  const app = await openMore({ customer: undefined });
  await expect.element(button(app, "Sign in")).toBeVisible();
  await button(app, /^Settings$/).click();
  await expect.element(button(app, "Find a store")).toBeVisible();
  await button(app, "Policies and permissions").click();
  await expect.element(button(app, "Privacy notice")).toBeVisible();
  // The first Back must lead from the policies to the guest's options, and the second leaves
  // those, before the sign-in.
  await button(app, "Back").click();
  await expect.poll(() => app.route().name).toBe("GuestOptions");
  await button(app, "Back").click();

  await app.signIn("jane");
  await app.getByRole("tab", { name: "More" }).click();
  await expect.element(app.getByRole("link", { name: "Manage profile" })).toBeVisible();
  await expect.element(app.getByText("Guest options")).not.toBeInTheDocument();
});

it("a tab that does not load still lets the customer out, and a failed sign-out starts no sign-in", async () => {
  const app = await openMore({
    prepare: (world) => world.haveFaults({ route: `GET ${API_ROUTES.SKELETON_PAGE.feed}/*`, status: 404 }),
  });
  await expect.element(button(app, "Try again")).toBeVisible();
  // Counts the buttons because the failed page must offer the way out exactly once.
  expect(app.getByRole("button", { name: "Sign out" }).all()).toHaveLength(1);
  // Rejects a single call, which startLogout must take as a reason not to go on to the sign-in.
  const logout = vi.spyOn(loginModule, "logout").mockRejectedValueOnce(new Error("offline"));
  const login = vi.spyOn(loginModule, "startLoginSequence");
  onTestFinished(() => {
    logout.mockRestore();
    login.mockRestore();
  });
  await button(app, "Sign out").click();
  expect(logout).toHaveBeenCalledWith("LOGOUT_MORE_TAB");
  expect(login).not.toHaveBeenCalled();
});

it.each([
  { screen: "MoreTabSettings", route: GENERAL.moreTabSettings, shows: "Notification settings" },
  { screen: "PolciesAndPermissions", route: GENERAL.policiesAndPermissions, shows: "Terms of use" },
  { screen: "MyQuarvelRnMoreApps", route: GENERAL.moreTab, shows: "Ringmoat" },
] as const)("$screen is fetched again after a failure", async ({ screen, route, shows }) => {
  // The fault holds for one request, so the first load fails and the retry gets the real answer.
  const app = await renderScreen(screen, {
    ...jane,
    faults: [{ route: `GET ${route}`, status: 404, times: 1 }],
  });
  await button(app, "Try again").click();
  await expect.element(app.getByText(shows)).toBeVisible();
});

// A default value in JavaScript replaces undefined but not null, so a list of null has to be
// handled on its own.
it.each([
  {
    screen: "MyQuarvelRnMoreApps",
    route: GENERAL.moreTab,
    body: { apps: { list: null } },
    shows: /no other apps/,
  },
  {
    screen: "PolciesAndPermissions",
    route: GENERAL.policiesAndPermissions,
    body: { moreTabItems: null, note: "Ask us" },
    shows: /Ask us/,
  },
] as const)("$screen takes a list of null for an empty one", async ({ screen, route, body, shows }) => {
  const app = await renderScreen(screen, { ...jane, faults: [{ route: `GET ${route}`, body }] });
  await expect.element(app.getByText(shows)).toBeVisible();
});

it("a customer can leave settings that are slow to come", async () => {
  // The answer is held back, so Back is pressed while the page is still loading.
  const prepare = async () => holdRequests(GENERAL.moreTabSettings);
  const app = await renderScreen("MoreTabSettings", { ...jane, prepare });
  await button(app, "Back").click();
  await expect.poll(() => app.route().name).toBe("Start");
});

it("two presses on Sign out sign out once", async () => {
  const app = await openMore();
  // A promise that never settles keeps the first sign-out running, so the second press arrives
  // while it is under way and must be dropped.
  const logout = vi.spyOn(loginModule, "logout").mockReturnValue(new Promise(() => {}));
  onTestFinished(() => logout.mockRestore());
  await button(app, "Sign out").dblClick();
  expect(logout).toHaveBeenCalledOnce();
});

it("the title makes way for a member's four header buttons", async () => {
  const app = await openMore();
  // The title is measured only once this button is there, since the header's layout depends on the
  // buttons in it.
  await expect.element(button(app, "Your benefits")).toBeVisible();
  const title = app.getByRole("heading", { name: "More", exact: true });
  // Measures afresh at each call, which the poll below needs to see the title move.
  const edgesOf = (shown: typeof title) => shown.element().getBoundingClientRect();
  // The title must start within 32 pixels of the left edge, keep a readable width and end before
  // the Profile button begins.
  await expect.poll(() => edgesOf(title).left).toBeLessThan(32);
  expect(edgesOf(title).width).toBeGreaterThan(32);
  expect(edgesOf(title).right).toBeLessThan(edgesOf(button(app, /^Profile$/)).left);
});

it("reports the settings page at each return to it", async () => {
  const loads = vi.spyOn(AnalyticsManager, "sendRNPageLoad").mockClear();
  // Filters by page name, as the visit to the policies is reported through the same method.
  const visits = () => loads.mock.calls.filter(([page]) => page?.friendlyPageName === "More settings");
  const app = await renderScreen("MoreTabSettings", jane);
  await button(app, "Policies and permissions").click();
  await expect.element(app.getByText("Terms of use")).toBeVisible();
  expect(visits()).toHaveLength(1);
  await button(app, "Back").click();
  // The count must go from one to two on coming back; a report tied to the first mount alone could
  // miss a page that stayed mounted underneath.
  await expect.poll(visits).toHaveLength(2);
});

it("an app that is not installed opens its page in the store", async () => {
  // Replacing window.open keeps the test from opening a real page.
  const opened = vi.spyOn(window, "open").mockReturnValue(null);
  const app = await renderScreen("MyQuarvelRnMoreApps", jane);
  await button(app, "Open Domivo").click();
  // Only the latest address is compared, so an earlier attempt to open the app itself does no
  // harm.
  await expect.poll(() => opened.mock.lastCall?.[0]).toMatch(/\/apps\/android\/domivo$/);
});
