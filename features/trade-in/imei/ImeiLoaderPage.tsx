import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

/** Stands for the field of an IMEI and the line below it, until the page's texts are there. */
export const ImeiLoaderPage = () => (
  <View style={[styles.page, { backgroundColor: useColors().FULL_WIDTH_CARD }]}>
    <LoaderSkeletonElement fixedHeight={56} cornerRadius={BorderRadius.M} customStyle={styles.bar} />
    <LoaderSkeletonElement fixedHeight={28} cornerRadius={BorderRadius.M} customStyle={styles.bar} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", gap: Spacing.L, paddingTop: Spacing.L },
  bar: { width: "94%" },
});
