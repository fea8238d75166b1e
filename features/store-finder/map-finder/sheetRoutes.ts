import type {
  SearchStoresInputLabels,
  StoreDetailsLabels,
  StoreErrorLabels,
  StoreFinderAnalytics,
  StoreListLabels,
  StoreRecord,
} from "@quarvel/features/store-finder/names";
import type { StackScreenProps } from "@react-navigation/stack";

export const FindStoreBottomSheetRouteNames = {
  StoreList: "StoreListFS",
  StoreDetails: "StoreDetailsFS",
} as const;

/** What the sheet over the map shows: a small navigation of its own. */
export type SheetRoutes = {
  StoreListFS: {
    storeListLabels?: StoreListLabels;
    errorLabels?: StoreErrorLabels;
    searchStoresInputLabels?: SearchStoresInputLabels;
  };
  /** The labels and reports are there from the start. */
  StoreDetailsFS: {
    store: StoreRecord;
    storeDetailsLabels?: StoreDetailsLabels;
    analytics?: StoreFinderAnalytics;
  };
};

export type SheetRouteProps<Name extends keyof SheetRoutes> = StackScreenProps<SheetRoutes, Name>;
