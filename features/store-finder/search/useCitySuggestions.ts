import { useLazySearchCitiesAndStatesQuery } from "@quarvel/features/store-finder/records";
import { isPlaceName } from "./typedPlace";
import { useAfterPause } from "./useAfterPause";

const SEARCH_MAX_RESULTS = 20;

/** The cities that the typed words may mean. */
export function useCitySuggestions(typed: string) {
  const [searchCities, answer] = useLazySearchCitiesAndStatesQuery();
  const city = isPlaceName(typed) ? typed : undefined;
  useAfterPause(city, searchCities);
  // What was answered to other words says nothing of these.
  const isAnswered = city !== undefined && answer.originalArgs === city && !answer.isFetching;
  return {
    found: (isAnswered && answer.currentData?.cities.slice(0, SEARCH_MAX_RESULTS)) || [],
    isFetching: city !== undefined && !isAnswered,
    hasFailed: isAnswered && answer.isError,
    /** At once, also after a failure. */
    ask: () => city !== undefined && void searchCities(city),
  };
}
