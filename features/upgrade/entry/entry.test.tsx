/*
 * Checks the ways into an upgrade from the customer's side: which line is listed, what a tap
 * opens, and where links lead. Tests with renderScreen start on deviceUpgrade itself, while those
 * with renderInApp come in through a link and so also pass the question where the upgrade goes on.
 * holdNavigation gives back a function that tells what was opened, so it has to be called before
 * the tap or link that it is to catch. Results that come late are polled.
 */
import { updateWalStatus } from "@quarvel/features/wireless/account-lock";
import { LinkType, NativeUrl } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import {
  type Bench,
  holdNavigation,
  holdRequests,
  renderInApp,
  renderScreen,
  type Situation,
  untilQuiet,
} from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { onUrlNavigate } from "./openUpgrade";

const THEO = "5550100143";
/**
 * Faults on this route change the answer that brings the lines: one test drops a field from it,
 * one delays it and one makes it fail.
 */
const SELECTION = "GET /msapi/*/device-upgrade/device-selection";

/**
 * The comma ends the name, so "Theo" finds "Theo, Lumo 10, ..." but would not find a longer name
 * that merely begins with the same letters.
 */
const line = (app: Bench, name: string) => app.getByRole("radio", { name: new RegExp(`^${name},`) });

it("lists the line that a link has named first, and goes on with the one that is picked", async () => {
  const app = await renderScreen("deviceUpgrade", {
    customer: "jane",
    params: { ctn: THEO, skuId: "6411B", deepLinkAction: "ppo", selectedTrevant: "trevant" },
  });
  // Nobody has tapped yet: the ctn of the link alone has to check this line and bring it to the
  // top.
  await expect.element(line(app, "Theo")).toBeChecked();
  await expect
    .element(app.getByRole("radio").first())
    .toHaveAccessibleName(/^Theo, Lumo 10, .*Upgrade ready, 1 of 3/);
  const opened = holdNavigation();
  await line(app, "Jane").click();
  await line(app, "Theo").click();
  // Theo is tapped last, yet the expected subscriber ends in 142 and not in 143 as THEO does, so
  // the second tap must not replace what the first has opened. The link's skuId 6411B arrives as
  // newDeviceSkuId, while 6712A is the phone that the line has now.
  expect(opened()).toMatchObject({
    name: "AgnosticPdp",
    params: {
      subscriber: "5550100142",
      ban: "004417285",
      userDeviceSkuId: "6712A",
      agnosticIntent: "UPGRADE",
      newDeviceSkuId: "6411B",
      deepLinkAction: "ppo",
      selectedTrevant: "trevant",
    },
  });
});

it.each([
  { name: "Robin", customer: "cole", ban: "004436712" },
  // An only line: its upgrade must not open over the page on which it is unlocked.
  { name: "Noor", customer: "noor", ban: "004433208" },
])("leads from $name's locked line to the lock, and frees it there", async ({ name, customer, ban }) => {
  const app = await renderScreen("deviceUpgrade", {
    customer,
    prepare: async () => void (await updateWalStatus([{ ban, status: "Y" }])),
  });
  await line(app, name).click();
  await expect.element(app.getByText("Turn it off to upgrade, then on again.")).toBeVisible();
  // Held from here on, the lock's screen is noted but not opened, so the list of lines is still
  // there to be checked when the account is freed.
  const opened = holdNavigation();
  await app.getByRole("button", { name: "Unlock" }).click();
  expect(opened()).toMatchObject({ name: "WalStackNavigator" });

  await updateWalStatus([{ ban, status: "N" }]);
  // The new status alone does not reach the list. This trigger is the one for which
  // usePerformActionOnBanLockStateChange runs its action, and the lines are then asked for again.
  realTimeUpdateService.invokeRefresh(UpdateTriggers.ACCOUNT_STATUS_CHANGED_EVENT);
  const freed = new RegExp(`^${name}.*(Upgrade ready|Ready with)`);
  await expect.element(app.getByRole("radio", { name: freed })).toBeVisible();
  // Once freed, Noor's only line could go on at once. The lock must still be what was opened last.
  expect(opened()).toMatchObject({ name: "WalStackNavigator" });
});

it("says why the only line can't upgrade, and what leads to it", async () => {
  const app = await renderScreen("deviceUpgrade", { customer: "dana" });
  await app.getByRole("radio", { name: /^Dana.*Pay your bill first/ }).click();
  await expect.poll(() => app.links().at(-1)?.url).toMatch(/billandpay/);
});

