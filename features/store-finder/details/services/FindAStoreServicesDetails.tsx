/*
 * Lists a store's services between two dividers, each as an icon and a title cut to one line. The
 * list passes each item with its index to the row component, which needs the index for its spacing
 * and test IDs. With no services, both dividers remain around an empty padded block.
 */
import type { StoreService } from "@quarvel/features/store-finder/names";
import { LineDivider } from "@quarvel/ui/library/layout";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { servicesListItemTestId } from "../testIds";
import { FindAStoreServiceIcon } from "./FindAStoreServiceIcon";

/**
 * Titles serve as React keys, so they must differ within one store.
 */
export function FindAStoreServicesDetails({ services = [] }: { services?: StoreService[] }) {
  const { OUTLINE } = useColors();
  // A React element is immutable, so the same one can stand in both places.
  const divider = <LineDivider width="100%" color={OUTLINE} />;
  return (
    <View style={styles.section}>
      {divider}
      <View style={styles.rows}>
        {services.map((item, index) => (
          <FindAStoreServicesDetailsItem key={item.title} {...{ item, index }} />
        ))}
      </View>
      {divider}
    </View>
  );
}

/**
 * For the first row index > 0 gives false, which React Native ignores as a style, so only later
 * rows get the top margin. The icon's box has a fixed width, which keeps the titles in line even
 * when the icon is the empty fallback.
 */
function FindAStoreServicesDetailsItem({ item, index }: { item: StoreService; index: number }) {
  return (
    <View style={[styles.row, index > 0 && styles.next]}>
      <View style={styles.icon} testID={`${servicesListItemTestId.icon}_${index}`}>
        <FindAStoreServiceIcon itemIconType={item.icon} />
      </View>
      <TextWithStyle
        styleName="bodyRegular"
        numberOfLines={1}
        text={item.title}
        testID={`${servicesListItemTestId.title}_${index}`}
        customStyle={styles.title}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: Spacing.M, paddingBottom: Spacing.L },
  rows: { paddingVertical: Spacing.XL },
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.S },
  next: { marginTop: Spacing.L },
  icon: { width: 22, alignItems: "center" },
  title: { flex: 1 },
});
