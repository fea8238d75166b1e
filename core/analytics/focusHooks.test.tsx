/*
 * Mounts real nested navigators and records which route name the manager holds each time a screen
 * reports itself. This covers the focus hook and the search for the innermost route together.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { Text, View } from "react-native";
import { beforeEach, expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { AnalyticsManager, useReportPageOnFocus } from ".";

/**
 * Shared by both tests and emptied before each, so the expected lists start from nothing.
 */
const reports: (string | undefined)[] = [];
beforeEach(() => {
  reports.length = 0;
});

function Screen() {
  // The hook sets the route name before it calls back, so the name read here is already the new
  // one.
  useReportPageOnFocus(() => reports.push(AnalyticsManager.getLatestRouteName()));
  return <Text>Page</Text>;
}

const Outer = createStackNavigator<ParamListBase>();
const Inner = createStackNavigator<ParamListBase>();
const HomeStack = () => (
  <Inner.Navigator>
    <Inner.Screen name="MainFeed" component={Screen} />
    <Inner.Screen name="Details" component={Screen} />
  </Inner.Navigator>
);

it("reports each screen that comes into focus, under its own name", async () => {
  const navigation = createNavigationContainerRef<ParamListBase>();
  await render(
    <View style={{ height: 600 }}>
      <NavigationContainer ref={navigation}>
        <Outer.Navigator>
          <Outer.Screen name="Home" component={HomeStack} />
          <Outer.Screen name="Login" component={Screen} />
        </Outer.Navigator>
      </NavigationContainer>
    </View>,
  );
  // The outer route is "Home", yet the name reported is that of the screen inside it.
  await vi.waitFor(() => expect(reports).toEqual(["MainFeed"]));
  navigation.navigate("Home", { screen: "Details" });
  await vi.waitFor(() => expect(reports).toEqual(["MainFeed", "Details"]));
  navigation.navigate("Login");
  await vi.waitFor(() => expect(reports).toEqual(["MainFeed", "Details", "Login"]));
  navigation.goBack();
  // Home kept its inner stack under Login, so going back shows Details again and not MainFeed.
  await vi.waitFor(() => expect(reports).toEqual(["MainFeed", "Details", "Login", "Details"]));
});

it("reports a card outside every navigator once", async () => {
  const screen = await render(<Screen />);
  // Just the count is checked: without a navigator no route name is set, and the manager may still
  // hold one from the test before.
  await vi.waitFor(() => expect(reports).toHaveLength(1));
  // The rerender passes a new callback, but the callback is no dependency of the effect, so
  // nothing is reported again.
  await screen.rerender(<Screen />);
  expect(reports).toHaveLength(1);
});
