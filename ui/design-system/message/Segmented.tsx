/*
 * Puts two pressable links under a horizontal line, with a second line between them. Text size
 * decides the arrangement: a row with an upright line, or a column with a level one. Container and
 * items each ask useIsTextLarge, and their styles fit together only while both go by the same
 * answer.
 */
import { Text } from "@quarvel/ui/design-system/text";
import {
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { Pressable, View } from "react-native";
import { LineDivider } from "./LineDivider";

type SegmentedItemProps = { icon?: string; text: string; onPress?: () => void; testID?: string };

export type SegmentedProps = {
  /** Stands first. */
  rightLink: SegmentedItemProps;
  /**
   * Comes after the dividing line: second in the row, or below when stacked.
   */
  leftLink: SegmentedItemProps;
  testID?: string;
};

/** Two links under a card, side by side; large text puts one under the other. */
export function Segmented({ rightLink, leftLink, testID }: SegmentedProps) {
  const styles = useStyles();
  const isStacked = useIsTextLarge();
  return (
    <View>
      <LineDivider styles={styles.divider} />
      <View testID={testID} style={isStacked ? styles.column : styles.row}>
        <SegmentedItem {...rightLink} />
        <LineDivider styles={isStacked ? styles.divider : styles.verticalDivider} />
        <SegmentedItem {...leftLink} />
      </View>
    </View>
  );
}

export function SegmentedItem({ icon, text, onPress, testID }: SegmentedItemProps) {
  const styles = useStyles();
  // Only in a row do the items take `flex: 1`, which shares the width between them; in a column
  // the same style would act on height.
  const isStacked = useIsTextLarge();
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={text}
      onPress={onPress}
      hitSlop={{ top: Space.xs, bottom: Space.xs }}
      style={({ pressed }) => [styles.item, !isStacked && styles.share, pressed && styles.pressed]}
    >
      <MyQuarvelIconByName name={icon} size={IconSize._MD} colorKey="iconLink" style={styles.icon} />
      <Text text={text} styleName="bodySmMedium" customStyle={styles.text} />
    </Pressable>
  );
}

/**
 * The row centres its children, so the upright line needs `alignSelf: "stretch"` to get a height
 * at all.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  divider: { width: "100%", height: 1 },
  verticalDivider: { width: 1, alignSelf: "stretch" },
  row: { flexDirection: "row", alignItems: "center", paddingVertical: Space.xs },
  column: { paddingVertical: Space.xs, gap: Space.xs },
  item: {
    minHeight: 32,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
  },
  share: { flex: 1 },
  pressed: { opacity: Opacity._80 },
  icon: { marginRight: Space.xs },
  text: { flexShrink: 1, color: colors.uiButtonsLinkText },
}));
