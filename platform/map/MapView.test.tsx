/*
 * Draws the browser map in a real page and checks it through its roles, its callbacks and where a
 * pin stands. The map starts at Dallas with the store 0.0333 degrees further north, so a pin in
 * the middle of the frame proves that the map has moved there.
 */
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { Circle, type MapHandle, MapView, Marker, Polygon } from ".";

const dallas = { latitude: 32.7767, longitude: -96.797 };
const region = { ...dallas, latitudeDelta: 0.1, longitudeDelta: 0.1 };
const north = { latitude: 32.81, longitude: -96.797 };

it("shows a store where it is, and moves there", async () => {
  const map: { current: MapHandle | null } = { current: null };
  const [onPress, onStore, onRegionChange] = [vi.fn(), vi.fn(), vi.fn()];
  const screen = await render(
    <MapView ref={map} region={region} style={{ width: 390, height: 500 }} {...{ onPress, onRegionChange }}>
      <Circle center={dallas} radiusMeters={1500} fillColor="#0079b133" strokeColor="#0079b1" />
      <Polygon points={[dallas, north, { latitude: 32.8, longitude: -96.76 }]} fillColor="#c98a0044" />
      <Marker coordinate={north} onPress={onStore} accessibilityLabel="Store in Dallas" />
    </MapView>,
  );

  const store = screen.getByRole("button", { name: "Store in Dallas" });
  await userEvent.click(store);
  expect(onStore).toHaveBeenCalledOnce();
  // A press on a marker must stay with the marker and not count as a press on the map beneath it.
  expect(onPress).not.toHaveBeenCalled();

  // The click lands in the middle of the map, which is the centre of its region. The circle covers
  // that spot but has no onPress, so the map must still report the press.
  await userEvent.click(screen.getByRole("application"));
  const [place] = onPress.mock.calls[0]!;
  expect(place.latitude).toBeCloseTo(dallas.latitude, 3);
  expect(place.longitude).toBeCloseTo(dallas.longitude, 3);

  map.current?.animateToRegion({ ...region, ...north }, 50);
  // Before the first report lastCall is undefined, so the check fails and waitFor tries again.
  await vi.waitFor(() => expect(onRegionChange.mock.lastCall?.[0].latitude).toBeCloseTo(north.latitude, 3));
  // The pin's tip stands in the middle now.
  await expect.poll(() => Math.round(store.element().getBoundingClientRect().bottom / 2)).toBe(125);
});

const frame = { width: 390, height: 500 };
const pin = <Marker coordinate={north} onPress={() => {}} accessibilityLabel="Store" />;

it.each([
  { how: "a new region", move: () => {}, next: { ...region, ...north } },
  {
    how: "its handle, before it is ready",
    move: (map: MapHandle | null) => map?.animateToRegion({ ...region, ...north }),
    next: region,
  },
])("follows $how", async ({ move, next }) => {
  // The ref callback runs as soon as the handle is attached, while the map's code may still be
  // loading. React also calls it with null when the ref goes away.
  const screen = await render(
    <MapView ref={(map) => void move(map)} region={region} style={frame}>
      {pin}
    </MapView>,
  );
  // In the second case the region keeps its value, so only the move asked of the handle can bring
  // the pin to the middle.
  await screen.rerender(
    <MapView region={next} style={frame}>
      {pin}
    </MapView>,
  );
  const store = screen.getByRole("button", { name: "Store" });
  // The middle of the 500 point frame is 250, and half of that is 125. Halving before rounding
  // accepts a lower edge from 249 up to just under 251.
  await expect.poll(() => Math.round(store.element().getBoundingClientRect().bottom / 2)).toBe(125);
});

// Latitude 32.9 lies 0.1233 degrees above the centre, while the region reaches only 0.05 up, so
// the marker starts out of sight.
it("lets the keyboard reach a marker, and brings one from beyond the edge into view", async () => {
  const onPress = vi.fn();
  const screen = await render(
    <MapView region={region} style={frame}>
      <Marker coordinate={{ ...north, latitude: 32.9 }} onPress={onPress} accessibilityLabel="Store" />
    </MapView>,
  );
  const store = screen.getByRole("button", { name: "Store" });
  // The keyboard does not wait for an element as a click does, and markers are drawn only once the
  // map exists.
  await expect.element(store).toBeInTheDocument();
  await userEvent.keyboard("{Tab}{Tab}{Enter}");
  expect(onPress).toHaveBeenCalledOnce();
  await expect.element(store).toBeInViewport({ ratio: 1 });
});

it("stays where it was moved to when it stops taking gestures", async () => {
  const map = (isInteractive: boolean, at = region) => (
    <MapView region={at} isInteractive={isInteractive} style={frame}>
      {pin}
    </MapView>
  );
  const screen = await render(map(true));
  const store = screen.getByRole("button", { name: "Store" });
  const height = () => Math.round(store.element().getBoundingClientRect().bottom / 2);
  await screen.rerender(map(true, { ...region, ...north }));
  await expect.poll(height).toBe(125);

  // Without gestures the map's role changes from application to group. A drag that still worked
  // would carry the pin 250 points down.
  await screen.rerender(map(false, { ...region, ...north }));
  await userEvent.dragAndDrop(screen.getByRole("group"), screen.getByRole("group"), {
    sourcePosition: { x: 50, y: 50 },
    targetPosition: { x: 50, y: 300 },
  });
  await expect.poll(height).toBe(125);
});
