import { getAppDispatch } from "@quarvel/core/store";
import { IS_ANDROID } from "@quarvel/core/utils/pure";
import type { StoreRecord } from "@quarvel/features/store-finder/names";
import { LOWEST_STOP } from "@quarvel/features/store-finder/placeholder";
import { placeOf, setSelectedStore } from "@quarvel/features/store-finder/records";
import type { StoreSearch } from "@quarvel/features/store-finder/search";
import type { MapHandle } from "@quarvel/platform/map";
import type { BottomSheetHandle } from "@quarvel/ui/design-system/modal";
import { Space } from "@quarvel/ui/design-system/tokens";
import { createNavigationContainerRef } from "@react-navigation/native";
import { createContext, createRef, useContext, useState } from "react";
import { getRegion } from "./regions";
import { FindStoreBottomSheetRouteNames, type SheetRoutes } from "./sheetRoutes";

const MAP_ANIMATION_DURATION = 300;
const HIGHEST_STOP = IS_ANDROID ? 0.88 : 0.83;

/** The parts that move each other. Several tabs may each have a finder open, so each finder has its own. */
function createFinder() {
  const mapRef = createRef<MapHandle>();
  const bottomSheetRef = createRef<BottomSheetHandle>();
  const navigationRef = createNavigationContainerRef<SheetRoutes>();

  /** From its marker or its row: the map goes there, and the sheet tells more. */
  function openStore(store: StoreRecord) {
    const place = placeOf(store);
    if (place) {
      mapRef.current?.animateToRegion(getRegion(place.latitude, place.longitude), MAP_ANIMATION_DURATION);
    }
    if (navigationRef.isReady()) {
      // The labels and reports are the route's from the start.
      navigationRef.navigate(FindStoreBottomSheetRouteNames.StoreDetails, { store });
    }
    getAppDispatch()(setSelectedStore({ store }));
  }

  /** After a search: the sheet had been raised for the keyboard, and covers what was found. */
  const showMap = () => bottomSheetRef.current?.collapse();

  return { mapRef, bottomSheetRef, navigationRef, openStore, showMap };
}

/** Of the room that the finder has, which ends above the tabs. */
export function heightsIn(height: number) {
  const modalSnapPoints = [LOWEST_STOP * height, HIGHEST_STOP * height] as const;
  return {
    modalSnapPoints,
    mapHeight: height - modalSnapPoints[0],
    headerHeight: height - modalSnapPoints[1] - Space.xl,
  };
}

interface Finder extends ReturnType<typeof createFinder> {
  search: StoreSearch;
  heights: ReturnType<typeof heightsIn>;
}

export const useNewFinder = () => useState(createFinder)[0];

export const FinderContext = createContext<Finder | undefined>(undefined);

export function useFinder(): Finder {
  const finder = useContext(FinderContext);
  if (!finder) throw new Error("This piece belongs into the store finder");
  return finder;
}
