/*
 * Shows the position in a row of pages as dots, one for each page, with a different shape for the
 * selected one. It keeps no state: the caller passes `size` and `selected`, and the dots and the
 * spoken label both follow from these.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { type ColorKey, Space } from "@quarvel/ui/design-system/tokens";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { PageControlIcons } from "./PageControlIcons";
import { translate } from "./texts";

/**
 * `satisfies` checks that each value is a known colour key yet keeps the exact names, from which
 * `PageControlVariation` is derived. A new entry here extends the type and the list below.
 */
const pageControlVariantMap = {
  brand: "uiButtonsPrimaryBg",
  neutral: "iconNeutral",
  fixedNeutralLight: "fixedIconsInverseNeutral",
  fixedNeutralDark: "fixedIconsNeutral",
  fixedBrandPrimary: "fixedBrandCobalt",
  fixedBrandSecondary: "fixedBrandBlue",
} satisfies Record<string, ColorKey>;

export type PageControlVariation = keyof typeof pageControlVariantMap;

/**
 * The cast is needed because `Object.keys` is typed as `string[]`.
 */
export const PAGE_CONTROL_VARIANTS = Object.keys(pageControlVariantMap) as PageControlVariation[];

type PageControlProps = {
  /** How many dots. */
  size: number;
  /**
   * Counts from 0: with 1 of `size` 3 the second dot is marked and the label is given page 2. A
   * value outside the row marks no dot.
   */
  selected: number;
  variation?: PageControlVariation;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

type PageDotProps = { isSelected: boolean; variation?: PageControlVariation };

/** Stands for one page; that of the page in view is longer. */
export function PageDot({ isSelected, variation = "brand" }: PageDotProps) {
  const Dot = isSelected ? PageControlIcons.SelectedPage : PageControlIcons.NotSelectedPage;
  return <Dot colorKey={pageControlVariantMap[variation]} />;
}

const pageControlHorizontalList = getGeneratedTestID("pageControl", "HorizontalList");

/** A row of dots that shows which page is in view. */
export function PageControl({ size, selected, variation, containerStyle, testID }: PageControlProps) {
  // `accessible` makes the row a single element for screen readers, which read its label instead
  // of separate dots.
  return (
    <View
      testID={testID}
      accessible
      accessibilityRole="image"
      accessibilityLabel={translate("carousel.page", { page: selected + 1, size })}
      style={containerStyle}
    >
      <View testID={pageControlHorizontalList} style={styles.row}>
        {Array.from({ length: size }, (_, index) => (
          <View key={index} style={styles.dot}>
            <PageDot isSelected={index === selected} variation={variation} />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Each dot is padded on both sides, so neighbours stand two such spaces apart.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center" },
  dot: { paddingHorizontal: Space._2Xs },
});
