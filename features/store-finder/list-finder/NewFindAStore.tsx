/*
 * Joins the store search, the preferred store and the results into one page. The search hook holds
 * the stores, the place and the loading and failure states; the field and the target button start
 * searches through it, and the sections below are drawn from what it returns. A press on a store
 * in either section leads through the same openStore to the details screen.
 */
import { useAppSelector } from "@quarvel/core/store";
import { ShopMakeoverStackScreenName } from "@quarvel/features/shop/names";
import type { StoreFinderData, StoreRecord } from "@quarvel/features/store-finder/names";
import {
  checkIsStorePreferred,
  selectPreferredStore,
  usePreferredStoreReload,
} from "@quarvel/features/store-finder/records";
import { SearchStores, searchText, useStoreSearch } from "@quarvel/features/store-finder/search";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { NewFindStoreTargetButton } from "./NewFindStoreTargetButton";
import { PreferredStore } from "./PreferredStore";
import { StoresList } from "./StoresList";

/** The stores in a list, with the customer's own on top. */
export function NewFindAStore({ data = {} }: { data?: StoreFinderData }) {
  const { FLOATING_CARD } = useColors();
  // storeListLabels needs its default because StoresList destructures it, which would throw on
  // undefined.
  const { analytics, errors, searchStoresInputLabels, storeDetailsLabels, storeListLabels = {} } = data;
  const search = useStoreSearch(analytics?.findStoreList?.searchStoreFormResponse);
  usePreferredStoreReload();
  const preferred = useAppSelector(selectPreferredStore);
  // The copy among the search results wins over the kept one. A kept store that the search did not
  // find loses its distance, say 3 from an earlier place, and its row then shows none. With
  // neither, PreferredStore draws nothing.
  const ownStore = ownStoreAmong(search.stores, preferred);

  // The details screen receives the record itself rather than an ID, along with its labels and
  // analytics data.
  const openStore = (store: StoreRecord) =>
    rootNavigation.navigate(ShopMakeoverStackScreenName.SHOP_MAKEOVER_STORE_DETAILS, {
      store,
      labels: storeDetailsLabels,
      analytics: analytics?.findStoreDetails,
    });

  // A failure replaces only the results, so the field, the target button and the preferred store
  // stay usable above it. The place tells the list whether it is empty after a search or for want
  // of somewhere to look.
  return (
    <View style={[styles.page, { backgroundColor: FLOATING_CARD }]}>
      <View style={styles.top}>
        <SearchStores search={search} labels={searchStoresInputLabels} style={styles.field} />
        <NewFindStoreTargetButton
          onPress={search.findStoresAround}
          targetButtonRuduLabel={searchStoresInputLabels?.targetButtonRuduLabel}
        />
      </View>
      <PreferredStore store={ownStore} labels={storeListLabels} onStorePress={openStore} />
      {search.hasFailed ? (
        <PageError title={searchText("storeSearch.storesFailed")} onRetry={search.retry} />
      ) : (
        <StoresList
          stores={search.stores}
          storeListLabels={storeListLabels}
          onStorePress={openStore}
          isLoading={search.isLoading}
          errorLabels={errors}
          doesLastKnownAddressExist={Boolean(search.place)}
        />
      )}
    </View>
  );
}

/** Kept alone it knows how far it is from the place of an earlier search, not from this one. */
const ownStoreAmong = (found: StoreRecord[], kept: StoreRecord | undefined): StoreRecord | undefined =>
  found.find((store) => checkIsStorePreferred(store, kept)) ?? (kept && { ...kept, distance: undefined });

/**
 * The page has to grow to the height it is given, or the empty list's picture would have no room
 * to be centred in.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: Spacing.L },
  // The suggestions lie over what follows.
  top: {
    zIndex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.S,
    paddingHorizontal: Spacing.M,
    paddingVertical: Spacing.L,
  },
  field: { flex: 1 },
});
