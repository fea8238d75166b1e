/*
 * Draws a map with one marker while the app's config reports no map key, and checks what each
 * system shows and whether the caller hears that the map is ready.
 */
import { expect, it, jest } from "@jest/globals";
import { MapView, Marker } from "@quarvel/platform/map";
import { render, screen } from "@testing-library/react-native/pure";
import { Platform } from "react-native";

// Jest lifts this above the imports, so the map module already finds hasMapKey false when it
// loads.
jest.mock("expo-constants", () => ({
  __esModule: true,
  default: { expoConfig: { extra: { hasMapKey: false } } },
}));

it("without a key for its maps Android draws a plain ground, where a map would end the app", async () => {
  const austin = { latitude: 30.27, longitude: -97.74, latitudeDelta: 0.1, longitudeDelta: 0.1 };
  const onReady = jest.fn();
  await render(
    <MapView testID="stores" region={austin} onReady={onReady}>
      <Marker coordinate={austin} testID="store" />
    </MapView>,
  );
  const isDrawn = Platform.OS === "ios";
  expect(screen.getByTestId("stores")).toBeTruthy();
  expect(screen.queryByTestId("store") !== null).toBe(isDrawn);
  expect(onReady).toHaveBeenCalledTimes(isDrawn ? 0 : 1);
});
