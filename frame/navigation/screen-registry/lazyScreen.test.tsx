import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { Text, View } from "react-native";
import { expect, it } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { createScreenRegistry, type ScreenEntry, toScreenElements } from ".";

const Stack = createStackNavigator();
const Bills = () => <Text>Your bills</Text>;

it("loads a registered screen when it opens, and again when that failed", async () => {
  const screens = createScreenRegistry();
  let isOnline = false;
  const bills: ScreenEntry = {
    name: screenFromServer("Bills"),
    getComponent: async () => {
      if (!isOnline) throw new Error("offline");
      return Bills;
    },
  };
  screens.add(bills, bills);
  const App = () => <Stack.Navigator>{toScreenElements(Stack, screens.use())}</Stack.Navigator>;
  await render(
    <View style={{ height: 800 }}>
      <NavigationContainer>
        <App />
      </NavigationContainer>
    </View>,
  );
  const retry = page.getByRole("button", { name: "Try again" });
  await retry.click();
  await expect.element(retry).toBeVisible();

  isOnline = true;
  await retry.click();
  await expect.element(page.getByText("Your bills")).toBeVisible();
});
