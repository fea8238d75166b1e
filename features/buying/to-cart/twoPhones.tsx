import { NativeUrl } from "@quarvel/core/types";
import { declineTradeIn } from "@quarvel/features/trade-in/testing";
import { rootNavigation, rootNavigationRef } from "@quarvel/frame/navigation/root";
import { type Bench, renderScreen } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { siteCart } from "./siteCart";

const press = (app: Bench, name: string) => app.getByRole("button", { name }).last().click();
const choose = (app: Bench, name: RegExp) => app.getByRole("radio", { name }).last().click();
const isOpen = (app: Bench, name: RegExp) => expect.poll(() => app.route().name).toMatch(name);

/** With another number, and without a trade-in. */
async function chooseSecondPhone(app: Bench, isLegacy: boolean) {
  if (!isLegacy) {
    await app.openLink("/buy/phones/trail-4");
    await choose(app, /Add a line/);
    await choose(app, /^No thanks/);
    return;
  }
  await app.openLink(NativeUrl.CATALOG);
  await app.getByText("Trail 4", { exact: true }).last().click();
  await declineTradeIn(app);
  await app.getByText("Get a new number").last().click();
  await app.getByLabelText("City or ZIP code").fill("78676");
  await press(app, "Save");
}

/**
 * An upgrade is begun with a trade-in, another phone taken for it, and a second phone bought for a new line before it
 * goes on. Each generation has a file of its own: some of what makes one is chosen once for a file.
 */
export const buyTwoPhones = (flagSet: "newest" | "new" | "legacy") =>
  it("ends with two lines in the cart, each with its own phone, plan, extras, trade-in and prices", async () => {
    const isLegacy = flagSet === "legacy";
    const app = await renderScreen("deviceUpgrade", { customer: "jane", flagSet });
    await app.getByText("Theo").click();
    await choose(app, /^Trade in a Lumo 10/);
    await app.getByText("Yes, all of it").click();
    await choose(app, /^Lumo 11/);
    // Not its parameters: the page writes down there what has been chosen.
    const upgrade = rootNavigationRef.getCurrentRoute()?.key;

    await chooseSecondPhone(app, isLegacy);
    await press(app, "Continue");
    await isOpen(app, /Plan/i);
    await app
      .getByText(isLegacy ? "Extra" : "Unlimited Extra", { exact: true })
      .last()
      .click();
    await press(app, "Continue");
    await isOpen(app, /AddOn/);
    await app
      .getByRole("checkbox", { name: /Clear case/ })
      .last()
      .click();
    if (flagSet !== "newest") await press(app, "Add my selection");
    await press(app, "Continue");
    await isOpen(app, /InAppBrowser/);

    while (rootNavigationRef.getCurrentRoute()?.key !== upgrade) rootNavigation.goBack();
    if (!isLegacy) {
      await press(app, "Continue");
      await isOpen(app, /AddOn/);
    }
    await choose(app, /^Device Protection Plus(?! for)/);
    await press(app, "Continue");
    await isOpen(app, /InAppBrowser/);
    expect(await siteCart()).toEqual([
      {
        names: [expect.stringMatching(/^New line/), "Trail 4", "Unlimited Extra", "Clear case"],
        prices: ["$15.00/mo.", "$65.00/mo.", "$29.00"],
      },
      {
        names: ["For Theo, (555) 010-0143", "Lumo 11", "Trade-in: Lumo 10", "Device Protection Plus"],
        prices: ["$23.00/mo.", "−$13.33/mo.", "$18.00/mo."],
      },
    ]);
  });

/** A new line's phone is changed after all of its steps, for one that has nothing of what was chosen with the first. */
export const takeAnotherPhone = (flagSet: "newest" | "new") =>
  it("ends with what the page said last when another phone has no Trevant, protection or case", async () => {
    const params = { agnosticIntent: "AAL", newDeviceSkuId: "6712A" } as const;
    // Otherwise the phone's page leaves the history with the next step.
    const flags = { SVC_SUPPORT_MODIFY_CART: true };
    const app = await renderScreen("AgnosticPdp", { customer: "jane", flagSet, flags, params });
    const takePlan = async () => {
      await press(app, "Continue");
      await isOpen(app, /Plan/i);
      await app.getByText("Unlimited Extra", { exact: true }).last().click();
      await press(app, "Continue");
      await isOpen(app, /AddOn/);
    };
    await choose(app, /^With Trevant/);
    await choose(app, /^No thanks/);
    await takePlan();
    await choose(app, /^Device Protection Plus/);
    await app.getByRole("checkbox", { name: /Clear case/ }).click();
    if (flagSet === "new") await press(app, "Add my selection");
    await press(app, "Continue");
    await isOpen(app, /InAppBrowser/);

    while (app.route().name !== "AgnosticPdp") {
      // Never for ever: a page that has left the history is not found.
      expect(rootNavigation.canGoBack()).toBe(true);
      rootNavigation.goBack();
    }
    await choose(app, /^Trail Mini/);
    await expect.element(app.getByText(/^\$180\.00 today/)).toBeVisible();
    await takePlan();
    await press(app, "Continue");
    await isOpen(app, /InAppBrowser/);
    expect(await siteCart()).toEqual([
      {
        names: [expect.stringMatching(/^New line/), "Trail Mini", "Unlimited Extra"],
        prices: ["$180.00", "$65.00/mo."],
      },
    ]);
  });
