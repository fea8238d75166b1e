/*
 * Shows one of three views for a store search: a skeleton while it runs, a message when there are
 * no stores, or the stores as rows under a heading. The search and the presses belong to the
 * parent.
 */
import type { StoreErrorLabels, StoreListLabels, StoreRecord } from "@quarvel/features/store-finder/names";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { ImageTitleAndMessage } from "./ImageTitleAndMessage";
import { StoreListHeader } from "./StoreListHeader";
import { StoreListItem } from "./StoreListItem";
import { StoreListSkeleton } from "./StoreListSkeleton";
import { storesListTestIds } from "./testIds";

interface StoresListProps {
  stores?: StoreRecord[];
  storeListLabels: Pick<StoreListLabels, "nearbyStoreLabel" | "distanceLabel">;
  onStorePress: (store: StoreRecord) => void;
  isLoading: boolean;
  errorLabels?: StoreErrorLabels;
  /** Whether there was a place to search at. */
  doesLastKnownAddressExist: boolean;
}

export function StoresList({
  stores = [],
  storeListLabels: { nearbyStoreLabel, distanceLabel },
  onStorePress,
  isLoading,
  errorLabels = {},
  doesLastKnownAddressExist,
}: StoresListProps) {
  // Loading is tested first, so an empty list does not show its message before the search ends,
  // and stores from an earlier search give way to the skeleton.
  if (isLoading) return <StoreListSkeleton nearbyStoreLabel={nearbyStoreLabel} />;
  if (stores.length === 0) {
    // Either set of labels may be undefined; spreading it then adds no props, and the message
    // component falls back on its own defaults.
    const { noResultErrorLabels, noAddressErrorLabels } = errorLabels;
    return (
      <ImageTitleAndMessage {...(doesLastKnownAddressExist ? noResultErrorLabels : noAddressErrorLabels)} />
    );
  }
  // Dividers go between rows: of three stores, indexes 0 and 1 get one and index 2 does not. The
  // key joins ID and name, so records that share an ID but not a name stay distinct.
  return (
    <View style={styles.list} testID={storesListTestIds.flatList}>
      <StoreListHeader listTitle={nearbyStoreLabel} testId={storesListTestIds.sectionTitle} />
      {stores.map((store, index) => (
        <StoreListItem
          key={`${store.storeId}-${store.storeName}`}
          testId={storesListTestIds.storeItem}
          renderDivider={index < stores.length - 1}
          {...{ store, onStorePress, distanceLabel }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: Spacing.M } });
