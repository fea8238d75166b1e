/*
 * Keeps the customer's preferred store in two places, the phone's storage and the Redux state, and
 * compares stores against it. Storage is what a reload starts from, while components read the
 * state. A toggle writes storage first and the state second, so the screen does not show a choice
 * that failed to be kept.
 */
import { logger } from "@quarvel/core/logger";
import { storage } from "@quarvel/core/storage";
import { getAppDispatch, useAppSelector } from "@quarvel/core/store";
import { getErrorMessage, until } from "@quarvel/core/utils/pure";
import type { StoreFinderAnalytics, StoreRecord } from "@quarvel/features/store-finder/names";
import { useEffect } from "react";
import { sendPreferredStoreAnalytics } from "./reports";
import { selectPreferredStore, setPreferredStore, useLazyGetTopMatchStoreFromSociQuery } from "./state";

const PREFERRED_STORE = "PREFERRED_STORE";

/** The store that this phone keeps. */
export const getMMKVPreferredStore = () => storage.get<StoreRecord>(PREFERRED_STORE);

/**
 * Without a store the entry is removed, so a later read finds no preferred store.
 */
export const setMMKVPreferredStore = (store?: StoreRecord): Promise<void> =>
  store ? storage.set(PREFERRED_STORE, store) : storage.remove(PREFERRED_STORE);

/**
 * Both the id and the name must match for two records to count as the same store.
 */
export const checkIsStorePreferred = (store: StoreRecord, preferred: StoreRecord | undefined): boolean =>
  store.storeId === preferred?.storeId && store.storeName === preferred.storeName;

/** Shows the kept store as the carrier knows it today: it may have moved, and opens and closes. */
export function usePreferredStoreReload(): void {
  const [getTopMatch] = useLazyGetTopMatchStoreFromSociQuery();
  useEffect(() => {
    async function reload() {
      const kept = await getMMKVPreferredStore();
      // An empty payload clears the state when the phone keeps no store.
      if (!kept) getAppDispatch()(setPreferredStore({}));
      const { latLon, physicalAddress } = kept?.storeLocation ?? {};
      // The search needs coordinates and an address; a kept store that lacks either leaves the
      // state as it is.
      if (!kept || !latLon || !physicalAddress) return;
      const { city = "", state = "", postal: postalCode = "" } = physicalAddress;
      const [latitude, longitude] = [Number(latLon.latitude), Number(latLon.longitude)];
      const { data } = await getTopMatch({ latitude, longitude, city, state, postalCode });
      const [store] = data?.stores ?? [];
      // Meanwhile the customer may have chosen another, or none.
      const keptNow = await getMMKVPreferredStore();
      if (store && keptNow && checkIsStorePreferred(kept, keptNow)) {
        getAppDispatch()(setPreferredStore({ store }));
      }
    }
    void reload();
  }, [getTopMatch]);
}

/** Whether a store is the customer's own, and the press that changes it. */
export function useIsPreferredStore(store: StoreRecord, analytics?: StoreFinderAnalytics) {
  const isPreferredStore = checkIsStorePreferred(store, useAppSelector(selectPreferredStore));

  async function togglePreferred() {
    // Sent before the change, because the report depends on whether the store was preferred until
    // this press.
    sendPreferredStoreAnalytics(isPreferredStore, analytics, store);
    const next = isPreferredStore ? undefined : store;
    const [failure] = await until(setMMKVPreferredStore(next));
    if (failure) return logger.error("The preferred store was not kept", getErrorMessage(failure));
    getAppDispatch()(setPreferredStore({ store: next }));
  }

  return { isPreferredStore, togglePreferred };
}
