/*
 * Chooses between two small icons by a plain string, or draws nothing. The warning comes from a
 * function called with a style, a height and a width, while the information circle is a component
 * that takes the height as its size.
 */
import { MyQuarvelIcons } from "@quarvel/ui/icons/theme";
import { ToastWarningIcon } from "@quarvel/ui/icons/toast";
import { Spacing } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { mobileSecurityTestIds } from "./testIds";

/** The icon before a card's words; any other word than the first two draws none. */
export const IconType = { WARNING: "warning", INFO: "info", NONE: "non" } as const;

interface SecurityStatusAlertIconProps {
  iconType?: string;
  height?: number;
  /**
   * Matters to the warning alone.
   */
  width?: number;
  customStyle?: StyleProp<ViewStyle>;
}

export function SecurityStatusAlertIcon({
  iconType,
  height,
  width,
  customStyle = {},
}: SecurityStatusAlertIconProps) {
  if (iconType === IconType.WARNING) {
    // The margin stands first, so a `marginLeft` in `customStyle` wins over it.
    const style = StyleSheet.flatten([{ marginLeft: Spacing["3XS"] }, customStyle]);
    return ToastWarningIcon(style, "warning icon", height, width);
  }
  // A missing `iconType` ends here too, like "non".
  if (iconType !== IconType.INFO) return null;
  return (
    <MyQuarvelIcons.InformationCircleFilled
      style={customStyle}
      testID={mobileSecurityTestIds.InfoIcon}
      size={height}
      colorKey="ALWAYS_QUARVEL_BLUE"
    />
  );
}
