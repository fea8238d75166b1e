/*
 * A pill with a label and an arrow pointing up, which AlertsCard puts below the unfolded list to
 * fold it again. It keeps no state of its own; the press goes to the caller.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Pressable, View } from "react-native";
import { text } from "../texts";

/**
 * The default label is looked up at a render that brings none. The same words are shown and read
 * out by screen readers.
 */
export function CollapseButton({
  onPress,
  label = text("alertsCard.showLess"),
}: {
  onPress: () => void;
  label?: string;
}) {
  const styles = useStyles();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={Space.xs}
      onPress={onPress}
      style={({ pressed }) => [styles.pill, pressed && { opacity: Opacity._80 }]}
    >
      <Text styleName="bodySmRegular" text={label} customStyle={styles.label} />
      <View style={styles.upsideDown}>
        <MyQuarvelIcons.ChevronDown size={24} colorKey="iconInverseNeutral" />
      </View>
    </Pressable>
  );
}

/**
 * In a column that stretches its children, alignSelf keeps the pill as narrow as its content. The
 * arrow is the downward chevron turned by half a circle.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  pill: {
    alignSelf: "center",
    flexDirection: "row",
    alignItems: "center",
    gap: Space._2Xs,
    paddingVertical: Space._2Xs,
    paddingLeft: Space.md,
    paddingRight: Space.sm,
    borderRadius: BorderRadius.full,
    backgroundColor: colors.uiButtonsPrimaryBg,
  },
  label: { color: colors.textInverseHeading },
  upsideDown: { transform: [{ rotate: "180deg" }] },
}));
