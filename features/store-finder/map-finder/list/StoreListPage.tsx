/*
 * Shows the list page of the sheet: a search field above the stores found. The search comes from
 * `useFinder`, which also feeds the map, so both show the same results, while the labels come as
 * route parameters and are only handed on.
 */
import { SearchStores } from "@quarvel/features/store-finder/search";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { useFinder } from "../finder";
import type { SheetRouteProps } from "../sheetRoutes";
import { FoundStores } from "./FoundStores";

export function StoreListPage({ route }: SheetRouteProps<"StoreListFS">) {
  const { storeListLabels, errorLabels, searchStoresInputLabels } = route.params;
  const { search, bottomSheetRef } = useFinder();
  return (
    <View style={styles.page}>
      <SearchStores
        search={search}
        labels={searchStoresInputLabels}
        // The keyboard takes the lower half.
        onFocus={() => bottomSheetRef.current?.expand()}
        style={styles.field}
      />
      <FoundStores labels={storeListLabels} errorLabels={errorLabels} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  field: { marginHorizontal: Space.lg, marginTop: Space._2Xs },
});
