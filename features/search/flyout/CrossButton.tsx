/*
 * Draws a round cross as a pressable icon whose touch area is larger than the picture, and leaves
 * the action and the spoken label to its caller.
 */
import { IconSize, Opacity } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useColors } from "@quarvel/ui/theme";
import { Pressable, StyleSheet } from "react-native";

const TOUCH_SIZE = 44;

interface CrossButtonProps {
  label: string;
  onPress: () => void;
  testID: string;
}

/** Stands at the end of a row: its cross ends with the row, its touch area reaches beyond. */
export function CrossButton({ label, onPress, testID }: CrossButtonProps) {
  const { GRAY_800 } = useColors();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <MyQuarvelIcons.CloseCircle size={IconSize._MD} color={GRAY_800} />
    </Pressable>
  );
}

/**
 * The negative margin is half the difference between icon and touch area. An icon 24 wide would
 * give (24 - 44) / 2 = -10, which brings the edge of the centred cross level with the row's end.
 */
const styles = StyleSheet.create({
  button: {
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    alignItems: "center",
    justifyContent: "center",
    marginRight: (IconSize._MD - TOUCH_SIZE) / 2,
  },
  pressed: { opacity: Opacity._80 },
});
