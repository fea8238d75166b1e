/*
 * Brings the flow's screens into the states worth looking at, as the customer jane, some of them
 * after a click. The device's page and the older categories need the legacy flag set; the other
 * scenes run with the default one.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const device = (productKey: string) =>
  renderScreen("DeviceConfiguration", { customer: "jane", flagSet: "legacy", params: { productKey } });

export default {
  categories: () => renderScreen("BuyNewDeviceCategoriesFS", { customer: "jane" }),
  olderCategories: () => renderScreen("BuyANewDeviceCategories", { customer: "jane", flagSet: "legacy" }),
  catalogue: () => renderScreen("DeviceSelection", { customer: "jane" }),
  async grid() {
    const app = await renderScreen("DeviceSelection", { customer: "jane" });
    // Large text has no such choice.
    for (const toggle of app.getByRole("button", { name: "Two per row" }).all()) await toggle.click();
  },
  device: () => device("lumo-12"),
  announced: () => device("lumo-13"),
  // Continue is pressed on a freshly opened page, before a number has been given.
  async numberMissing() {
    const app = await device("lumo-12");
    await app.getByRole("button", { name: "Continue" }).click();
  },
} satisfies Scenes;
