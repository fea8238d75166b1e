/*
 * Opens the wireless page, hides the launch card, leaves, and checks that the card is still gone
 * on the second visit.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { renderScreen, untilQuiet } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

it("stays away once it was closed", async () => {
  const app = await renderScreen("MainPage", { flagSet: "new" });
  const openPage = async () => {
    await untilQuiet();
    rootNavigation.navigate("ShopMakeoverWireless");
    await expect.element(app.getByText("Trade in, trade up").last()).toBeInTheDocument();
  };
  await openPage();
  await app.getByRole("button", { name: "Hide this offer" }).click();
  rootNavigation.goBack();
  await openPage();
  // openPage has already waited for another text of the page, so an empty result means a hidden
  // card and not a page still loading.
  expect(app.getByText("Just arrived").elements()).toEqual([]);
});
