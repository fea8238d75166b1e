/*
 * Draws a column of an upper line, the children and a lower line, where either line can be left
 * out. Both lines share one style object, and the vertical padding is a margin on each line's
 * inner side, so hiding a line removes its gap too. The fade runs on a shared opacity value from 0
 * to 1.
 */
import { Durations, useColors } from "@quarvel/ui/theme";
import { type ReactNode, useEffect } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

export type BorderWrapperProps = {
  children?: ReactNode;
  hideTop?: boolean;
  hideBottom?: boolean;
  borderColor?: string;
  borderWidth?: number;
  /** Between each line and the content. */
  paddingVertical?: number;
  /** How far the lines stay away from both sides. */
  horizontalInsets?: number;
  /** Fades the block in when it is first shown. */
  useFadeInAnimation?: boolean;
  customStyle?: StyleProp<ViewStyle>;
  testId?: string;
};

/** Content between two hairlines. */
export function BorderWrapper({
  children,
  hideTop = false,
  hideBottom = false,
  borderColor,
  borderWidth = 1,
  paddingVertical = 0,
  horizontalInsets = 0,
  useFadeInAnimation: fadesIn = false,
  customStyle,
  testId,
}: BorderWrapperProps) {
  const { GRAY_300 } = useColors();
  const opacity = useSharedValue(0);
  // Runs whether or not a fade was asked for; without one, the animated style is left out below
  // and the block shows at full opacity from the start.
  useEffect(() => {
    opacity.value = withTiming(1, { duration: Durations["4XL"], easing: Easing.inOut(Easing.ease) });
  }, [opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.value }));

  // An empty colour string also falls back to the grey, because of the `||`.
  const line: ViewStyle = {
    height: borderWidth,
    marginHorizontal: horizontalInsets,
    backgroundColor: borderColor || GRAY_300,
  };
  return (
    <Animated.View testID={testId} style={[customStyle, fadesIn && fade]}>
      {!hideTop && <View style={[line, { marginBottom: paddingVertical }]} />}
      {children}
      {!hideBottom && <View style={[line, { marginTop: paddingVertical }]} />}
    </Animated.View>
  );
}
