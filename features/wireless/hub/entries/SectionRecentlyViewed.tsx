import { RecentlyViewed } from "@quarvel/features/account-overview/recently-viewed";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { type RecentlyViewedItem, recentlyViewedProps } from "./recentlyViewedProps";

export default function SectionRecentlyViewed(item: RecentlyViewedItem) {
  if (!item.title) return null;
  return (
    <View style={styles.place}>
      <RecentlyViewed {...recentlyViewedProps(item)} />
    </View>
  );
}

// A slim card keeps a wider margin than its neighbours here.
const styles = StyleSheet.create({ place: { marginHorizontal: Spacing.M - Spacing.L } });
