/** By the names that the finder's card has for them. */
export const en = {
  storeFinder: {
    storeListLabels: {
      nearbyStoreLabel: "Stores nearby",
      distanceLabel: "mi",
      preferredStoreLabel: "My store",
    },
    errors: {
      noResultErrorLabels: { title: "No stores found", message: "Try another city or ZIP code." },
      noAddressErrorLabels: {
        title: "Where should we look?",
        message: "Enter a city or ZIP code, or use your location.",
      },
    },
    searchStoresInputLabels: {
      noResultsLabel: "We don't know this city",
      targetButtonRuduLabel: "Use my location",
    },
    storeDetailsLabels: {
      myPreferredStore: "My store",
      setStore: "Set as my store",
      hoursLabel: "Store hours",
      mapItLabel: "Map",
      callLabel: "Call",
      mapRuduLabel: "Open the map",
      shopImageRuduLabel: "Enlarge the picture of the store",
      closeButtonRuduLabel: "Close the picture",
    },
  },
};
