/*
 * Makes up cell towers and Wi-Fi spots within a radius around a point. Nothing is stored: a spot's
 * position and properties are computed from its grid square, so the same square gives the same
 * spot however the map is moved. Both layers share the grid routine, with different steps, and the
 * same answer shape.
 */
import type { CellTower, MapDataAnswer, WifiSpot } from "@quarvel/features/coverage-map";
import { EMPTY_COUNTRY, type Place } from "../places";

const MILES_PER_DEGREE = 69;
const MOST_ITEMS = 120;
const EMPTY_RADIUS_MILES = 40;

const STREETS = [
  "Juniper Street",
  "Mill Road",
  "Alder Lane",
  "Station Avenue",
  "Lakeview Drive",
  "Market Street",
  "Cedar Bend Drive",
];
const SITES = ["Oak Hill", "Water Tower", "Riverside", "Old Depot", "Fairgrounds", "Hillcrest", "Stadium"];
const VENUES = [
  {
    name: "Public library",
    provider: "City libraries",
    network: "Library-Guest",
    isFree: true,
    isTrusted: true,
  },
  { name: "Quarvel store", provider: "Quarvel", network: "Quarvel Wi-Fi", isFree: true, isTrusted: true },
  { name: "Corner café", provider: "Corner café", network: "CornerCafe", isFree: true, isTrusted: false },
  { name: "Hotel lobby", provider: "StayLink", network: "StayLink-Lobby", isFree: false, isTrusted: true },
];

/** From 0 to 1, and always the same for the same numbers. */
function chance(...seeds: number[]): number {
  // The index gives each seed its own weight, so row 3, column 5 differs from row 5, column 3.
  const wave =
    Math.sin(seeds.reduce((sum, seed, index) => sum + seed * (12.9898 + 65.2432 * index), 0)) * 43758.5453;
  // Rounding down also works below zero: -2.3 gives 0.7.
  return wave - Math.floor(wave);
}

/**
 * The share must stay below 1: with seven items 0.99 gives index 6, but 1 would give undefined.
 */
const pick = <Item>(items: Item[], share: number) => items[Math.floor(share * items.length)];

function milesBetween(one: Place, other: Place): number {
  // Degrees of longitude shrink away from the equator: at 60 degrees of latitude one counts as
  // half, 34.5 miles.
  const east = (one.longitude - other.longitude) * Math.cos((one.latitude * Math.PI) / 180);
  return Math.hypot(one.latitude - other.latitude, east) * MILES_PER_DEGREE;
}

/** One spot in each square of a grid over the whole earth, nearest first. */
function spotsAround(center: Place, radiusMiles: number, stepDegrees: number) {
  if (milesBetween(center, EMPTY_COUNTRY) < EMPTY_RADIUS_MILES) return [];
  // The factor 1.5 leaves room for those shorter degrees of longitude. For 10 miles and a step of
  // 0.018 this is 12.08, rounded up to 13, so 27 squares each way.
  const reach = Math.ceil((1.5 * radiusMiles) / MILES_PER_DEGREE / stepDegrees);
  const squares = (middle: number) =>
    Array.from({ length: 2 * reach + 1 }, (_, index) => Math.floor(middle / stepDegrees) - reach + index);
  return squares(center.latitude)
    .flatMap((row) =>
      squares(center.longitude).map((column) => {
        // Adding the step gives the two layers different numbers for the same row and column.
        // Turns 1 and 2 are taken by the position; callers start at 3.
        const roll = (turn: number) => chance(row, column, turn + stepDegrees);
        const coordinate = {
          latitude: (row + 0.15 + 0.7 * roll(1)) * stepDegrees,
          longitude: (column + 0.15 + 0.7 * roll(2)) * stepDegrees,
        };
        return { coordinate, roll, miles: milesBetween(center, coordinate) };
      }),
    )
    .filter(({ miles }) => miles <= radiusMiles)
    .sort((one, other) => one.miles - other.miles)
    .slice(0, MOST_ITEMS);
}

const layerOf = (networkInfo: (CellTower | WifiSpot)[]): MapDataAnswer => ({
  metadata: { totalCellsTower: networkInfo.length },
  ...(networkInfo.length > 0 && { networkInfo }),
});

export function cellTowersAround(center: Place, radiusMiles: number, isConnected: boolean): MapDataAnswer {
  const spots = spotsAround(center, radiusMiles, 0.018);
  const isDown = ({ roll }: (typeof spots)[number]) => roll(3) < 0.08;
  // The spots come sorted by distance, so this is the nearest working tower. Without a connection
  // it is false, which equals no spot.
  const active = isConnected && spots.find((spot) => !isDown(spot));
  return layerOf(
    spots.map((spot): CellTower => {
      const { coordinate, roll, miles } = spot;
      const idle = isDown(spot) ? "cellTowerDown" : "cellTower";
      return {
        itemType: "Marker",
        type: "cellTower",
        geometry: [{ coordinate, image: spot === active ? "cellTowerActive" : idle }],
        properties: {
          name: `${pick(SITES, roll(4))} ${Math.floor(100 + 900 * roll(5))}`,
          technologies: roll(6) < 0.7 ? ["5G", "4G LTE"] : ["4G LTE"],
          distanceMiles: Number(miles.toFixed(1)),
        },
      };
    }),
  );
}

export const wifiSpotsAround = (center: Place, radiusMiles: number): MapDataAnswer =>
  layerOf(
    spotsAround(center, radiusMiles, 0.022).map(
      ({ coordinate, roll }): WifiSpot => ({
        itemType: "Marker",
        type: "wifi",
        geometry: [{ coordinate, image: "wifi" }],
        properties: {
          ...pick(VENUES, roll(3)),
          address: `${Math.floor(100 + 2800 * roll(4))} ${pick(STREETS, roll(5))}`,
        },
      }),
    ),
  );
