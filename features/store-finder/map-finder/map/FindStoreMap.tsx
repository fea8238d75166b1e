import { useAppSelector } from "@quarvel/core/store";
import { MyQuarvelMap } from "@quarvel/features/map";
import type { StoreFinderAnalytics } from "@quarvel/features/store-finder/names";
import {
  checkIsStorePreferred,
  selectPreferredStore,
  selectSelectedStore,
} from "@quarvel/features/store-finder/records";
import { useLocateMe } from "@quarvel/features/store-finder/search";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useMemo, useState } from "react";
import { View } from "react-native";
import { useFinder } from "../finder";
import { INITIAL_MAP_REGION_LOCATION, regionOfSearch } from "../regions";
import { findStoreTestIds } from "../testIds";
import { FindStoreMapHeader } from "./FindStoreMapHeader";
import { FindStoreMarker } from "./FindStoreMarker";

/** The stores found, and the customer's own wherever it is. */
export function FindStoreMap({ analytics }: { analytics?: StoreFinderAnalytics }) {
  const { mapRef, search, heights, openStore, showMap } = useFinder();
  const { stores, place } = search;
  const preferred = useAppSelector(selectPreferredStore);
  const selected = useAppSelector(selectSelectedStore);
  const { locate, isLocating } = useLocateMe((position) => {
    showMap();
    search.findStoresAround(position);
  });

  const isFound = preferred && stores.some((store) => checkIsStorePreferred(store, preferred));
  const shown = preferred && !isFound ? [...stores, preferred] : stores;

  // While the next stores are on their way, the map stays where it is.
  const found = useMemo(() => regionOfSearch(place, stores), [place, stores]);
  const [region, setRegion] = useState(found ?? INITIAL_MAP_REGION_LOCATION);
  if (found && !search.isLoading && found !== region) setRegion(found);

  return (
    <View testID={findStoreTestIds.mapContainerTestId}>
      <MyQuarvelMap
        ref={mapRef}
        region={region}
        showsUserLocation
        // It goes on behind the sheet's round corners, and hides its scale there.
        style={{ width: "100%", height: heights.mapHeight + Space._2Xl }}
      >
        {shown.map((store) => {
          const isPreferred = checkIsStorePreferred(store, preferred);
          return (
            <FindStoreMarker
              // Phones take a picture of a marker once: with another picture it is another marker.
              key={`${store.storeId} ${store.storeName} ${isPreferred}`}
              isSelected={selected !== undefined && checkIsStorePreferred(store, selected)}
              {...{ store, isPreferred, openStore }}
            />
          );
        })}
      </MyQuarvelMap>
      <FindStoreMapHeader analytics={analytics} onUserLocate={locate} isLocating={isLocating} />
    </View>
  );
}
