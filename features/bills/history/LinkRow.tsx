/*
 * Draws a pressable row with an icon, a title and a chevron, and a divider below it. While
 * `isOpening` is set, the row is disabled and reported as busy, and a spinner replaces the
 * chevron, so a second press cannot open the same thing twice. The caller owns that flag and has
 * to clear it, or the row stays disabled.
 */
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { Pressable, View } from "react-native";

interface LinkRowProps {
  /**
   * Both the visible text and the name that screen readers announce.
   */
  title: string | undefined;
  icon: ReactNode;
  onPress: () => void;
  isOpening?: boolean;
  /**
   * Has to be set on the last row of a list; without it the divider is drawn.
   */
  isLast?: boolean;
}

/** One of the links that a card lists. */
export function LinkRow({ title, icon, onPress, isOpening = false, isLast }: LinkRowProps) {
  const styles = useStyles();
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        aria-busy={isOpening}
        disabled={isOpening}
        onPress={onPress}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        {icon}
        <Text styleName="subtitleMedium" text={title} customStyle={styles.title} />
        <OpeningMark isOpening={isOpening} />
      </Pressable>
      {!isLast && <View testID="divider" style={styles.divider} />}
    </>
  );
}

/** The chevron of something that opens, and the spinner that takes its place meanwhile. */
export const OpeningMark = ({ isOpening, testID }: { isOpening: boolean; testID?: string }) =>
  isOpening ? (
    <LoadingIndicator testID="spinner" />
  ) : (
    <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" testID={testID} />
  );

/**
 * The title takes the free width, which pushes the chevron or spinner to the end of the row.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    padding: Space.md,
    borderRadius: BorderRadius._16,
  },
  pressed: { opacity: Opacity._80 },
  title: { flex: 1, color: colors.textHeading },
  divider: { height: 1, marginHorizontal: Space.md, backgroundColor: colors.uiContainersStroke },
}));
