/*
 * Shows a count in a pill, either alone or behind a label with which it forms one pressable. The
 * rolling and the cap on the number are left to the count component, so both forms behave alike
 * when the count changes.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { Pressable, View } from "react-native";
import { RollingCount } from "./RollingCount";

export type NumberBadgeProps = {
  /** "link" puts a label before the count and makes both one link. */
  type?: string;
  count: number;
  urlLabel?: string;
  onPressHandler?: () => void;
  linkTestID?: string;
  labelTestID?: string;
};

export function NumberBadge({
  type,
  count,
  urlLabel,
  onPressHandler,
  linkTestID,
  labelTestID,
}: NumberBadgeProps) {
  const styles = useStyles();
  // Without the exact type "link" the label, the press handler and both test IDs have no effect.
  if (type !== "link") {
    return (
      <View style={styles.container}>
        <RollingCount count={count} />
      </View>
    );
  }
  // One pressable round both parts gives a single target and a single name, such as "Messages
  // +99".
  return (
    <Pressable
      accessibilityRole="button"
      testID={linkTestID}
      onPress={onPressHandler}
      hitSlop={Space.sm}
      style={({ pressed }) => [styles.container, pressed && styles.pressed]}
    >
      <Text
        testID={labelTestID}
        text={urlLabel}
        styleName="bodySmMedium"
        numberOfLines={1}
        ellipsizeMode="clip"
        customStyle={styles.label}
      />
      <RollingCount count={count} />
    </Pressable>
  );
}

/**
 * The label may shrink, so in a narrow row it is clipped while the count stays whole.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  container: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: Space._2Xs },
  pressed: { opacity: Opacity._80 },
  label: { flexShrink: 1, color: colors.textLink },
}));
