import { createNavigationContainerRef, NavigationContainer, StackActions } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { Pressable, Text } from "react-native";
import { expect, it } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { pageLayout } from "./PageLayout";

const Stack = createStackNavigator();

it("keeps the keyboard in the page in front, and brings it back to the button that led away", async () => {
  const navigation = createNavigationContainerRef();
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
  await userEvent.keyboard("{Tab}{Tab}{Enter}");
  await expect.element(button("Done")).toBeVisible();
  await userEvent.keyboard("{Tab}");
  await expect.element(button("Done")).toHaveFocus();
  await userEvent.keyboard("{Enter}");
  await expect.element(button("See bill")).toHaveFocus();
});
