/*
 * Follows an upgrade on the older product page through to the order. The first test compares the
 * price on the page with what is ordered after a trade-in and a change of phone. The second goes
 * back from the extras, takes another color and expects the extras to be kept.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { renderScreen } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

const openTheosUpgrade = () =>
  renderScreen("AgnosticPdp", {
    customer: "jane",
    flagSet: "new",
    params: {
      agnosticIntent: "UPGRADE",
      isWirelessUser: true,
      subscriber: "5550100143",
      ban: "004417285",
      userDeviceSkuId: "6110C",
      currentDeviceMake: "Lumo",
    },
  });

it("keeps the phone in trade in the older look, too, and orders what the page shows", async () => {
  const app = await openTheosUpgrade();
  // A locator looks its element up at each use, so this one serves for both prices below.
  const price = app.getByTestId("price_AgnosticPdpPriceSummaryCard");
  await app.getByText("Trade in a Lumo 10").click();
  await app.getByRole("button", { name: "Yes, all of it" }).click();
  await expect.element(price).toHaveTextContent("$21.77");
  await app.getByRole("radio", { name: "Lumo 11" }).click();
  await expect.element(price).toHaveTextContent("$9.67");
  await app.getByRole("button", { name: "Continue" }).click();
  await expect.poll(() => app.route().name).toBe("AddOnPage");
  const { lines } = await app.control<{ lines: { items: object[] }[] }>("order");
  // 2300 - 1333 = 967 cents, the $9.67 that the page showed before "Continue". `toMatchObject`
  // allows further fields in an item, but not a third item.
  expect(lines[0]?.items).toMatchObject([{ monthlyCents: 2300 }, { monthlyCents: -1333 }]);
});

it("has the extras of an upgrade follow it in another color, once they are confirmed", async () => {
  const app = await openTheosUpgrade();
  // A click needs exactly one element; `last` settles it where several buttons have the same name.
  const press = (name: string) => app.getByRole("button", { name }).last().click();
  const choose = (name: RegExp) => app.getByRole("radio", { name }).last().click();
  const itemsInCart = async () => {
    const { lines } = await app.control<{ lines: { items: { id: string }[] }[] }>("order");
    return lines.map(({ items }) => items.map(({ id }) => id));
  };
  await choose(/^No thanks/);
  await press("Continue");
  await expect.poll(() => app.route().name).toBe("AddOnPage");
  // The lookahead keeps "Device Protection Plus" out, which begins with the same words.
  await choose(/^Device Protection(?! Plus)/);
  await app.getByRole("checkbox", { name: /Clear case/ }).click();
  await press("Add my selection");
  // Ticked after "Add my selection" was pressed, so the check further down covers a choice made
  // after that press, too.
  await app.getByRole("checkbox", { name: /Wireless earbuds/ }).click();
  rootNavigation.goBack();

  await choose(/^Graphite/);
  await press("Continue");
  await expect.poll(() => app.route().name).toBe("AddOnPage");
  await expect.element(app.getByRole("checkbox", { name: /Wireless earbuds/ })).toBeChecked();
  await expect.element(app.getByRole("checkbox", { name: /Clear case/ })).toBeChecked();
  await press("Add my selection");
  await press("Continue");
  await expect.poll(() => app.route().name).toBe("InAppBrowser");
  // One inner list means one line in the order: the phone in its first color must not remain
  // beside the new one. `toEqual` also holds the items to this order, the phone first.
  expect(await itemsInCart()).toEqual([["6712A4", "device-protection", "earbuds", "case"]]);
});
