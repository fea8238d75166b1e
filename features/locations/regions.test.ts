/*
 * Checks the map arithmetic with numbers that can be worked out by hand: framing places, the
 * fallback radius, and the shifts that keep a region clear of the sheet.
 */
import { expect, it } from "vitest";
import {
  DEFAULT_REGION,
  getFocusedCurrentDeviceRegion,
  getRegionForCoordinateRadius,
  getRegionFromPlaces,
  regionInOpenPart,
} from "./regions";

const at = (latitude: number, longitude = 0) => ({ latitude, longitude });
/**
 * Rounding in the floating-point sums makes exact equality too strict; this allows a difference
 * below 0.000005.
 */
const near = (value: number) => expect.closeTo(value, 5);

// For the two far places, latitudes 10 to 20 widen to 8.75 and 22.85, so the middle is 15.8 and
// the span 14.1. At latitude 60 a degree of longitude is half as long, which doubles the longitude
// span. At the pole it shrinks to nearly nothing, so the latitude span is used instead.
it.each([
  { what: "nothing that can be drawn", places: [undefined], region: DEFAULT_REGION },
  {
    what: "two far places",
    places: [at(10), undefined, at(20, 10)],
    region: {
      latitude: near(15.8),
      latitudeDelta: near(14.1),
      longitude: near(5.7),
      longitudeDelta: near(13.9),
    },
  },
  {
    what: "one place",
    places: [at(60)],
    region: { latitudeDelta: near(0.3 / 69), longitudeDelta: near(0.6 / 69) },
  },
  { what: "the pole", places: [at(90)], region: { longitudeDelta: near(0.3 / 69) } },
  {
    what: "the whole earth",
    places: [at(-80, -170), at(80, 170)],
    region: { latitudeDelta: 170, longitudeDelta: 360 },
  },
])("frames $what", ({ places, region }) => {
  // Matches just the fields a case lists, so some cases leave out the middle.
  expect(getRegionFromPlaces(places)).toMatchObject(region);
});

it.each([undefined, 0, -3])("takes half a mile for the radius %s", (radius) => {
  expect(getRegionForCoordinateRadius(at(0), radius).latitudeDelta).toBeCloseTo(1 / 69);
});

// A span of 1/69 degree times a share of 0.5, halved, moves the centre 0.25/69 south.
it("lifts this phone above the middle by the sheet's share", () => {
  expect(getFocusedCurrentDeviceRegion(at(30), 0.5).latitude).toBeCloseTo(30 - 0.25 / 69, 6);
});

it("fits a tall region exactly between the top and the sheet", () => {
  const frame = { width: 400, height: 800, coveredTop: 100, coveredBottom: 300 };
  const { latitude, latitudeDelta } = regionInOpenPart(
    { ...at(0), latitudeDelta: 4, longitudeDelta: 1 },
    frame,
  );
  // Turns a screen height into a latitude. The open 400 points hold 4 degrees, so the map spans 8
  // around -1, and points 100 and 500 fall on 2 and -2.
  const latitudeAt = (y: number) => latitude + latitudeDelta * (0.5 - y / frame.height);
  expect([latitudeAt(100), latitudeAt(500)]).toEqual([near(2), near(-2)]);
});
