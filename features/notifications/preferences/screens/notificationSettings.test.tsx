/*
 * Runs the notification settings in the rendered app, from a click to the request and back to what
 * is shown. Tests open the screen for a test customer, lay faults, flags or a lag on the service
 * where needed, then check the toggles and the bodies that were posted. Loads and saves share one
 * path and differ by method, which is why faults name a whole route while held requests name the
 * path alone.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES, PUSH_PREFERENCES_PATH } from "@quarvel/core/config/routes";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  type Bench,
  holdRequests,
  renderInApp,
  renderScreen,
  type Situation,
  untilQuiet,
} from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";

const LOAD = `GET ${PUSH_PREFERENCES_PATH}`;
const SAVE = `POST ${PUSH_PREFERENCES_PATH}`;

const openSettings = (situation?: Situation) =>
  renderScreen("NotificationSettings", { customer: "jane", ...situation });

/**
 * Matched from the start of the name, so words that follow the title do not matter.
 */
const toggle = (app: Bench, title: string) => app.getByRole("switch", { name: new RegExp(`^${title}`) });
const refusal = (app: Bench) => app.getByText("We were unable to update your preference.", { exact: false });
/**
 * Loads are journalled under the same path, so they are filtered out before the bodies are
 * compared.
 */
const saved = async (app: Bench) =>
  (await app.journal(PUSH_PREFERENCES_PATH))
    .filter(({ method }) => method === "POST")
    .map(({ body }) => body);

// The second account is selected first, so the posted id shows that the change follows the
// switcher. Going back to Wireless then shows that account's Offers still on.
it("switches offers off for one account, leaves the other alone, and reports it", async () => {
  const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
  const app = await openSettings();
  await app.getByText("Internet", { exact: true }).click();
  await expect.element(app.getByText("Account # 318820417")).toBeVisible();
  await toggle(app, "Offers").click();

  await expect.element(toggle(app, "Offers")).not.toBeChecked();
  await expect
    .poll(() => saved(app))
    .toEqual([{ accountId: "318820417", accountType: "OSTREL", categoryId: "dealsAndMore", enabled: "N" }]);
  await expect
    .poll(() => clicks.mock.lastCall?.[0])
    .toMatchObject({
      linkName: "Offers_Off_OSTREL_2",
      linkDestinationUrl: "/myquarvelapp/virtual/notificationsettings",
    });

  await app.getByText("Wireless", { exact: true }).click();
  await expect.element(toggle(app, "Offers")).toBeChecked();
});

// With the service lagging by a minute, a load on the second visit still brings the old value. An
// unchecked toggle there must come from the change kept in the app.
it("shows a saved choice at the next visit, though the service still has the old one", async () => {
  const app = await openSettings();
  await app.control("lag", { seconds: 60 });
  await toggle(app, "Offers").click();
  await expect.poll(() => saved(app)).toHaveLength(1);
  await untilQuiet();
  rootNavigation.goBack();
  // The first screen has to be gone, or its own toggle could satisfy the last check.
  await expect.element(toggle(app, "Offers")).not.toBeInTheDocument();
  rootNavigation.navigate("NotificationSettings");
  await expect.element(toggle(app, "Offers")).not.toBeChecked();
});

// A refusal can be an HTTP error or a 200 whose body says ERROR; both must end the same way for
// the user.
it.each([
  { how: "with an error", fault: { status: 503 } },
  { how: "in the body of a 200", fault: { body: { status: "ERROR" } } },
])("a toggle that is refused $how springs back alone, while another is under way", async ({ fault }) => {
  const app = await openSettings();
  await app.haveFaults({ route: SAVE, ...fault });
  // The load must be over before a request is held, or the hold would catch the load instead of a
  // save.
  await expect.element(toggle(app, "Offers")).toBeVisible();
  // One request is held, here the save of Account updates, which is clicked first. The save of
  // Offers goes through to the fault. The hold is released when the test ends, also if it fails.
  onTestFinished(holdRequests(PUSH_PREFERENCES_PATH, 1));
  await toggle(app, "Account updates").click();
  await toggle(app, "Offers").click();

  await expect.element(refusal(app)).toBeVisible();
  await expect.element(toggle(app, "Offers")).toBeChecked();
  await expect.element(toggle(app, "Offers")).toBeEnabled();
  await expect.element(toggle(app, "Account updates")).not.toBeChecked();
  await expect.element(toggle(app, "Account updates")).toBeDisabled();
});

// The fault answers 504 but lets the change arrive. The toggle may settle as off after a look at
// the settings, and the single POST shows that the change was not sent again.
it("a toggle whose change was made stays, though the answer was lost", async () => {
  const app = await openSettings({ faults: [{ route: SAVE, status: 504, arrives: true }] });
  await toggle(app, "Offers").click();
  await expect.element(toggle(app, "Offers")).toBeEnabled();
  await expect.element(toggle(app, "Offers")).not.toBeChecked();
  expect(await saved(app)).toHaveLength(1);
});

// The fault is used up by the first save, so the second click meets a service that works and the
// message has to go.
it("says no longer that a change was refused when the next try is under way", async () => {
  const app = await openSettings({ faults: [{ route: SAVE, status: 503, times: 1 }] });
  await toggle(app, "Offers").click();
  await expect.element(refusal(app)).toBeVisible();
  await toggle(app, "Offers").click();
  await expect.element(refusal(app), { timeout: 4000 }).not.toBeInTheDocument();
});

