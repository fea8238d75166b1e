import type { Address } from "./customers";

export interface Place {
  latitude: number;
  longitude: number;
}

/** Nothing stands near it: no tower and no Wi-Fi. */
export const EMPTY_COUNTRY: Place = { latitude: 29.321, longitude: -103.616 };

export const TOWNS = [
  { city: "austin", state: "TX", zip: "78704", latitude: 30.245, longitude: -97.765 },
  { city: "wimberley", state: "TX", zip: "78676", latitude: 29.997, longitude: -98.099 },
  { city: "dallas", state: "TX", zip: "75201", latitude: 32.787, longitude: -96.799 },
  { city: "tulsa", state: "OK", zip: "74105", latitude: 36.1, longitude: -95.965 },
  { city: "raleigh", state: "NC", zip: "27608", latitude: 35.808, longitude: -78.646 },
  { city: "terlingua", state: "TX", zip: "79852", ...EMPTY_COUNTRY },
];

/** People write "dallas tx" as well as "Dallas, TX". */
export const asTyped = (place: string) =>
  place
    .toLowerCase()
    .replace(/[\s,]+/g, " ")
    .trim();

/** A town is found by its name or postal code. Each house number in it has a spot of its own near the middle. */
export function findPlace(address: string): Place | undefined {
  const text = address.toLowerCase();
  const town = TOWNS.find(({ zip }) => text.includes(zip)) ?? TOWNS.find(({ city }) => text.includes(city));
  if (!town) return undefined;
  const houseNumber = Number(/^\s*(\d+)\s+\p{L}/u.exec(text)?.[1] ?? 0);
  const distance = houseNumber && 0.004 + (houseNumber % 17) / 1000;
  return {
    latitude: town.latitude + distance * Math.sin(houseNumber),
    longitude: town.longitude + distance * Math.cos(houseNumber),
  };
}

const TOWN_DEGREES = 0.3;

/** "Austin, TX" for a place in or near it. */
export function townAt({ latitude, longitude }: Place): string | undefined {
  const town = TOWNS.find(
    (each) => Math.hypot(each.latitude - latitude, each.longitude - longitude) < TOWN_DEGREES,
  );
  return town && `${town.city.charAt(0).toUpperCase()}${town.city.slice(1)}, ${town.state}`;
}

export function placeOf({ street, city, zip }: Address): Place {
  const place = findPlace(`${street}, ${city} ${zip}`);
  if (!place) throw new Error(`The sandbox knows no town of ${city}`);
  return place;
}
