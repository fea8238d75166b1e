/*
 * Draws five bars in a column while content is on its way, and presents them to a screen reader as
 * a single progress bar with a translated label.
 */
import { BorderRadius, Space } from "@quarvel/ui/design-system/tokens";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View } from "react-native";
import { text } from "./texts";

/** A title, two lines and two cards to come. */
export const PagePlaceholder = () => (
  <View
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel={text("plainPage.loading")}
    style={styles.page}
  >
    <LoaderSkeletonElement fixedHeight={Space.xl} customStyle={styles.short} />
    <LoaderSkeletonElement />
    <LoaderSkeletonElement customStyle={styles.short} />
    <LoaderSkeletonElement fixedHeight={140} cornerRadius={BorderRadius._16} />
    <LoaderSkeletonElement fixedHeight={200} cornerRadius={BorderRadius._16} />
  </View>
);

/**
 * In a column 300 wide a short bar measures 195, which sets the title and the last line of text
 * apart from full lines.
 */
const styles = StyleSheet.create({ page: { gap: Space.md }, short: { width: "65%" } });
