/*
 * Holds the state of one store finder and decides when to search. Typing feeds the city
 * suggestions, and a complete ZIP code searches by itself after a pause; submitting or choosing a
 * city searches at once. On opening, a first place is looked up in the background and used only if
 * the customer has not begun. All searches pass through findStores, which remembers the query for
 * a retry.
 */
import type { FormResponse } from "@quarvel/core/analytics";
import { useIsMounted } from "@quarvel/core/utils/hooks";
import { asZipCode } from "@quarvel/core/utils/pure";
import { type CityWithState, SearchMethod } from "@quarvel/features/store-finder/names";
import {
  getMMKVPreferredStore,
  placeOf,
  type StoreQuery,
  sendSearchStoreSubmitEvent,
  useLazyGetStoresFromSociQuery,
} from "@quarvel/features/store-finder/records";
import type { MapPoint } from "@quarvel/platform/map";
import { useEffect, useEffectEvent, useState } from "react";
import { findFirstPosition } from "./position";
import { isPostalCode } from "./typedPlace";
import { useAfterPause } from "./useAfterPause";
import { useCitySuggestions } from "./useCitySuggestions";

const INITIAL_ADDRESS_INPUT = "";

const nameOf = ({ city, state }: CityWithState) => `${city}, ${state}`;

/**
 * What a finder remembers: the words typed, the cities that they may mean, and the stores found.
 * `onTyped` runs once the customer has named a place.
 */
export function useStoreSearch(report?: FormResponse, onTyped?: () => void) {
  const [addressInput, setAddressInput] = useState(INITIAL_ADDRESS_INPUT);
  const [isTyping, setIsTyping] = useState(false);
  // Once a choice is made the hook gets an empty text, so the chosen name in the field does not
  // start another city search.
  const cities = useCitySuggestions(isTyping ? addressInput.trim() : "");
  const [place, setPlace] = useState<StoreQuery>();
  const [getStores, found] = useLazyGetStoresFromSociQuery();
  const isMounted = useIsMounted();

  // Searches that the customer did not type, such as those around a position, and retries pass no
  // searchMethod. They neither run onTyped nor send a report.
  async function findStores(query: StoreQuery, searchMethod?: SearchMethod) {
    setPlace(query);
    if (searchMethod) onTyped?.();
    const { isError } = await getStores(query);
    if (searchMethod && isMounted.current) sendSearchStoreSubmitEvent(isError, searchMethod, report);
  }

  function findStoresAround({ latitude, longitude }: MapPoint) {
    setAddressInput(INITIAL_ADDRESS_INPUT);
    setIsTyping(false);
    void findStores({ latitude, longitude });
  }

  function findByPostalCode(typed: string) {
    setIsTyping(false);
    void findStores({ postalCode: asZipCode(typed) }, SearchMethod.ZIP_CODE);
  }
  // Submitting within the pause sets isTyping to false, which makes this value undefined and
  // cancels the timer, so the same code is not searched twice.
  useAfterPause(isTyping && isPostalCode(addressInput) ? addressInput : undefined, findByPostalCode);

  function chooseCity({ city, state }: CityWithState) {
    setAddressInput(nameOf({ city, state }));
    setIsTyping(false);
    void findStores({ city, state }, SearchMethod.CITY_AND_STATE);
  }

  const isStarting = useFirstPlace((nearby) => {
    // Whoever is faster than the position has chosen already.
    if (!place && !isTyping) findStoresAround(nearby);
  });
  // Counts as loading while the first place is still sought, but no longer once a search has set
  // place.
  const isLoading = found.isFetching || (isStarting && !place);

  return {
    addressInput,
    type(words: string) {
      setAddressInput(words);
      setIsTyping(true);
    },
    // A ZIP code goes first, then the first suggestion. With "Dal" typed and "Dallas, TX" on top,
    // Dallas is searched; with no suggestion yet, the cities are asked for without the pause.
    submit() {
      const [best] = cities.found;
      if (isPostalCode(addressInput)) findByPostalCode(addressInput);
      else if (best) chooseCity(best);
      else cities.ask();
    },
    /** Undefined while there is nothing to choose from. */
    suggestions: isTyping
      ? { names: cities.found.map(nameOf), isFetching: cities.isFetching, hasFailed: cities.hasFailed }
      : undefined,
    // Names are matched against the current suggestions, so one that is no longer among them does
    // nothing.
    chooseSuggestion(name: string) {
      const city = cities.found.find((each) => nameOf(each) === name);
      if (city) chooseCity(city);
    },
    findStoresAround,
    /** What was searched last. */
    place,
    stores: found.currentData?.stores ?? NO_STORES,
    isLoading,
    hasFailed: found.isError && !isLoading,
    retry: () => place && void findStores(place),
  };
}

/**
 * One shared array keeps the same identity between renders while there are no stores.
 */
const NO_STORES: never[] = [];

export type StoreSearch = ReturnType<typeof useStoreSearch>;

/** Begins where the customer is, if they have allowed that, else at the store that is their own. */
function useFirstPlace(onPlace: (place: MapPoint) => void): boolean {
  const [isStarting, setIsStarting] = useState(true);
  const begin = useEffectEvent(onPlace);
  useEffect(() => {
    // Cleared on unmount, so an answer that arrives late neither sets state nor starts a search.
    let isOpen = true;
    async function start() {
      const position = await findFirstPosition();
      const ownStore = await getMMKVPreferredStore();
      const place = position?.coords ?? (ownStore && placeOf(ownStore));
      if (!isOpen) return;
      setIsStarting(false);
      if (place) begin(place);
    }
    void start();
    return () => {
      isOpen = false;
    };
  }, []);
  return isStarting;
}
