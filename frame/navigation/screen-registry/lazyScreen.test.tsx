/*
 * Checks what a customer sees while code loaded on demand is late or fails. The first test opens a
 * screen in a real stack and presses the retry button; the second leaves a small component alone
 * and lets fake time bring it back.
 */
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { Text, View } from "react-native";
import { expect, it, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { createScreenRegistry, lazyComponent, type ScreenEntry, toScreenElements } from ".";

const Stack = createStackNavigator();
const Bills = () => <Text>Your bills</Text>;

it("loads a screen when it opens, says so when that takes long, and tries again when it failed", async () => {
  const screens = createScreenRegistry();
  let isOnline = false;
  // Holds the loading open until the test resolves it, so the spinner has time to appear after its
  // delay.
  const slowly = Promise.withResolvers<void>();
  const bills: ScreenEntry = {
    name: screenFromServer("Bills"),
    getComponent: async () => {
      await slowly.promise;
      if (!isOnline) throw new Error("offline");
      return Bills;
    },
  };
  // Added twice on purpose: the registry must keep one, since a navigator refuses two screens of
  // the same name.
  screens.add(bills, bills);
  const App = () => <Stack.Navigator>{toScreenElements(Stack, screens.use())}</Stack.Navigator>;
  await render(
    <View style={{ height: 800 }}>
      <NavigationContainer>
        <App />
      </NavigationContainer>
    </View>,
  );
  await expect.element(page.getByRole("progressbar", { name: "Loading" })).toBeVisible();
  slowly.resolve();
  const retry = page.getByRole("button", { name: "Try again" });
  // Still offline, so this attempt fails too, and the button has to come back for another.
  await retry.click();
  await expect.element(retry).toBeVisible();

  isOnline = true;
  await retry.click();
  await expect.element(page.getByText("Your bills")).toBeVisible();
});

it("brings a header's button once the connection is back, without being asked", async () => {
  let isOnline = false;
  const Gear = lazyComponent(async () => {
    if (!isOnline) throw new Error("offline");
    return () => <Text>Settings</Text>;
  });
  // Faked before the first render, so that timers started by the component are under the test's
  // control.
  vi.useFakeTimers();
  await render(<Gear />);
  // Ten seconds offline let early attempts fail; the next ten must include one that succeeds.
  await vi.advanceTimersByTimeAsync(10_000);
  isOnline = true;
  await vi.advanceTimersByTimeAsync(10_000);
  // The check below polls, which needs real time.
  vi.useRealTimers();
  await expect.element(page.getByText("Settings")).toBeVisible();
});
