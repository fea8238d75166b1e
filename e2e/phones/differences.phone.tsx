// Where phones differ from browsers in ways that drawing alone does not show.
import { expect, it, jest } from "@jest/globals";
import { jar } from "@quarvel/platform/cookies";
import { KeyboardAvoider } from "@quarvel/ui/design-system/modal";
import { showToast, ToastMessageProvider } from "@quarvel/ui/library/toast";
import { render, screen } from "@testing-library/react-native/pure";
import { DeviceEventEmitter, Dimensions, Platform, StyleSheet, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { until } from "./rig/phone";
import { settle } from "./rig/settle";

it("a cookie for the site's domain reaches its other hosts", async () => {
  await jar.set("https://www.quarvel.example", { name: "app", value: "1", domain: "quarvel.example" });
  expect(await jar.get("https://m.quarvel.example")).toEqual({ app: "1" });
});

it.each([
  { place: "a sheet", top: 0 },
  { place: "a page below its header", top: 100 },
])("what $place holds makes room for the keyboard", async ({ top }) => {
  const windowHeight = Dimensions.get("window").height;
  const height = windowHeight - top;
  const measuring = jest
    .spyOn(View.prototype as View, "measureInWindow")
    .mockImplementation((tell) => tell(0, top, 390, height));
  await render(
    <KeyboardAvoider style={{ height }}>
      <View testID="field" />
    </KeyboardAvoider>,
  );
  await settle();
  DeviceEventEmitter.emit(Platform.OS === "ios" ? "keyboardWillShow" : "keyboardDidShow", {
    endCoordinates: { screenY: windowHeight - 300, height: 300 },
  });
  await until(() =>
    expect(screen.getByTestId("field").parent?.props.style).toContainEqual({ paddingBottom: 300 }),
  );
  measuring.mockRestore();
});

it("a toast stands above the keyboard that was open before it", async () => {
  const keyboard = { screenY: Dimensions.get("window").height - 300, height: 300 };
  await render(
    <SafeAreaProvider
      initialMetrics={{
        frame: { x: 0, y: 0, width: 390, height: 844 },
        insets: { top: 0, right: 0, bottom: 0, left: 0 },
      }}
    >
      <ToastMessageProvider />
    </SafeAreaProvider>,
  );
  await settle();
  DeviceEventEmitter.emit("keyboardDidShow", { endCoordinates: keyboard });
  const distance = () => StyleSheet.flatten(screen.getByTestId("toast").props.style).bottom;
  showToast({ title: "Not saved", testID: "toast" });
  await until(() => expect(distance()).toBe(308));
  DeviceEventEmitter.emit("keyboardDidHide", {});
  await until(() => expect(distance()).toBe(16));
});
