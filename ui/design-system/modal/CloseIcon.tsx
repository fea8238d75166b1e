/*
 * Draws a filled round close button at the end of its row, with a translated label for screen
 * readers. It keeps no state and only reports the press.
 */
import { BorderRadius } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Pressable, StyleSheet } from "react-native";
import { CLOSE_ICON_SIZE } from "./modalConstants";
import { translate } from "./texts";

interface CloseIconProps {
  /**
   * Without it the button is still drawn, but a press does nothing.
   */
  onPress?: () => void;
  testID?: string;
}

export function CloseIcon({ onPress, testID }: CloseIconProps) {
  // `hitSlop` lets presses count up to 6 points outside the icon on each side.
  return (
    <Pressable
      onPress={onPress}
      hitSlop={6}
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={translate("modal.close")}
      style={styles.place}
    >
      <MyQuarvelIcons.CloseCircleFilled size={CLOSE_ICON_SIZE} colorKey="uiButtonsPrimaryBg" />
    </Pressable>
  );
}

const styles = StyleSheet.create({ place: { alignSelf: "flex-end", borderRadius: BorderRadius.full } });
