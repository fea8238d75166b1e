/*
 * Makes up the stores of each town and searches them. A store is built anew for each search from
 * its town, its index and the call; only the number of stores per town is kept as state. A search
 * by position measures the distance to each store, while one by postal code or city takes whole
 * towns. Both leave out the towns that townsWithStores drops.
 */
import type { StoreRecord } from "@quarvel/features/store-finder/names";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { EMPTY_COUNTRY, type Place, TOWNS } from "../places";
import { openingHours, WEEKS } from "./openingHours";
import { STORE_PICTURES_PATH, type StoreFront } from "./pictures";

const SITES: [name: string, street: string, week: keyof typeof WEEKS, front: StoreFront][] = [
  ["Main Street", "412 Main Street", "street", "brick"],
  ["Market Street", "240 Market Street", "market", "glass"],
  ["Station Avenue", "1310 Station Avenue", "office", "stone"],
  ["Northgate Mall", "7000 Northgate Boulevard", "mall", "glass"],
  ["Mill Road", "725 Mill Road", "street", "wood"],
  ["Lakeview", "61 Lakeview Drive", "street", "brick"],
  ["Riverside", "18 River Walk", "market", "wood"],
  ["Hillcrest", "2205 Hillcrest Avenue", "office", "stone"],
  ["University", "901 College Street", "mall", "brick"],
  ["Old Town", "33 Courthouse Square", "street", "wood"],
  ["Southpark", "5400 Park Lane", "mall", "glass"],
  ["Airport Road", "9100 Airport Road", "office", "stone"],
];

/** What the store data lacks of some, by their place in the list. */
const LACKING: Record<number, (keyof StoreRecord)[]> = {
  4: ["storeFrontImageUrl"],
  5: ["services"],
  6: ["phoneNumber"],
  7: ["currentStoreStatus", "dailyOperatingHours", "mappedHours", "allDaysDifferent"],
};
/**
 * This store's record has no position, yet its place still counts when stores are filtered and
 * sorted by distance. It is listed without a distance.
 */
const WITHOUT_POSITION = 9;

const AREA_CODES: Record<string, string> = { dallas: "214", tulsa: "918", raleigh: "919" };
const timeZoneOf = (state: string) => (state === "NC" ? "America/New_York" : "America/Chicago");

/** The mall's shops have a number of their own in it. */
const suiteOf = (week: keyof typeof WEEKS, index: number) =>
  week === "mall" ? `Suite ${100 + index * 4}` : undefined;

/**
 * In degrees of latitude, as one degree spans about 69 miles.
 */
const MILE = 1 / 69;
const NEARBY_MILES = 25;
const TOWN_MILES = 5;

/** The stores wind around the middle of their town, each a little farther out. Many stand closer together. */
function placeIn(town: Place, index: number, count: number): Place {
  // With 12 stores the step is 0.35 miles, since 5 / 12 is more, and the last stands 4.25 miles
  // out. With 100 the step shrinks to 0.05 and the last stands at 5.35. The angle is in radians,
  // about 137.5 degrees from one store to the next, which spreads them to all sides.
  const [miles, angle] = [0.4 + index * Math.min(0.35, TOWN_MILES / count), index * 2.4];
  // A degree of longitude gets shorter away from the equator, by the cosine of the latitude.
  // Dividing by it keeps the circle round, and milesBetween multiplies by it in turn.
  return {
    latitude: town.latitude + miles * MILE * Math.sin(angle),
    longitude: town.longitude + (miles * MILE * Math.cos(angle)) / Math.cos((town.latitude * Math.PI) / 180),
  };
}

function milesBetween(a: Place, b: Place): number {
  // Treats the ground as flat and uses the latitude of the first place for both, which is close
  // enough for the short distances that storesAround keeps.
  const east = (a.longitude - b.longitude) * Math.cos((a.latitude * Math.PI) / 180);
  return Math.hypot(a.latitude - b.latitude, east) / MILE;
}

/** How many each town has. Tests of many ask for more. */
export const storeChoiceOf = ({ state }: Pick<GuestCall, "state">) =>
  state("stores", () => ({ count: SITES.length }));

type Town = (typeof TOWNS)[number];

