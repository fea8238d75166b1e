/*
 * Wraps three exclamation icons of the registry for callers that pass a customStyle, and gives
 * each a medium square size. They differ in who picks the colour: the caller or the urgent key,
 * the caller alone, or the warning key.
 */
import { IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { StyleProp, ViewStyle } from "react-native";

interface Props {
  customStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/**
 * Stands first in each style array, so customStyle overrides it side by side: a style with only a
 * width keeps this height.
 */
const USUAL_SIZE = { width: IconSize._MD, height: IconSize._MD };

/**
 * The fill is handed on as the icon's colour, and only null or undefined falls back to urgent.
 */
export function RedExclamationCircleIcon({ customStyle, fill, ...label }: Props & { fill?: string }) {
  const urgent = useColors("iconUrgent");
  return (
    <MyQuarvelIcons.ExclamationCircle
      testID="redExclamationCircle_testID"
      color={fill ?? urgent}
      style={[USUAL_SIZE, customStyle]}
      {...label}
    />
  );
}

export const ExclamationTriangleIcon = ({ customStyle, ...rest }: Props & { color?: string }) => (
  <MyQuarvelIcons.ExclamationTriangle style={[USUAL_SIZE, customStyle]} {...rest} />
);

export const ExclamationTriangleFilledOrangeSvg = ({ customStyle, ...label }: Props) => (
  <MyQuarvelIcons.ExclamationTriangleFilled
    colorKey="iconWarning"
    style={[USUAL_SIZE, customStyle]}
    {...label}
  />
);