// The save of Offers is held while the switcher goes to the other account and back, which draws
// the toggle anew. The second click on it must not send another change.
it("sends a change once, also after a look at the other account", async () => {
  const app = await openSettings();
  await expect.element(toggle(app, "Offers")).toBeVisible();
  onTestFinished(holdRequests(PUSH_PREFERENCES_PATH, 1));
  await toggle(app, "Offers").click();
  await app.getByText("Internet", { exact: true }).click();
  await app.getByText("Wireless", { exact: true }).click();
  await toggle(app, "Offers").click();
  await toggle(app, "Upgrade options").click();

  // The held save is not in the journal yet. A repeated one would have got past the hold and stood
  // here beside Upgrade options.
  await expect.poll(() => saved(app)).toMatchObject([{ categoryId: "upgradeOptions" }]);
  await expect.element(toggle(app, "Offers")).not.toBeChecked();
});

// The save takes three seconds, so the second visit opens while it is still under way and its load
// can bring the old value. The toggle is checked again after the save has landed.
it("shows a slow change on a second visit that began before it was saved", async () => {
  const app = await openSettings({ faults: [{ route: SAVE, delayMs: 3000 }] });
  await toggle(app, "Offers").click();
  rootNavigation.goBack();
  await expect.element(toggle(app, "Offers")).not.toBeInTheDocument();
  await app.openLink("native://notificationSettings");

  await expect.poll(() => saved(app)).toHaveLength(1);
  await expect.element(toggle(app, "Offers")).not.toBeChecked();
});

it.each([
  { flag: true, toggles: 4 },
  { flag: false, toggles: 3 },
])(
  "one account has no switcher, and $toggles toggles when the network's flag is $flag",
  async ({ flag, toggles }) => {
    // This customer has one account, hence one segment and no switcher. The flag decides whether
    // the network category is filtered out: four toggles with it, three without.
    const app = await openSettings({
      customer: "nell",
      flags: { SVC_ENABLE_NETWORK_NOTIFICATION_CATEGORY: flag },
    });
    await expect.element(app.getByRole("switch")).toHaveLength(toggles);
    // This looks once and does not wait. It means something because the toggles are known to be on
    // screen by now.
    expect(app.getByText(/Wireless|Account #/).query()).toBeNull();
  },
);

// Just the first load fails, so the button's second load can succeed and bring the toggles.
it("offers another try when the settings do not load", async () => {
  const app = await openSettings({ faults: [{ route: LOAD, status: 404, times: 1 }] });
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.element(toggle(app, "Offers")).toBeChecked();
});

// Both ways start from the app without this screen, so the heading and the toggle show that the
// route led here.
it.each([
  { road: "the site's address", follow: (app: Bench) => app.openLink("/acctmgmt/notifications") },
  {
    road: "the native flow",
    follow: () => nativeFlowNavigationHandler.navigate({ nativeFlowId: "notificationSettings" }),
  },
])("is reached by $road, under its header", async ({ follow }) => {
  const app = await renderInApp(null, { customer: "jane" });
  await follow(app);
  await expect.element(app.getByRole("heading", { name: "Notification settings" })).toBeVisible();
  await expect.element(toggle(app, "Offers")).toBeVisible();
});

// Offers is switched off for the first customer. If that kept change leaked into the next
// customer's settings, the toggle would be unchecked here.
it("shows the next customer their own settings", async () => {
  const app = await openSettings();
  await toggle(app, "Offers").click();
  await app.signIn("ravi");
  await app.openLink("native://notificationSettings");
  await expect.element(toggle(app, "Offers")).toBeChecked();
  expect(app.getByText(/004417285/).query()).toBeNull();
});

// In the second case the request for the page's words gets a 404. The button must still carry the
// same name and open the same address.
it.each([
  { when: "with", faults: [] },
  { when: "without", faults: [{ route: `GET ${API_ROUTES.GENERAL.notificationSettings}`, status: 404 }] },
])("hands e-mails and texts over to the site, $when the page's words", async ({ faults }) => {
  const app = await openSettings({ faults });
  await app.getByRole("button", { name: "Email and text settings" }).click();
  expect(app.links()).toMatchObject([
    { url: `${location.origin}/acctmgmt/myprofile/overview?flow=communications` },
  ]);
});

// The title from the link is trimmed, and one made of blanks counts as none, so the default
// heading is used.
it.each([
  { title: " Texts ", shown: "Texts" },
  { title: "  ", shown: "Notification settings" },
])("opened with the title '$title', it is called $shown", async ({ title, shown }) => {
  const app = await renderScreen("NotificationSettings", {
    customer: "jane",
    params: { headerTitle: { title } },
  });
  await expect.element(app.getByRole("heading", { name: shown, exact: true })).toBeVisible();
});

// Each flag, switched off, brings up another of the older screens, recognised by the test id of
// its rows. They have no switcher, so Offers is there once per account: last() is switched and
// first() must stay on.
it.each([
  { row: "PreferenceCard", flags: { SVC_NEW_NOTIFICATIONS_SCREEN: false } },
  { row: "NotificationsListItem", flags: { SVC_ENABLE_NOTIFICATION_PREFERENCES_WITH_PUSH_MS: false } },
])("the older screen made of $row lists all accounts and switches one", async ({ row, flags }) => {
  const app = await openSettings({ flags });
  await expect.element(app.getByText("Account: 318820417 OSTREL")).toBeVisible();
  const offers = app.getByTestId(row).getByRole("switch", { name: "Offers" });
  await offers.last().click();

  // An enabled switch means the save is over, so the next check sees the settled value and not one
  // that might still spring back.
  await expect.element(offers.last()).toBeEnabled();
  await expect.element(offers.last()).not.toBeChecked();
  await expect.element(offers.first()).toBeChecked();
});
