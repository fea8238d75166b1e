/*
 * Draws a skeleton of the product page: bars for the title, a block as high as a primary card, and
 * bars for text and a rounded button. To a screen reader the whole is one progress bar with a
 * single label, so the separate shapes are not read out.
 */
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View } from "react-native";
import { PRIMARY_CARD_HEIGHT } from "../cards/ProductDetailsCard";
import { text } from "../texts";

/** The product page to come. */
export function ProductPagePlaceholder() {
  // The same colour as on the product page, so the background does not jump when that page takes
  // over.
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={text("wbbProduct.loading")}
      style={[styles.page, { backgroundColor }]}
    >
      <View style={styles.title}>
        <LoaderSkeletonElement fixedHeight={Space._2Xl} customStyle={styles.wide} />
        <LoaderSkeletonElement customStyle={styles.narrow} />
      </View>
      <LoaderSkeletonElement fixedHeight={PRIMARY_CARD_HEIGHT} cornerRadius={0} />
      <View style={styles.words}>
        <LoaderSkeletonElement fixedHeight={Space.lg} customStyle={styles.wide} />
        <LoaderSkeletonElement />
        <LoaderSkeletonElement customStyle={styles.wide} />
        <LoaderSkeletonElement fixedHeight={44} cornerRadius={BorderRadius._24} />
      </View>
    </View>
  );
}

/**
 * The page does not scroll, so whatever is too long for a short screen is cut off by the hidden
 * overflow. The bar widths are shares of their parent: on a screen 360 wide, the wide bar of the
 * title takes 270.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: "hidden", paddingTop: 44 + Space._2Xl },
  title: { alignItems: "center", gap: Space.sm, paddingBottom: Space.xl },
  wide: { width: "75%" },
  narrow: { width: "45%" },
  words: { gap: Space.sm, padding: Space.lg },
});
