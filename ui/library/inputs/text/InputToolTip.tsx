/*
 * Draws a pressable row of the blue information icon and, when given, a node after it. It keeps no
 * state of its own: a press goes straight to the caller's handler, and the icon is picked by dark
 * mode.
 */
import { roundInfoBlueIcon } from "@quarvel/ui/icons/info";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing, useIsDarkMode } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { translate } from "./texts";

export type InputToolTipProps = {
  /** Drawn after the icon. */
  toolTipInfo?: ReactNode;
  /**
   * Called without the press event, so a handler with optional parameters gets none of them.
   */
  onToolTipPress: () => void;
  /** The icon's width and height. */
  costumeRadius?: number;
};

/** The information button of a field. */
export function InputToolTip({ toolTipInfo, onToolTipPress, costumeRadius = 16 }: InputToolTipProps) {
  const isDark = useIsDarkMode();
  return (
    <Touchable
      accessibilityLabel={translate("textInputView.information")}
      testID="tooltipIcon"
      onPress={() => onToolTipPress()}
      hitSlop={Spacing.M}
      style={styles.button}
    >
      {roundInfoBlueIcon(isDark, costumeRadius, costumeRadius)}
      {toolTipInfo}
    </Touchable>
  );
}

const styles = StyleSheet.create({ button: { flexDirection: "row", alignItems: "center" } });
