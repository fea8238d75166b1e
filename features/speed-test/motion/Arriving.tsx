import { type ReactNode, useEffect } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { useScaleFadeAnimation } from "./fades";

/** Fades and grows into its place when it is first drawn. */
export function Arriving({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const { animatedStyle, fadeScaleIn } = useScaleFadeAnimation();
  useEffect(() => fadeScaleIn({ delay: 0 }), [fadeScaleIn]);
  return <Animated.View style={[style, animatedStyle]}>{children}</Animated.View>;
}
