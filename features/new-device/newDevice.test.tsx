/*
 * Walks through the flow in the rendered app: from the categories to the product page, what stops
 * the way there, trying again, and coming in by a link. Each test sets up its customer, flags and
 * faults, acts as a customer would, and then checks visible texts, the current route or a
 * navigation caught by holdNavigation. That catch has to be set just before the click it is meant
 * for, so that earlier steps still navigate for real.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config";
import { NativeUrl } from "@quarvel/core/types";
import { updateWalStatus } from "@quarvel/features/wireless/account-lock";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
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
import { deviceSelectionTestId } from "./catalogue/testIds";

const { baseUrl, checkCartStatus } = QUERY_API_ROUTES.BUY_A_NEW_DEVICE;
/**
 * Faults are matched by method and path, so this needs both. Counting and holding requests goes by
 * the bare checkCartStatus.
 */
const CART_STATUS = `GET ${baseUrl}/${checkCartStatus}`;

/**
 * Matches the start of the name, so whatever follows "Phone" in the button's label doesn't matter.
 */
const openPhones = (app: Bench) => app.getByRole("button", { name: /^Phone/ }).click();
/** The categories stay beneath it. */
const catalogue = (app: Bench) => app.getByTestId(deviceSelectionTestId);
const heading = (app: Bench, name: string) => app.getByRole("heading", { name, exact: true });

it("leads from the categories over the catalogue to the shared product page, in the chosen color", async () => {
  const app = await renderScreen("BuyANewDevice", { customer: "jane" });
  await openPhones(app);
  await expect.element(heading(app, "Phones")).toBeVisible();
  await app.getByRole("radio", { name: "Trail" }).click();
  // Waits until the brand filter has taken effect. Before that, the first "Graphite" could belong
  // to another brand's phone.
  await expect.element(catalogue(app).getByText("Lumo 12")).not.toBeInTheDocument();
  await catalogue(app).getByRole("button", { name: "Graphite" }).first().click();
  const opened = holdNavigation();
  await catalogue(app).getByText("Trail 4").click();
  // The sku shows that the color picked in the catalogue came along, and agnosticIntent that the
  // shared page is opened for a new line.
  expect(opened()).toMatchObject({
    name: "AgnosticPdp",
    params: {
      agnosticIntent: "AAL",
      newDeviceProductKey: "trail-4",
      newDeviceSkuId: "6304T2",
      planGroupId: "unlimited",
    },
  });
});

it.each<{ when: string; situation: Situation; says: string }>([
  {
    when: "it is full",
    situation: { prepare: (world) => world.control("cart", { itemsCount: 5 }) },
    says: "Your cart is full",
  },
  {
    when: "it can't be asked",
    situation: { faults: [{ route: CART_STATUS, status: 503 }] },
    says: "That didn't work",
  },
])("the cart stops the way in when $when, also for a popular phone", async ({ situation, says }) => {
  const app = await renderScreen("BuyANewDevice", { customer: "jane", ...situation });
  await openPhones(app);
  await expect.element(app.getByText(says)).toBeVisible();
  await app.getByText("Lumo 12").click();
  // Opening the phones has asked for the cart once. The poll waits for the count to leave 1, which
  // shows that the tap on the popular phone asks again; without it the route would be checked
  // before the tap had any effect.
  await expect.poll(() => app.journal(checkCartStatus)).not.toHaveLength(1);
  expect(app.route().name).toBe("BuyNewDeviceCategoriesFS");
});

it.each([
  { screen: "BuyANewDevice", customer: "jane", ban: "004417285", lock: "WAL_STACK_NAVIGATOR" },
  // With several accounts the lock's flow asks which one.
  { screen: "ByodStackNavigator", customer: "cole", ban: "004436712", lock: "WalStackNavigator" },
] as const)(
  "$customer hears at the start of $screen that the account is locked, and gets to the lock",
  async (row) => {
    const app = await renderScreen(row.screen, {
      customer: row.customer,
      // The lock is set on the account in the prepare step, so that the flow finds it when it
      // starts. void drops the result, as prepare is to return nothing.
      prepare: async () => void (await updateWalStatus([{ ban: row.ban, status: "Y" }])),
    });
    await openPhones(app);
    await expect
      .element(app.getByText(`Turn it off for account ${row.ban} to add a line, then on again.`))
      .toBeVisible();
    const opened = holdNavigation();
    await app.getByRole("button", { name: "Unlock" }).click();
    // Polls because the lock's flow may open some time after the click.
    await expect.poll(opened).toMatchObject({ name: row.lock });
  },
);

it("opens no catalogue over the page to which the customer has gone meanwhile", async () => {
  const app = await renderScreen("BuyANewDevice", { customer: "jane" });
  // Holds back the answer about the cart so that the customer can leave while it is pending. Once
  // it is let through, untilQuiet gives a late navigation time to happen; without that wait the
  // test would pass too early.
  const letThrough = holdRequests(checkCartStatus);
  await openPhones(app);
  rootNavigation.goBack();
  letThrough();
  await untilQuiet();
  expect(app.route().name).toBe("Start");
});

it("hands the phone that was chosen over a page back to that page", async () => {
  const app = await renderScreen("DeviceSelection", {
    params: {
      displayType: "overlay",
      previousRoute: "NativeUpgradePdp",
      upgradeDeviceCatalogParams: { ctn: "1" },
    },
  });
  const opened = holdNavigation();
  await catalogue(app).getByText("Lumo 11").click();
  // With a previousRoute the tap leads to that page, not to the product page, and brings the sku
  // and product key along.
  expect(opened()).toMatchObject({
    name: "NativeUpgradePdp",
    params: { skuId: "6411B", productKey: "lumo-11" },
  });
});

it.each(["newest", "legacy"] as const)("asks again for the kinds of device in %s", async (flagSet) => {
  // The star stands in for the start of the path's last part, so one fault serves the requests of
  // both flag sets. A body of null is an answer without data and has to count as a failure; times:
  // 1 lets the second try succeed.
  const faults = [{ route: `GET ${baseUrl}/*ategories`, body: "null", times: 1 }];
  const app = await renderScreen("BuyANewDevice", { customer: "jane", flagSet, faults });
  await expect.element(app.getByText("The devices didn't load")).toBeVisible();
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.element(app.getByRole("button", { name: /^Phone/ })).toBeVisible();
});

it.each([{ status: 404 }, { body: "null" }])("opens from a link, and goes on after %o", async (fault) => {
  const route = "GET */new-line-device-selection";
  // The fault from the table is laid over the route, so the first row answers with a 404 and the
  // second with an empty success. Both must lead to the same message.
  const app = await renderInApp(null, { faults: [{ route, times: 1, ...fault }] });
  urlNavigationHandler.navigateToURL(NativeUrl.CATALOG);
  await expect.element(app.getByText("The phones didn't load")).toBeVisible();
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.element(heading(app, "Phones")).toBeVisible();
  // One step back leaves the whole flow, since the link opens the catalogue without the categories
  // beneath it.
  rootNavigation.goBack();
  await expect.poll(() => app.route().name).toBe("Start");
});
