/*
 * Runs the tab bars in real navigators in a browser and checks what a user would notice: which
 * page opens, which tab is selected and whether the bar is there. Further tests cover the room
 * that a page leaves for the bar and the dot on the chat icon. Feature flags are mocked only where
 * the result depends on them.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { WAY_FINDER_TAB_NAVIGATOR_ID } from "@quarvel/frame/navigation/ids";
import { createMadeUpStack, madeUpNavigation } from "@quarvel/frame/navigation/made-up";
import {
  createRootNavigationProxy,
  navigation,
  rootNavigation,
  rootNavigationRef,
} from "@quarvel/frame/navigation/root";
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContainer } from "@react-navigation/native";
import { Text, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import {
  AppTabBar,
  AppTabCurvedBar,
  FloatingChatIcon,
  FloatingTabBar,
  useBottomPaddingStyle,
  useTabBarVisibility,
} from ".";
import { badgeDotIndicatorTestId, chatDotIndicatorTestId } from "./tabBarTestIds";

const Tab = createBottomTabNavigator();

const Home = () => <Text>Hello Jane</Text>;
const Shop = () => <Text>New phones</Text>;
const Devices = () => null;

function FullScreenPage() {
  useTabBarVisibility(false);
  return <Text>All of the screen</Text>;
}

/**
 * Finds a tab by role and name, as assistive technology does, so it works for all three bars.
 * Hidden elements have no role here, which is how the tests see that a bar is gone.
 */
const tab = (name: string) => page.getByRole("tab", { name });

it.each([
  { bar: "flat", tabBar: AppTabBar },
  { bar: "curved", tabBar: AppTabCurvedBar },
  { bar: "floating", tabBar: FloatingTabBar },
])(
  "the $bar bar opens tabs, obeys whoever prevents a press, and leaves when a page wants it",
  async ({ tabBar }) => {
    // None of these routes is called "Chat", so the floating bar shows all four as ordinary tabs.
    await render(
      <SafeAreaProvider>
        <View style={{ height: 800 }}>
          <NavigationContainer>
            <Tab.Navigator
              id={WAY_FINDER_TAB_NAVIGATOR_ID as never}
              tabBar={tabBar}
              screenOptions={{ headerShown: false }}
            >
              <Tab.Screen name="Home" component={Home} />
              <Tab.Screen name="Shop" component={Shop} options={{ tabBarBadge: 1 }} />
              <Tab.Screen
                name="Devices"
                component={Devices}
                listeners={{ tabPress: (event) => event.preventDefault() }}
              />
              <Tab.Screen name="Map" component={FullScreenPage} />
            </Tab.Navigator>
          </NavigationContainer>
        </View>
      </SafeAreaProvider>,
    );
    // Only Shop has a badge.
    expect(page.getByTestId(badgeDotIndicatorTestId).elements()).toHaveLength(1);
    await tab("Shop").click();
    await expect.element(page.getByText("New phones")).toBeVisible();
    await tab("Devices").click();
    // The listener on Devices prevented the press, so Shop, opened just before, must still be
    // selected.
    await expect.element(tab("Shop")).toHaveAttribute("aria-selected", "true");
    await tab("Map").click();
    await expect.element(page.getByText("All of the screen")).toBeVisible();
    // Polled, because the bar goes only after the page has rendered and asked for it.
    await expect.poll(() => page.getByRole("tab").elements()).toHaveLength(0);
  },
);

it("comes back after a page that was opened without it", async () => {
  // Created outside `MoreTab`: a new navigator on each render would be a new component type, and
  // its screens would lose their state.
  const More = createMadeUpStack();
  const MoreTab = () => (
    <More.Navigator screenOptions={{ headerShown: false, animationEnabled: false }}>
      <More.Screen name="MoreTabScreen" component={Home} />
      <More.Screen name="Licence" component={Shop} />
    </More.Navigator>
  );
  // Set up before the render. The test navigates from outside any component, so it has no
  // `navigation` prop to use and the container below carries the root ref instead.
  navigation.init(createRootNavigationProxy);
  await render(
    <SafeAreaProvider>
      <View style={{ height: 800 }}>
        <NavigationContainer ref={rootNavigationRef}>
          <Tab.Navigator id={WAY_FINDER_TAB_NAVIGATOR_ID as never} tabBar={AppTabBar}>
            <Tab.Screen name="More" component={MoreTab} />
          </Tab.Navigator>
        </NavigationContainer>
      </View>
    </SafeAreaProvider>,
  );
  await expect.element(tab("More")).toBeVisible();
  // The wish to hide the bar travels in the params of this one page, not in the options of the
  // tab.
  madeUpNavigation.navigate("Licence", { shouldHideTabBar: true });
  await expect.poll(() => page.getByRole("tab").elements()).toHaveLength(0);
  // Leaving the page must undo the hiding, though the tab itself was never left.
  rootNavigation.goBack();
  await expect.element(tab("More")).toBeVisible();
});

// A bar that slides lies over the page, so the page has to keep its end clear. The standard bar
// takes up its own space, and padding would leave a gap.
it.each([
  { bar: "bar that slides over it", hasOwnBar: true, room: 56 },
  { bar: "standard bar below it", hasOwnBar: false, room: 0 },
])("a page leaves $room points for the $bar", async ({ hasOwnBar, room }) => {
  // The home animation is on in both rows and every flag not named here is off. The own tab bar
  // alone therefore decides: true && true && !false gives the sliding bar, true && false gives the
  // standard one.
  const flags = vi
    .spyOn(featureFlagsManager, "getFeatureFlag")
    .mockImplementation(
      (name) =>
        name === "SVC_DYNAMIC_HOME_ANIMATION" ||
        (name === "SVC_ENABLE_VOVOVAVAZ_TAB_NAVIGATION" && hasOwnBar),
    );
  // Prints the padding as text, so the test can read the number without measuring the layout.
  const Room = () => <Text>Room: {useBottomPaddingStyle().paddingBottom}</Text>;
  await render(
    <SafeAreaProvider>
      <NavigationContainer>
        <Tab.Navigator>
          <Tab.Screen name="Home" component={Room} />
        </Tab.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  await expect.element(page.getByText(`Room: ${room}`)).toBeInTheDocument();
  // Later tests use the same manager and need its real answers back.
  flags.mockRestore();
});

// The last row is the telling one: an unread message shows no dot on this icon while the chat is
// closed.
it.each([
  { isChatOpen: true, isUnreadMessage: true, dots: 1 },
  { isChatOpen: true, isUnreadMessage: false, dots: 0 },
  { isChatOpen: false, isUnreadMessage: true, dots: 0 },
])("chat open $isChatOpen, unread $isUnreadMessage: $dots dots", async ({ dots, ...chat }) => {
  await render(<FloatingChatIcon {...chat} />);
  // Counting elements also covers the rows where the dot must be absent.
  expect(page.getByTestId(chatDotIndicatorTestId).elements()).toHaveLength(dots);
});
