import { BorderRadius, Space } from "@quarvel/ui/design-system/tokens";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View } from "react-native";
import { text } from "./texts";

/** The order to come. */
export const CheckoutPlaceholder = () => (
  <View
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel={text("wbbCheckout.loading")}
    style={styles.lines}
  >
    <LoaderSkeletonElement fixedHeight={Space.xl} customStyle={styles.title} />
    <LoaderSkeletonElement />
    <LoaderSkeletonElement fixedHeight={112} cornerRadius={BorderRadius._16} />
    <LoaderSkeletonElement fixedHeight={72} cornerRadius={BorderRadius._16} />
    <LoaderSkeletonElement fixedHeight={180} cornerRadius={BorderRadius._16} />
  </View>
);

const styles = StyleSheet.create({ lines: { gap: Space.lg }, title: { width: "70%" } });
