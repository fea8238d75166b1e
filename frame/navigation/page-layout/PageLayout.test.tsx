/*
 * Runs `pageLayout` in a real stack in the browser, where the pages beneath stay in the document.
 * The first test goes from one page to another and back by keyboard alone, and follows the focus.
 * The second pushes a screen that throws while it is drawn, and leaves it or tries it again
 * through the buttons that then stand in its place.
 */
import { createNavigationContainerRef, NavigationContainer, StackActions } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { Pressable, Text, View } from "react-native";
import { expect, it } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { pageLayout } from "./PageLayout";

const Stack = createStackNavigator();

it("keeps the keyboard in the page in front, and brings it back to the button that led away", async () => {
  const navigation = createNavigationContainerRef();
  // Two buttons, so that a return to the one that led away differs from a return to the first on
  // the page.
  const Home = () => (
    <>
      <Pressable role="button">
        <Text>Usage</Text>
      </Pressable>
      <Pressable role="button" onPress={() => navigation.dispatch(StackActions.push("Bill"))}>
        <Text>See bill</Text>
      </Pressable>
    </>
  );
  const Bill = () => (
    <Pressable role="button" onPress={() => navigation.goBack()}>
      <Text>Done</Text>
    </Pressable>
  );
  // Without headers, no back button comes between the tab stops that the test counts.
  const screen = await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenLayout={pageLayout} screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Bill" component={Bill} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const button = (name: string) => screen.getByRole("button", { name });
  await expect.element(button("See bill")).toBeVisible();
  // The first Tab reaches Usage, the second See bill, and Enter opens the next page.
  await userEvent.keyboard("{Tab}{Tab}{Enter}");
  await expect.element(button("Done")).toBeVisible();
  // The home page is inert by now, so Tab has to pass over its two buttons although they are still
  // in the document.
  await userEvent.keyboard("{Tab}");
  await expect.element(button("Done")).toHaveFocus();
  await userEvent.keyboard("{Enter}");
  await expect.element(button("See bill")).toHaveFocus();
});

it("lets a screen that cannot be drawn cost itself alone, and tries it again", async () => {
  const navigation = createNavigationContainerRef();
  // Read anew at each drawing, so the test decides from outside when the screen gets well.
  let isWhole = false;
  const Profiles = () => {
    if (!isWhole) throw new TypeError("name is undefined");
    return <Text>Theo</Text>;
  };
  const screen = await render(
    <View style={{ height: 800 }}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenLayout={pageLayout}>
          <Stack.Screen name="Usage">{() => <Text>5 GB left</Text>}</Stack.Screen>
          <Stack.Screen name="Profiles" component={Profiles} />
        </Stack.Navigator>
      </NavigationContainer>
    </View>,
  );
  const open = () => navigation.dispatch(StackActions.push("Profiles"));
  open();
  await screen.getByRole("button", { name: "Go back" }).click();
  await expect.element(screen.getByText("5 GB left")).toBeVisible();
  // The first failed page was closed, so this push makes a new one that fails afresh.
  open();
  const retry = screen.getByRole("button", { name: "Try again" });
  await retry.click();
  // Still broken, the screen fails again and has to offer the button once more.
  await expect.element(retry).toBeVisible();
  isWhole = true;
  await retry.click();
  await expect.element(screen.getByText("Theo")).toBeVisible();
});
