/*
 * Keeps the addresses a customer chose last, in a list under that customer's own key. Adding and
 * deleting both read the whole list and write it back, so one change has to finish before the next
 * begins. Age is judged only on reading: an old place stays stored but is not offered.
 */
import { storage } from "@quarvel/core/storage";
import { isDateOlderThan } from "@quarvel/core/utils/pure";
import { customerKey } from "../customerKey";

/**
 * Worked out at each call, because another customer may sign in while the app runs.
 */
const storageKey = () => customerKey("NETWORK_MAP_RECENT_PLACES");
const LOCAL_STORAGE_NETWORK_MAP_MAX_SIZE = 10;

interface RecentPlace {
  address: string;
  /** When it was last chosen, in milliseconds since 1970. */
  time: number;
}

/** Newest first. */
async function stored(): Promise<RecentPlace[]> {
  const places = await storage.get(storageKey());
  return Array.isArray(places) ? places.filter((place) => typeof place?.address === "string") : [];
}

const storedWithout = async (address: string) =>
  (await stored()).filter((place) => place.address !== address);

export async function addLocationToLocalStorage(address: string): Promise<void> {
  // Taking the address out first keeps it unique: choosing b from [c, b, a] gives [b, c, a].
  const places = [{ address, time: Date.now() }, ...(await storedWithout(address))];
  await storage.set(storageKey(), places.slice(0, LOCAL_STORAGE_NETWORK_MAP_MAX_SIZE));
}

export async function deleteLocationFromLocalStorage(address: string): Promise<void> {
  await storage.set(storageKey(), await storedWithout(address));
}

export const fetchAllLocationsFromLocalStorage = async () =>
  (await stored()).filter(({ time }) => !isDateOlderThan(time)).map(({ address }) => address);
