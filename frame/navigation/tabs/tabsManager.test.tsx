/*
 * Checks in a browser that a tabs manager draws what was added before rendering and follows what
 * is added afterwards. The helpers make a screen that shows its own name and read the labels of
 * the tabs on the page.
 */
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { NavigationContainer } from "@react-navigation/native";
import { Text, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { createTabsManager, defaultTabScreens } from ".";

function screen(name: string) {
  const Page = () => <Text>{name}</Text>;
  return { name: screenFromServer(name), component: Page };
}
const tabNames = () =>
  page
    .getByRole("tab")
    .elements()
    .map((tab) => tab.getAttribute("aria-label") ?? tab.textContent);

it("draws the tabs that have screens, also those that come later, and keeps their first screen", async () => {
  const manager = createTabsManager(defaultTabScreens);
  manager.addScreensToHomeTab(screen("Feed")).addScreensToHomeTab(screen("Bill"));
  await render(
    <SafeAreaProvider>
      <View style={{ height: 800 }}>
        <NavigationContainer>
          <manager.TabsNavigator />
        </NavigationContainer>
      </View>
    </SafeAreaProvider>,
  );
  // This also waits for the lazily loaded navigator. Feed was added before Bill, so the stack
  // opens with it.
  await expect.element(page.getByText("Feed", { exact: true }).last()).toBeVisible();
  // Two screens but one tab: both belong to Home, and the other tabs have none yet.
  expect(tabNames()).toHaveLength(1);

  // Goes to all five tab names, including Profiles, which the defaults lack.
  manager.addCommonScreensToAllTabs(screen("Policies"));
  await expect.poll(tabNames).toHaveLength(5);
  // The last tab is Account, where Policies is the only screen and so the first.
  await page.getByRole("tab").last().click();
  await expect.element(page.getByText("Policies", { exact: true }).last()).toBeVisible();
});
