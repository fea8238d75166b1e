/*
 * Follows the app-wide navigation through a start: before `init`, after it but before anything is
 * drawn, and once the root navigator stands. One `navigate` function is taken early and used
 * throughout, as modules do that import the navigation before it is ready.
 */
import { screenOptionsBuilder } from "@quarvel/frame/navigation/headers/builders";
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { Text, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { appNavigationManager, isScreenThere, navigation, rootNavigation } from ".";

const Splash = () => <Text>myQuarvel</Text>;
const Feed = () => <Text>Hello Jane</Text>;
const Update = () => <Text>Time for an update</Text>;

it("starts at the screen that start-up names and goes on to the tabs and to later screens", async () => {
  // No navigation has been chosen yet, so there is no manager to hand out.
  expect(appNavigationManager.rootStackManager).toBeUndefined();
  navigation.init();
  const { rootStackManager, tabsManager } = appNavigationManager;
  rootStackManager.addScreens({ name: "Splash", component: Splash });
  tabsManager.addScreensToHomeTab({ name: screenFromServer("Feed"), component: Feed });
  // Taken off the object on purpose: it looks its method up at each call, so the same function
  // works once the navigator is there.
  const { navigate } = rootNavigation;
  // Nothing is drawn yet, so the call is dropped without an error, and is not made up for later.
  expect(navigate("MainPage")).toBeUndefined();

  await render(
    <SafeAreaProvider>
      <View style={{ height: 800 }}>
        <rootStackManager.RootNavigator
          initialRouteName="Splash"
          screenOptionsBuilder={screenOptionsBuilder}
        />
      </View>
    </SafeAreaProvider>,
  );
  await expect.element(page.getByText("myQuarvel")).toBeVisible();
  // Drawn is not yet ready to navigate.
  await expect.poll(() => rootNavigation.getCurrentRouteName()).toBe("Splash");
  navigate("MainPage");
  await expect.element(page.getByText("Hello Jane")).toBeVisible();

  rootStackManager.addScreens({ name: "softUpgrade", component: Update });
  // A screen added to a stack that is already drawn may take a moment to be known there, hence the
  // repeated calls. `navigate` returns undefined, so `??` goes on to the name of the current
  // route.
  await expect
    .poll(() => navigate("softUpgrade") ?? rootNavigation.getCurrentRouteName())
    .toBe("softUpgrade");
  await expect.element(page.getByText("Time for an update")).toBeVisible();
  // One screen of the root stack, one nested in a tab, and one that no navigator holds.
  expect(["softUpgrade", "Feed", "Shop of old"].map(isScreenThere)).toEqual([true, true, false]);
});