// The link's value holds "&" and "=" of its own. Were it put into the address as it is, a second
// ctn with another line's number would appear there; encoded, it stays inside ppo as
// a%26ctn%3D5550100192.
it("opens the site for a line that the back end keeps there, with what the link has named as one value", async () => {
  const app = await renderScreen("deviceUpgrade", {
    customer: "cole",
    params: { deepLinkPpoParam: "a&ctn=5550100192" },
  });
  await line(app, "Work").click();
  await expect
    .poll(() => app.links().at(-1))
    .toMatchObject({
      url: `${location.origin}/buy/upgrade/5550100194?ctn=5550100194&ppo=a%26ctn%3D5550100192`,
      inFocus: { ban: "880152046", ctn: "5550100194" },
    });
});

// The rows follow the branches of openNewPhone: the shared product page first, then the older
// product page where a phone is named, and the choice of a phone where none is.
it.each([
  { set: "newest", params: { skuId: "6712A" }, screen: "AgnosticPdp" },
  { set: "legacy", params: { skuId: "6712A" }, screen: "NativeUpgradePdp" },
  { set: "legacy", params: {}, screen: "ChooseNewDevice" },
] as const)("asks nothing where there is only one line: $set, $params, leads to $screen", async (row) => {
  const app = await renderScreen("deviceUpgrade", {
    customer: "noor",
    flagSet: row.set,
    params: row.params,
  });
  await expect.poll(() => app.route().name).toBe(row.screen);
  // A step back does not lead to the page that asked nothing.
  rootNavigation.goBack();
  // This holds because the only line's next page replaces deviceUpgrade. Had it been opened on
  // top, going back would show the page again.
  await expect.poll(() => app.route().name).not.toBe(row.screen);
  expect(app.route().name).not.toBe("deviceUpgrade");
});

// Without eligibilityStatus, withStatus would turn the line into NONE_ELIGIBLE. goOnWithOnlyLine
// hands the line on as it came, so its own TRADE_IN_ELIGIBLE has to reach the next screen.
it("gives an early upgrade of the only line its promotion where the line alone tells its standing", async () => {
  const app = await renderScreen("deviceUpgrade", {
    customer: "noor",
    flagSet: "legacy",
    faults: [{ route: SELECTION, without: ["eligibilityStatus"] }],
  });
  await expect
    .poll(() => app.route())
    .toMatchObject({
      name: "ChooseNewDevice",
      params: { selectedDeviceParams: { eligible: "TRADE_IN_ELIGIBLE" } },
    });
});

// Ravi has no line to be told about and is taken straight to the product page. Luis has one that
// cannot be upgraded, so he reads that first and goes on by the button. Both must end with the
// intent AAL, not UPGRADE.
it.each([
  { customer: "ravi", has: "no line", isAsked: false },
  { customer: "luis", has: "one that can't upgrade, as it is prepaid,", isAsked: true },
])("sells the phone that a link names with a new line to who has $has", async ({ customer, isAsked }) => {
  const params = { skuId: "6712A" };
  const app = await renderScreen("deviceUpgrade", { customer, params });
  if (isAsked) {
    await expect.element(app.getByText("There is no line to upgrade")).toBeVisible();
    await app.getByRole("button", { name: "Get it with a new line" }).click();
  }
  await expect.element(app.getByRole("heading", { name: /Lumo 12/ }).first()).toBeVisible();
  expect(app.route()).toMatchObject({ name: "AgnosticPdp", params: { agnosticIntent: "AAL" } });
});

it("opens no page for a new line that is switched off", async () => {
  const params = { skuId: "6712A" };
  const app = await renderScreen("deviceUpgrade", { customer: "luis", flagSet: "legacy", params });
  await expect.element(app.getByText("There is no line to upgrade")).toBeVisible();
});

it("goes on with the only line once the customer is back from where they have gone meanwhile", async () => {
  // The delay leaves time to move to another screen before the lines arrive.
  const faults = [{ route: SELECTION, delayMs: 1500 }];
  const app = await renderScreen("deviceUpgrade", { customer: "noor", faults });
  rootNavigation.navigate("NotificationSettings");
  await expect.poll(() => app.journal("device-selection")).toHaveLength(1);
  // The answer has to be in before the next check, or the test would pass merely because nothing
  // had happened yet.
  await untilQuiet();
  expect(app.route().name).toMatch(/^Notification/);
  rootNavigation.goBack();
  await expect.poll(() => app.route().name).toBe("AgnosticPdp");
});

