/*
 * Turns on location sharing for a family and follows the choice through the card, the map and the
 * settings. The first test then changes the customer in the same browser, to see that nothing of
 * the family is left. The second moves between two homes and expects sharing to be on still. Saved
 * changes are checked on the card or the map, not just in the dialog.
 */
import { expect, test } from "../app";

test("a family shares its locations, one stops, and the next customer sees none", async ({ app, page }) => {
  // Exact names matter, since one picture can stand for several devices: "Jane, Tablet" must not
  // be taken for "Tablet".
  const button = (name: string) => page.getByRole("button", { name, exact: true });
  const toggle = (name: string) => page.getByRole("switch", { name: `Toggle Device, ${name}` });
  const onCard = (name: string) => page.getByRole("img", { name, exact: true });

  await app.openAs("jane");
  await page.getByRole("tab", { name: "Controls" }).click();
  await button("Enable location sharing").click();
  await button("Get started").click();
  for (const name of ["Jane", "Theo", "Tablet"]) await toggle(name).click();
  await button("Share locations").click();
  await expect(onCard("Theo")).toBeVisible();
  await expect(onCard("Jane, Tablet")).toBeVisible();

  await button("Open the map").click();
  await button("Theo").click();
  await expect(button("Text")).toBeVisible();
  await button("Show the satellite map").click();
  await expect(button("Show the street map")).toBeVisible();
  await button("Show this phone").click();
  // The Text button goes with the chosen person, so it has to vanish when the map turns to this
  // phone.
  await expect(button("Text")).toHaveCount(0);
  // Theo still shares at this point. He is only out of view, which is why his absence is not
  // asserted until the change is saved.
  await expect(button("Theo")).not.toBeInViewport();

  await button("Location settings").click();
  await toggle("Theo").click();
  await page.getByRole("dialog").getByRole("button", { name: "Close" }).click();
  await button("Save changes").click();
  // The dialog has to be gone before Theo is looked for on the map behind it.
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await expect(button("Theo")).toHaveCount(0);
  await button("Back").click();
  await expect(onCard("Tablet")).toBeVisible();
  await expect(onCard("Theo")).toHaveCount(0);

  await app.signOut();
  // Ravi signs in without a new page load, so anything kept in memory for Jane's family would show
  // up here.
  await app.signIn("ravi");
  await page.getByRole("tab", { name: "Controls" }).click();
  await button("Learn about device locations").click();
  await expect(page.getByText("No devices to locate")).toBeVisible();
});

test("a saved choice outlasts a look at the other home", async ({ app, page }) => {
  const button = (name: string | RegExp) => page.getByRole("button", { name });
  await app.openAs("noor");
  await page.getByRole("tab", { name: "Controls" }).click();
  await button("Enable location sharing").click();
  await button("Get started").click();
  await page.getByRole("dialog").getByRole("switch").first().click();
  await button("Share locations").click();
  await expect(button("Open the map")).toBeVisible();

  // The first home stands at both ends, so that neighbours make the moves: index 1 opens the first
  // home's button and picks the second, and index 2 goes back the same way.
  const homes = [/^907 Larkspur Avenue/, /^23 Heron Point Road/, /^907 Larkspur Avenue/];
  for (const index of [1, 2]) {
    await button(homes[index - 1]).click();
    await page.getByRole("radio", { name: homes[index] }).click();
    // This button shows that sharing is on. On the second pass it proves that the choice made at
    // the start is still there.
    await expect(button("Open the map")).toBeVisible();
  }
});
