/*
 * Shows the customer's own store as a titled section with a single row, built from the same header
 * and row as the results. It neither looks up the store nor navigates, as the parent passes the
 * record and handles the press.
 */
import type { StoreListLabels, StoreRecord } from "@quarvel/features/store-finder/names";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { StoreListHeader } from "./StoreListHeader";
import { StoreListItem } from "./StoreListItem";
import { preferredStoreTestIds } from "./testIds";

interface PreferredStoreProps {
  store?: StoreRecord;
  /**
   * Names the two labels read here, while a whole StoreListLabels object is still accepted.
   */
  labels: Pick<StoreListLabels, "preferredStoreLabel" | "distanceLabel">;
  onStorePress: (store: StoreRecord) => void;
}

export function PreferredStore({ store, labels, onStorePress }: PreferredStoreProps) {
  // The heading goes together with the row, so no empty section is left.
  if (!store) return null;
  return (
    <View style={styles.section} testID={preferredStoreTestIds.container}>
      <StoreListHeader listTitle={labels.preferredStoreLabel} testId={preferredStoreTestIds.sectionTitle} />
      <StoreListItem
        store={store}
        distanceLabel={labels.distanceLabel}
        onStorePress={onStorePress}
        testId={preferredStoreTestIds.storeItem}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { paddingHorizontal: Spacing.M, paddingVertical: Spacing.L } });
