/*
 * Draws the outlines of cards inside the same PageCard frame that the real ones use. The two
 * holders share Holder, which gives the card factory's skeleton its sizes, and differ only in the
 * side of the icon. SkeletonLeftImageRowsBox builds its own outline from blocks, all within one
 * shimmer.
 */
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import {
  BaseSkeletonHolderWithIcon,
  type BaseSkeletonHolderWithIconProps,
  Block,
} from "@quarvel/frame/pages/card-factory/placeholders";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View, type ViewStyle } from "react-native";

/**
 * clear takes away the inner skeleton's own background. The flex of rows gives the bars the width
 * left beside the icon, and their percentages are measured against that.
 */
const styles = StyleSheet.create({
  clear: { backgroundColor: "transparent" },
  row: { flexDirection: "row", alignItems: "center", gap: Space.md },
  rows: { flex: 1, gap: Space.xs },
  title: { width: "70%", borderRadius: 8 },
  body: { borderRadius: 6 },
});

/** The shape of a card with a picture, a title and two lines. */
const Holder = (props: BaseSkeletonHolderWithIconProps) => (
  <PageCard>
    <BaseSkeletonHolderWithIcon
      blankIcon
      imageWidth={60}
      imageHeight={60}
      subTitleLineHeight={16}
      subTitleRowCustomStyle={styles.title}
      bodyNumberOfRows={2}
      bodyLineHeight={12}
      bodyRowCustomStyle={styles.body}
      containerCustomStyle={styles.clear}
      childContainerCustomStyle={styles.rows}
      {...props}
    />
  </PageCard>
);

/**
 * The side stands before the spread, so an iconPosition from the caller wins. The defaults in
 * Holder can be overridden in the same way.
 */
export const SkeletonHolderWithLeftIcon = (props: BaseSkeletonHolderWithIconProps) => (
  <Holder iconPosition="left" {...props} />
);

export const SkeletonHolderWithRightIcon = (props: BaseSkeletonHolderWithIconProps) => (
  <Holder iconPosition="right" {...props} />
);

interface RowsBoxProps {
  iconWidth?: number;
  iconHeight?: number;
  /** One bar for each. */
  rowsCustomStyles?: ViewStyle[];
  showStatusCard?: boolean;
  /**
   * Replaces the default style whole: a caller that passes only a height gets neither the top
   * margin nor the rounding.
   */
  boxCustomStyle?: ViewStyle;
}

/**
 * A higher bar for the title and two lower ones for the text. A caller's list replaces this one
 * and is not merged with it, so two styles draw two bars.
 */
const THREE_ROWS: ViewStyle[] = [
  { width: "50%", height: 16, borderRadius: 8 },
  { width: "40%", height: 12, borderRadius: 6 },
  { width: "80%", height: 12, borderRadius: 6 },
];

/** The shape of a service's row, and of the status box below it. */
export function SkeletonLeftImageRowsBox({
  iconWidth = 32,
  iconHeight = 32,
  rowsCustomStyles = THREE_ROWS,
  showStatusCard = false,
  boxCustomStyle = { height: 64, marginTop: Space.sm, borderRadius: 12 },
}: RowsBoxProps) {
  // The bars have no identity beyond their place, so the index serves as their key. The status box
  // sits outside the row and takes its size from boxCustomStyle alone.
  return (
    <PageCard>
      <ShimmerEffect>
        <View style={styles.row}>
          <Block width={iconWidth} height={iconHeight} radius="S" />
          <View style={styles.rows}>
            {rowsCustomStyles.map((style, index) => (
              <Block key={index} style={style} />
            ))}
          </View>
        </View>
        {showStatusCard && <Block style={boxCustomStyle} />}
      </ShimmerEffect>
    </PageCard>
  );
}