const townsWithStores = TOWNS.filter(({ latitude }) => latitude !== EMPTY_COUNTRY.latitude);

function storeIn(town: Town, index: number, call: GuestCall) {
  const say = speaking(call);
  // Beyond 12 stores the sites repeat with a number: index 14 is site 2 in round 1, so it is
  // called "Station Avenue 2".
  const [name, street, week, front] = SITES[index % SITES.length];
  const round = Math.floor(index / SITES.length);
  const place = placeIn(town, index, storeChoiceOf(call).count);
  // The first service is in every store's list; another is left out when its place plus the
  // store's index divides by three. Store 0 thus lacks delivery, and store 1 curbside pickup.
  const services = [
    ["has_in_store_shopping", "shoppingBag", say("In-store shopping", "Compras en la tienda")],
    ["has_in_store_pickup", "retailStore", say("In-store pickup", "Recogida en la tienda")],
    ["has_curbside_pickup", "car", say("Curbside pickup", "Entrega en tu auto")],
    ["has_delivery", "personalDelivery", say("Delivery and setup", "Entrega e instalación")],
    ["message_two", "message2", say("English and Spanish", "Inglés y español")],
  ] as const;
  const record: StoreRecord = {
    storeId: `${town.zip}-${index + 1}`,
    storeName: round ? `${name} ${round + 1}` : name,
    storeLocation: {
      latLon: index === WITHOUT_POSITION ? undefined : place,
      physicalAddress: {
        street,
        street2: suiteOf(week, index),
        city: town.city[0].toUpperCase() + town.city.slice(1),
        state: town.state,
        postal: town.zip,
      },
    },
    ...openingHours(WEEKS[week], {
      moment: call.now(),
      timeZone: timeZoneOf(town.state),
      language: call.language,
    }),
    services: services
      .filter((_, service) => service === 0 || (index + service) % 3 !== 0)
      .map(([id, icon, title]) => ({ id, icon, title })),
    phoneNumber: `${AREA_CODES[town.city] ?? "512"}555${String(1000 + index).slice(-4)}`,
    storeFrontImageUrl: `${call.site}${STORE_PICTURES_PATH}/${front}.svg`,
  };
  // Goes by the running index, not the site, so only stores of the first round lack fields: store
  // 4 has no picture, while store 16 at the same site has one.
  for (const field of LACKING[index] ?? []) delete record[field];
  // The place is returned beside the record because the record may come without its position.
  return { record, place };
}

const storesIn = (town: Town, call: GuestCall) =>
  Array.from({ length: storeChoiceOf(call).count }, (_, index) => storeIn(town, index, call));

/** The nearest first, with their distances. */
export function storesAround(place: Place, call: GuestCall): StoreRecord[] {
  // Stores of all towns are measured, so those of neighbouring towns can mix. Filter and order use
  // the exact miles; only the distance shown is rounded to a tenth.
  return townsWithStores
    .flatMap((town) => storesIn(town, call))
    .map(({ record, place: site }) => ({ record, miles: milesBetween(place, site) }))
    .filter(({ miles }) => miles <= NEARBY_MILES)
    .sort((a, b) => a.miles - b.miles)
    .map(({ record, miles }) =>
      record.storeLocation?.latLon ? { ...record, distance: Math.round(miles * 10) / 10 } : record,
    );
}

const inTown = (isIt: (town: Town) => boolean, call: GuestCall) =>
  townsWithStores.filter(isIt).flatMap((town) => storesIn(town, call).map(({ record }) => record));

/** What the search finds: around a position, else by postal code, else by city and state. */
export function findStores(call: GuestCall): StoreRecord[] {
  const { latitude, longitude, postalCode, city = "", state = "" } = call.query;
  // Query values are text, so "0" still counts as given. A value that is not a number makes every
  // distance NaN, which fails the filter and finds no stores.
  if (latitude && longitude)
    return storesAround({ latitude: Number(latitude), longitude: Number(longitude) }, call);
  if (postalCode) return inTown(({ zip }) => zip === postalCode, call);
  // The city matches in any case, but the state must be written exactly as in TOWNS; without a
  // state, towns of that name in all states count.
  return inTown((town) => town.city === city.toLowerCase() && (!state || town.state === state), call);
}
