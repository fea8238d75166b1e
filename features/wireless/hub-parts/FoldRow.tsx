/*
 * Draws a pressable row with a title and a chevron, for a part of a card that opens and closes.
 * The row keeps no open state of its own: the parent passes isOpen and is told of a press through
 * onPress. Screen readers learn the state from aria-expanded.
 */
import { AnimatedChevron } from "@quarvel/ui/library/collapsible";
import { Touchable } from "@quarvel/ui/library/touchable";
import { getStylesWithColorsHook, Spacing, type ThemeColorKey } from "@quarvel/ui/theme";
import { HubText } from "./HubText";

interface FoldRowProps {
  title?: string;
  colorKey?: ThemeColorKey;
  isOpen: boolean;
  onPress: () => void;
  /**
   * Reaches the chevron alone; the row itself is not animated.
   */
  animationDurationMS?: number;
  testID?: string;
}

/** A row of a card that unfolds what it names, under a hairline. */
export function FoldRow({ title, colorKey, isOpen, onPress, animationDurationMS, testID }: FoldRowProps) {
  const styles = useStyles();
  return (
    <Touchable testID={testID} aria-expanded={isOpen} onPress={onPress} style={styles.row}>
      <HubText text={title} styleName="bodyMedium" colorKey={colorKey} customStyle={styles.title} />
      <AnimatedChevron iconOnly isOpen={!isOpen} animationDurationMS={animationDurationMS} />
    </Touchable>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    minHeight: 52,
    paddingVertical: Spacing.S,
    flexDirection: "row",
    alignItems: "center",
    borderTopWidth: 1,
    borderTopColor: colors.OUTLINE,
  },
  title: { flex: 1 },
}));
