/**
 * English wording for the search field, its failures and the unknown-position notice, grouped
 * under storeSearch.
 */
export const en = {
  storeSearch: {
    placeholder: "City or ZIP code",
    citiesFailed: "We couldn't look for cities. Search again, or enter a ZIP code.",
    storesFailed: "The stores didn't load",
    positionUnknown: "We can't tell where you are",
    searchInstead: "Search by city or ZIP code instead.",
  },
};
