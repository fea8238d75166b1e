import type { CityWithState } from "@quarvel/features/store-finder/names";
import { useLazySearchCitiesAndStatesQuery } from "@quarvel/features/store-finder/records";
import { isPlaceName } from "./typedPlace";
import { useAfterPause } from "./useAfterPause";

const SEARCH_MAX_RESULTS = 20;

/** The cities that the typed words may mean, such as "Dal" or "Dallas, TX". */
export function useCitySuggestions(typed: string) {
  const [searchCities, answer] = useLazySearchCitiesAndStatesQuery();
  const [name = "", state = ""] = typed.split(",").map((part) => part.trim());
  const city = isPlaceName(name) ? name : undefined;
  useAfterPause(city, searchCities);
  // What was answered to other words says nothing of these.
  const isAnswered = city !== undefined && answer.originalArgs === city && !answer.isFetching;
  return {
    found: isAnswered ? citiesIn(state, answer.currentData?.cities).slice(0, SEARCH_MAX_RESULTS) : [],
    isFetching: city !== undefined && !isAnswered,
    hasFailed: isAnswered && answer.isError,
    /** At once, also after a failure. */
    ask: () => city !== undefined && void searchCities(city),
  };
}

/** All of them where none is in that state: it may be written in another way. */
function citiesIn(typedState: string, cities: CityWithState[] = []): CityWithState[] {
  const start = typedState.toUpperCase();
  const there = start ? cities.filter(({ state }) => state.toUpperCase().startsWith(start)) : [];
  return there.length > 0 ? there : cities;
}
