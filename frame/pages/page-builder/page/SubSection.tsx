/*
 * Lays out a sub-section's cards as a grid, a row or a column, under a heading that appears only
 * when there is a title and at least one known card. Each card goes to `CardWrapper` with its
 * index and its place on the page.
 */
import { type PageTreeCard, SubSectionLayoutType } from "@quarvel/core/types";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { CardWrapper } from "./CardWrapper";
import { colorOf } from "./colorOf";
import { isKnownCard } from "./isKnownCard";

interface SubSectionProps {
  pageName: string;
  /** The id of the section. */
  sectionIndex: string | number;
  /** The id of the sub-section. */
  subSectionIndex: string | number;
  title?: string;
  /** The name of a palette colour. */
  titleTextColor?: string;
  cards?: PageTreeCard[];
  layoutType?: string;
  columns?: number;
}

/** Cards under a heading, in a column, a row or a grid. */
export function SubSection(props: SubSectionProps) {
  // `place` keeps the page name and both ids. It is spread after the card's own fields, so it wins
  // where names coincide.
  const { title, titleTextColor, cards = [], layoutType, columns = 2, ...place } = props;
  const colors = useColors();
  const isTextLarge = useIsTextLarge();
  // Large text turns both the grid and the row into a column, which leaves each card the full
  // width.
  const isGrid = layoutType === SubSectionLayoutType.GRID && !isTextLarge;
  const isRow = layoutType === SubSectionLayoutType.HORIZONTAL && !isTextLarge;
  // With 3 columns a cell is about 33.3% wide, with the default of 2 it is 50%. Cells in a row
  // share the width equally.
  const cell: ViewStyle | undefined = isGrid
    ? { width: `${100 / columns}%` }
    : isRow
      ? styles.share
      : undefined;

  return (
    <View>
      {!!title && cards.some(isKnownCard) && (
        <Text
          styleName="headingSmBold"
          accessibilityRole="header"
          text={title}
          customStyle={[styles.title, { color: colorOf(colors, titleTextColor, "textHeading") }]}
        />
      )}
      <View style={[isRow && styles.row, isGrid && styles.grid]}>
        {cards.map((card, index) => (
          <View key={`${card.name}${index}`} style={cell}>
            <CardWrapper {...card} {...place} cardIndex={index} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: Space.lg, marginBottom: Space.sm, marginTop: Space.xl },
  row: { flexDirection: "row" },
  grid: { flexDirection: "row", flexWrap: "wrap" },
  share: { flex: 1 },
});
