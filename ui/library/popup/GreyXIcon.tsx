/*
 * Draws a grey cross of 32 by 32 points, whose size a caller's style can override.
 */
import { Picture } from "@quarvel/ui/icons/picture";
import { useColors } from "@quarvel/ui/theme";
import type { StyleProp, ViewStyle } from "react-native";
import { Path } from "react-native-svg";

/** Called, not drawn. */
export const GreyXIcon = (style: StyleProp<ViewStyle> = {}) => <GreyX style={style} />;

/**
 * The colour hook sits in this component, so GreyXIcon itself uses no hooks and can be called
 * conditionally.
 */
function GreyX({ style }: { style: StyleProp<ViewStyle> }) {
  const { GRAY_800 } = useColors();
  return (
    <Picture canvas={32} style={[{ width: 32, height: 32 }, style]}>
      <Path d="m9 9 14 14M23 9 9 23" stroke={GRAY_800} strokeWidth={1.5} strokeLinecap="round" />
    </Picture>
  );
}
