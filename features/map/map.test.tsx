/*
 * Exercises the map in a rendered app through the feature's index: which items become markers,
 * what a press reports, when near pins merge and how the user's place is labelled. The coordinate
 * and address helpers are called directly.
 */
import { MarkerImage } from "@quarvel/core/types";
import { type MapHandle, Marker } from "@quarvel/platform/map";
import { renderInApp } from "@quarvel/testing/screens";
import { createRef } from "react";
import { expect, it, vi } from "vitest";
import {
  convertAddressToCoordinates,
  type DataMarker,
  type MarkerFactory,
  MyQuarvelMap,
  toSafeLatLong,
  UserCurrentLocation,
  validateCoordinate,
} from ".";
import { austin, pin, pinFactory } from "./samples";

it("draws every pin that has a place, two of one name too, and tells which was pressed", async () => {
  const onEvent = vi.fn();
  const hotspot = pin("Library", 0.01, 0, MarkerImage.WIFI);
  // Only the two Oak Hill pins may count as cell towers below. They share a key, since pinFactory
  // uses the name. Nowhere lands at latitude 30.245 + 90 = 120.245, beyond the pole, and a Polygon
  // is not drawn.
  const items = [
    pin("Oak Hill", 0, 0.01),
    pin("Oak Hill", 0, -0.01),
    hotspot,
    pin("Nowhere", 90, 0),
    { ...pin("Area", 0, 0), itemType: "Polygon" },
  ];
  const app = await renderInApp(
    <MyQuarvelMap region={austin} layers={[{ items }]} markerFactory={pinFactory} onEvent={onEvent} />,
  );

  await app.getByRole("button", { name: "Wi-Fi hotspot" }).click();
  // Comparing the whole list of calls also proves the order, and that nothing else was sent.
  expect(onEvent.mock.calls).toEqual([["ON_MAP_READY"], ["ON_MARKER_PRESS", hotspot]]);
  expect(app.getByRole("button", { name: "Cell tower" }).elements()).toHaveLength(2);
});

it("draws near pins as one, until the map comes nearer", async () => {
  const factory: MarkerFactory<DataMarker> = {
    ...pinFactory,
    clusters: {
      placeOf: ({ geometry }) => validateCoordinate(geometry?.[0]?.coordinate),
      renderCluster: ({ coordinate, items }) => (
        <Marker coordinate={coordinate} accessibilityLabel={`${items.length} towers`} />
      ),
    },
  };
  // A and B lie 0.001 degrees apart. On a map 256 points wide, a span of 0.002 degrees gives zoom
  // 17 by zoomOf, where that gap is about 93 points, more than the 48 at which markers merge.
  const layers = [{ items: [pin("A", 0, 0), pin("B", 0, 0.001), pin("C", 0, 0.02)] }];
  const map = createRef<MapHandle>();
  const app = await renderInApp(
    <MyQuarvelMap ref={map} region={austin} layers={layers} markerFactory={factory} />,
  );
  const towers = () => app.getByRole("button", { name: "Cell tower" }).elements();

  await expect.element(app.getByRole("img", { name: "2 towers" })).toBeVisible();
  // C still stands alone; A and B are inside the cluster's marker.
  expect(towers()).toHaveLength(1);
  map.current?.animateToRegion({ ...austin, latitudeDelta: 0.002, longitudeDelta: 0.002 }, 0);
  await expect.poll(towers).toHaveLength(3);
});

// A searched place ignores the userLocation text, and an empty text counts as none given.
it.each([
  { markerType: "custom", texts: { userLocation: "You" }, label: "Your Searched Location" },
  { markerType: "custom", texts: { searchedLocation: "Found" }, label: "Found" },
  { markerType: "billAddress", texts: { userLocation: "" }, label: "Your Bill Address" },
  { markerType: "billAddress", texts: { userLocation: "You" }, label: "You" },
] as const)("calls the $markerType place $label", async ({ markerType, texts, label }) => {
  const app = await renderInApp(
    <MyQuarvelMap region={austin}>
      <UserCurrentLocation
        markUserInitialLocation
        currentLocation={austin}
        markerType={markerType}
        accessibilityLabelTexts={texts}
      />
    </MyQuarvelMap>,
  );
  // Without exact, "You" would also match "Your Bill Address".
  await expect.element(app.getByRole("img", { name: label, exact: true })).toBeVisible();
});

it("replaces only that half of a place which is no number", () => {
  expect(toSafeLatLong(Number.NaN, 10)).toEqual({ latitude: 39.8283, longitude: 10 });
});

it("finds an address, and nothing for one that it does not know", async () => {
  await renderInApp(<MyQuarvelMap />);
  // One digit of precision accepts a difference below 0.05 degrees.
  expect((await convertAddressToCoordinates("12 Elm St, Tulsa, OK"))?.latitude).toBeCloseTo(36.1, 1);
  expect(await convertAddressToCoordinates("12 Elm St, Atlantis")).toBeUndefined();
});
