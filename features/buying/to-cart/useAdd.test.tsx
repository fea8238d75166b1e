import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type ScreenName, screenFromServer } from "@quarvel/frame/navigation/screens";
import { type Bench, holdRequests, renderScreen, type Situation, untilQuiet } from "@quarvel/testing/screens";
import { describe, expect, it, vi } from "vitest";

interface Row extends Pick<Situation, "customer" | "flagSet"> {
  screen: ScreenName;
  params?: object;
  choose?: (app: Bench) => Promise<unknown>;
  /** Its request to the cart. */
  adds: string;
}

const theo = { ban: "004417285", subscriber: "5550100143", userDeviceSkuId: "6110C" };
const noor = { ban: "004433208", subscriberNumber: "5550100131", skuId: "6411B", make: "Lumo" };
const theosPhone = { subscriberNumber: theo.subscriber, ban: theo.ban, skuId: "6110C", make: "Lumo" };

const PLAN = "wireless-plan-configuration/add-to-cart";
const ADD_ONS = "wireless-add-ons/add-to-cart";
const NEW_LINE = "add-to-cart-direct";
const UPGRADE = "device-upgrade/order";

const goOn = (app: Bench) => app.getByRole("button", { name: "Continue" }).last().click();
const noTradeIn = (app: Bench) => app.getByTestId("noThanks_TradeInOption").click();
const choosePlan = (app: Bench) => app.getByText("Unlimited Extra").click();

/** What a press on the page in front would change. */
const openChoices = () =>
  [...document.querySelectorAll("[aria-checked], [aria-pressed]")]
    .filter((choice) => choice.checkVisibility() && choice.ariaDisabled !== "true")
    .map((choice) => choice.ariaLabel ?? choice.textContent);

// The app starts with the first row's generation, and has the cards of the newer plan page only from a newer one.
describe("every way into the cart", { shuffle: false }, () => {
  it.each<Row>([
    {
      flagSet: "newest",
      screen: "AgnosticPdp",
      params: { agnosticIntent: "AAL" },
      choose: noTradeIn,
      adds: NEW_LINE,
    },
    {
      flagSet: "newest",
      screen: "AgnosticPdp",
      params: { agnosticIntent: "UPGRADE", ...theo },
      choose: noTradeIn,
      adds: UPGRADE,
    },
    { flagSet: "newest", screen: "WirelessPlanPageFS", choose: choosePlan, adds: PLAN },
    { flagSet: "newest", screen: "WirelessAddOnsFSPage", adds: ADD_ONS },
    {
      flagSet: "newest",
      screen: "FiberOffer",
      customer: "nell",
      params: { addressId: "GL4100", planId: "fiber-500" },
      choose: goOn,
      adds: "fiber/add-items",
    },
    {
      flagSet: "newest",
      screen: "VeloraBuyFlow",
      params: { address: { addressId: "GL4107" }, screen: "WbbConfiguration" },
      adds: "wireless-broadband/add-items",
    },
    {
      flagSet: "new",
      screen: "AgnosticPdp",
      params: { agnosticIntent: "AAL" },
      choose: noTradeIn,
      adds: NEW_LINE,
    },
    { flagSet: "new", screen: "WirelessPlanPageFS", choose: choosePlan, adds: PLAN },
    {
      flagSet: "legacy",
      screen: "DeviceConfiguration",
      customer: "ravi",
      params: { productKey: "lumo-12", isNonWirelessUser: true },
      choose: noTradeIn,
      adds: NEW_LINE,
    },
    { flagSet: "legacy", screen: "AddOnPage", adds: ADD_ONS },
    {
      flagSet: "legacy",
      screen: "NativeUpgradePdp",
      customer: "noor",
      params: { selectedDeviceParams: noor, skuId: "6712A" },
      choose: noTradeIn,
      adds: UPGRADE,
    },
    {
      flagSet: "legacy",
      screen: "ChooseNewDevice",
      params: { selectedDeviceParams: theosPhone },
      choose: noTradeIn,
      adds: UPGRADE,
    },
    {
      flagSet: "legacy",
      screen: "FiberOffer",
      customer: "nell",
      params: { addressId: "GL4100", planId: "fiber-500" },
      choose: goOn,
      adds: "fiber/add-items",
    },
  ])(
    "$flagSet $screen holds Back and all choices while it adds ($adds), and pulls nobody back who has followed a link",
    async (row) => {
      const { screen, customer = "jane", flagSet, choose, adds } = row;
      const params: Record<string, unknown> = { ...row.params };
      const app = await renderScreen(screen, {
        customer,
        flagSet,
        params: params as never,
        async prepare(world) {
          const { lines } = await world.control<{ lines: { losgId: string }[] }>("cart", { itemsCount: 1 });
          params.losgID = params.losgId = lines[0]?.losgId;
        },
      });
      await choose?.(app);
      await expect.element(app.getByRole("button", { name: "Continue" }).last()).toBeEnabled();
      // Until the price is there, a press says that it isn't.
      await expect.element(app.getByText("—", { exact: true })).not.toBeInTheDocument();
      const answer = holdRequests(adds);
      await goOn(app);
      await vi.waitFor(() => expect(vi.mocked(fetch).mock.calls.join()).toContain(adds));
      const sender = app.route().name;
      rootNavigation.goBack();
      expect(app.route().name).toBe(sender);
      await vi.waitFor(() => expect(openChoices()).toEqual([]));

      rootNavigation.navigate(screenFromServer("NotificationSettings"));
      answer();
      await vi.waitFor(async () => expect(await app.journal(adds)).toHaveLength(1));
      await untilQuiet();
      expect(app.route().name).toMatch(/^Notification/);
      rootNavigation.goBack();
      expect(app.route().name).toBe(sender);

      await vi.waitFor(() => expect(openChoices()).not.toEqual([]));
      await goOn(app);
      await expect.poll(() => app.route().name).not.toBe(sender);
    },
  );
});

it("does not go on from a page that a link has turned into another phone's meanwhile", async () => {
  const params = { agnosticIntent: "AAL" } as const;
  const app = await renderScreen("AgnosticPdp", { customer: "jane", params });
  await noTradeIn(app);
  const answer = holdRequests(NEW_LINE);
  await goOn(app);
  await vi.waitFor(() => expect(vi.mocked(fetch).mock.calls.join()).toContain(NEW_LINE));
  rootNavigation.navigate("AgnosticPdp", {
    ...params,
    newDeviceProductKey: "lumo-11",
    newDeviceSkuId: "6411B",
  });
  answer();
  await vi.waitFor(async () => expect(await app.journal(NEW_LINE)).toHaveLength(1));
  await untilQuiet();
  expect(app.route()).toMatchObject({ name: "AgnosticPdp", params: { newDeviceSkuId: "6411B" } });
});

it("opens no sheet with another choice while it adds: it would lie over the next page", async () => {
  const app = await renderScreen("AgnosticPdp", { customer: "jane", params: { agnosticIntent: "AAL" } });
  await noTradeIn(app);
  await app.getByText("Keep my number").click();
  await app.getByLabelText("Phone number").fill("5125550123");
  await app.getByRole("button", { name: "Save", exact: true }).click();
  const answer = holdRequests(NEW_LINE);
  await goOn(app);
  await app.getByRole("button", { name: "Choose a different number" }).click();
  answer();
  await expect.poll(() => app.route().name).toBe("WirelessPlanPageFS");
  expect(app.getByRole("dialog").elements()).toEqual([]);
});
