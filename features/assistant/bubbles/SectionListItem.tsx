/*
 * Draws the rows of a section: a title over a timestamp, with an optional chevron, the whole row
 * being one button. `SectionRows` stacks them with lines between and passes each item's fields
 * straight to its row.
 */
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Fragment } from "react";
import { Pressable, View } from "react-native";
import { doorwayTestIds } from "./testIds";

interface SectionRow {
  title: string;
  timestamp?: string;
  rightIcon?: boolean;
  onPress?: () => void;
}

/**
 * Shared with the loading placeholder, so a change moves both. Here it is a minimum, and a long
 * title can make the row taller; the placeholder uses it as a fixed height.
 */
export const SECTION_ROW_HEIGHT = Space._4Xl;

export function SectionListItem({ title, timestamp, rightIcon, onPress }: SectionRow) {
  const styles = useStyles();
  // The words take all the free width, which keeps the chevron at the right edge however short the
  // title is.
  return (
    <Pressable
      testID={doorwayTestIds.SectionListItem}
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.words}>
        <Text styleName="bodyBaseMedium" text={title} customStyle={styles.title} />
        <Text
          testID={doorwayTestIds.SectionListItemTimestamp}
          styleName="bodyXsRegular"
          text={timestamp}
          customStyle={styles.timestamp}
        />
      </View>
      {rightIcon && <MyQuarvelIcons.ChevronRight size={IconSize._SM} colorKey="iconLink" />}
    </Pressable>
  );
}

/** A few rows with lines between them. They stand in pages that scroll, so they are no list of their own. */
export function SectionRows({ items, testID }: { items: readonly SectionRow[]; testID?: string }) {
  const styles = useStyles();
  // A line is drawn before each row but the first, so three rows get two lines, with none at the
  // top or bottom where a frame may have its border.
  return (
    <View testID={testID}>
      {items.map((item, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={styles.line} />}
          <SectionListItem {...item} />
        </Fragment>
      ))}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    minHeight: SECTION_ROW_HEIGHT,
    paddingHorizontal: Space.md,
    paddingVertical: Space.sm,
  },
  pressed: { opacity: Opacity._80 },
  words: { flex: 1, gap: Space._3Xs },
  title: { color: colors.textHeading },
  timestamp: { color: colors.textBodySubtle },
  line: { height: BorderWidth.md, marginHorizontal: Space.md, backgroundColor: colors.uiContainersStroke },
}));