it("shows that it is asking where the upgrade goes on", async () => {
  const app = await renderInApp(null, { customer: "jane" });
  const answer = holdRequests("/agnostic-eligibility/");
  // Not awaited, because the promise cannot settle while the eligibility answer is held, and the
  // dialog has to be seen in just that time.
  void onUrlNavigate({ url: NativeUrl.UPGRADE_DEVICE });
  await expect.element(app.getByRole("dialog", { name: "Loading" })).toBeVisible();
  answer();
  await expect.poll(() => app.route().name).toBe("deviceUpgrade");
  await expect.element(app.getByRole("dialog", { name: "Loading" })).not.toBeInTheDocument();
});

// The answer is let go only after the payment page is open, so whatever follows from it comes too
// late. The dialog must close all the same, and the route is read again after untilQuiet to catch
// a page that opens with some delay.
it.each([
  { name: "an upgrade", url: NativeUrl.UPGRADE_DEVICE },
  { name: "a new line", url: NativeUrl.AAL },
  { name: "a phone from the shop", url: "/buy/phones/lumo-12.html" },
])("$name doesn't open over the payment page to which a notification has led meanwhile", async ({ url }) => {
  const app = await renderInApp(null, { customer: "jane" });
  const answer = holdRequests("/agnostic-eligibility/");
  await app.openLink(url);
  await expect.element(app.getByRole("dialog", { name: "Loading" })).toBeVisible();
  await app.openLink(NativeUrl.PAYMENT);
  await expect.poll(() => app.route().name).toBe("makePayment");
  answer();
  await expect.element(app.getByRole("dialog", { name: "Loading" })).not.toBeInTheDocument();
  await untilQuiet();
  expect(app.route().name).toBe("makePayment");
});

it("says that the lines did not load, and tries again", async () => {
  const app = await renderScreen("deviceUpgrade", {
    customer: "jane",
    faults: [{ route: SELECTION, status: 503 }],
  });
  await expect.element(app.getByText("We couldn’t load your lines")).toBeVisible();
  // Called without faults, this takes away the 503, so that the second try can succeed.
  await app.haveFaults();
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.element(line(app, "Theo")).toBeVisible();
});

/**
 * With isDeepLink set, onUrlNavigate sends the link through the waiting room before it goes on.
 */
const fromOutside = { type: LinkType.NATIVE, isDeepLink: true };

// In the first row the link itself asks for openModalFromNative: true and gets false, as
// onUrlNavigate sets its own flags over the link's. In the last row a ctn is given, yet
// isSelectionPage is true, because that address always asks for the line.
it.each<{ who: string; customer?: Situation["customer"]; link: object; opens: object }>([
  {
    who: "a customer with a wireless account",
    customer: "jane",
    link: { url: NativeUrl.UPGRADE_DEVICE, pageParams: { ctn: THEO, openModalFromNative: true } },
    opens: {
      name: "deviceUpgrade",
      params: { ctn: THEO, isSelectionPage: false, openModalFromNative: false },
    },
  },
  {
    who: "a customer without one",
    customer: "ravi",
    link: { url: NativeUrl.UPGRADE_DEVICE, ...fromOutside },
    opens: { name: "BuyANewDevice" },
  },
  {
    who: "a guest",
    link: { url: NativeUrl.UPGRADE_DEVICE, ...fromOutside },
    opens: { name: "BuyANewDevice" },
  },
  {
    who: "whoever has chosen a phone and now needs a line",
    customer: "jane",
    link: { url: NativeUrl.AGNOSTIC_INTENT_DEVICE_SELECTION, pageParams: { ctn: THEO }, ...fromOutside },
    opens: { name: "deviceUpgrade", params: { isSelectionPage: true, openModalFromNative: true } },
  },
])("a link leads $who to $opens.name", async ({ customer, link, opens }) => {
  await renderInApp(null, { customer, flagSet: "legacy" });
  const opened = holdNavigation();
  await onUrlNavigate(link);
  // Polled, since for a link from outside onUrlNavigate returns before the waiting room has let it
  // through.
  await expect.poll(opened).toMatchObject(opens);
});
