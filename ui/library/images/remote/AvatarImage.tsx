/*
 * Draws a picture in the middle of a blue circle. A source that is a function is called with the
 * size and draws for itself; any other goes to an image cut to the same circle.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";

type AvatarImageProps = {
  size?: number;
  /** A picture, or what draws one at the given size. */
  source?: ImageSourcePropType | ((options: { size: number }) => ReactNode);
  style?: StyleProp<ViewStyle>;
};

export const avatarImageMainViewTestId = getGeneratedTestID("AvatarImage", "MainView");

/** A picture in a circle. */
export function AvatarImage({ size = 64, source, style }: AvatarImageProps) {
  const { ALWAYS_QUARVEL_BLUE } = useColors();
  // Half the side as radius makes the square round: 64 gives 32. A caller's style can change the
  // outer view only.
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View
      testID={avatarImageMainViewTestId}
      style={[circle, styles.middle, { backgroundColor: ALWAYS_QUARVEL_BLUE }, style]}
    >
      {typeof source === "function" ? source({ size }) : <Image source={source} style={circle} />}
    </View>
  );
}

const styles = StyleSheet.create({ middle: { alignItems: "center", justifyContent: "center" } });
