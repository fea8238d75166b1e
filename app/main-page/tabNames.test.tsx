/*
 * Checks that navigation meant for the devices tab ends on the activity tab when the flag has put
 * that in its place. One test uses a name as the server sends it, the other a support screen name
 * while a deeper page is open in the tab.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { NavigationTabs, SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { renderScreen } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

it("what leads to the devices opens the activity tab where that has taken their place", async () => {
  const app = await renderScreen("MainPage", {
    customer: "wes",
    flagSet: "new",
    flags: { SVC_ENABLE_ACTIVITY_LANDER: true },
  });
  const activity = app.getByRole("tab", { name: "Activity" });
  await expect.element(activity).toBeVisible();
  rootNavigation.navigate(screenFromServer(NavigationTabs.DEVICES));
  await expect.element(activity).toHaveAttribute("aria-selected", "true");
});

it("the activity tab shows its first page to who was led to the devices’ own, whatever was open there", async () => {
  const app = await renderScreen("MainPage", {
    customer: "jane",
    flagSet: "new",
    flags: { SVC_ENABLE_ACTIVITY_LANDER: true },
  });
  await app.getByRole("tab", { name: "Activity" }).click();
  await app.getByRole("button", { name: "See account usage" }).click();
  await expect.element(app.getByRole("heading", { name: "Account usage" })).toBeVisible();
  // Leaves the tab with Account usage still on top of its stack, the state that the next
  // navigation has to undo.
  await app.getByRole("tab", { name: "Home" }).click();
  rootNavigation.navigate(SupportStackScreenName.DEVICES_MAIN);
  // This button belongs to the tab's first page, so seeing it proves that the deeper page is gone.
  await expect.element(app.getByRole("button", { name: "See account usage" })).toBeVisible();
});
