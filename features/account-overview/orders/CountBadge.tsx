/*
 * Draws a small badge with the number of further items, and nothing when there are none.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, ZIndex } from "@quarvel/ui/theme";
import { View } from "react-native";

/**
 * Caps the label, not the count: 150 is shown as "+99", with no sign that there are more.
 */
const MAX_COUNT = 99;

/** "+2", over the lower corner of an order's picture. */
export function CountBadge({ count, testID }: { count: number; testID?: string }) {
  const styles = useStyles();
  // Zero and negative counts draw nothing; the style hook stands above this return so that it runs
  // on every render.
  if (count < 1) return null;
  const label = `+${Math.min(count, MAX_COUNT)}`;
  return (
    <View testID={testID} style={styles.badge}>
      <Text
        styleName="bodyXxsMedium"
        text={label}
        accessibilityLabel={label}
        maxFontSizeMultiplier={1}
        customStyle={styles.label}
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  badge: {
    position: "absolute",
    top: 36,
    right: -9,
    zIndex: ZIndex.MODAL_VISIBLE,
    paddingVertical: 2,
    borderRadius: BorderRadius.XL,
    borderWidth: 1,
    borderColor: colors.FLOATING_CARD,
    backgroundColor: colors.GRAY_600,
  },
  label: { color: colors.WHITE, textAlign: "center", fontWeight: "500", lineHeight: 12, marginHorizontal: 9 },
}));
